#include "ui/log/GameNotifications.h"

#include "engine/base/Format.h"
#include "game/world/GameSignals.h"
#include "ui/framework/MessageSignals.h"

namespace ui::log {

void GameNotifications::Configure() {
  _heard = _signals.On<signals::SignalEnterLocation>([this](const signals::SignalEnterLocation& entered) {
    const std::string& pattern =
        _patterns.GetPatternByNotificationType(core::settings::EGameNotificationType::EnterLocation);
    const std::string message = engine::Format(pattern, entered.LocationDescription);
    if (!message.empty()) _signals.Fire(signals::SignalShowNotification{message});
  });
}

}  // namespace ui::log
