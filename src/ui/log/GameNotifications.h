#pragma once

#include "core/settings/IGameNotificationBase.h"
#include "ecs/model/Uid.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace ui::log {

// Announces the place that the player comes to, but not when he only comes back to it.
class GameNotifications : public engine::compose::IDisposable {
 public:
  GameNotifications(const core::settings::IGameNotificationBase& patterns,
                    engine::compose::SignalBus& signals)
      : _patterns(patterns), _signals(signals) {}

  void Configure();  // begins to listen
  void Dispose() override { _places.End(); }

 private:
  const core::settings::IGameNotificationBase& _patterns;
  engine::compose::SignalBus& _signals;
  engine::Subscription _places;
  ecs::Uid _lastPlace = ecs::Uid::Empty;
};

}  // namespace ui::log
