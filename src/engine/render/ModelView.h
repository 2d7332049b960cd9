#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/base/Bounds.h"
#include "engine/describe/Describe.h"
#include "engine/render/Affine.h"
#include "engine/render/IVisible.h"
#include "engine/scene/Object.h"
#include "engine/scene/Parts.h"

namespace engine::render {

class Renderer;
struct Material;
struct Model;

struct ModelViewSettings {
  std::string Model;
  std::string Material;  // the model's own colours when empty
};
MARKS(ModelViewSettings, {.Of = "Material", .MayMiss = true})
DESCRIBE(ModelViewSettings, Model, Material)

// Shows a model at its object's place. Switched off, it is invisible, and its parts can still be moved.
class ModelView : public scene::Script, public IVisible, public scene::IParts {
 public:
  bool IsSoft = false;  // see Press

  explicit ModelView(Renderer& renderer, ModelViewSettings settings);

  const render::Model& Model() const { return _model; }
  // At rest, in the object's own axes.
  const Bounds& LocalBounds() const;

  const std::shared_ptr<const Material>& GetMaterial() const { return _material; }
  void SetMaterial(std::shared_ptr<const Material> material) { _material = std::move(material); }
  // Gives this view a copy of its material, so that changes fade or tint no other view.
  Material& OwnMaterial();

  int FindPart(std::string_view name) const override;
  void MovePart(int part, Vector3 offset, Quaternion turn, Vector3 scale) override;

  void Show(Scenery& scenery) const override;
  void OnEnabled() override;
  void OnDisabled() override;

 private:
  Renderer& _renderer;
  const render::Model& _model;
  std::shared_ptr<const Material> _material;
  std::shared_ptr<Material> _ownMaterial;
  std::vector<Affine> _parts;  // each in the one that it hangs on
};

}  // namespace engine::render
