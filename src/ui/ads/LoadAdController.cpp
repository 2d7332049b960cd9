/*
 * Runs the window shown while the player waits for an advert, with or without a countdown. Open
 * stores the time and asks for the window by signal; OnShow then pauses the game and starts
 * counting, and OnHide undoes both. The countdown doesn't close the window at zero: that takes
 * Close or the leave button.
 */
#include "ui/ads/LoadAdController.h"

#include <algorithm>
#include <cmath>

#include "core/ads/AdSignals.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "engine/base/NumberText.h"
#include "game/world/GameSignals.h"

namespace ui::ads {

void LoadAdController::Initialize() {
  // Closes this window before firing the signal: its listeners may close the window below.
  _leaving = View.ButtonLeave->Clicked().On([this] {
    Close();
    _signals.Fire(signals::SignalLeaveAd{});
  });
}

void LoadAdController::Open(std::optional<float> seconds) {
  _seconds = seconds;
  // Must be set before the signal, as OnShow reads both values.
  if (seconds) _end = _clock.RealTime() + *seconds;
  _signals.Fire(signals::SignalOpenWindow::Build("LoadAd"));
}

void LoadAdController::Close() {
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

void LoadAdController::ShowAdAlert() {
  _signals.Fire(signals::SignalAlert{"Add loading failed. \n Check your internet connection."});
  _signals.Fire(signals::SignalOpenWindow::Build("Alert"));
}

void LoadAdController::OnShow() {
  _signals.FireIfDeclared(signals::SignalPauseGame{true});
  View.Break->SetActive(_seconds.has_value());
  View.Loading->SetActive(!_seconds.has_value());
  if (!_seconds) return;
  // Draws at once, so old numbers don't show until the first frame callback.
  ShowTimeLeft();
  _counting = _scheduler.EveryFrame([this] { ShowTimeLeft(); });
}

void LoadAdController::OnHide() {
  _counting.End();
  _signals.FireIfDeclared(signals::SignalPauseGame{false});
}

void LoadAdController::ShowTimeLeft() {
  const float left = std::max(0.0f, static_cast<float>(_end - _clock.RealTime()));
  // The lower bound prevents a division by zero for a wait of 0 seconds.
  View.Ring->Amount = left / std::max(*_seconds, 0.001f);
  // Rounded up: 4.2 seconds left shows 5, and 0 appears only when the time is over.
  View.SecondsLeft->SetText(engine::ToText(static_cast<int>(std::ceil(left))));
}

}  // namespace ui::ads
