#pragma once

#include <memory>

#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/conditions/TutorialUtils.h"
#include "tutorial/flow/IStepExecutor.h"

namespace core::settings {
class IObjectsSettingBase;
}
namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class InputContext;
}  // namespace ecs
namespace engine::scene {
class Templates;
}
namespace game::interaction {
class IDetectInteractableService;
}
namespace game::items {
class IBalloonUseHandler;
}

namespace tutorial {

// Makes the executors that change the world and the player in it, or show something there.
class WorldSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;
  using Thing = std::function<ecs::GameEntity*()>;  // null while there is none

  WorldSteps(ecs::GameContext& game, ecs::ActionContext& action, ecs::InputContext& input,
             engine::scene::Templates& templates, const engine::Clock& clock,
             engine::streams::Scheduler& scheduler, const core::settings::IObjectsSettingBase& objects,
             game::items::IBalloonUseHandler& balloonUse,
             const game::interaction::IDetectInteractableService& interactables)
      : _game(game),
        _action(action),
        _input(input),
        _templates(templates),
        _clock(clock),
        _scheduler(scheduler),
        _objects(objects),
        _balloonUse(balloonUse),
        _interactables(interactables) {}

  // Turns the player's view, until the step ends or for some seconds.
  Executor FocusPlayer(Place place);
  Executor FocusPlayerTemporary(Place place, float seconds);
  Executor OneTimeFocusOnEntity(const ecs::GameEntity& entity);  // for a second and a half

  Executor StopPlayer();
  // Executes the other one once the player is so near that his hands reach the place.
  Executor InReach(Place place, Executor other);
  Executor MovePlayerToPoint(Place place);
  Executor LimitPlayerToDeck();

  Executor ShowPointer(Place place, float height);  // an arrow, so many metres above the place
  Executor SetMarked(Thing thing);                  // a marker on the screen; one that is there already stays

  Executor FillBalloon(float maxFuelMultiplierThreshold);  // up to this share of what the burner holds
  Executor LetHandleBeUsedFromAnywhere();                  // also by a player who doesn't stand on the deck

  Executor SaveGame();

  // For scenarios. The position is seen from the related thing, if there is one.
  Executor SetEntityPosition(ecs::Uid entity, engine::Vector3 position,
                             ecs::Uid relatedEntity = ecs::Uid::Empty);
  Executor EntitySetLayer(ecs::Uid entity, std::string layer);
  Executor InstantiatePrefab(std::string name, engine::Vector3 position, engine::Quaternion rotation,
                             Thing parent);

 private:
  void Fill(float threshold);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::InputContext& _input;
  engine::scene::Templates& _templates;
  const engine::Clock& _clock;
  engine::streams::Scheduler& _scheduler;
  const core::settings::IObjectsSettingBase& _objects;
  game::items::IBalloonUseHandler& _balloonUse;
  const game::interaction::IDetectInteractableService& _interactables;
};

}  // namespace tutorial
