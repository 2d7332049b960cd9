/*
 * Binds what keeps the player's profile, and in a second installer what gives opponents their
 * names and rewards. Storage comes first: a substitute for the profile's data object wins, and the
 * store on the device is bound when there is none. The player service goes in behind a proxy, so
 * calls through IPlayerService can be announced.
 */
#include "app/Installers.h"

#include "core/profile/GameResultRewardCalculator.h"
#include "core/profile/NicknameService.h"
#include "core/profile/PlayerInitializer.h"
#include "core/profile/PlayerService.h"
#include "core/proxies/BindToProxy.h"
#include "core/storage/LocalStorageDao.h"
#include "proxies/PlayerServiceProxy.h"

namespace app {

using namespace core::profile;
using core::IDao;
using engine::compose::IDisposable;
using engine::compose::IInitializable;

void InstallProfile(engine::compose::Container& project, const ResourceSubstitute& substitutes) {
  if (!substitutes.BindObject<IDao<PlayerVo>>(project))
    project.Fresh<core::LocalStorageDao<PlayerVo>>(engine::files::FileName("/plrdata")).As<IDao<PlayerVo>>();
  project.Single<DefaultPlayerVoFactory>();
  core::proxies::BindToProxyAsSingle<IPlayerService, PlayerService, PlayerServiceProxy>(project)
      .As<PlayerService, IVoSave<PlayerVo>>();
  // Eager, since the profile has to be ready even if nothing in the project asks for the
  // initializer.
  project.Single<PlayerInitializer>().As<PlayerInitializer, IInitializable>().Eager();
  project.Single<PlayerLevelCalculator>().As<PlayerLevelCalculator, IPlayerLevelCalculator>();
}

void InstallOpponents(engine::compose::Container& game) {
  game.Single<GameResultRewardCalculator>().As<GameResultRewardCalculator, IGameResultRewardCalculator>();
  game.Fresh<LocalStorageNicknameDao>().As<INicknameDao>();
  game.Single<NicknameService>().As<INicknameService, IInitializable, IDisposable>();
}

}  // namespace app
