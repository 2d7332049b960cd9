/*
 * Sets up a small building site, with a player, a furniture container and a first floor, and then
 * moves the preview along with the camera.
 */
#include "app/develop/ConstructionBehaviour.h"

#include "engine/render/CameraView.h"
#include "game/GameExtensions.h"
#include "game/building/PlacePositions.h"

namespace app::develop {

void ConstructionBehaviour::Initialize() {
  game::CreatePlayer(_game, _uids, {}, 0, 0, _parameters);  // who owns what is built
  game::CreateFurnitureContainer(_game, _uids);
  // A first floor at the default place, made before any preview is shown.
  _furnitureFactory.Create(ecs::ObjectType::WoodenFloor, game::building::ToPlace({}), {});
  _left = _panel.ButtonLeft->Clicked().On([this] { _previewService.RotateLeft(); });
  _right = _panel.ButtonRight->Clicked().On([this] { _previewService.RotateRight(); });
  _panel.Show();
}

void ConstructionBehaviour::Tick() {
  const engine::scene::Object& view = _view.GetCamera()->Owner();
  // The preview is placed 1.5 below the camera: with the camera at height 2, it is shown at 0.5.
  // It takes the camera's rotation as well.
  _previewService.Show(_objectType, view.Position() - engine::Vector3{0, 1.5f, 0}, view.Rotation(), {}, {});
}

}  // namespace app::develop
