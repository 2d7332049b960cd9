/*
 * Declares the system that drives the preview of an object to be placed. It asks one service what
 * is being placed or moved and hands that to the other together with the view, remembering only
 * whether a preview has been shown.
 */
#pragma once

#include "engine/entities/Systems.h"
#include "game/building/IConstructionPreviewService.h"
#include "game/building/IPlacementService.h"

namespace ecs {
class GameContext;
}

namespace game::interaction {

// Shows a preview of what the player builds at the place he looks at.
class DetectPlacementForObjectSystem : public engine::entities::IExecuteSystem {
 public:
  DetectPlacementForObjectSystem(ecs::GameContext& game, building::IPlacementService& placementService,
                                 building::IConstructionPreviewService& previewService)
      : _game(game), _placementService(placementService), _previewService(previewService) {}

  void Execute() override;

 private:
  void ShowPreview();

  ecs::GameContext& _game;
  building::IPlacementService& _placementService;
  building::IConstructionPreviewService& _previewService;
  // Set once a preview has been requested, so that Hide is called a single time after the mode
  // changes.
  bool _isShowPreview = false;
};

}  // namespace game::interaction
