/*
 * Binds what finds the player's target and what shows him the actions for it. InstallInteraction
 * adds the two detection services, and InstallInteractionPanel adds the panel with three families
 * of processors, for buttons, texts and crosshairs. The members of a family share one interface,
 * so a new kind of target is supported by adding a processor to the right list.
 */
#include "app/Installers.h"

#include "game/interaction/aim/DetectInteractableService.h"
#include "game/interaction/aim/DetectTargetService.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/interact/ButtonProcessors.h"
#include "ui/hud/interact/CrosshairProcessors.h"
#include "ui/hud/interact/InteractViewController.h"
#include "ui/hud/interact/TextProcessors.h"
#include "ui/hud/interact/WeaponCrosshairHandler.h"

namespace app {

using namespace engine::compose;
using namespace game::interaction;
using namespace ui::hud;

namespace {

// Passed to DetectInteractableService alone; DetectTargetService is bound without it.
constexpr float Reach = 3.5f;  // of the player's hands

// The comma fold makes one binding for each processor, from left to right. With
// IInteractTextProcessor and three processors it expands to three Single calls, all bound as
// IInteractTextProcessor. The word template is needed because the type that Single returns depends
// on Processors.
template <class Family, class... Processors>
void BindProcessors(Container& game) {
  (game.Single<Processors>().template As<Family>(), ...);
}

}  // namespace

void AddInteractionScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<InteractLinkableButton>("InteractLinkableButton");
  scripts.Add<InteractLinkableCrosshair>("InteractLinkableCrosshair");
  scripts.Add<InteractLinkableText>("InteractLinkableText");
  scripts.Add<EditPlacementLinkableView>("EditPlacementLinkableView");
}

void InstallInteractionPanel(Container& game, engine::scene::Object& canvas) {
  BindProcessors<IInteractButtonProcessor, LootProcessor, PlacementProcessor, ResourceProcessor,
                 StationProcessor, UsableProcessor, WeaponProcessor, PlacedObjectProcessor, NoteProcessor>(
      game);
  BindProcessors<IInteractTextProcessor, BalloonHandleTextProcessor, TitleTextProcessor, NoteTextProcessor>(
      game);
  BindProcessors<IInteractCrosshairProcessor, LootCrosshairProcessor, ResourceCrosshairProcessor,
                 WeaponCrosshairProcessor, UsableCrosshairProcessor, PlacedObjectCrosshairProcessor,
                 StationCrosshairProcessor>(game);
  game.Single<WeaponCrosshairHandler>().As<IWeaponCrosshairHandler>();
  // The controller is also bound as IInteractController, so other code can reach the panel without
  // knowing its class.
  ui::BindUiView<InteractViewController, InteractView>(game, canvas)
      .As<InteractViewController, IInteractController, ui::IUiInitializable>();
}

void InstallInteraction(Container& game) {
  game.Single<DetectInteractableService>(Reach).As<IDetectInteractableService>();
  game.Single<DetectTargetService>().As<IDetectTargetService>();
}

}  // namespace app
