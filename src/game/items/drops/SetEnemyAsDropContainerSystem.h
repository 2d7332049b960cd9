#pragma once

#include "core/settings/IAiContainerSettingsBase.h"
#include "ecs/model/ActionContext.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IDropContainerService.h"

namespace ecs {
class GameContext;
class GameEntity;
class UidGenerator;
}  // namespace ecs

namespace game::items {

// Lets the player search those whom he has slain. The body itself stays what it was: what can be opened is a
// crate that nobody sees, in the same place.
class SetEnemyAsDropContainerSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SetEnemyAsDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids,
                                const core::settings::IAiContainerSettingsBase& kinds,
                                IDropContainerService& contents);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasSetEnemyAsDropContainer() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void LeaveRemains(const ecs::GameEntity& enemy, const core::settings::DropContainerVo& kind);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IAiContainerSettingsBase& _kinds;
  IDropContainerService& _contents;
};

}  // namespace game::items
