/*
 * Lights up the furniture's main shape in white while its entity is interacting. Placement editing
 * changes the material of that same shape, so the handler for the end of editing is extended to
 * ask for the light again. OnLink adds its subscriptions to those of FurnitureView.
 */
#pragma once

#include "ecs/model/game/Interacting.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/views/FurnitureView.h"

namespace game::interaction {

// Furniture that shines while the player aims at it.
class InteractableFurnitureView : public FurnitureView,
                                  public ecs::game::IInteractingListener,
                                  public ecs::game::IInteractingRemovedListener {
 public:
  InteractableFurnitureView(const core::settings::IConstructionsBase& constructionsBase,
                            engine::render::Looks& looks, IBacklightService& backlightService)
      : FurnitureView(constructionsBase, looks), _backlightService(backlightService) {}

  void OnInteracting(ecs::GameEntity&) override {
    _backlightService.Backlight(Renderer(), EBacklightColor::White);
  }
  void OnInteractingRemoved(ecs::GameEntity&) override { _backlightService.RemoveBacklight(Renderer()); }
  void OnEditingPlacementRemoved(ecs::GameEntity& entity) override {
    // The base puts the usual material back first, so that the light is asked for on the shape in
    // its normal look.
    FurnitureView::OnEditingPlacementRemoved(entity);
    if (entity.isInteracting()) OnInteracting(entity);  // he still aims at it
  }

 protected:
  void OnLink(ecs::GameEntity& entity) override {
    FurnitureView::OnLink(entity);
    Hear(entity.SubscribeInteractingListener(*this));
    Hear(entity.SubscribeInteractingRemovedListener(*this));
  }

 private:
  IBacklightService& _backlightService;
};

}  // namespace game::interaction
