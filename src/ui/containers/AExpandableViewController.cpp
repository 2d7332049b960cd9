/*
 * Lays out a container at its full possible size and treats each slot by its place against the
 * capacity. Slots below the capacity accept drags, and the slot right at it carries the plus. A
 * press on the plus requests growth by one instead of a selection.
 */
#include "ui/containers/AExpandableViewController.h"

#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ui/containers/slots/ContainerItemExpandableSlot.h"

namespace ui::containers {

void AExpandableViewController::Resize(ecs::GameEntity& container) {
  const ecs::ContainerSettings& settings = container.containerSettings().Value;
  const int inUse = container.capacity().Value;
  View().Resize(settings.StartCapacity + settings.MaxSlotsForAd);
  const std::vector<LinkableItemSlot*> slots = Slots();
  // With a StartCapacity of 4, a MaxSlotsForAd of 3 and a capacity of 5 there are 7 slots: 0 to 4
  // are in use, 5 has the plus and 6 is locked. At 7 no plus is left.
  for (int i = 0; i < static_cast<int>(slots.size()); ++i) {
    auto& slot = dynamic_cast<ContainerItemExpandableSlot&>(*slots[i]);
    slot.SetPlusVisible(i == inUse);
    slot.SetInventorySlot(i < inUse);
  }
}

void AExpandableViewController::SubscribeDragAndDrop(LinkableItemSlot& slot, int index) {
  const ecs::GameEntity* container = Game.GetEntityWithUid(GetContainerUid());
  if (container && index < container->capacity().Value)
    ALinkableContainerViewController::SubscribeDragAndDrop(slot, index);
}

void AExpandableViewController::SelectSlot(LinkableItemSlot& slot) {
  if (dynamic_cast<ContainerItemExpandableSlot&>(slot).IsPlus())
    Action.CreateEntity().AddExpandContainer(GetContainerUid(), 1, nullptr);
  else
    ALinkableContainerViewController::SelectSlot(slot);
}

}  // namespace ui::containers
