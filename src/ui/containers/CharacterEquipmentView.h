#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/render/CameraView.h"
#include "engine/scene/Link.h"

namespace ui::containers {

// One thing that the figure in the equipment window can wear or hold.
class CharacterEquipmentItem : public engine::scene::Script {
 public:
  ecs::ObjectType ItemType{};
};
DESCRIBE_FIELDS(CharacterEquipmentItem, ItemType)

// The figure of the player for the equipment window. It stands where only its own camera sees it, and the
// window shows the picture of that camera.
class CharacterEquipmentView : public engine::scene::Script {
 public:
  engine::scene::Link<engine::scene::Object> CharacterRoot;
  engine::scene::Link<engine::render::CameraView> Camera;

  std::vector<CharacterEquipmentItem*> EquipmentItems() const {
    return CharacterRoot->GetBelow<CharacterEquipmentItem>();
  }
};
DESCRIBE_FIELDS(CharacterEquipmentView, CharacterRoot, Camera)

}  // namespace ui::containers
