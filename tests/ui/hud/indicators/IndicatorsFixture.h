#pragma once

#include "core/settings/Databases.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameEventSystems.h"
#include "ui/UiFixture.h"
#include "ui/hud/indicators/HudIndicatorBlinkableView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"
#include "ui/hud/indicators/Vignette.h"

namespace ui::hud {

// The panels that show the state of things, and a player without a game round him.
struct IndicatorsFixture : UiFixture {
  ecs::GameContext Game;
  ecs::GameEntity& Player = Game.CreateEntity();

  IndicatorsFixture() {
    Scripts.Add<HudIndicatorViewWithInfo>("HudIndicatorViewWithInfo");
    Scripts.Add<HudIndicatorBlinkableView>("HudIndicatorBlinkableView");
    Scripts.Add<Vignette>("Vignette");
    Scene.Instance(Game);
    engine::describe::Faults faults;
    _settings.Read(faults);
    faults.ThrowIfAny();
    _settings.BindTo(Scene);
    Player.isPlayer(true);
  }

  // A panel as the head-up display shows it.
  template <class TView>
  TView& Open() {
    TView& view = Scene.Get<UiPanels>().Create<TView>(Canvas);
    view.Show();
    return view;
  }
  void Frame() {
    UiFixture::Frame();
    _changes.Execute();
  }
  void Run(float seconds) {
    for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
  }

 private:
  core::settings::Databases _settings;
  ecs::GameEventSystems _changes{Game};
};

}  // namespace ui::hud
