/*
 * Registers the scripts of the player and the map, and binds his controls, camera, ray casts,
 * match and balloon handling. The controls need a canvas, so they are installed apart from the
 * services in InstallPlayer.
 */
#include "app/Installers.h"

#include "game/world/SoundView.h"
#include "game/world/balloon/BalloonUseHandler.h"
#include "game/world/balloon/DebugFlight.h"
#include "game/world/map/Map.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/map/SpawnPoints.h"
#include "game/world/match/MatchManager.h"
#include "game/world/player/PlayerCameraHolder.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/DesktopControls.h"
#include "ui/hud/TouchpadViewController.h"

namespace app {

using namespace engine::compose;
using namespace game::world;
using namespace ui::hud;

void AddPlayerScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<StickView>("StickView");
  // SoundView is registered together with its settings type, which the other scripts here do not
  // have.
  scripts.Add<SoundView, SoundViewSettings>("SoundView");
  scripts.Add<EarsView>("EarsView");

  // InstallMap searches the open scenes for Map and SpawnerBehaviour, so these names must be
  // registered before such a scene is loaded.
  scripts.Add<Map>("Map");
  scripts.Add<ResetableBehaviour>("ResetableBehaviour");
  scripts.Add<SpawnerBehaviour>("SpawnerBehaviour");
  scripts.Add<BotSpawnPoint>("BotSpawnPoint");
  scripts.Add<PlayerSpawnPoint>("PlayerSpawnPoint");
}

void InstallControls(Container& game, engine::scene::Object& canvas) {
  // Also bound as IResetable, so that the movement controls can be reset along with other such
  // objects.
  ui::BindUiView<MoveViewController, MoveView>(game, canvas)
      .As<MoveViewController, ecs::IResetable, IInitializable, IDisposable>();
  ui::BindUiView<TouchpadViewController, TouchpadView>(game, canvas).As<TouchpadViewController, ITickable>();
  game.Single<DesktopControls>().As<IDesktopControls, IInitializable>();
}

void InstallPlayer(Container& game) {
  game.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
  game.Single<RayCastProvider>().As<IRayCastProvider>();
  game.Single<MatchManager>().As<IMatchManager>();
  game.Single<BalloonUseHandler>().As<game::items::IBalloonUseHandler>();
}

// Kept out of InstallPlayer, so a game has debug flight only if its caller asks for it.
void InstallDebugFlight(Container& game) {
  game.Single<DebugFlight>().As<ITickable>();
}

}  // namespace app
