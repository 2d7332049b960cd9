/*
 * Puts a piece of furniture where its entity's construction place says, and changes its look while
 * it is hidden or being placed. OnCreated finds the main shape and remembers its material, OnLink
 * subscribes, and the handlers then act on the object.
 */
#include "game/interaction/views/FurnitureView.h"

#include "engine/physics/Collider.h"
#include "game/building/PlacePositions.h"
#include "game/interaction/Shape.h"

namespace game::interaction {

using ecs::GameEntity;

void FurnitureView::OnCreated() {
  _renderer = MainShape(Owner());
  if (_renderer) _material = _renderer->GetMaterial();
}

void FurnitureView::OnLink(GameEntity& entity) {
  ObjectView::OnLink(entity);
  Hear(entity.SubscribePlaceListener(*this));
  Hear(entity.SubscribeHiddenListener(*this));
  Hear(entity.SubscribeHiddenRemovedListener(*this));
  Hear(entity.SubscribeGameEditingPlacementListener(*this));
  Hear(entity.SubscribeGameEditingPlacementRemovedListener(*this));
}

void FurnitureView::OnPlace(GameEntity&, ecs::ConstructionPlace value) {
  Owner().SetLocalPosition(building::ToVector3(value));
}

void FurnitureView::OnParentTransform(GameEntity&, engine::scene::Object* value) {
  // Keeping the local pose lets the position from OnPlace count from the new parent.
  Owner().SetParent(value, engine::scene::Keep::LocalPose);
}

void FurnitureView::SetHidden(bool isHidden) {
  SetAllEnabled<engine::render::ModelView>(Owner(), !isHidden);
  // Colliders go together with the models, so a hidden piece doesn't stand in the way unseen.
  SetAllEnabled<engine::physics::Collider>(Owner(), !isHidden);
}

void FurnitureView::OnEditingPlacement(GameEntity&) {
  if (_renderer) _renderer->SetMaterial(_looks.GetMaterial(_constructionsBase.PreviewSuccess()));
}

void FurnitureView::OnEditingPlacementRemoved(GameEntity&) {
  // Puts back the material that OnCreated remembered.
  if (_renderer) _renderer->SetMaterial(_material);
}

}  // namespace game::interaction
