#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IDropContainerService.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Fills a new crate and locks it if its content is worth that.
class FillDropContainerWithItemsSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  FillDropContainerWithItemsSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                   IDropContainerService& contents);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> containers) override;

 private:
  ecs::ActionContext& _action;
  IDropContainerService& _contents;
};

}  // namespace game::items
