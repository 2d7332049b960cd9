/*
 * Builds a one-step flow that leads the player to the nearest loose item of a type and counts the
 * ones he picks up. Create pairs a pointing executor with a counting condition, then ties them to
 * the flow through callbacks for activation, each pick-up and success. The running total is saved
 * as the flow's data and read back by the next Create, so counting goes on after a reload. The
 * item type is put in _state.SentFor at creation and taken out on success. A refusal by a full
 * inventory is a second way for the flow to end.
 */
#include "tutorial/course/CollectLootTutorialFactory.h"

#include <charconv>

#include "core/settings/IObjectsSettingBase.h"
#include "core/signals/TutorialSignals.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/containers/Stacks.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"

namespace tutorial {
namespace {

constexpr float LootLookSeconds = 1;
constexpr float LootArrowHeight = 1.6f;

// Missing or unreadable data counts as 0, since from_chars leaves count untouched when it fails.
// It reads leading digits only, so "3" and "3x" both give 3.
int ReadCount(const std::optional<std::string>& data) {
  int count = 0;
  if (data) std::from_chars(data->data(), data->data() + data->size(), count);
  return count;
}

// Captures the type by value, so the test stays valid after this call returns. The has-checks come
// first because the value is read only from an entity that carries it.
EntityTest IsLoot(ecs::ObjectType type) {
  return [type](const ecs::GameEntity& entity) {
    return entity.isItem() && entity.hasObjectType() && entity.hasPosition() &&
           entity.objectType().Value == type;
  };
}

}  // namespace

Flow CollectLootTutorialFactory::Create(ETutorialType tutorialType, ecs::ObjectType objectType,
                                        int expectedAmount, bool equipLoot) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;

  // With "3" saved and five expected, the condition is handed 3 as its starting count.
  auto condition = std::make_unique<AddItemToInventoryCondition>(
      _signals,
      AddItemToInventoryCondition::Expected{objectType, expectedAmount, ecs::ItemToContainerSource::Loot},
      ReadCount(soFar->Data));
  // Both references are taken before the pointers are moved away. Moving a unique_ptr leaves the
  // object where it is, so they still hold afterwards, while condition and executor themselves are
  // then null.
  AddItemToInventoryCondition& collected = *condition;
  auto executor = PointAtNearest(objectType);
  IStepExecutor& pointing = *executor;
  auto shown = Together(std::move(executor), _screen.ShowNarrativeTip(Ask(objectType, expectedAmount)));
  TutorialFlow::Steps steps;
  steps.push_back(
      {engine::Format("CollectItems_{0}", objectType), 0, std::move(shown), std::move(condition)});
  Flow made = _flows.Create(*soFar, std::move(steps));

  // The flow owns the condition and the executor, so these may refer to each other.
  TutorialFlow& flow = *made;
  // Nothing of this type may be left when the flow's turn comes. It then completes at once, as the
  // player would have nothing to look for.
  flow.SetActivateAction([this, &flow, objectType] {
    if (FindNearest(objectType)) return;
    engine::LogInfo("[CollectLootTutorialFactory] Nothing to collect for " + flow.Info().Type);
    flow.Complete();
  });
  // With three expected, totals 1 and 2 are saved and the pointer moves on. The third is only
  // reported here, and the success action does the rest.
  collected.SetCollectAction([this, &flow, &pointing, objectType, expectedAmount](int total) {
    _flows.TellStep(flow.Info(), engine::Format("Collect_{0}_{1}", objectType, total))();
    if (total < expectedAmount) HandleCollected(flow, pointing, total);
  });
  // The last item can be picked up while the flow isn't running, so the flow is completed here in
  // that case.
  collected.SetSuccessAction([this, &flow, objectType, equipLoot] {
    _state.SentFor.erase(objectType);  // or he could drop it and take it again, for one slot more each time
    if (equipLoot) _equipper.Equip(objectType);
    if (!flow.Running()) flow.Complete();
  });
  collected.Configure();
  CompleteWhenRefused(flow, objectType);
  _state.SentFor.insert(objectType);
  return made;
}

// A bag that has all its slots can't get another. Then it is enough that the player has tried.
void CollectLootTutorialFactory::CompleteWhenRefused(TutorialFlow& flow, ecs::ObjectType type) {
  flow.Keep(_signals.On<signals::SignalFailAddItemToContainer>(
      [this, &flow, type](const signals::SignalFailAddItemToContainer& refused) {
        const bool isAskedFor = refused.IsInventory && refused.ObjectType == type;
        // A refusal counts only for the asked type, in the inventory, while the flow is open and
        // the bag can't grow.
        if (!isAskedFor || flow.Info().Completed || game::items::CanGrow(*_game.inventoryEntity())) return;
        flow.Reset();
        flow.Complete();
      }));
}

// Saves the new total before the frame's wait, so the count doesn't depend on the pointer's
// update.
void CollectLootTutorialFactory::HandleCollected(TutorialFlow& flow, IStepExecutor& pointing, int total) {
  flow.SetData(std::to_string(total));
  flow.Save();
  // Points at the next one a frame later: until then the one that has been taken is still found.
  flow.Keep(_scheduler.AfterFrames(1, [&flow, &pointing] {
    // The flow may have ended during that frame, or not have started yet. Its pointer must then
    // stay as it is.
    if (!flow.Running()) return;
    pointing.Reset();
    pointing.Execute();
  }));
}

std::unique_ptr<IStepExecutor> CollectLootTutorialFactory::PointAtNearest(ecs::ObjectType type) {
  const Place place = AtNearestObject(IsLoot(type), _game);
  auto pointing = Together(_world.FocusPlayerTemporary(place, LootLookSeconds),
                           _world.SetMarked([this, type] { return FindNearest(type); }),
                           _world.ShowPointer(place, LootArrowHeight));
  return pointing;
}

std::string CollectLootTutorialFactory::Ask(ecs::ObjectType type, int amount) const {
  const std::string& title = _objects.GetObject(type).Title;
  return engine::Format(amount > 1 ? "Collect all {0} items" : "Collect {0}", title);
}

// Null means that nothing of this type lies about, which the activate action relies on.
ecs::GameEntity* CollectLootTutorialFactory::FindNearest(ecs::ObjectType type) const {
  return GetNearestObject(_game, IsLoot(type));
}

}  // namespace tutorial
