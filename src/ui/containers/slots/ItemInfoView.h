#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::containers {

// The panel with name, picture and description of a thing.
class ItemInfoView : public UiView {
 public:
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextItemCaption;
  Link<engine::canvas::TextView> TextInfo;
  Link<engine::canvas::Button> ButtonCloseBack;  // all around the sheet
  Link<engine::canvas::Button> ButtonCloseUp;
  Link<engine::canvas::Button> ButtonCloseDown;
};
DESCRIBE_FIELDS(ItemInfoView, ImageIcon, TextItemCaption, TextInfo, ButtonCloseBack, ButtonCloseUp,
                ButtonCloseDown)

}  // namespace ui::containers
