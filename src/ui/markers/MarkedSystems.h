#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class UidGenerator;
}

// Create and remove the markers of marked things.
namespace ui::markers {

// Replaces the markers of a thing that is marked again.
class AddMarkerSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AddMarkerSystem(ecs::GameContext& game, ecs::MarkerContext& markers, ecs::UidGenerator& uids)
      : ReactiveSystem(game, {ecs::GameMatcher::Marked().Added()}), _markers(markers), _uids(uids) {}

 protected:
  bool Filter(ecs::GameEntity& thing) override { return thing.hasMarked() && !thing.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> things) override;

 private:
  ecs::MarkerContext& _markers;
  ecs::UidGenerator& _uids;
};

class RemoveMarkerSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  RemoveMarkerSystem(ecs::GameContext& game, ecs::MarkerContext& markers)
      : ReactiveSystem(game, {ecs::GameMatcher::Marked().Removed()}), _markers(markers) {}

 protected:
  bool Filter(ecs::GameEntity& thing) override { return !thing.hasMarked() && thing.hasUid(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> things) override;

 private:
  ecs::MarkerContext& _markers;
};

// Removes the markers of things that are dead or destroyed.
class RemoveMarkerIfNoOwnerSystem : public ecs::IExecuteSystem {
 public:
  RemoveMarkerIfNoOwnerSystem(ecs::GameContext& game, ecs::MarkerContext& markers);
  void Execute() override;

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::MarkerEntity> _markers;
};

}  // namespace ui::markers
