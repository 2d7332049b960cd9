/*
 * Sets up the scene for the panel tests, with a game context and a player in it. Frame delivers
 * component changes after the UI's own frame, so a panel has heard of them when Frame returns.
 */
#include "ui/hud/indicators/IndicatorsFixture.h"

#include "core/settings/SteadySettings.h"
#include "ui/hud/indicators/HudIndicatorBlinkableView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"
#include "ui/hud/indicators/Vignette.h"

namespace ui::hud {

IndicatorsFixture::IndicatorsFixture() {
  Scripts.Add<HudIndicatorViewWithInfo>("HudIndicatorViewWithInfo");
  Scripts.Add<HudIndicatorBlinkableView>("HudIndicatorBlinkableView");
  Scripts.Add<Vignette>("Vignette");
  Scene.Instance(Game);
  Scene.Instance<core::audio::IZxAudio>(Ears);
  core::settings::SteadySettings().BindTo(Scene);
  Player.isPlayer(true);
}

void IndicatorsFixture::Frame() {
  UiFixture::Frame();
  _changes.Execute();
}

void IndicatorsFixture::Run(float seconds) {
  // The slack of a millisecond keeps a rounding error in the clock from adding a frame.
  for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
}

}  // namespace ui::hud
