/*
 * Two thin adapters put the canvas and its camera behind interfaces, so that services need not
 * know the scene. Each keeps a scene reference and asks it again at every call.
 */
#pragma once

#include "engine/canvas/Canvas.h"
#include "engine/render/CameraView.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/framework/IUiCameraHolder.h"

namespace ui {

class CanvasHolder : public ICanvasHolder {
 public:
  explicit CanvasHolder(engine::scene::Ref<engine::canvas::Canvas> canvas) : _canvas(canvas) {}

  engine::Rect GetRect() const override;
  engine::Vector3 GetPositionFromScreenPosition(engine::Vector3 position) const override;

 private:
  engine::scene::Ref<engine::canvas::Canvas> _canvas;
};

class UiCameraHolder : public IUiCameraHolder {
 public:
  explicit UiCameraHolder(engine::scene::Ref<engine::render::CameraView> camera) : _camera(camera) {}
  // Null when BindUiCanvas found no camera below the canvas.
  engine::render::CameraView* GetCamera() const override { return _camera.Get(); }

 private:
  engine::scene::Ref<engine::render::CameraView> _camera;
};

}  // namespace ui
