/*
 * Holds the latest consent question and passes the player's click to the matching callback in it.
 * Initialize must run first, since it connects the signal and the buttons.
 */
#include "ui/ads/Yodo1ConsentDialogController.h"

#include "core/signals/WindowSignals.h"

namespace ui::ads {

using signals::SignalDisplayConsent;

void Yodo1ConsentDialogController::Initialize() {
  _heard.Add(_signals.On<SignalDisplayConsent>(
      [this](const SignalDisplayConsent& question) { _question = question; }));
  _heard.Add(View.ButtonAccept->Clicked().On([this] { Answer(&SignalDisplayConsent::Accept); }));
  _heard.Add(View.ButtonRefuse->Clicked().On([this] { Answer(&SignalDisplayConsent::Refuse); }));
  _heard.Add(View.ButtonOpenPrivacy->Clicked().On(
      [this] { _device.OpenPage(engine::device::PageAddress(_settings.PrivacyPage)); }));
  // Without a privacy page there is nothing to open, so the button is hidden.
  View.ButtonOpenPrivacy->Owner().SetActive(!_settings.PrivacyPage.empty());
}

// Forgets the question before it calls the answer, which may ask the next one.
void Yodo1ConsentDialogController::Answer(std::function<void()> SignalDisplayConsent::*answer) {
  // The local copy keeps the callback alive while it runs, even if a new question replaces
  // _question.
  const SignalDisplayConsent question = std::exchange(_question, {});
  _signals.Fire(signals::SignalCloseWindowOf{this});
  // Calling an empty std::function would throw, so a missing callback is skipped.
  if (question.*answer) (question.*answer)();
}

}  // namespace ui::ads
