/*
 * Turns three events in the world into analytics signals, without a flow or stored progress. Watch
 * subscribes to opened crates and sets up one harvest condition each for trees and boulders; these
 * live in the members until Clear drops them.
 */
#include "tutorial/course/Discoveries.h"

#include "core/signals/TutorialSignals.h"
#include "engine/base/Format.h"
#include "game/items/CraftSignals.h"
#include "tutorial/conditions/WorldConditions.h"

namespace tutorial {

using signals::SignalTutorialStepComplete;

void Discoveries::Watch() {
  // Clearing first keeps a repeated Watch from reporting the same event twice.
  Clear();
  _crates = _signals.On<signals::SignalOpenDropContainer>([this](const signals::SignalOpenDropContainer&) {
    _signals.Fire(
        SignalTutorialStepComplete{.TutorialType = "DropContainer", .StepName = "DropContainer_Open"});
  });
  WatchHarvest(ETutorialType::HarvestTree, ecs::ObjectType::Tree);
  WatchHarvest(ETutorialType::HarvestStones, ecs::ObjectType::StoneBoulder);
}

void Discoveries::WatchHarvest(ETutorialType type, ecs::ObjectType resource) {
  auto harvest = std::make_unique<ManyItemsWithDurabilityChangedCondition>(_game, IsResource(resource));
  harvest->SetSuccessAction([this, type, resource] {
    // The signal carries no step index, since no flow with numbered steps stands behind it.
    _signals.Fire(SignalTutorialStepComplete{.TutorialType = std::string(engine::NameOf(type)),
                                             .StepName = engine::Format("Harvest_{0}", resource)});
  });
  harvest->Configure();
  _harvests.push_back(std::move(harvest));
}

void Discoveries::Clear() {
  _crates.End();
  _harvests.clear();
}

}  // namespace tutorial
