/*
 * Chooses by the type of the aim what a press does: it creates an action entity, marks the player
 * as interacting, or starts to move a placed object. As Concerns accepts every press, this system
 * has to run after the others of its kind, or they would get none.
 */
#include "game/input/InteractWithItemSystem.h"

#include "core/signals/ShowAlert.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/input/PlacementMode.h"

namespace game::input {

void InteractWithItemSystem::Answer(const std::optional<ecs::InteractInfo>& aim) {
  if (!aim) return;
  switch (aim->Type) {
    case ecs::InteractType::None:
    case ecs::InteractType::Weapon:  // AttackTargetSystem handles it before
      return;
    case ecs::InteractType::Usable:
      // A pull at 5.0 starts a row until 5.4. A second press at 5.3 is dropped and stretches the
      // row to 5.7, so quick clicking goes on being ignored until there is a pause of 0.4 seconds.
      if (_pulls.Takes()) return;
      if (aim->Success) _pulls.Press();  // one that refuses may take the next press
      [[fallthrough]];
    case ecs::InteractType::Loot:
    case ecs::InteractType::Station:
    case ecs::InteractType::Placement:
    case ecs::InteractType::Note:
      _action.CreateEntity().isInteractedWithItem(true);
      return;
    case ecs::InteractType::Resource:  // harvested when the tool strikes
      if (ecs::GameEntity* player = _game.playerEntity()) player->isInteracting(true);
      return;
    case ecs::InteractType::PlacedObject:
      MovePlacedObject(*aim);
      return;
  }
}

void InteractWithItemSystem::MovePlacedObject(const ecs::InteractInfo& aim) {
  if (aim.Success) {
    // Throws if the parameters are of another kind, so a successful aim at a placed object must
    // carry these.
    const auto& object = std::get<ecs::PlaceObjectInteractParameters>(aim.Parameters);
    // The mode gets the uid as well as the type, which ties it to this very object and not just to
    // one of its kind.
    _input.ReplacePlacementMode(object.ObjectType, object.InteractedObjectUid);
    _action.CreateEntity().isInteractedWithItem(true);
  } else {
    core::ShowAlert(_signals, "Cannot move this object.\nPerhaps then another object above it.");
  }
}

}  // namespace game::input
