/*
 * Two cleanup systems that each hold the set of entities with a certain flag and clear it in
 * Cleanup. InteractedSystem reacts to Interacted being added, so a thing must lose the flag before
 * another press can be noticed.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/Systems.h"

// Remove components that hold for one frame only.
namespace game::interaction {

class RemoveInteractedSystem : public engine::entities::ICleanupSystem {
 public:
  explicit RemoveInteractedSystem(ecs::GameContext& game)
      : _interacted(game.GetGroup(ecs::GameMatcher::Interacted())) {}

  void Cleanup() override {
    for (ecs::GameEntity& thing : _interacted) {
      thing.isInteracted(false);
      // InteractedWithDropContainerSystem sets the flag without this info, so it may be missing.
      if (thing.hasInteractedInfo()) thing.RemoveInteractedInfo();
    }
  }

 private:
  engine::entities::EntitySet<ecs::GameEntity> _interacted;
};

class RemoveEditingPlacementSystem : public engine::entities::ICleanupSystem {
 public:
  explicit RemoveEditingPlacementSystem(ecs::GameContext& game)
      : _chosen(game.GetGroup(ecs::GameMatcher::EditingPlacement())) {}

  void Cleanup() override {
    for (ecs::GameEntity& piece : _chosen) piece.isEditingPlacement(false);
  }

 private:
  engine::entities::EntitySet<ecs::GameEntity> _chosen;
};

}  // namespace game::interaction
