/*
 * Declares the service that turns a world position into a place for a marker on the screen, tests
 * a screen point against the room for a marker's rectangle, and clamps a point. It works from a UI
 * camera, the player's camera and a canvas, each reached through a holder.
 */
#pragma once

#include "game/interaction/markers/IMarkerService.h"
#include "game/world/IPlayerCameraHolder.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/framework/IUiCameraHolder.h"

namespace game::interaction {

class MarkerService : public IMarkerService {
 public:
  MarkerService(ui::IUiCameraHolder& uiCamera, world::IPlayerCameraHolder& playerCamera,
                ui::ICanvasHolder& canvas)
      : _uiCamera(uiCamera), _playerCamera(playerCamera), _canvas(canvas) {}

  // Not const, unlike the two methods below, so callers need a mutable service for it.
  ScreenPositionResult GetMarkerScreenPosition(engine::Vector3 worldPosition) override;
  bool IsScreenOverlayPoint(const engine::Rect& markerRect, engine::Vector2 screenPosition) const override;
  engine::Vector3 ClampScreenPoint(const engine::Rect& markerRect,
                                   engine::Vector3 screenPosition) const override;

 private:
  engine::Rect RoomFor(const engine::Rect& markerRect) const;
  engine::Vector2 DepthInCorner(engine::Vector2 point) const;

  // The holders are references that the service does not own, so they must outlive it.
  ui::IUiCameraHolder& _uiCamera;
  world::IPlayerCameraHolder& _playerCamera;
  ui::ICanvasHolder& _canvas;
};

}  // namespace game::interaction
