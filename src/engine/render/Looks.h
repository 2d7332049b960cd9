#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/render/Effect.h"
#include "engine/render/Material.h"
#include "engine/render/Model.h"
#include "engine/render/Palette.h"

namespace engine::render {

// The files that say what things look like: Palette.json, Models/, Materials/ and Effects/. Each is read
// once, when it is first needed. A mistake in one throws an Error that names the file and the place.
class Looks {
 public:
  Looks();

  const render::Palette& Palette() const { return _palette; }
  const Model& GetModel(const std::string& name);
  std::shared_ptr<const Material> GetMaterial(const std::string& name);
  const std::vector<EffectPiece>& GetEffect(const std::string& name);

  // The names of all files, in alphabetical order.
  std::vector<std::string> ModelNames() const;
  std::vector<std::string> MaterialNames() const;
  std::vector<std::string> EffectNames() const;

 private:
  const Blueprint& GetBlueprint(const std::string& name);

  render::Palette _palette;
  std::map<std::string, Blueprint> _blueprints;
  std::map<std::string, Model> _models;
  std::map<std::string, std::shared_ptr<const Material>> _materials;
  std::map<std::string, std::vector<EffectPiece>> _effects;
};

}  // namespace engine::render
