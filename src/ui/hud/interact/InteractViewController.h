/*
 * Each button of the panel ends in one method or signal here. Interact, OpenInventory and
 * OpenCraft also belong to IInteractController, so other callers take the same path as a press.
 * The constructor comes first, then Initialize links the widgets, and OnShow brings the text up to
 * date.
 */
#pragma once

#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/IUiInitializable.h"
#include "ui/framework/UiController.h"
#include "ui/hud/IInteractController.h"
#include "ui/hud/IWeaponCrosshairHandler.h"
#include "ui/hud/interact/InteractView.h"

namespace ecs {
// A reference is all this header needs, so the full type is included in the source file.
class InputContext;
}

namespace ui::hud {

// Turns presses of these buttons into requests. Systems of the game decide whether they can be carried out.
class InteractViewController : public UiController<InteractView>,
                               public IInteractController,
                               public IUiInitializable {
 public:
  InteractViewController(InteractView& view, ecs::GameContext& game, ecs::InputContext& input,
                         engine::compose::SignalBus& signals, IWeaponCrosshairHandler& weaponCrosshair);

  void Initialize() override;
  void OnShow() override;

  void Interact() override;
  void OpenInventory() override;
  void OpenCraft() override;
  // This and the two placement methods are not part of the interface; the constructor binds them
  // to their buttons.
  void OnJump();
  void StartPreEditPlacement();
  void StopPreEditPlacement();

 private:
  ecs::GameContext& _game;
  ecs::InputContext& _input;
  engine::compose::SignalBus& _signals;
  IWeaponCrosshairHandler& _weaponCrosshair;
  // The handlers in it capture this controller and must not be called after its end.
  engine::streams::Subscriptions _buttons;
};

}  // namespace ui::hud
