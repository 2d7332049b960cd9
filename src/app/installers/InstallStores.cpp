/*
 * Binds the small stores of the project and of a game. Each of the three project stores can be
 * replaced by its own substitute, and the usual class is bound just for those without one.
 */
#include "app/Installers.h"

#include "core/storage/AppVersionService.h"
#include "core/storage/FirstStartService.h"
#include "core/storage/InGameSettingsService.h"
#include "core/storage/PersistancePlayerPrefsManager.h"
#include "core/storage/SeparateThreadExecutor.h"

namespace app {

using namespace core;

void InstallStores(engine::compose::Container& project, const ResourceSubstitute& substitutes) {
  if (!substitutes.BindObject<IPlayerPrefsManager>(project))
    project.Single<PersistancePlayerPrefsManager>().As<IPlayerPrefsManager>();
  if (!substitutes.BindObject<IAppVersionService>(project))
    project.Single<AppVersionService>().As<IAppVersionService>();
  if (!substitutes.BindObject<IFirstStartService>(project))
    project.Single<FirstStartService>().As<IFirstStartService>();
}

void InstallGameStores(engine::compose::Container& game) {
  game.Single<DefaultSeparateThreadExecutor<std::string>>().As<ISeparateThreadExecutor<std::string>>();
  // A low order starts the settings early, ahead of services such as SaveOnLeaving, which has
  // 1000.
  game.Single<InGameSettingsService>().As<IInGameSettingsService, engine::compose::IInitializable>().Order(
      -100);
}

}  // namespace app
