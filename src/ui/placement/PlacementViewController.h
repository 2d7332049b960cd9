/*
 * Declares the controller of the placement buttons. It reads the game mode, changes the input and
 * action contexts and leaves rotation to the preview service.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "game/building/IConstructionPreviewService.h"
#include "ui/framework/UiController.h"
#include "ui/placement/PlacementView.h"

namespace ecs {
// Declaring the names is enough here, as only references are kept; the source file includes the
// full types.
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace ui::placement {

class PlacementViewController : public UiController<PlacementView>, public engine::compose::IInitializable {
 public:
  PlacementViewController(PlacementView& view, ecs::InputContext& input, ecs::GameContext& game,
                          ecs::ActionContext& action,
                          game::building::IConstructionPreviewService& previewService,
                          engine::compose::SignalBus& signals)
      : UiController(view),
        _input(input),
        _game(game),
        _action(action),
        _previewService(previewService),
        _signals(signals) {}

  void Initialize() override;
  // Kept apart from Initialize, because the game mode can differ from one showing to the next.
  void OnShow() override;

 private:
  void OnInteract();
  void OnCancelPlacement();

  // This and the references below have to outlive the controller.
  ecs::InputContext& _input;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  game::building::IConstructionPreviewService& _previewService;
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _watched;
};

}  // namespace ui::placement
