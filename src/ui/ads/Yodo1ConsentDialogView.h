/*
 * Gives the consent dialog its links to buttons and texts, and pairs the texts with their
 * localization keys so that the wording stays out of the code.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::ads {

class Yodo1ConsentDialogView : public UiView, public localization::ILocalizable {
 public:
  Link<engine::canvas::Button> ButtonAccept;
  Link<engine::canvas::Button> ButtonRefuse;
  Link<engine::canvas::Button> ButtonOpenPrivacy;
  Link<engine::canvas::TextView> Title;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextAccept;
  Link<engine::canvas::TextView> TextRefuse;
  Link<engine::canvas::TextView> TextOpenPrivacy;

  // The list is built anew on each call from what the links hold at that moment, so the links have
  // to be filled before it is asked for.
  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{Title.Get(), "Consent.Title"},
            {Message.Get(), "Consent.Message"},
            {TextAccept.Get(), "Consent.Button.Accept"},
            {TextRefuse.Get(), "Consent.Button.Refuse"},
            {TextOpenPrivacy.Get(), "Consent.Button.OpenPrivacy"}};
  }
};
DESCRIBE_FIELDS(Yodo1ConsentDialogView, ButtonAccept, ButtonRefuse, ButtonOpenPrivacy, Title, Message,
                TextAccept, TextRefuse, TextOpenPrivacy)

}  // namespace ui::ads
