/*
 * Declares the service that works out where a marker goes on the screen for a place in the world,
 * and whether and how a screen point has to be clamped. The two queries that take a marker's
 * rectangle are const, while GetMarkerScreenPosition is not.
 */
#pragma once

#include "game/world/IPlayerCameraHolder.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/framework/IUiCameraHolder.h"
#include "ui/markers/IMarkerService.h"

namespace ui::markers {

class MarkerService : public IMarkerService {
 public:
  MarkerService(IUiCameraHolder& uiCamera, game::world::IPlayerCameraHolder& playerCamera,
                ICanvasHolder& canvas)
      : _uiCamera(uiCamera), _playerCamera(playerCamera), _canvas(canvas) {}

  ScreenPositionResult GetMarkerScreenPosition(engine::Vector3 worldPosition) override;
  bool IsScreenOverlayPoint(const engine::Rect& markerRect, engine::Vector2 screenPosition) const override;
  engine::Vector3 ClampScreenPoint(const engine::Rect& markerRect,
                                   engine::Vector3 screenPosition) const override;

 private:
  engine::Rect RoomFor(const engine::Rect& markerRect) const;

  // Holders are kept by reference, so they must outlive the service.
  IUiCameraHolder& _uiCamera;
  game::world::IPlayerCameraHolder& _playerCamera;
  ICanvasHolder& _canvas;
};

}  // namespace ui::markers
