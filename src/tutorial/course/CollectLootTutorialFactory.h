#pragma once

#include "ecs/model/ObjectType.h"
#include "game/TutorialState.h"
#include "tutorial/course/ItemEquipper.h"
#include "tutorial/course/TutorialFlows.h"

namespace core::settings {
class IObjectsSettingBase;
}
namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// Sends the player for things that lie about. Counts what he picks up from the moment when the flow is
// created, so also while another tutorial runs. When his bag is full, it gets a slot more for them.
class CollectLootTutorialFactory {
 public:
  CollectLootTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world,
                             ItemEquipper& equipper, const core::settings::IObjectsSettingBase& objects,
                             ecs::GameContext& game, game::TutorialState& state,
                             engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : _flows(flows),
        _screen(screen),
        _world(world),
        _equipper(equipper),
        _objects(objects),
        _game(game),
        _state(state),
        _signals(signals),
        _scheduler(scheduler) {}

  Flow Create(ETutorialType tutorialType, ecs::ObjectType objectType, int expectedAmount, bool equipLoot);

 private:
  std::unique_ptr<IStepExecutor> PointAtNearest(ecs::ObjectType type);
  void CompleteWhenRefused(TutorialFlow& flow, ecs::ObjectType type);
  void HandleCollected(TutorialFlow& flow, IStepExecutor& pointing, int total);
  std::string Ask(ecs::ObjectType type, int amount) const;
  ecs::GameEntity* FindNearest(ecs::ObjectType type) const;

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemEquipper& _equipper;
  const core::settings::IObjectsSettingBase& _objects;
  ecs::GameContext& _game;
  game::TutorialState& _state;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace tutorial
