/*
 * Makes one preview for each object type and keeps it. Create copies the template, strips the
 * copy, and only then wraps it in a PreviewObject, whose constructor looks for the trigger and
 * hides the copy. Later calls for the same type return the stored preview.
 */
#include "game/building/placement/ConstructionPreviewFactory.h"

#include "core/services/LayerMasks.h"
#include "engine/physics/Collider.h"
#include "engine/render/ParticleView.h"
#include "engine/scene/World.h"

namespace game::building {
namespace {

// Removes the colliders and particles of the copy, except for its trigger.
void LeaveOnlyItsLooks(engine::scene::Object& copy) {
  const int trigger = copy.Home().Layers().Find(core::layers::BuildingTrigger);
  // The trigger's collider has to stay, since PreviewObject::HasCollisions depends on it.
  for (auto* collider : copy.GetBelow<engine::physics::Collider>())
    if (collider->Owner().Layer() != trigger) collider->Owner().Remove(*collider);
  for (auto* particles : copy.GetBelow<engine::render::ParticleView>()) particles->Owner().Remove(*particles);
}

}  // namespace

PreviewObject& ConstructionPreviewFactory::Create(ecs::ObjectType type) {
  const auto known = _previews.find(type);
  if (known != _previews.end()) return known->second;
  engine::scene::Object& copy = _templates.Create(_objectBase.Get(type));
  LeaveOnlyItsLooks(copy);
  return _previews.emplace(type, copy).first->second;
}

}  // namespace game::building
