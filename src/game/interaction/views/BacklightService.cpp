#include "game/interaction/views/BacklightService.h"

#include "engine/base/Errors.h"

namespace game::interaction {
namespace {

const char* MaterialName(EBacklightColor color) {
  switch (color) {
    case EBacklightColor::White:
      return "Backlight_White";
    case EBacklightColor::Yellow:
      return "Backlight_Green";  // looks yellow beside the sand
  }
  throw engine::OutOfRangeError("backlightColor");
}

}  // namespace

void BacklightService::Backlight(engine::render::ModelView* renderer, EBacklightColor backlightColor) {
  if (!renderer) return;
  engine::render::Material shining = *_looks.GetMaterial(_materialsBase.Get(MaterialName(backlightColor)));
  // The entry may be left over from a view that was destroyed while it glowed, whose address the new one has.
  std::erase_if(_lit, [](const auto& lit) { return !lit.second.Renderer; });
  const auto lit = _lit.try_emplace(renderer, Lit{*renderer, renderer->GetMaterial()}).first;
  shining.MainTexture = lit->second.Default->MainTexture;  // keeps the model's own colours
  renderer->SetMaterial(std::make_shared<engine::render::Material>(std::move(shining)));
}

void BacklightService::RemoveBacklight(engine::render::ModelView* renderer) {
  const auto lit = _lit.find(renderer);
  if (lit == _lit.end()) return;
  if (lit->second.Renderer) renderer->SetMaterial(lit->second.Default);
  _lit.erase(lit);
}

}  // namespace game::interaction
