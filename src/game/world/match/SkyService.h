/*
 * Turns the name of a sky into what the renderer shows. The name is looked up in the materials
 * base, the result gets its material from the looks, and the renderer receives that material.
 * Nothing is remembered between calls.
 */
#pragma once

#include "core/settings/IMaterialsBase.h"
#include "engine/render/Looks.h"
#include "engine/render/Renderer.h"
#include "game/world/match/ISkyService.h"

namespace game::world {

// Sets the sky together with its light and fog.
class SkyService : public ISkyService {
 public:
  SkyService(const core::settings::IMaterialsBase& materialsBase, engine::render::Looks& looks,
             engine::render::Renderer& renderer)
      : _materialsBase(materialsBase), _looks(looks), _renderer(renderer) {}

  void SetSky(const std::string& name) override {
    _renderer.SetSky(_looks.GetMaterial(_materialsBase.Get(name)));
  }

 private:
  const core::settings::IMaterialsBase& _materialsBase;
  engine::render::Looks& _looks;
  engine::render::Renderer& _renderer;
};

}  // namespace game::world
