/*
 * Builds the executors for steps that act on the world and the player. Places, things and entities
 * are looked up when a step runs, not when it is built, and one that is missing then makes the
 * step do nothing. Where an undo needs to know what the deed changed, both lambdas share a small
 * record on the heap. Fuel and saving are only requested, through new entities in the action
 * context. The lambdas hold this object, so it must outlive the executors.
 */
#include "tutorial/steps/WorldSteps.h"

#include <algorithm>
#include <cmath>

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/input/MoveVelocity.h"
#include "engine/base/Errors.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"
#include "game/GameExtensions.h"
#include "game/interaction/IDetectInteractableService.h"
#include "game/items/IBalloonUseHandler.h"
#include "tutorial/steps/DeedExecutor.h"
#include "tutorial/steps/FocusPlayerStepExecutor.h"
#include "tutorial/steps/InReachExecutor.h"
#include "tutorial/steps/ShowPointerStepExecutor.h"

namespace tutorial {

using engine::Vector3;
using Executor = WorldSteps::Executor;

namespace {

// Null for a missing entity as well as for one without a transform, so callers need only one
// check.
engine::scene::Object* ObjectOf(const ecs::GameEntity* entity) {
  return entity && entity->hasTransform() ? entity->transform().Value : nullptr;
}

}  // namespace

Executor WorldSteps::FocusPlayer(Place place) {
  // The nullopt stands for no time limit; FocusPlayerTemporary passes its seconds in the same
  // argument.
  return std::make_unique<FocusPlayerStepExecutor>(std::move(place), std::nullopt, _game, _action, _clock,
                                                   _scheduler);
}

Executor WorldSteps::FocusPlayerTemporary(Place place, float seconds) {
  return std::make_unique<FocusPlayerStepExecutor>(std::move(place), seconds, _game, _action, _clock,
                                                   _scheduler);
}

Executor WorldSteps::OneTimeFocusOnEntity(const ecs::GameEntity& entity) {
  constexpr float RotateSec = 1.5f;
  return FocusPlayerTemporary(AtEntity(entity, _game), RotateSec);
}

Executor WorldSteps::StopPlayer() {
  return std::make_unique<DeedExecutor>(
      [this] {
        // Clears the velocity that is already set, besides raising the flag. The undo only lowers
        // the flag and doesn't bring the velocity back.
        _input.ReplaceMoveVelocity(Vector3());
        _input.isBlockMove(true);
      },
      [this] { _input.isBlockMove(false); });
}

Executor WorldSteps::InReach(Place place, Executor other) {
  return std::make_unique<InReachExecutor>(
      std::move(other),
      [this, place = std::move(place)] {
        // Measures from the camera, not the player's feet, against the ray length of the
        // interaction service; a distance equal to it still counts. The place is asked on each
        // check, so a moving one is followed. With no camera or no place the answer is no.
        const ecs::GameEntity* camera = _game.cameraEntity();
        const std::optional<Vector3> at = place();
        return camera && at && Distance(camera->position().Value, *at) <= _interactables.RayCastDistance();
      },
      _scheduler);
}

Executor WorldSteps::MovePlayerToPoint(Place place) {
  return std::make_unique<DeedExecutor>([this, place = std::move(place)] {
    // No undo is passed, so the player stays at the point when the step ends.
    const std::optional<Vector3> point = place();
    ecs::GameEntity* player = _game.playerEntity();
    if (!point || !player) return;
    game::MoveAtOnce(*player, *point);  // or his body would take him back
  });
}

Executor WorldSteps::LimitPlayerToDeck() {
  // The walls get the furniture container as their parent and go when the step ends. Its entity is
  // asked for only when the step runs, so it needn't exist yet here.
  return InstantiatePrefab("PlayerMoveLimits", {}, {}, [this] { return _game.furnitureContainerEntity(); });
}

Executor WorldSteps::ShowPointer(Place place, float height) {
  return std::make_unique<ShowPointerStepExecutor>(
      [this, place = std::move(place), height]() -> engine::scene::Object* {
        // Asked once per Execute, so the arrow doesn't follow a place that moves afterwards. A
        // place at height 2 with a height of 1.5 puts the arrow at 3.5.
        const std::optional<Vector3> under = place();
        return under ? &_templates.CreateAt("TutorialArrow_1", *under + Vector3::Up() * height) : nullptr;
      },
      _game, _scheduler);
}

Executor WorldSteps::SetMarked(Thing thing) {
  const auto marked = std::make_shared<std::optional<ecs::Uid>>();
  return std::make_unique<DeedExecutor>(
      [thing = std::move(thing), marked] {
        ecs::GameEntity* found = thing();
        // Leaves the record empty when the marker was there before, so the undo won't remove a
        // marker this step didn't add.
        if (!found || found->hasMarked()) return;
        found->AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Distance});
        *marked = found->uid().Value;
      },
      [this, marked] {
        // Goes by the recorded uid, because thing() may name another entity by now or this one may
        // be gone. Emptying the record makes a second undo harmless.
        ecs::GameEntity* found = *marked ? _game.GetEntityWithUid(**marked) : nullptr;
        marked->reset();
        if (found && found->hasMarked()) found->RemoveMarked();
      });
}

