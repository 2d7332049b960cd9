#pragma once

#include <memory>
#include <vector>

#include "engine/render/ModelView.h"

namespace game::interaction {
class BuildingTriggerView;
}

namespace game::building {

// A copy of an object that can be built. It only shows itself, and notices when something else is in its
// place.
class PreviewObject {
 public:
  explicit PreviewObject(engine::scene::Object& copy);

  bool HasCollisions() const;
  void Show(engine::Vector3 position, engine::Quaternion rotation);
  void SetMaterial(const std::shared_ptr<const engine::render::Material>& material);
  void Hide();

 private:
  engine::scene::Object& _copy;
  game::interaction::BuildingTriggerView* _trigger;  // null for objects that collide with nothing
  std::vector<engine::render::ModelView*> _renderers;
};

}  // namespace game::building
