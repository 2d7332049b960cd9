/*
 * Answers player actions with requests to change experience. When PlayerAction is added to a
 * request, React looks up what the action is worth and creates a new request aimed at the player's
 * uid, leaving the original as it is.
 */
#pragma once

#include "core/settings/IPlayerBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeExperience.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Gives the player experience for what he does. Later systems read the same request, and the last one ends
// it.
class PlayerExperienceSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  PlayerExperienceSystem(ecs::ActionContext& action, ecs::GameContext& game,
                         const core::settings::IPlayerBase& playerBase)
      : ReactiveSystem(action, {ecs::ActionMatcher::PlayerAction().Added()}),
        _action(action),
        _game(game),
        _playerBase(playerBase) {}

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    // A request already marked as destroyed earns nothing. The check for the component also guards
    // the read in React.
    return request.hasPlayerAction() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override {
    const ecs::GameEntity* player = _game.playerEntity();
    // Without a player there is nobody to credit, and the whole batch is dropped.
    if (!player) return;
    // Two actions in one batch give two separate changes, not one sum.
    for (ecs::ActionEntity& request : requests)
      _action.CreateEntity().AddChangeExperience(
          player->uid().Value, _playerBase.GetExperienceByAction(request.playerAction().Action));
  }

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  const core::settings::IPlayerBase& _playerBase;
};

}  // namespace game::items
