/*
 * Turns what the player looks at into a place and a rotation for the thing he wants to build, and
 * draws its preview there. Show works in coordinates relative to the deck: FindPoint shifts the
 * line of sight into them, the point is snapped to a wall or a tile, and the deck's position is
 * added back for drawing. Begin and Hide set up and clear the state that lasts from one Show to
 * the next.
 */
#include "game/building/placement/ConstructionPreviewService.h"

#include <cmath>

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "engine/render/CameraView.h"
#include "game/building/PlacePositions.h"
#include "game/building/PlaceRotation.h"
#include "game/building/placement/BuildingPoint.h"
#include "game/building/placement/PreviewObject.h"

namespace game::building {

using engine::Quaternion;
using engine::Vector3;

namespace {

// In quarters of a turn, so that it stands along the deck.
Quaternion FacingTheViewer(Quaternion viewRotation) {
  // A yaw of 100 gives round(1.11) = 1, so 90 + 180 = 270. A yaw of 140 gives round(1.56) = 2, so
  // 360, which is the same as 0.
  return Quaternion::Euler(0, 90 * std::round(viewRotation.EulerAngles().Y / 90) + 180, 0);
}

}  // namespace

void ConstructionPreviewService::Show(ecs::ObjectType type, Vector3 viewPosition, Quaternion viewRotation,
                                      Quaternion objectRotation,
                                      std::optional<ecs::Uid> ignoreAttachedObjectUid) {
  // Cleared first, so that each early return below leaves the placement invalid.
  _isValidPlacement = false;
  // The object's rotation is read only when the type changes. After that _step holds the rotation,
  // and the player's own turns aren't overwritten.
  if (type != _type) Begin(type, ignoreAttachedObjectUid ? std::optional(objectRotation) : std::nullopt);
  if (!_preview) return;

  const ecs::GameEntity* container = _game.furnitureContainerEntity();
  const Vector3 deck = container ? container->position().Value : Vector3{};
  const auto point = container ? FindPoint(deck, viewPosition, viewRotation) : std::nullopt;
  if (!point) return _preview->Hide();
  _place = _setting->SectionType == core::settings::ESectionType::Wall
               ? NearestWall(*point)
               : NearestTile(_setting->ConstructionType, *point);
  if (_showsFront) _step = GetRotationFromQuaternion(_setting->SectionType, FacingTheViewer(viewRotation));
  _rotation = GetRotationBySection(_setting->SectionType, _place, _step);
  const bool canBuild = _constructionsService.CanBuild(type, _place, ignoreAttachedObjectUid);
  // Where the preview fitted a moment ago, the thing itself stands now. A refused copy would only hide it.
  if (!canBuild && _fitted == _place) return _preview->Hide();
  // If A is built on, _fitted stays A and the preview stays hidden while he looks there. Once he
  // looks at a taken B, _fitted is emptied, and A too is then shown as refused.
  _fitted = canBuild ? std::optional(_place) : std::nullopt;

  _preview->Show((canBuild ? ToVector3(_place) : *point) + deck, _rotation);
  // Must come after PreviewObject::Show, which moves the trigger and makes it look again. Before
  // that it would answer for the former pose.
  _isValidPlacement = canBuild && !_preview->HasCollisions();
  _preview->SetMaterial(_looks.GetMaterial(_isValidPlacement ? _constructionsBase.PreviewSuccess()
                                                             : _constructionsBase.PreviewFail()));
}

// An object that is being moved keeps its rotation at first. New furniture shows its front to the player,
// wherever he looks, until he turns it himself.
void ConstructionPreviewService::Begin(ecs::ObjectType type, std::optional<Quaternion> movedFrom) {
  // Clears the step and the fitted place of the former type. For None this is all that happens,
  // and Show then stops at the missing preview.
  Hide();
  if (type == ecs::ObjectType::None) return;
  _preview = &_previewFactory.Create(type);
  _setting = &_constructionsBase.Get(type);
  _type = type;
  if (movedFrom) _step = GetRotationFromQuaternion(_setting->SectionType, *movedFrom);
  // Only for things that belong to no section. Other new things start at step 0, which Hide has
  // left.
  _showsFront = !movedFrom && _setting->SectionType == core::settings::ESectionType::None;
}

std::optional<Vector3> ConstructionPreviewService::FindPoint(Vector3 deck, Vector3 viewPosition,
                                                             Quaternion viewRotation) const {
  const engine::render::CameraView* camera = _cameraHolder.GetCamera();
  if (!camera) return {};
  engine::render::Ray sight = camera->ViewportRay({0.5f, 0.5f});
  // The sight starts at the centre of the screen. Moving its origin is enough, because a shift
  // doesn't change its direction.
  sight.Origin = sight.Origin - deck;
  return FindBuildingPoint(*_setting, sight, viewPosition - deck, viewRotation.EulerAngles().X);
}

void ConstructionPreviewService::Rotate(bool toRight) {
  if (_setting) _step = RotatePlace(_setting->SectionType, _step, toRight);
  // From now on Show no longer overwrites _step with the side that faces the viewer.
  _showsFront = false;
}

void ConstructionPreviewService::Hide() {
  if (!_preview) return;
  _preview->Hide();
  _preview = nullptr;
  _setting = nullptr;
  _type = ecs::ObjectType::None;
  _isValidPlacement = false;
  _rotation = {};
  _step = 0;
  _fitted.reset();
}

}  // namespace game::building
