/*
 * Ties a scene object to a model and a material, and is known to the renderer while it is enabled.
 * The model is only read here: movement goes into _parts, which has a place for each piece under
 * the same index.
 */
#include "engine/render/ModelView.h"

#include "engine/render/Renderer.h"

namespace engine::render {

ModelView::ModelView(Renderer& renderer, ModelViewSettings settings)
    : _renderer(renderer), _model(renderer.Looks().GetModel(settings.Model)) {
  static const auto plain = std::make_shared<const Material>();
  _material = settings.Material.empty() ? plain : renderer.Looks().GetMaterial(settings.Material);
  _parts = _model.PartsAtRest();
}

const Bounds& ModelView::LocalBounds() const {
  return _model.Bounds;
}

void ModelView::OnEnabled() {
  _renderer.Add(*this);
}
void ModelView::OnDisabled() {
  _renderer.Remove(*this);
}

Material& ModelView::OwnMaterial() {
  // A material set since the last call gets a new copy. Otherwise the same copy comes back, with
  // its earlier changes.
  if (!_ownMaterial || _material != _ownMaterial) {
    _ownMaterial = std::make_shared<Material>(*_material);
    _material = _ownMaterial;
  }
  return *_ownMaterial;
}

int ModelView::FindPart(std::string_view name) const {
  for (std::size_t i = 1; i < _model.Pieces.size(); ++i)
    if (_model.Pieces[i].Name == name) return static_cast<int>(i);
  return -1;
}

void ModelView::MovePart(int part, Vector3 offset, Quaternion turn, Vector3 scale) {
  // Counts from the rest pose, so repeated calls don't add up. FindPart's -1 makes at() throw
  // before _parts is touched.
  const render::Model::Piece& rest = _model.Pieces.at(part);
  _parts[part] = Affine::At(rest.Position + offset, rest.Rotation * turn, scale);
}

void ModelView::Show(Scenery& scenery) const {
  Instance looks;
  looks.Place = Affine::At(Owner().Position(), Owner().Rotation(), Owner().Scale());
  looks.Tint = _material->Color;
  looks.Tint.A *= _material->Alpha;
  looks.Colors = _material->MainTexture;
  looks.IsSoft = IsSoft;
  // Painter draws rims with the same pointer together, so views that share a material share one
  // outline.
  looks.Outline = _material->Rim ? &*_material->Rim : nullptr;
  looks.Layer = Owner().Layer();
  scenery.Add(_model, _parts, looks);
}

}  // namespace engine::render
