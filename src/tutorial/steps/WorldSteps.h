#pragma once

#include <memory>

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/scene/Templates.h"
#include "engine/streams/Scheduler.h"
#include "game/items/IBalloonUseHandler.h"
#include "tutorial/flow/IStepExecutor.h"
#include "tutorial/steps/Place.h"

namespace tutorial {

// What steps do in the player's world.
class WorldSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;
  using Thing = std::function<ecs::GameEntity*()>;  // null while there is none

  WorldSteps(ecs::GameContext& game, ecs::ActionContext& action, engine::scene::Templates& templates,
             const engine::Clock& clock, engine::streams::Scheduler& scheduler,
             const core::settings::IObjectsSettingBase& objects, game::items::IBalloonUseHandler& balloonUse)
      : _game(game),
        _action(action),
        _templates(templates),
        _clock(clock),
        _scheduler(scheduler),
        _objects(objects),
        _balloonUse(balloonUse) {}

  Executor FocusPlayerTemporary(Place place, float seconds);
  Executor ShowPointer(Place place, float height);  // an arrow, so far above it
  Executor SetMarked(Thing thing);                  // on the screen; what is marked already stays as it is
  Executor MovePlayerToPoint(Place place);
  Executor LimitPlayerToDeck();
  Executor FillBalloon(float maxFuelMultiplierThreshold);  // up to this share of what the burner holds
  Executor LetHandleBeUsedFromAnywhere();
  Executor SaveGame();

 private:
  void Fill(float threshold);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::scene::Templates& _templates;
  const engine::Clock& _clock;
  engine::streams::Scheduler& _scheduler;
  const core::settings::IObjectsSettingBase& _objects;
  game::items::IBalloonUseHandler& _balloonUse;
};

}  // namespace tutorial
