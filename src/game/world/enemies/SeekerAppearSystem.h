/*
 * Watches for noise components being added and answers by checking whether a Seeker is due. Filter
 * picks the entities that matter and React then looks at the whole world, not at the entities it
 * is given. No state is kept here: whether a Seeker exists is asked anew each time.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/INoiseService.h"
#include "game/world/enemies/IAiService.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs
namespace engine::compose {
class SignalBus;
}

namespace game::world {

// Creates the Seeker when there is enough noise, unless there is a living one.
class SeekerAppearSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  SeekerAppearSystem(ecs::GameContext& game, ecs::UidGenerator& uids, INoiseService& noiseService,
                     IAiService& aiService, const core::settings::IAiSettingsBase& aiSettingsBase,
                     engine::compose::SignalBus& signals);

 protected:
  // Drops entities that have no noise by the time of the check. An oasis with a noise factor
  // passes as well, but NoiseService leaves it out of the total.
  bool Filter(ecs::GameEntity& noise) override { return noise.hasNoise(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> noises) override;

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  INoiseService& _noiseService;
  IAiService& _aiService;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::world
