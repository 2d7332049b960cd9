#pragma once

#include "ecs/model/EEquipmentType.h"
#include "ui/containers/slots/LinkableItemSlot.h"

namespace ui::containers {

// A slot of the equipment, for one kind of thing. It shows the outline of that kind while it is free.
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
