#include "app/installers/InstallStores.h"

#include "persistence/local/AppVersionService.h"
#include "persistence/local/FirstStartService.h"
#include "persistence/local/InGameSettingsService.h"
#include "persistence/local/PersistancePlayerPrefsManager.h"
#include "persistence/local/SeparateThreadExecutor.h"

namespace app {

using namespace persistence;

void InstallStores(engine::compose::Container& project, const ResourceSubstitute& substitutes) {
  if (!substitutes.BindObject<IPlayerPrefsManager>(project))
    project.Single<PersistancePlayerPrefsManager>().As<IPlayerPrefsManager>();
  if (!substitutes.BindObject<IAppVersionService>(project))
    project.Single<AppVersionService>().As<IAppVersionService>();
  if (!substitutes.BindObject<IFirstStartService>(project))
    project.Single<FirstStartService>().As<IFirstStartService>();
}

void InstallGameStores(engine::compose::Container& game) {
  game.Single<DefaultSeparateThreadExecutor<>>().As<ISeparateThreadExecutor<>>();
  game.Single<DefaultSeparateThreadExecutor<std::string>>().As<ISeparateThreadExecutor<std::string>>();
  game.Single<InGameSettingsService>().As<IInGameSettingsService, engine::compose::IInitializable>().Order(
      -100);
}

}  // namespace app
