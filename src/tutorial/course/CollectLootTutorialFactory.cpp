#include "tutorial/course/CollectLootTutorialFactory.h"

#include <charconv>

#include "core/signals/TutorialSignals.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/TutorialUtils.h"
#include "tutorial/flow/ComplexExecutor.h"

namespace tutorial {
namespace {

constexpr float LookSeconds = 1;
constexpr float ArrowHeight = 1;

int ReadCount(const std::optional<std::string>& data) {
  int count = 0;
  if (data) std::from_chars(data->data(), data->data() + data->size(), count);
  return count;
}

}  // namespace

Flow CollectLootTutorialFactory::Create(ETutorialType tutorialType, ecs::ObjectType objectType,
                                        int expectedAmount, bool equipLoot) {
  AddItemToInventoryCondition* loot = nullptr;
  IStepExecutor* pointing = nullptr;
  Flow made = _flows.Create(tutorialType, [&](const TutorialInfo& soFar) {
    auto found = std::make_unique<AddItemToInventoryCondition>(
        _signals,
        AddItemToInventoryCondition::Expected{objectType, expectedAmount, ecs::ItemToContainerSource::Loot},
        ReadCount(soFar.Data));
    auto points = PointAtNearest(objectType);
    loot = found.get();
    pointing = points.get();

    auto shown = std::make_unique<ComplexExecutor>();
    shown->AddExecutor(std::move(points))
        .AddExecutor(_screen.ShowNarrativeTip(Ask(objectType, expectedAmount)));
    TutorialFlow::Steps steps;
    steps.push_back({engine::Format("CollectItems_{0}", objectType), 0, std::move(shown), std::move(found)});
    return steps;
  });
  if (made) Follow(*made, *loot, *pointing, objectType, equipLoot);
  return made;
}

void CollectLootTutorialFactory::Follow(TutorialFlow& flow, AddItemToInventoryCondition& loot,
                                        IStepExecutor& pointing, ecs::ObjectType objectType, bool equipLoot) {
  // Where nothing of that kind is left, nobody can be sent for it.
  flow.SetActivateAction([this, &flow, objectType] {
    if (FindNearest(objectType)) return;
    engine::LogInfo("[CollectLootTutorialFactory] Nothing to collect for " + flow.Info().Type);
    flow.Complete();
  });
  loot.SetCollectAction([this, &flow, &loot, &pointing, objectType](int total) {
    _signals.Fire(signals::SignalTutorialStepComplete{
        .TutorialType = flow.Info().Type, .StepName = engine::Format("Collect_{0}_{1}", objectType, total)});
    if (total >= loot.TotalAmount()) return;
    flow.SetData(std::to_string(total));
    _persistence.SaveTutorialInfo(flow.Info());
    // What has been taken is still there in this frame.
    if (flow.Running())
      _pointsAgain = _scheduler.AfterFrames(1, [&pointing] {
        pointing.Reset();
        pointing.Execute();
      });
  });
  loot.SetSuccessAction([this, &flow, objectType, equipLoot] {
    _pointsAgain.End();
    if (equipLoot) _equipper.Equip(objectType);
    if (!flow.Running()) flow.Complete();
  });
  loot.Configure();
}

std::unique_ptr<IStepExecutor> CollectLootTutorialFactory::PointAtNearest(ecs::ObjectType type) {
  const Place place = [this, type]() -> std::optional<engine::Vector3> {
    const ecs::GameEntity* item = FindNearest(type);
    return item ? std::optional(item->position().Value) : std::nullopt;
  };
  auto pointing = std::make_unique<ComplexExecutor>();
  pointing->AddExecutor(_world.FocusPlayerTemporary(place, LookSeconds))
      .AddExecutor(_world.SetMarked([this, type] { return FindNearest(type); }))
      .AddExecutor(_world.ShowPointer(place, ArrowHeight));
  return pointing;
}

std::string CollectLootTutorialFactory::Ask(ecs::ObjectType type, int amount) const {
  const std::string& title = _objects.GetObject(type).Title;
  return engine::Format(amount > 1 ? "Collect all {0} items" : "Collect {0}", title);
}

ecs::GameEntity* CollectLootTutorialFactory::FindNearest(ecs::ObjectType type) const {
  return GetNearestObject(_game, [type](const ecs::GameEntity& entity) {
    return entity.isItem() && entity.hasObjectType() && entity.hasPosition() &&
           entity.objectType().Value == type;
  });
}

}  // namespace tutorial
