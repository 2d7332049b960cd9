/*
 * Binds the localization data, the services that use it and the setter, which is eager and ordered
 * at -10.
 */
#include "app/Installers.h"

#include "engine/device/Facts.h"
#include "ui/localization/LocalizationSetter.h"

namespace app {

using namespace engine::compose;
using namespace ui::localization;

void InstallLocalization(Container& scene) {
  scene.CachedFrom([](Container&) {
    // Read notes its faults in this object, and ThrowIfAny runs before the return, so data with
    // faults never reaches the container.
    engine::describe::Faults faults;
    auto data = std::make_unique<LocalizationData>(LocalizationData::Read(faults));
    faults.ThrowIfAny();
    return data;
  });
  scene.Single<LanguageGroups>();
  scene.Single<LocalizationService>(engine::device::SystemLanguage()).As<ILocalizationService>();
  scene.Single<LocalizationProvider>().As<ILocalizationProvider>();
  scene.Single<LocalizationSetter>().As<IInitializable, IDisposable>().Eager().Order(-10);
}

}  // namespace app
