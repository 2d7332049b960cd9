#pragma once

#include "analytics/events/IAnalyticable.h"
#include "engine/compose/Container.h"
#include "engine/compose/Lazy.h"
#include "engine/describe/Describe.h"

namespace ui::hud {
class InteractView;
}
namespace ui::menu {
class MainMenuView;
class SettingsView;
}  // namespace ui::menu
namespace ui::placement {
class PlacementView;
}
namespace ui::rewards {
class GameResultDefeatView;
class GameResultView;
class SpinnerView;
}  // namespace ui::rewards

namespace app {

class HomeView;

// The buttons and switches of each panel whose use is reported.
using Controls = std::vector<analytics::events::AnalyticControl>;
Controls ControlsOf(const ui::hud::InteractView& view);
Controls ControlsOf(const ui::placement::PlacementView& view);
Controls ControlsOf(const HomeView& view);
Controls ControlsOf(const ui::menu::MainMenuView& view);
Controls ControlsOf(const ui::menu::SettingsView& view);
Controls ControlsOf(const ui::rewards::SpinnerView& view);
Controls ControlsOf(const ui::rewards::GameResultView& view);
Controls ControlsOf(const ui::rewards::GameResultDefeatView& view);

template <class View>
class ReportedView : public analytics::events::IAnalyticable {
 public:
  // Lazy, since a panel lies over those that were made before it.
  explicit ReportedView(engine::compose::Lazy<View> view) : _view(view) {}

  std::string_view ViewName() const override { return engine::describe::About<View>().Name; }
  Controls AnalyticControls() const override { return ControlsOf(*_view); }

 private:
  engine::compose::Lazy<View> _view;
};

// Panels that are bound in the scene.
template <class... Views>
void ReportControls(engine::compose::Container& scene) {
  (scene.Single<ReportedView<Views>>().template As<analytics::events::IAnalyticable>(), ...);
}

}  // namespace app
