#pragma once

#include <memory>
#include <vector>

#include "engine/render/ModelView.h"

namespace game::interaction {
class BuildingTriggerView;
}

namespace game::building {

// A copy of something that can be built, which only shows itself. It notices what else is in its place.
class PreviewObject {
 public:
  explicit PreviewObject(engine::scene::Object& copy);

  bool HasCollisions() const;
  void Show(engine::Vector3 position, engine::Quaternion rotation);
  void SetMaterial(const std::shared_ptr<const engine::render::Material>& material);
  void Hide();

 private:
  engine::scene::Object& _copy;
  game::interaction::BuildingTriggerView* _trigger;  // null for what takes no room
  std::vector<engine::render::ModelView*> _renderers;
};

}  // namespace game::building
