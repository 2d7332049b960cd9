/*
 * Fills the confirmation sheet from a signal and keeps the action that came with it until the
 * player answers. Confirming runs the action and then takes the same way out as declining.
 */
#include "ui/messages/ConfirmationViewController.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"

namespace ui::messages {

void ConfirmationViewController::Initialize() {
  _heard.Add(_signals.On<signals::SignalConfirmation>(
      [this](const signals::SignalConfirmation& question) { Init(question); }));
  _heard.Add(View.CloseButton->Clicked().On([this] { OnClose(); }));
  _heard.Add(View.CloseArea->Clicked().On([this] { OnClose(); }));
  _heard.Add(View.ConfirmButton->Clicked().On([this] { OnConfirm(); }));
}

void ConfirmationViewController::Init(const signals::SignalConfirmation& question) {
  View.Message->SetText(question.Message);
  _action = question.ExecuteAction;
  if (question.ButtonColor != signals::Color::Green && question.ButtonColor != signals::Color::Red)
    throw engine::OutOfRangeError("ButtonColor");
  // Exactly one image is active from here on, since other colors have thrown above.
  View.ImageGreenButton->SetActive(question.ButtonColor == signals::Color::Green);
  View.ImageRedButton->SetActive(question.ButtonColor == signals::Color::Red);
}

void ConfirmationViewController::OnConfirm() {
  // The copy keeps the function alive while it runs, even if _action is replaced meanwhile.
  if (const auto action = _action) action();
  OnClose();
}

void ConfirmationViewController::OnClose() {
  // Emptied so that another press on confirm, before the window is gone, runs nothing.
  _action = nullptr;
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

}  // namespace ui::messages
