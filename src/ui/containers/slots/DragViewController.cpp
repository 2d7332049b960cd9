#include "ui/containers/slots/DragViewController.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/NumberText.h"

namespace ui::containers {

void DragViewController::DrawSlot(ecs::GameEntity& entity, engine::Vector3 position) {
  engine::scene::Object& slot = View.Slot->Owner();
  if (entity.uid().Value != _drawn) {
    slot.SetActive(true);
    View.Slot->Image->Sprite = _icons.Get(entity.objectType().Value);
    View.Slot->Count->SetText(engine::ToText(entity.count().Value));
    _drawn = entity.uid().Value;
  }
  slot.SetLocalPosition(position);
}

void DragViewController::HideSlot() {
  if (_drawn == ecs::Uid::Empty) return;
  View.Slot->Owner().SetActive(false);
  _drawn = ecs::Uid::Empty;
}

}  // namespace ui::containers
