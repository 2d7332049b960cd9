/*
 * Announces a location when the player enters it, with the pattern for EnterLocation and the
 * location's description.
 */
#include "ui/log/GameNotifications.h"

#include <utility>

#include "core/signals/MessageSignals.h"
#include "engine/base/Format.h"
#include "game/world/GameSignals.h"

namespace ui::log {

void GameNotifications::Configure() {
  _places = _signals.On<signals::SignalEnterLocation>([this](const signals::SignalEnterLocation& entered) {
    // Compares and remembers in one step. Entering A, A, B, A announces A, B and A again, because
    // only the last place is kept.
    if (std::exchange(_lastPlace, entered.LocationUid) == entered.LocationUid) return;
    const std::string& pattern =
        _patterns.GetPatternByNotificationType(core::settings::EGameNotificationType::EnterLocation);
    const std::string message = engine::Format(pattern, entered.LocationDescription);
    // A location whose message comes out empty is not announced, but still counts as the last
    // place.
    if (!message.empty()) _signals.Fire(signals::SignalShowNotification{message});
  });
}

}  // namespace ui::log
