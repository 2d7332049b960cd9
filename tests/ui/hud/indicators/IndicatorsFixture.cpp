#include "ui/hud/indicators/IndicatorsFixture.h"

#include "ui/hud/indicators/HudIndicatorBlinkableView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"
#include "ui/hud/indicators/Vignette.h"

namespace ui::hud {

IndicatorsFixture::IndicatorsFixture() {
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

void IndicatorsFixture::Frame() {
  UiFixture::Frame();
  _changes.Execute();
}

void IndicatorsFixture::Run(float seconds) {
  for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
}

}  // namespace ui::hud
