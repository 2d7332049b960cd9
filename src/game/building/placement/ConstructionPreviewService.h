/*
 * Declares the service that keeps the state of the current preview between calls of Show. Show
 * computes the place, the rotation and whether they are valid, and the getters only return what it
 * stored last. PlacementService reads these when the player confirms, so the object ends up where
 * the preview was.
 */
#pragma once

#include "core/settings/IConstructionsBase.h"
#include "engine/render/Looks.h"
#include "game/building/IConstructionPreviewService.h"
#include "game/building/IConstructionsService.h"
#include "game/building/placement/IConstructionPreviewFactory.h"
#include "game/world/IPlayerCameraHolder.h"

namespace ecs {
class GameContext;
}

namespace game::building {

// The preview snaps to the cell that the player looks at when something can be built there, and hangs before
// his eyes otherwise.
class ConstructionPreviewService : public IConstructionPreviewService {
 public:
  ConstructionPreviewService(ecs::GameContext& game, const IConstructionsService& constructionsService,
                             IConstructionPreviewFactory& previewFactory,
                             const core::settings::IConstructionsBase& constructionsBase,
                             const world::IPlayerCameraHolder& cameraHolder, engine::render::Looks& looks)
      : _game(game),
        _constructionsService(constructionsService),
        _previewFactory(previewFactory),
        _constructionsBase(constructionsBase),
        _cameraHolder(cameraHolder),
        _looks(looks) {}

  bool IsValidPlacement() const override { return _isValidPlacement; }
  ecs::ConstructionPlace Place() const override { return _place; }
  engine::Quaternion Rotation() const override { return _rotation; }

  // With ignoreAttachedObjectUid the call is for moving that object, and objectRotation gives the
  // first step. Without it objectRotation is ignored.
  void Show(ecs::ObjectType type, engine::Vector3 viewPosition, engine::Quaternion viewRotation,
            engine::Quaternion objectRotation, std::optional<ecs::Uid> ignoreAttachedObjectUid) override;
  void RotateLeft() override { Rotate(false); }
  void RotateRight() override { Rotate(true); }
  void Hide() override;

 private:
  void Begin(ecs::ObjectType type, std::optional<engine::Quaternion> movedFrom);
  // The point is relative to the deck. Empty without a camera, or when the sight finds no point
  // for building.
  std::optional<engine::Vector3> FindPoint(engine::Vector3 deck, engine::Vector3 viewPosition,
                                           engine::Quaternion viewRotation) const;
  void Rotate(bool toRight);

  ecs::GameContext& _game;
  const IConstructionsService& _constructionsService;
  IConstructionPreviewFactory& _previewFactory;
  const core::settings::IConstructionsBase& _constructionsBase;
  const world::IPlayerCameraHolder& _cameraHolder;
  engine::render::Looks& _looks;

  // Null while there is no preview.
  PreviewObject* _preview = nullptr;
  // Set and cleared together with _preview, so a check of one covers both.
  const core::settings::ConstructionSettingVo* _setting = nullptr;

  ecs::ObjectType _type = ecs::ObjectType::None;
  int _step = 0;  // of its rotation
  // While true, each Show that finds a point sets _step anew from the view. The first turn by hand
  // ends it.
  bool _showsFront = false;
  bool _isValidPlacement = false;
  // Relative to the deck. Hide doesn't reset it, so it means something only while
  // _isValidPlacement is true.
  ecs::ConstructionPlace _place;
  std::optional<ecs::ConstructionPlace> _fitted;  // where something could be built in the last frame
  engine::Quaternion _rotation;
};

}  // namespace game::building
