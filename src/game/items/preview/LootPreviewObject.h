/*
 * Fades the models below an object in equal steps, one each update, and then destroys the object.
 * The step is the material's alpha divided by the number of frames, so an alpha of 0.6 over 30
 * frames loses 0.02 a frame.
 */
#pragma once

#include <memory>
#include <vector>

#include "engine/render/Material.h"
#include "engine/render/ModelView.h"

namespace game::items {

// Fades its object out over a number of frames and then destroys it.
class LootPreviewObject : public engine::scene::Script {
 public:
  // The number of frames must be at least 1: the step is divided by it, and the countdown is
  // lowered before it is compared with zero.
  LootPreviewObject(std::shared_ptr<const engine::render::Material> material, int frames)
      : _material(std::move(material)),
        _frames(frames),
        _step(_material->Alpha / static_cast<float>(frames)) {}

  void OnCreated() override {
    _renderers = Owner().GetBelow<engine::render::ModelView>();
    for (engine::render::ModelView* renderer : _renderers) renderer->SetMaterial(_material);
  }
  void OnUpdate() override {
    // The fading goes through OwnMaterial, since _material is shared and const.
    for (engine::render::ModelView* renderer : _renderers) renderer->OwnMaterial().Alpha -= _step;
    if (--_frames == 0) Owner().Destroy();
  }

 private:
  const std::shared_ptr<const engine::render::Material> _material;
  int _frames;
  const float _step;
  std::vector<engine::render::ModelView*> _renderers;
};

}  // namespace game::items
