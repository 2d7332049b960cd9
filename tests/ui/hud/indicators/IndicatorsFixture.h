#pragma once

#include "core/audio/Ears.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameEventSystems.h"
#include "ui/UiFixture.h"

namespace ui::hud {

// The panels that show the state of things, and a player without a game round him.
struct IndicatorsFixture : UiFixture {
  core::audio::Ears Ears;
  ecs::GameContext Game;
  ecs::GameEntity& Player = Game.CreateEntity();

  IndicatorsFixture();

  // A panel as the head-up display shows it.
  template <class TView>
  TView& Open() {
    TView& view = Scene.Get<UiPanels>().Create<TView>(Canvas);
    view.Show();
    return view;
  }
  void Frame();
  void Run(float seconds);

 private:
  ecs::GameEventSystems _changes{Game};
};

}  // namespace ui::hud
