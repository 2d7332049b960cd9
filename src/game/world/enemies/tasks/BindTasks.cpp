/*
 * Registers the task builders with the container, then the library that finds them by name and the
 * factory that uses the library. Each builder is bound as ITaskBuilder, and the library takes a
 * list of these. A new task therefore needs an entry here: without it the library does not know
 * the name, and building a tree that uses it throws.
 */
#include "game/world/enemies/tasks/BindTasks.h"

#include "engine/compose/Container.h"
#include "game/world/enemies/tasks/AttackTasks.h"
#include "game/world/enemies/tasks/BehaviourTreeFactory.h"
#include "game/world/enemies/tasks/LairTasks.h"
#include "game/world/enemies/tasks/MoveTasks.h"
#include "game/world/enemies/tasks/ParentTasks.h"
#include "game/world/enemies/tasks/SeekerTasks.h"
#include "game/world/enemies/tasks/StateTasks.h"
#include "game/world/enemies/tasks/TargetTasks.h"

namespace game::world {
namespace {

// Makes one binding for each type in the list, from left to right. The word "template" is needed
// because the type that Single returns depends on the parameter.
template <class... Builders>
void Bind(engine::compose::Container& game) {
  (game.Single<Builders>().template As<ITaskBuilder>(), ...);
}

}  // namespace

void BindTasks(engine::compose::Container& game) {
  // Tasks with others below them. Their End closes the node that Fill has opened.
  Bind<SequenceBuilder, SelectorBuilder, SelectorRandomBuilder, InverterBuilder, RepeaterBuilder,
       ReturnSuccessBuilder, SelectorRepeaterBuilder>(game);
  Bind<HasTargetConditionBuilder, IsTargetAvailableConditionBuilder, FindTargetActionBuilder,
       IsTargetInLookRangeConditionBuilder, SetTargetPlayerActionBuilder, RemoveTargetActionBuilder>(game);
  Bind<IsTargetInAttackDistanceBuilder, LookToTargetActionBuilder, AimingActionBuilder, AttackActionBuilder,
       IsDamagedConditionBuilder, RemoveDamagedActionBuilder>(game);
  // Flee only chooses an end point, and the task that moves to it sets the point to walk to.
  Bind<HasEndPointConditionBuilder, FleeActionBuilder, MoveToEndPointActionBuilder, StopMoveActionBuilder,
       MoveStoppedConditionBuilder, WaitTargetAvailableActionBuilder>(game);
  // The common base of the two conditions is abstract and has no task name of its own, so it is
  // not bound.
  Bind<StayInLairZoneConditionBuilder, TargetInLairZoneConditionBuilder, WanderAroundHomeActionBuilder>(game);
  Bind<IsAiStateIdleConditionBuilder, SetIdleStateActionBuilder, RemoveIdleStateActionBuilder,
       ChanceIdleActionBuilder, IdleActionBuilder, IsAiStateHideConditionBuilder, HideActionBuilder,
       NoHealthConditionBuilder, DeadActionBuilder>(game);
  Bind<ListenNoiseActionBuilder, AppearActionBuilder, DestroyAllNoiseActionBuilder>(game);

  // Bound under their interfaces, since the factory asks for IAiTaskBuildersLibrary and not for
  // the class.
  game.Single<AiTaskBuildersLibrary>().As<IAiTaskBuildersLibrary>();
  game.Single<BehaviourTreeFactory>().As<IBehaviourTreeFactory>();
}

}  // namespace game::world
