/*
 * Gathers the parts of the panel and holds no logic. InteractViewController links them to game
 * entities and handles the presses, and WeaponCrosshairHandler moves the marks of the crosshair.
 */
#pragma once

#include "ui/hud/interact/EditPlacementLinkableView.h"
#include "ui/hud/interact/InteractLinkableButton.h"
#include "ui/hud/interact/InteractLinkableCrosshair.h"
#include "ui/hud/interact/InteractLinkableText.h"

namespace ui::hud {

// The crosshair, and the buttons for the player's thumbs.
class InteractView : public UiView {
 public:
  // The namespace is needed because the field has the name of its type, which it hides inside this
  // class.
  Link<hud::InteractLinkableButton> InteractLinkableButton;
  Link<InteractLinkableText> InteractObjectText;
  Link<InteractLinkableCrosshair> InteractCrosshair;
  // It is linked to the same aim entity, and its press calls the same Interact.
  Link<hud::InteractLinkableButton> LeftInteractLinkableButton;  // the same for the other hand
  Link<engine::canvas::Button> ButtonInventory;
  Link<EditPlacementLinkableView> EditPlacementView;
  Link<engine::canvas::Button> ButtonCraft;
  Link<engine::canvas::Button> ButtonJump;
  Link<engine::canvas::Button> ButtonSettings;
};
DESCRIBE_FIELDS(InteractView, InteractLinkableButton, InteractObjectText, InteractCrosshair,
                LeftInteractLinkableButton, ButtonInventory, EditPlacementView, ButtonCraft, ButtonJump,
                ButtonSettings)

}  // namespace ui::hud
