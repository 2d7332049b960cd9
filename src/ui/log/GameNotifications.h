#pragma once

#include "core/settings/IGameNotificationBase.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace ui::log {

// Announces what the player should not miss, such as the place that he comes to.
class GameNotifications : public engine::compose::IDisposable {
 public:
  GameNotifications(const core::settings::IGameNotificationBase& patterns,
                    engine::compose::SignalBus& signals)
      : _patterns(patterns), _signals(signals) {}

  void Configure();  // from now on
  void Dispose() override { _heard.End(); }

 private:
  const core::settings::IGameNotificationBase& _patterns;
  engine::compose::SignalBus& _signals;
  engine::Subscription _heard;
};

}  // namespace ui::log
