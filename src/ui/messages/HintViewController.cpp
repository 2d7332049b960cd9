/*
 * Shows a hint for a limited time and runs its action once the player accepts, either directly or
 * after an advert. ShowHint starts the timer and the click subscription, and Reset ends both.
 * Accept stores the hint so that Execute still has it when the advert service calls back.
 */
#include "ui/messages/HintViewController.h"

#include "engine/base/Log.h"

namespace ui::messages {

using signals::SignalDisplayHint;

void HintViewController::OnShow() {
  Reset();
  _hints = _signals.On<SignalDisplayHint>([this](const SignalDisplayHint& hint) {
    if (_isActivated) ShowHint(hint);
  });
  engine::LogInfo("[HintViewController] OnShow");
}

void HintViewController::OnHide() {
  Reset();
  _hints.End();
  engine::LogInfo("[HintViewController] OnHide");
}

void HintViewController::ShowHint(const SignalDisplayHint& hint) {
  _end = _scheduler.After(DisplayTimeS, [this] { Reset(); });
  View.Message->SetText(hint.Message);
  View.ButtonText->SetText(hint.ButtonText);
  View.ButtonAccept->Owner().SetActive(static_cast<bool>(hint.ExecuteAction));
  View.ImageVideo->SetActive(hint.DisplayVideo);
  // The lambda holds its own copy, as the reference need not outlive this call.
  _click = View.ButtonAccept->Clicked().On([this, hint] { Accept(hint); });
  const bool hasIcon = hint.ObjectType != ecs::ObjectType::None;
  View.Left->SetActive(hasIcon);
  if (hasIcon) View.ImageIcon->Sprite = _icons.Get(hint.ObjectType);
  View.SetVisible(true);
}

void HintViewController::Accept(const SignalDisplayHint& hint) {
  // Copied before Reset, which ends the click subscription whose callback holds the hint passed in
  // here.
  _accepted = hint;
  Reset();
  if (_accepted.DisplayVideo)
    _adsService.Show(core::AdRequest::Create("Hint", this));
  else
    Execute();
}

void HintViewController::Execute() {
  // A local copy, since the action may lead to a new value in _accepted.
  const SignalDisplayHint accepted = _accepted;
  if (accepted.ExecuteAction) accepted.ExecuteAction();
  _signals.Fire(signals::SignalAcceptHint{accepted.Type});
}

void HintViewController::Reset() {
  View.SetVisible(false);
  _end.End();
  _click.End();
}

}  // namespace ui::messages
