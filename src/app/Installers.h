#pragma once

#include "app/ResourceSubstitute.h"
#include "engine/compose/Container.h"
#include "engine/scene/Object.h"
#include "engine/scene/ScriptCatalog.h"

namespace core::settings {
class Databases;
}
namespace ecs {
class Contexts;
class SystemCatalog;
}  // namespace ecs

// What the program is composed of. Each subject has a source of its own in app/installers:
// InstallCrafting.cpp binds the services of crafting. The order of bindings is the order in which services
// are initialised and systems run.
namespace app {

using engine::compose::Container;
using engine::scene::Object;
using engine::scene::ScriptCatalog;

// Whole scenes, in app/composition.
void InstallProject(Container& project, core::settings::Databases& databases,
                    const ResourceSubstitute& substitutes);
void InstallSplash(Container& scene);
void InstallMenu(Container& scene);
void InstallGame(Container& scene, const ResourceSubstitute& substitutes, ecs::Contexts& contexts,
                 const ecs::SystemCatalog& systems);
// The part of InstallGame that needs no panels.
void InstallWorld(Container& scene, const ResourceSubstitute& substitutes);
void AddSystems(ecs::SystemCatalog& systems);
// Only the systems that need no panels.
void AddWorldSystems(ecs::SystemCatalog& systems);

// The scripts that templates and panels name.
void AddScripts(ScriptCatalog& scripts);
void AddContainerScripts(ScriptCatalog& scripts);
void AddCraftingScripts(ScriptCatalog& scripts);
void AddIndicatorScripts(ScriptCatalog& scripts);
void AddInteractionScripts(ScriptCatalog& scripts);
void AddMapScripts(ScriptCatalog& scripts);
void AddPlayerScripts(ScriptCatalog& scripts);

// For the whole program.

// Binds every database under its interfaces, or what a scenario has put in its place. The databases must
// outlive the container.
void InstallSettings(Container& project, core::settings::Databases& databases,
                     const ResourceSubstitute& substitutes);
// Settings that are kept on the device, and facts about this installation.
void InstallStores(Container& project, const ResourceSubstitute& substitutes);
// The player's profile, which is loaded or made when the project starts. Every change of it is announced.
void InstallProfile(Container& project, const ResourceSubstitute& substitutes);
// Announces calls of those services that have a proxy. The signal bus must be bound.
void InstallProxies(Container& project);
void InstallSpinnerStore(Container& project);
// Services that use the network. They only ask the addresses in the player's file of services; without that
// file they ask none.
void InstallWeb(Container& project);
// Adverts come from one network for the whole process.
void InstallAdvertNetwork(Container& project);
// The game's own analytics. It sends reports only to the address in the player's services.json, and none
// without it.
void InstallAnalyticsClient(Container& project);
// Sends errors, and what the diary and the adverts log, to the collector in the player's services.json.
// Without one nothing is sent.
void InstallLogCollector(Container& project);
// Reports what happens in the game. Only the game's own client can reach a server; the libraries of the other
// services are missing here, so what they are told goes nowhere.
void InstallReportedServices(Container& project);

// For any scene.

// Binds the templates, so that their scripts get the services of this scene.
void InstallTemplates(Container& scene);
// The texts of a scene's panels in the player's language.
void InstallLocalization(Container& scene);
// Music and sounds of a scene, which begin as the player has set them.
void InstallAudio(Container& scene);
// Clicks of buttons. They need the panels, so these have to be installed first.
void InstallClicks(Container& scene);
// Carries values from announced calls to the listeners of a scene.
void InstallEventBus(Container& scene);
// The alert, which both the menu and the game have.
void InstallAlertPanel(Container& scene, Object& canvas);
// Draws the small pictures of all things from their models, so that a thing and its icon never differ.
void DrawIcons(Container& scene);

// For the menu.

void InstallMenuPanels(Container& menu, Object& canvas);
// The wheel of rewards.
void InstallSpinner(Container& menu);
void InstallMenuReports(Container& scene);

// For the game: its world.

// Further stores that each game scene has for itself.
void InstallGameStores(Container& game);
// Throws when a newer program saved the game. Call it before anything is written: this one would leave out
// what it doesn't know.
void RefuseNewerSave(Container& project);
// Saving and loading the world, and beginning a new game.
void InstallSavedGame(Container& game, const ResourceSubstitute& substitutes);
// The ground, the objects on it, and the links between entities and scene objects.
void InstallMap(Container& game);
// Oases and what lies in them, flying boxes, and what it takes to stay alive.
void InstallOases(Container& game, const ResourceSubstitute& substitutes);
// The pools of the world's views, their highlights and their effects.
void InstallViews(Container& game);
void InstallPlayer(Container& game);
// Lets the balloon take off by itself.
void InstallDebugFlight(Container& game);
// What the player can hold, and the services that show it in his hand.
void InstallHands(Container& game);
// Finds the thing that the player aims at.
void InstallInteraction(Container& game);
// What enemies think with and walk on, and the noise that they hear.
void InstallEnemies(Container& game);
// Containers and their prices, rewards, and the fading copies of picked-up things.
void InstallItems(Container& game);
// What the player makes, with his hands and at stations.
void InstallCrafting(Container& game);
// The deck's grid, the constructors of what stands on it, and the search for a place to build.
void InstallBuilding(Container& game);
// Missions and their quests: what the player is asked, and what he has done of it.
void InstallQuests(Container& game, const ResourceSubstitute& substitutes);
void InstallDiary(Container& game, const ResourceSubstitute& substitutes);
void InstallTutorial(Container& game, const ResourceSubstitute& substitutes);
// Log lines, notifications, tips, hints and markers.
void InstallNews(Container& game);
// Adverts that the player watches for a reward.
void InstallAdverts(Container& game);
// Names for opponents, and what a match against them is worth.
void InstallOpponents(Container& game);
void InstallGameReports(Container& scene);

// For the game: its panels.

// The camera, the move stick and look pad, keys and mouse, and the services that tell where the player stands
// and looks.
void InstallControls(Container& game, Object& canvas);
// Shows the player what he can do with the thing that he aims at, and takes his presses.
void InstallInteractionPanel(Container& game, Object& canvas);
// The panels for health, hunger, fuel, noise and danger.
void InstallIndicators(Container& game, Object& canvas);
// The player's bag, what he wears, chests and crates.
void InstallContainerPanels(Container& game, Object& canvas);
void InstallCraftingPanels(Container& game, Object& canvas);
void InstallBuildingPanel(Container& game, Object& canvas);
void InstallQuestPanels(Container& game, Object& canvas);
void InstallDiaryPanels(Container& game, Object& canvas);
// The pop-ups that tell the player something, or ask him.
void InstallMessagePanels(Container& game, Object& canvas);
void InstallNewsPanels(Container& game, Object& canvas);
// The windows in which the player waits for an advert and agrees to it.
void InstallAdvertPanel(Container& game, Object& canvas);

// Quests from the time before the diary, with their panel and their lesson. The game has none, but a scene
// that binds an IDailyQuestsBase can.
void InstallDailyQuests(Container& game);
// For a scene that begins with them: chooses the map, and the quests that scenarios use.
void PrepareDailyQuests(Container& game);

}  // namespace app

// Scenes that only developers start, with --scene.
namespace app::develop {

// A window of buttons that load and show adverts.
void InstallAdsScene(Container& scene, ecs::Contexts& contexts);
// A floor, and beside it the preview of another one, which goes where the camera looks.
void InstallConstructionScene(Container& scene, ecs::Contexts& contexts);
// The results of a match against others. With --debug there are buttons that let rewards fly.
void InstallGameResultsScene(Container& scene, ecs::Contexts& contexts);
// The windows of the bag and of crafting, with random things in the bag.
void InstallUIDevelopScene(Container& scene, ecs::Contexts& contexts);
// Three notifications in a row.
void InstallNotificationTestScene(Container& scene, ecs::Contexts& contexts);
// Congratulations for three quests, and after 3 s the window with what the player needs to live.
void InstallQuestsCongratulationsTestScene(Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
