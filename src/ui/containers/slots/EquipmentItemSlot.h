#pragma once

#include "ecs/model/EEquipmentType.h"
#include "ui/containers/slots/LinkableItemSlot.h"

namespace ui::containers {

// A place on the player's body, for one piece of one kind. Its outline is seen while it is free.
class EquipmentItemSlot : public LinkableItemSlot {
 public:
  using LinkableItemSlot::LinkableItemSlot;

  ecs::EEquipmentType EquipmentType{};
  Link<engine::scene::Object> EmptyIcon;

  void Reset() override;

 protected:
  void SetCount(int) override {}
  void SetObjectType(ecs::ObjectType type) override;
};
DESCRIBE_DERIVED(EquipmentItemSlot, LinkableItemSlot, EquipmentType, EmptyIcon)

}  // namespace ui::containers
