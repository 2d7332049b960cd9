#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/render/CameraView.h"
#include "engine/scene/Link.h"

namespace ui::containers {

// One thing that the player's likeness can wear or hold.
class CharacterEquipmentItem : public engine::scene::Script {
 public:
  ecs::ObjectType ItemType{};
};
DESCRIBE_FIELDS(CharacterEquipmentItem, ItemType)

// The player's likeness, somewhere that only the camera before it sees. The equipment window shows its
// picture.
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
