#include "game/building/placement/PreviewObject.h"

#include "game/interaction/views/BuildingTriggerView.h"

namespace game::building {

using interaction::BuildingTriggerView;

PreviewObject::PreviewObject(engine::scene::Object& copy)
    : _copy(copy), _renderers(copy.GetBelow<engine::render::ModelView>()) {
  const auto triggers = copy.GetBelow<BuildingTriggerView>();
  _trigger = triggers.empty() ? nullptr : triggers.front();
  if (_trigger) _trigger->Initialize();
  Hide();
}

bool PreviewObject::HasCollisions() const {
  return _trigger && _trigger->HasCollisions();
}

void PreviewObject::Show(engine::Vector3 position, engine::Quaternion rotation) {
  _copy.SetPose(position, rotation);
  _copy.SetActive(true);
  if (_trigger) _trigger->Look();  // in the last physics step it was elsewhere, or the deck was
}

void PreviewObject::SetMaterial(const std::shared_ptr<const engine::render::Material>& material) {
  for (engine::render::ModelView* renderer : _renderers) renderer->SetMaterial(material);
}

// Switching the copy off also empties its trigger.
void PreviewObject::Hide() {
  _copy.SetActive(false);
}

}  // namespace game::building
