/*
 * Pauses the game and rests the world's clock by the front window and the program's focus. Three
 * sources lead to one method, which works out both answers afresh, so the order of the signals
 * does not matter. Dispose ends the subscriptions first, so that no late signal rests the clock
 * again.
 */
#include "ui/windows/RestUnderWindows.h"

#include "core/signals/WindowSignals.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void RestUnderWindows::Initialize() {
  _changes.Add(_signals.On<signals::SignalActiveWindow>([this](const auto&) { LookWhatIsOnTop(); }));
  _changes.Add(_signals.On<signals::SignalCloseWindow>([this](const auto&) { LookWhatIsOnTop(); }));
  _changes.Add(_frames.HasFocus.OnChange([this](bool) { LookWhatIsOnTop(); }));
}

void RestUnderWindows::Dispose() {
  _changes.Clear();
  _clock.LetWorldRest(false);
}

void RestUnderWindows::LookWhatIsOnTop() {
  const std::vector<IWindow*> open = _windows.Windows();
  const bool isCovered = !open.empty() && !dynamic_cast<const IPlayed*>(open.front());
  const bool isAway = !_frames.HasFocus.Value();
  // With the burner's window in front during flight the two answers differ: the game counts as
  // paused, yet the clock runs.
  _game.isGamePaused(isCovered || isAway);
  const bool fliesOn =
      isCovered && _match.isPlayerFly() && dynamic_cast<const FuelBurnerWindow*>(open.front());
  _clock.LetWorldRest(isAway || (isCovered && !fliesOn));
}

}  // namespace ui::windows
