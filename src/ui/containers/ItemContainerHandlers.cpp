/*
 * Turns a press on one of the bag's buttons into requests for other code: action entities to use,
 * equip, split or remove, and an input mode plus a signal to place. Use, equip, split and place
 * make their requests at once. Drop first asks for a confirmation and looks up the selection again
 * when the player agrees.
 */
#include "ui/containers/ItemContainerHandlers.h"

#include "core/signals/GameWindows.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/action/ConsumeItem.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/action/SplitItemInContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/input/PlacementMode.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/MarkDragged.h"
#include "game/items/containers/Stacks.h"

namespace ui::containers {
namespace {

// Whether half of the stack would find a free slot, or room in another stack.
bool HasFreeSlotIndex(const ecs::GameContext& game, const ecs::GameEntity& stack) {
  const ecs::Uid container = stack.inContainer().Uid;
  const auto stacks = game.GetEntitiesWithInContainer(container);
  // Fewer stacks than the container's capacity means a free slot: 7 stacks in a bag of 8 will do.
  if (stacks.Count() < game.GetEntityWithUid(container)->capacity().Value) return true;
  // In a full container another stack of the same type must be below its own capacity: 9 of 10
  // counts, 10 of 10 does not. The stack itself is skipped, or its own gap would pass for room
  // elsewhere.
  for (const ecs::GameEntity& other : stacks)
    if (&other != &stack && other.objectType().Value == stack.objectType().Value &&
        other.count().Value < other.capacity().Value)
      return true;
  return false;
}

}  // namespace

void UseItemContainerHandler::Act(ecs::GameEntity& stack) {
  // Both checks come before the first entity is created, so the effect on the player and the
  // removal are requested together or not at all.
  if (!stack.isConsumable() || game::items::CountFree(_action, stack) == 0) return;
  const ecs::Uid item = stack.uid().Value;
  _action.CreateEntity().AddConsumeItem(Game.playerEntity()->uid().Value, item);
  // Takes one piece however large the stack is, to match the single use requested above.
  _action.CreateEntity().AddRemoveItemFromContainer(item, 1, stack.inContainer().Uid,
                                                    ecs::ItemFromContainerSource::Use);
}

void PlacementContainerHandler::Act(ecs::GameEntity& stack) {
  // Set before the back signal is fired, so the mode is in place when listeners react to it.
  _input.ReplacePlacementMode(stack.objectType().Value, std::nullopt);
  _signals.Fire(signals::SignalBackWindow{});
}

void EquipContainerHandler::Act(ecs::GameEntity& stack) {
  const ecs::EEquipmentType type = stack.equippable().Value;
  // The request below names the target slot but not this stack, so the mark must be set first to
  // tell which one is meant.
  game::items::MarkDragged(Game, stack);
  const ecs::GameEntity* worn = game::items::FindEquippedItem(Game, type);
  // Uid::Empty stands for a free slot, otherwise the worn item is named as what lies in the
  // target.
  game::items::CreateDropContainerSlot(_action, Game.equipmentEntity()->uid().Value,
                                       worn ? worn->uid().Value : ecs::Uid::Empty,
                                       _equipment.GetItem(type).Index, _rules.ForEquipment(type));
}

bool SplitContainerHandler::CanAct(ecs::GameEntity& stack) const {
  // The order matters: HasFreeSlotIndex reads the container without asking whether there is one. A
  // single piece cannot be split, so the count must be at least 2.
  return stack.hasInContainer() && stack.count().Value > 1 && HasFreeSlotIndex(Game, stack);
}

void SplitContainerHandler::Act(ecs::GameEntity& stack) {
  _action.CreateEntity().AddSplitItemInContainer(stack.uid().Value, stack.inContainer().Uid);
}

void DropContainerHandler::Act(ecs::GameEntity&) {
  // Text and action go out before the window is asked to open. The callback keeps this handler and
  // not the stack, so the handler must still exist when the player confirms.
  _signals.Fire(
      signals::SignalConfirmation{.Message = "Are you sure you want to drop the item? It cannot be undone.",
                                  .ExecuteAction = [this] { Drop(); },
                                  .ButtonColor = signals::Color::Red});
  _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::ConfirmationWindow>());
}

// Reads the selected stack again, since it may have changed while the confirmation was open.
void DropContainerHandler::Drop() {
  const ecs::GameEntity* stack = Selected();
  engine::LogInfo("[DropContainerHandler] _itemSlotGetter.ItemSlot != null: " +
                  engine::ToText(stack != nullptr));
  if (!stack) return;
  engine::LogInfo("[DropContainerHandler]  item slot uid: " + stack->uid().Value.ToString());
  // Uses the count of this moment: if 5 pieces were there at the press and 3 are left now, 3 are
  // removed.
  _action.CreateEntity().AddRemoveItemFromContainer(
      stack->uid().Value, stack->count().Value, stack->inContainer().Uid, ecs::ItemFromContainerSource::Drop);
}

}  // namespace ui::containers
