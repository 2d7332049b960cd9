#include "tutorial/steps/WorldSteps.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Transform.h"
#include "tutorial/steps/DeedExecutor.h"
#include "tutorial/steps/FocusPlayerTemporaryStepExecutor.h"
#include "tutorial/steps/ShowObjectStepExecutor.h"

namespace tutorial {

using engine::Vector3;
using Executor = WorldSteps::Executor;

Executor WorldSteps::FocusPlayerTemporary(Place place, float seconds) {
  return std::make_unique<FocusPlayerTemporaryStepExecutor>(std::move(place), seconds, _game, _action, _clock,
                                                            _scheduler);
}

Executor WorldSteps::ShowPointer(Place place, float height) {
  return std::make_unique<ShowObjectStepExecutor>(
      [this, place = std::move(place), height]() -> engine::scene::Object* {
        const std::optional<Vector3> under = place();
        return under ? &_templates.CreateAt("TutorialArrow_1", *under + Vector3::Up() * height) : nullptr;
      });
}

Executor WorldSteps::SetMarked(Thing thing) {
  const auto marked = std::make_shared<std::optional<ecs::Uid>>();
  return std::make_unique<DeedExecutor>(
      [thing = std::move(thing), marked] {
        ecs::GameEntity* found = thing();
        if (!found || found->hasMarked()) return;
        found->AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Distance});
        *marked = found->uid().Value;
      },
      [this, marked] {
        ecs::GameEntity* found = *marked ? _game.GetEntityWithUid(**marked) : nullptr;
        marked->reset();
        if (found && found->hasMarked()) found->RemoveMarked();
      });
}

Executor WorldSteps::MovePlayerToPoint(Place place) {
  return std::make_unique<DeedExecutor>([this, place = std::move(place)] {
    const std::optional<Vector3> point = place();
    ecs::GameEntity* player = _game.playerEntity();
    if (!point || !player) return;
    player->ReplacePosition(*point);
    ecs::TellGamePosition(*player, *point);  // his body, too, or it would take him back
  });
}

Executor WorldSteps::LimitPlayerToDeck() {
  return std::make_unique<ShowObjectStepExecutor>([this]() -> engine::scene::Object* {
    const ecs::GameEntity* deck = _game.furnitureContainerEntity();
    if (!deck || !deck->hasTransform()) return nullptr;
    return &_templates.Create("PlayerMoveLimits", deck->transform().Value);
  });
}

Executor WorldSteps::FillBalloon(float maxFuelMultiplierThreshold) {
  return std::make_unique<DeedExecutor>(
      [this, maxFuelMultiplierThreshold] { Fill(maxFuelMultiplierThreshold); });
}

// With the poorest fuel there is. A slot that holds some already gets more of the same.
void WorldSteps::Fill(float threshold) {
  const ecs::GameEntity* balloon = _game.balloonEntity();
  if (!balloon) return;
  const float wanted = balloon->maxFuel().Value * threshold;
  const float there = balloon->hasFuel() ? balloon->fuel().Value : 0;
  const auto fuels = _objects.GetObjectsByPredicate([](const auto& object) { return object.FuelPerOne > 0; });
  if (there >= wanted || fuels.empty()) return;

  const auto& poorest = **std::ranges::min_element(fuels, {}, &core::settings::ObjectSettingVo::FuelPerOne);
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(balloon->uid().Value)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    if (slot.hasObjectType())
      _action.CreateEntity().AddGenerateItemsInFuelSlot(slot.uid().Value, wanted - there);
    else
      _action.CreateEntity().AddAddItemToFuelSlot(
          poorest.Type, static_cast<int>(std::ceil(wanted / poorest.FuelPerOne)), slot.uid().Value, nullptr);
    return;
  }
}

Executor WorldSteps::LetHandleBeUsedFromAnywhere() {
  return std::make_unique<DeedExecutor>([this] { _balloonUse.SetPlayerStayOnFloorLayerEnable(false); },
                                        [this] { _balloonUse.SetPlayerStayOnFloorLayerEnable(true); });
}

Executor WorldSteps::SaveGame() {
  return std::make_unique<DeedExecutor>([this] { _action.CreateEntity().isSaveGame(true); });
}

}  // namespace tutorial
