/*
 * Binds the main menu's panels and the reward spinner. The work is split over two containers:
 * InstallSpinnerStore puts the spinner's record into the project, while InstallMenuPanels and
 * InstallSpinner fill the menu. The spinner's parts are spread over all three functions, so a menu
 * that shows it needs each of them.
 */
#include "app/Installers.h"

#include "app/RebindValue.h"
#include "app/installers/ReportedControls.h"
#include "core/settings/RemoteFactories.h"
#include "core/storage/LocalStorageDao.h"
#include "engine/describe/Content.h"
#include "proxies/SpinnerControllerProxy.h"
#include "ui/framework/BindProxyUiView.h"
#include "ui/menu/AdTestController.h"
#include "ui/menu/ChooseUsernameController.h"
#include "ui/menu/MainMenuViewController.h"
#include "ui/menu/MenuWindows.h"
#include "ui/menu/SettingsController.h"
#include "ui/rewards/SpinnerController.h"
#include "ui/rewards/SpinnerHandlers.h"
#include "ui/rewards/SpinnerPreview.h"
#include "ui/rewards/UiCoinsViewController.h"

namespace app {

using namespace engine::compose;
using namespace ui::menu;
using namespace ui::rewards;
using ui::BindUiView;
using ui::localization::ILocalizable;

void InstallSpinnerStore(Container& project) {
  // The record is bound as IDao<SpinnerVo>, so the code that loads or saves it does not depend on
  // the file behind it.
  project.Fresh<core::LocalStorageDao<SpinnerVo>>(engine::files::FileName("/spndata"))
      .As<core::IDao<SpinnerVo>>();
  project.Single<DefaultSpinnerVoFactory>();
}

void InstallMenuPanels(Container& menu, engine::scene::Object& canvas) {
  BindUiView<MainMenuViewController, MainMenuView, ILocalizable>(menu, canvas)
      .As<MainMenuViewController, IInitializable>();
  // The name settings are read from JSON inside the factory, so the file is not opened by this
  // function itself.
  menu.CachedFrom([](Container&) {
    return std::make_unique<PlayerNameSettings>(
        engine::describe::ReadContent<PlayerNameSettings>("Settings/Game/PlayerNameSettings.json"));
  });
  menu.Single<engine::device::TextEntry>();
  // Of the menu's panels, this is the only one bound as ITickable.
  BindUiView<ChooseUsernameController, ChooseUsernameView>(menu, canvas)
      .As<ChooseUsernameController, IInitializable, ITickable>();
  BindUiView<SettingsController, SettingsView, ILocalizable>(menu, canvas)
      .As<SettingsController, IInitializable>();
  BindUiView<AdTestController, AdTestView>(menu, canvas).As<AdTestController, IInitializable>();
  BindUiView<UiCoinsViewController, UiCoinsView>(menu, canvas).As<UiCoinsViewController, IInitializable>();
  // The experience bar has no As list, so it is given no initialising role here, unlike the panels
  // above it.
  BindUiView<UiExperienceBarViewController, UiExperienceBarView, ILocalizable>(menu, canvas);

  // The spinner is bound through a proxy for ISpinnerController, and SpinnerPlace::Main says which
  // place this one is for.
  ui::BindProxyUiView<ISpinnerController, SpinnerController, SpinnerControllerProxy, SpinnerView,
                      ILocalizable>(menu, canvas, SpinnerPlace::Main)
      .As<SpinnerController, IInitializable>();

  // Only these three views are reported. A new view that should be reported has to be added to
  // this list.
  ReportControls<MainMenuView, SettingsView, SpinnerView>(menu);

  menu.Single<SpinnerPreview>().As<IGuiRenderable>();

  ui::BindUiWindows<MenuWindow, SettingsWindow, SpinnerWindow>(menu);
}

void InstallSpinner(Container& menu) {
  using namespace core::settings;
  // Both values are made from RemoteSettingsService, which must be available in the menu's
  // container when the factories run.
  RebindValue<IPlayerXpProgressionVo>(menu, [](Container& services) {
    return CreatePlayerXpProgressionVo(services.Get<RemoteSettingsService>());
  });
  RebindValue<ISpinnerRewards>(
      menu, [](Container& services) { return CreateSpinnerRewards(services.Get<RemoteSettingsService>()); });
  // The service has two roles: ISpinnerService for its users, and IVoSave for saving the SpinnerVo
  // record.
  menu.Single<SpinnerService>().As<ISpinnerService, core::profile::IVoSave<SpinnerVo>>();
  menu.Single<SpinHandler>(core::settings::EAdType::Video);
  menu.Single<SpinnerTimeHandler>();
  menu.Single<SpinnerUpdatePlayerBalanceHandler>();
  // Eager, and bound only by its lifecycle interfaces, so it does its work without any other
  // object asking for it.
  menu.Single<SpinnerInitializer>().As<IInitializable, IDisposable>().Eager();
}

}  // namespace app
