/*
 * Supplies the conditions and actions with which a tree lets an enemy fight and react to hits. The
 * builders hold only shared services; what belongs to one enemy is read from its components on
 * each call. Distance, turning and angle are left to the AI service, while the attack does its own
 * check for a free line. A hit is a mark on the enemy, read by one task and cleared by another.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "core/services/LayerMasks.h"
#include "engine/scene/World.h"
#include "game/world/IRayCastProvider.h"
#include "game/world/enemies/IAiService.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// Tasks for attacks and for being hit.
namespace game::world {

// Does not hold without a target. The service is given the squared distance, so a target 3 m away
// is passed as 9.
class IsTargetInAttackDistanceBuilder : public AConditionBuilder {
 public:
  IsTargetInAttackDistanceBuilder(ecs::GameContext& game, IAiService& aiService)
      : AConditionBuilder("is target in attack distance"), _game(game), _aiService(aiService) {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override {
    const ecs::GameEntity* target = TargetOf(enemy, _game);
    return target && _aiService.IsTargetInAttackDistance(enemy, WayTo(*target, enemy).LengthSquared());
  }

  ecs::GameContext& _game;
  IAiService& _aiService;
};

// Succeeds in the same call in which it asks for the turn, without checking where the enemy faces.
// A tree that needs the right angle must use the aiming task.
class LookToTargetActionBuilder : public AActionBuilder {
 public:
  LookToTargetActionBuilder(ecs::GameContext& game, IAiService& aiService)
      : AActionBuilder("look to target"), _game(game), _aiService(aiService) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
  IAiService& _aiService;
};

// Stops, and succeeds once it faces the target.
class AimingActionBuilder : public AActionBuilder {
 public:
  AimingActionBuilder(ecs::GameContext& game, IAiService& aiService)
      : AActionBuilder("aiming"), _game(game), _aiService(aiService) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
  IAiService& _aiService;
};

// Begins a blow if nothing stands between the two. It lands later, in the middle of the motion.
class AttackActionBuilder : public AActionBuilder {
 public:
  // Radius of the sphere that Sees casts. It is 0.6 across, so the enemy cannot strike through a
  // narrower gap.
  static constexpr float Radius = 0.3f;

  AttackActionBuilder(ecs::GameContext& game, IRayCastProvider& rayCastProvider,
                      const engine::scene::World& world)
      : AActionBuilder("attack"),
        _game(game),
        _rayCastProvider(rayCastProvider),
        _masks(world.Layers()),
        _playerLayer(world.Layers().Find(core::layers::Player)) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;
  // Reads the enemy's weapon, so Act must make sure that there is one before the call.
  bool Sees(const ecs::GameEntity& enemy, const ecs::GameEntity& target);

  ecs::GameContext& _game;
  IRayCastProvider& _rayCastProvider;
  const core::LayerMasks _masks;
  // Looked up once when the builder is made, and then used for all enemies.
  const int _playerLayer;
};

// Holds as long as the mark is set. Asking does not clear it; a tree needs the task "remove
// damaged" for that, or the condition will hold again next time.
class IsDamagedConditionBuilder : public AConditionBuilder {
 public:
  IsDamagedConditionBuilder() : AConditionBuilder("is damaged") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return enemy.isAiDamaged(); }
};

// Clears the mark of a hit a second later. Adds two nodes, so it must stand below a sequence.
class RemoveDamagedActionBuilder : public ATaskBuilder {
 public:
  explicit RemoveDamagedActionBuilder(core::ITimeProvider& timeProvider)
      : ATaskBuilder("remove damaged"), _timeProvider(timeProvider) {}
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) override;

 private:
  // Shared by all enemies, but each call of Fill makes a new Wait, so their waiting times do not
  // mix.
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
