#pragma once

#include "core/services/LayerMasks.h"
#include "core/settings/IAiSettingsBase.h"
#include "engine/physics/IPhysics.h"
#include "engine/scene/World.h"
#include "game/world/INoiseService.h"
#include "game/world/IRayCastProvider.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// Tasks by which the Seeker hears noise and comes out of the sand.
namespace game::world {

// Waits until the world is loud enough.
class ListenNoiseActionBuilder : public AActionBuilder {
 public:
  ListenNoiseActionBuilder(INoiseService& noiseService, const core::settings::IAiSettingsBase& aiSettingsBase)
      : AActionBuilder("listen noise"), _noiseService(noiseService), _aiSettingsBase(aiSettingsBase) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;

  INoiseService& _noiseService;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

class DestroyAllNoiseActionBuilder : public AActionBuilder {
 public:
  explicit DestroyAllNoiseActionBuilder(INoiseService& noiseService)
      : AActionBuilder("destroy all noise"), _noiseService(noiseService) {}

 private:
  Status Act(ecs::GameEntity&) override {
    _noiseService.DestroyAllNoise();
    return Status::Success;
  }

  INoiseService& _noiseService;
};

// Comes out of the sand behind the player's back, at the first place where neither a dune nor the balloon's
// deck is: straight behind him if possible, else to one side.
class AppearActionBuilder : public AActionBuilder {
 public:
  static constexpr float Radius = 0.4f;
  static constexpr engine::Vector3 Offset = {0, 0.4f, 0};
  static constexpr float MarginOfDeck = 1;

  AppearActionBuilder(ecs::GameContext& game, IRayCastProvider& rayCastProvider,
                      engine::physics::IPhysics& physics, const engine::scene::World& world)
      : AActionBuilder("appear"),
        _game(game),
        _rayCastProvider(rayCastProvider),
        _physics(physics),
        _ground(core::LayerMasks(world.Layers()).Ground) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;
  bool IsFree(engine::Vector3 place);
  bool IsOnDeck(engine::Vector3 place) const;

  ecs::GameContext& _game;
  IRayCastProvider& _rayCastProvider;
  engine::physics::IPhysics& _physics;
  const engine::scene::Layers::Mask _ground;
};

}  // namespace game::world
