/*
 * Registers the view scripts of the HUD indicators and binds the indicator controllers to their
 * views on a canvas. AddIndicatorScripts fills a script catalog, while InstallIndicators fills the
 * container. The interfaces listed in As differ from panel to panel, and they settle which roles a
 * controller is bound for.
 */
#include "app/Installers.h"

#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/indicators/BackgroundViewController.h"
#include "ui/hud/indicators/BalloonFuelIndicatorViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/hud/indicators/DamageViewController.h"
#include "ui/hud/indicators/EnemyParametersViewController.h"
#include "ui/hud/indicators/LeaveAreaViewController.h"
#include "ui/hud/indicators/NoiseIndicatorViewController.h"
#include "ui/hud/indicators/PlayerExperienceViewController.h"
#include "ui/hud/indicators/VitalParametersViewController.h"

namespace app {

using namespace engine::compose;
using namespace ui::hud;
using ui::BindUiView;
using ui::ITutorialRelatedObject;
using ui::IUiInitializable;

void AddIndicatorScripts(engine::scene::ScriptCatalog& scripts) {
  // Each script is registered under a string that equals its class name. Renaming a class does not
  // change the string, so the two must be kept in step by hand.
  scripts.Add<HudIndicatorViewWithInfo>("HudIndicatorViewWithInfo");
  scripts.Add<HudIndicatorBlinkableView>("HudIndicatorBlinkableView");
  scripts.Add<Vignette>("Vignette");
}

void InstallIndicators(Container& game, engine::scene::Object& canvas) {
  // The background has no As list, so it is given no initialising, disposing or tutorial role
  // here.
  BindUiView<BackgroundViewController, BackgroundView>(game, canvas);
  BindUiView<LeaveAreaViewController, LeaveAreaView>(game, canvas)
      .As<LeaveAreaViewController, IInitializable, IDisposable>();
  // IUiInitializable and IInitializable are separate interfaces. A panel must be listed under the
  // one that its controller implements.
  BindUiView<PlayerExperienceViewController, PlayerExperienceView>(game, canvas)
      .As<PlayerExperienceViewController, IUiInitializable>();
  BindUiView<VitalParametersViewController, VitalParametersView>(game, canvas)
      .As<VitalParametersViewController, IUiInitializable, ITutorialRelatedObject>();
  BindUiView<EnemyParametersViewController, EnemyParametersView>(game, canvas)
      .As<EnemyParametersViewController, IUiInitializable, ITutorialRelatedObject>();
  BindUiView<CoinsViewController, CoinsView>(game, canvas).As<CoinsViewController, IUiInitializable>();
  BindUiView<NoiseIndicatorViewController, NoiseIndicatorView>(game, canvas)
      .As<NoiseIndicatorViewController, IInitializable, ITutorialRelatedObject>();
  BindUiView<DamageViewController, DamageView>(game, canvas).As<DamageViewController, IInitializable>();
  // Besides LeaveAreaViewController, this is the only indicator bound as IDisposable.
  BindUiView<BalloonFuelIndicatorViewController, BalloonFuelIndicatorView>(game, canvas)
      .As<BalloonFuelIndicatorViewController, IUiInitializable, IDisposable, ITutorialRelatedObject>();
}

}  // namespace app
