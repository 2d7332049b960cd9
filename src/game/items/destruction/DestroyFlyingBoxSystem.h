/*
 * Reactive system over game entities that turns shot boxes into rewards. Filter decides which
 * changed entities count, React handles the batch that passed, and DrawReward supplies an entry
 * with an item, a count and a chance. The contexts, settings, random provider and signal bus are
 * held as references, so they must outlive the system.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IFlyingBoxesBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Gives the player the reward for a flying box that he has shot. DestroyObjectSystem destroys the box.
class DestroyFlyingBoxSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  DestroyFlyingBoxSystem(ecs::GameContext& game, ecs::ActionContext& action,
                         const core::settings::IFlyingBoxesBase& settings,
                         const core::settings::IObjectsSettingBase& objects, core::IRandomProvider& random,
                         engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> boxes) override;

 private:
  // Returns the entry by value, so the caller holds its own copy. Const does not reach through a
  // reference member, so a draw may still advance _random.
  core::settings::ItemCountAndChanceInFlyingBox DrawReward() const;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::IFlyingBoxesBase& _settings;
  const core::settings::IObjectsSettingBase& _objects;
  core::IRandomProvider& _random;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
