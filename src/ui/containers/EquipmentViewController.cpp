/*
 * Shows the worn stacks twice, in the slots and on the figure of the player, and keeps both in
 * step. OnShow sets the whole figure at once from the equipment container; later changes switch
 * single items through the two listener methods. The base does the work on the slots, and the
 * overrides add the figure.
 */
#include "ui/containers/EquipmentViewController.h"

#include <algorithm>

#include "ecs/model/InputContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"

namespace ui::containers {

void EquipmentViewController::Initialize() {
  _view.ImageTableItems->Image = _character.Camera->ImageOf();
  _turning = engine::canvas::PointerTarget::Of(_view.ImageTableItems->Owner())
                 .On(engine::canvas::Gesture::Drag, [this](const auto& event) { Turn(event.Delta.X); });
  _crafting = _view.ButtonCraft->Clicked().On([this] { _input.isOpenCraft(true); });
}

void EquipmentViewController::OnShow() {
  // The equipment entity is dereferenced without a check, so it must exist before the window is
  // shown.
  const ecs::Uid equipment = Game.equipmentEntity()->uid().Value;
  Open(equipment);
  std::vector<ecs::ObjectType> worn;
  for (const ecs::GameEntity& stack : Game.GetEntitiesWithInContainer(equipment))
    worn.push_back(stack.objectType().Value);
  // Open links the stacks without going through OnInContainer, so the figure has to be dressed
  // separately.
  CharacterItemsShow(worn);
  _character.CharacterRoot->SetLocalRotation({});
  _character.Owner().SetActive(true);
}

void EquipmentViewController::OnHide() {
  Close();
  _character.Owner().SetActive(false);
}

void EquipmentViewController::OnInContainer(ecs::GameEntity& stack, ecs::Uid containerUid) {
  // For a stack that went to another container, the base calls the removal below, which can take
  // the item off the figure.
  ALinkableContainerViewController::OnInContainer(stack, containerUid);
  if (containerUid == Game.equipmentEntity()->uid().Value) CharacterItemShow(stack.objectType().Value, true);
}

void EquipmentViewController::OnInContainerRemoved(ecs::GameEntity& stack) {
  // Without a type there is no telling which item of the figure to hide.
  if (!stack.IsEnabled() || !stack.hasObjectType()) return;
  const ecs::ObjectType type = stack.objectType().Value;
  if (!GetSlot(stack.uid().Value) && !IsSlotEmpty(type)) return;  // another stack of the type is still worn
  ALinkableContainerViewController::OnInContainerRemoved(stack);
  CharacterItemShow(type, false);
}

void EquipmentViewController::DropSlot(int index, LinkableItemSlot& slot) {
  // The slot decides which things it accepts, so its type selects the rules for the drop. The cast
  // throws if the slot is of another class.
  const ecs::EEquipmentType type = dynamic_cast<EquipmentItemSlot&>(slot).EquipmentType;
  game::items::CreateDropContainerSlot(Action, Game.equipmentEntity()->uid().Value, slot.EntityUid(), index,
                                       Rules.ForEquipment(type));
}

void EquipmentViewController::CharacterItemShow(ecs::ObjectType type, bool isShown) {
  // Switches the first item of this type and leaves the others alone; a type that the figure lacks
  // changes nothing.
  for (CharacterEquipmentItem* item : _character.EquipmentItems())
    if (item->ItemType == type) return item->Owner().SetActive(isShown);
}

// Sets each item of the figure, so whatever is missing from the list is hidden.
void EquipmentViewController::CharacterItemsShow(const std::vector<ecs::ObjectType>& types) {
  for (CharacterEquipmentItem* item : _character.EquipmentItems())
    item->Owner().SetActive(std::ranges::count(types, item->ItemType) > 0);
}

void EquipmentViewController::Turn(float pixels) {
  constexpr float DegreesPerPixel = -10;  // a second
  // A drag of 20 pixels in a frame of 0.02 seconds gives 0.02 * 20 * -10 = -4 degrees about the
  // vertical axis.
  const auto turn = engine::Quaternion::Euler(0, _clock.DeltaTime() * pixels * DegreesPerPixel, 0);
  engine::scene::Object& character = *_character.CharacterRoot;
  character.SetLocalRotation(character.LocalRotation() * turn);
}

}  // namespace ui::containers