Executor WorldSteps::FillBalloon(float maxFuelMultiplierThreshold) {
  return std::make_unique<DeedExecutor>(
      [this, maxFuelMultiplierThreshold] { Fill(maxFuelMultiplierThreshold); });
}

// Uses the poorest fuel there is. A slot that holds some already gets more of the same.
void WorldSteps::Fill(float threshold) {
  const ecs::GameEntity* balloon = _game.balloonEntity();
  if (!balloon) return;
  // With a maximum of 100 and a threshold of 0.5, 50 is wanted; a balloon that holds 50 or more is
  // left alone.
  const float wanted = balloon->maxFuel().Value * threshold;
  const float there = balloon->hasFuel() ? balloon->fuel().Value : 0;
  const auto fuels = _objects.GetObjectsByPredicate([](const auto& object) { return object.FuelPerOne > 0; });
  // The check for no fuels must stay ahead of min_element, whose result for an empty range can't
  // be dereferenced.
  if (there >= wanted || fuels.empty()) return;

  const auto& poorest = **std::ranges::min_element(fuels, {}, &core::settings::ObjectSettingVo::FuelPerOne);
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(balloon->uid().Value)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    // A slot with a type gets an amount of fuel, an empty one whole items, rounded up so they
    // don't fall short: 50 wanted at 20 per item is 2.5, so 3 items.
    if (slot.hasObjectType())
      _action.CreateEntity().AddGenerateItemsInFuelSlot(slot.uid().Value, wanted - there);
    else
      _action.CreateEntity().AddAddItemToFuelSlot(
          poorest.Type, static_cast<int>(std::ceil(wanted / poorest.FuelPerOne)), slot.uid().Value, nullptr);
    // Stops after the first usable slot, since each further one would get the full request again.
    return;
  }
}

Executor WorldSteps::LetHandleBeUsedFromAnywhere() {
  // The undo turns the floor check on again whatever it was before.
  return std::make_unique<DeedExecutor>([this] { _balloonUse.SetPlayerStayOnFloorLayerEnable(false); },
                                        [this] { _balloonUse.SetPlayerStayOnFloorLayerEnable(true); });
}

Executor WorldSteps::SaveGame() {
  return std::make_unique<DeedExecutor>([this] { _action.CreateEntity().isSaveGame(true); });
}

Executor WorldSteps::SetEntityPosition(ecs::Uid entity, Vector3 position, ecs::Uid relatedEntity) {
  return std::make_unique<DeedExecutor>([this, entity, position, relatedEntity] {
    ecs::GameEntity* moved = _game.GetEntityWithUid(entity);
    if (!moved) return;
    const ecs::GameEntity* related = _game.GetEntityWithUid(relatedEntity);
    // Without a related entity that has a position, the offset counts from the world's origin.
    // Only positions are added, the related entity's rotation plays no part: (10, 0, 5) and (1, 0,
    // 2) give (11, 0, 7).
    const Vector3 from = related && related->hasPosition() ? related->position().Value : Vector3();
    moved->isOnGround(true);
    game::MoveAtOnce(*moved, from + position);
  });
}

Executor WorldSteps::EntitySetLayer(ecs::Uid entity, std::string layer) {
  const auto initial = std::make_shared<std::optional<int>>();
  return std::make_unique<DeedExecutor>(
      [this, entity, layer = std::move(layer), initial] {
        engine::scene::Object* object = ObjectOf(_game.GetEntityWithUid(entity));
        if (!object) return;
        const int number = object->Home().Layers().Find(layer);
        // Throws before the record or the object is touched, so an unknown name leaves nothing to
        // undo.
        if (number < 0) throw engine::ArgumentError("There is no layer " + layer);
        *initial = object->Layer();
        object->SetLayer(number);
      },
      [this, entity, initial] {
        engine::scene::Object* object = ObjectOf(_game.GetEntityWithUid(entity));
        // Skipped if the object is gone or the deed never got as far as changing the layer.
        if (object && *initial) object->SetLayer(**initial);
        initial->reset();
      });
}

Executor WorldSteps::InstantiatePrefab(std::string name, Vector3 position, engine::Quaternion rotation,
                                       Thing parent) {
  return std::make_unique<ShowObjectStepExecutor>([this, name = std::move(name), position, rotation,
                                                   parent = std::move(parent)]() -> engine::scene::Object* {
    engine::scene::Object* below = ObjectOf(parent());
    // The position is local to the parent, while CreateAt is given a world position, hence
    // ToWorld.
    return below ? &_templates.CreateAt(name, below->ToWorld(position), rotation, below) : nullptr;
  });
}

}  // namespace tutorial
