#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "tutorial/course/ItemEquipper.h"
#include "tutorial/course/TutorialFlows.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"

namespace tutorial {

class AddItemToInventoryCondition;

// Sends the player for things that lie about. What he picks up before he is asked for it counts as well.
class CollectLootTutorialFactory {
 public:
  CollectLootTutorialFactory(TutorialFlows& flows, ITutorialPersistenceManager& persistence,
                             ScreenSteps& screen, WorldSteps& world, ItemEquipper& equipper,
                             const core::settings::IObjectsSettingBase& objects, ecs::GameContext& game,
                             engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : _flows(flows),
        _persistence(persistence),
        _screen(screen),
        _world(world),
        _equipper(equipper),
        _objects(objects),
        _game(game),
        _signals(signals),
        _scheduler(scheduler) {}

  Flow Create(ETutorialType tutorialType, ecs::ObjectType objectType, int expectedAmount, bool equipLoot);

 private:
  // Counts from now on, whichever tutorial has its turn.
  void Follow(TutorialFlow& flow, AddItemToInventoryCondition& loot, IStepExecutor& pointing,
              ecs::ObjectType objectType, bool equipLoot);
  std::unique_ptr<IStepExecutor> PointAtNearest(ecs::ObjectType type);
  std::string Ask(ecs::ObjectType type, int amount) const;
  ecs::GameEntity* FindNearest(ecs::ObjectType type) const;

  TutorialFlows& _flows;
  ITutorialPersistenceManager& _persistence;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemEquipper& _equipper;
  const core::settings::IObjectsSettingBase& _objects;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _pointsAgain;
};

}  // namespace tutorial
