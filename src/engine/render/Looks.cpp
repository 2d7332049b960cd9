#include "engine/render/Looks.h"

#include <algorithm>
#include <filesystem>

#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/describe/Content.h"

namespace engine::render {
namespace {

// Turns the builder's "Parts[2]: what is wrong" into an error with the line of that part.
[[noreturn]] void Throw(const std::string& file, const ArgumentError& error) {
  const std::string text = error.what();
  const auto end = text.starts_with("Parts[") ? text.find(": ") : text.npos;
  describe::Faults faults;
  describe::ContentFile(file, faults)
      .AddFault(end == text.npos ? "" : text.substr(0, end), end == text.npos ? text : text.substr(end + 2));
  throw Error(faults.Lines().front());
}

std::vector<std::string> NamesIn(std::string_view folder) {
  std::vector<std::string> names;
  for (const auto& entry : std::filesystem::directory_iterator(AssetPath(folder)))
    if (entry.path().extension() == ".json") names.push_back(entry.path().stem().string());
  std::sort(names.begin(), names.end());
  return names;
}

}  // namespace

Looks::Looks() : _palette(describe::ReadContent<std::map<std::string, Color>>("Palette.json")) {}

const Blueprint& Looks::GetBlueprint(const std::string& name) {
  const auto known = _blueprints.find(name);
  if (known != _blueprints.end()) return known->second;
  return _blueprints[name] = describe::ReadContent<Blueprint>("Models/" + name + ".json");
}

const Model& Looks::GetModel(const std::string& name) {
  const auto known = _models.find(name);
  if (known != _models.end()) return known->second;
  const Blueprint& blueprint = GetBlueprint(name);
  try {
    return _models[name] =
               BuildModel(name, blueprint, _palette,
                          [&](const std::string& other) -> const Blueprint& { return GetBlueprint(other); });
  } catch (const ArgumentError& error) {
    Throw("Models/" + name + ".json", error);
  }
}

std::shared_ptr<const Material> Looks::GetMaterial(const std::string& name) {
  auto& material = _materials[name];
  if (!material)
    material =
        std::make_shared<const Material>(describe::ReadContent<Material>("Materials/" + name + ".json"));
  return material;
}

const std::vector<EffectPiece>& Looks::GetEffect(const std::string& name) {
  const auto known = _effects.find(name);
  if (known != _effects.end()) return known->second;
  std::vector<EffectPiece> pieces;
  for (const Emitter& emitter : describe::ReadContent<Effect>("Effects/" + name + ".json").Emitters) {
    Model model =
        BuildModel(name, {.Rubbed = false, .Parts = {emitter.Piece}}, _palette,
                   [&](const std::string& other) -> const Blueprint& { return GetBlueprint(other); });
    pieces.push_back({emitter, std::move(model.Meshes.at(0))});
  }
  return _effects[name] = std::move(pieces);
}

std::vector<std::string> Looks::ModelNames() const {
  return NamesIn("Models");
}
std::vector<std::string> Looks::MaterialNames() const {
  return NamesIn("Materials");
}
std::vector<std::string> Looks::EffectNames() const {
  return NamesIn("Effects");
}

}  // namespace engine::render
