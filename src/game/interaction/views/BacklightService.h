/*
 * Declares the service that makes a model glow and later gives it back its former look. Backlight
 * swaps the material and remembers the old one by renderer, and RemoveBacklight restores it and
 * forgets the entry.
 */
#pragma once

#include <unordered_map>

#include "core/settings/IMaterialsBase.h"
#include "engine/render/Looks.h"
#include "engine/render/ModelView.h"
#include "engine/scene/Ref.h"
#include "game/interaction/IBacklightService.h"

namespace game::interaction {

class BacklightService : public IBacklightService {
 public:
  BacklightService(const core::settings::IMaterialsBase& materialsBase, engine::render::Looks& looks)
      : _materialsBase(materialsBase), _looks(looks) {}

  void Backlight(engine::render::ModelView* renderer, EBacklightColor backlightColor) override;
  void RemoveBacklight(engine::render::ModelView* renderer) override;

 private:
  using Material = std::shared_ptr<const engine::render::Material>;
  struct Lit {
    // Goes empty when the view is destroyed, which the address used as the key cannot show.
    engine::scene::Ref<engine::render::ModelView> Renderer;
    Material Default;  // how it looks otherwise
  };

  const core::settings::IMaterialsBase& _materialsBase;
  engine::render::Looks& _looks;
  // Holds only the models that glow. An existing entry is kept when the colour changes, so the
  // glow is never remembered as the default look.
  std::unordered_map<const engine::render::ModelView*, Lit> _lit;
};

}  // namespace game::interaction
