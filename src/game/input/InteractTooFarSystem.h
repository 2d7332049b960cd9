#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "engine/compose/Lazy.h"
#include "engine/compose/SignalBus.h"
#include "game/input/InteractPressSystem.h"
#include "game/interaction/IDetectInteractableService.h"

namespace game::input {

// Tells a player who reaches for something that it is too far away. His weapon is not fired at it.
class InteractTooFarSystem : public InteractPressSystem {
 public:
  InteractTooFarSystem(ecs::InputContext& input, ecs::GameContext& game,
                       engine::compose::Lazy<interaction::IDetectInteractableService> interactables,
                       const core::settings::IObjectsSettingBase& objects,
                       engine::compose::SignalBus& signals)
      : InteractPressSystem(input, game),
        _interactables(interactables),
        _objects(objects),
        _signals(signals) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  engine::compose::Lazy<interaction::IDetectInteractableService> _interactables;
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::input
