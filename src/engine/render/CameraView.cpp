#include "engine/render/CameraView.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/render/Renderer.h"
#include "engine/scene/World.h"

namespace engine::render {

CameraView::CameraView(Renderer& renderer, CameraSettings settings)
    : _renderer(renderer), _settings(std::move(settings)) {
  if (_settings.ImageWidth > 0) _image = _renderer.AddTarget(_settings.ImageWidth, _settings.ImageHeight);
}

CameraView::~CameraView() {
  if (_image) _renderer.Remove(_image);
}

void CameraView::OnCreated() {
  if (!_settings.Layers) return;
  _mask = 0;
  for (const std::string& name : *_settings.Layers) {
    const int layer = Owner().Home().Layers().Find(name);
    if (layer < 0) throw ArgumentError("A camera is to see the layer " + name + ", which does not exist");
    _mask |= scene::Layers::Mask{1} << layer;
  }
}

void CameraView::OnEnabled() {
  _renderer.Add(*this);
}
void CameraView::OnDisabled() {
  _renderer.Remove(*this);
}

int CameraView::Width() const {
  return _image ? _settings.ImageWidth : _renderer.Width();
}
int CameraView::Height() const {
  return _image ? _settings.ImageHeight : _renderer.Height();
}

Eye CameraView::Sight() const {
  const float narrow = _settings.ParallelWidth * static_cast<float>(Height()) / static_cast<float>(Width());
  return {Affine::At(Owner().Position(), Owner().Rotation()),
          _settings.FieldOfView,
          std::max(_settings.ParallelHeight, narrow),
          _settings.Near,
          _settings.Far,
          Width(),
          Height()};
}

}  // namespace engine::render
