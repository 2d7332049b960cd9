#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "engine/compose/Lazy.h"
#include "engine/compose/SignalBus.h"
#include "game/input/InteractPressSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Tells a player who lacks the tool for harvesting which one he needs, and offers it if it fits into his bag.
// Who strikes at an enemy without a weapon is told, too.
class InteractNoToolSystem : public InteractPressSystem {
 public:
  InteractNoToolSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::ActionContext& action,
                       engine::compose::Lazy<items::IContainerService> containerService,
                       const core::settings::IObjectsSettingBase& objects,
                       engine::compose::SignalBus& signals)
      : InteractPressSystem(input, game),
        _action(action),
        _containerService(containerService),
        _objects(objects),
        _signals(signals) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  ecs::ActionContext& _action;
  engine::compose::Lazy<items::IContainerService> _containerService;
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::input
