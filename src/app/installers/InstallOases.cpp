/*
 * Binds the services for oases, loot, flying boxes, drop containers and revival. Four of them can
 * be replaced through the ResourceSubstitute; the default is bound only when no substitute was, so
 * each of those interfaces is bound here once.
 */
#include "app/Installers.h"

#include "game/items/drops/DropContainerService.h"
#include "game/items/drops/DropContainerSpawnService.h"
#include "game/items/drops/ReviveDropContainerService.h"
#include "game/world/loot/FlyingBoxSpawnService.h"
#include "game/world/loot/LootSpawnService.h"
#include "game/world/oases/OasisSpawnService.h"
#include "game/world/survival/GameReviveService.h"

namespace app {

using namespace game;

void InstallOases(engine::compose::Container& game, const ResourceSubstitute& substitutes) {
  game.Single<world::OasisSpawnService>().As<world::IOasisSpawnService>();

  if (!substitutes.BindClass<world::ILootSpawnService>(game))
    game.Single<world::LootSpawnService>().As<world::ILootSpawnService>();
  if (!substitutes.BindObject<items::IDropContainerService>(game))
    game.Single<items::DropContainerService>().As<items::IDropContainerService>();
  if (!substitutes.BindClass<world::IFlyingBoxSpawnService>(game))
    game.Single<world::FlyingBoxSpawnService>().As<world::IFlyingBoxSpawnService>();

  game.Single<items::DropContainerSpawnService>().As<items::IDropContainerSpawnService>();
  // ReviveDropContainerService is bound for two interfaces in separate statements, because only
  // the position calculator can be substituted. With a substitute, the service below is still the
  // default one and only the calculator changes.
  if (!substitutes.BindObject<items::IReviveDropContainerPositionCalculator>(game))
    game.Cached<items::ReviveDropContainerService>().As<items::IReviveDropContainerPositionCalculator>();
  game.Cached<items::ReviveDropContainerService>().As<items::IReviveDropContainerService>();

  game.Single<world::GameReviveService>().As<world::IGameReviveService>();
}

}  // namespace app
