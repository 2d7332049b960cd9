#pragma once

#include <memory>

#include "core/signals/TutorialSignals.h"
#include "ecs/model/ObjectType.h"
#include "engine/base/EnumNames.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/steps/HighlightStepExecutors.h"

namespace engine::scene {
class Templates;
}
namespace ui {
class IUiCameraHolder;
}
namespace ui::containers {
class AContainerView;
class ILinkableContainerView;
}  // namespace ui::containers
namespace ui::crafting {
class CraftSlotsView;
}
namespace ui::hud {
class MoveView;
class TouchpadView;
}  // namespace ui::hud

namespace tutorial {

// The buttons of a crafting slot.
ENUM(ButtonType, SpeedUp, Take)

ENUM(MovementDirection, Forward = 1, Backward = 2, Right = 4, Left = 8, All = 9)

struct HighlightOptions {
  std::vector<std::string> AddToFilter;  // other elements of the panel that can be touched as well
  bool IgnoreFilter = false;             // everything can be touched
};

// Makes the executors that show something on the screen, or decide what the player can touch there.
class ScreenSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;

  struct Tip {
    std::function<std::string()> Message;  // asked when the tip is shown
    bool HasCheckbox = true;               // ticked when the step is done
    signals::RectTransformSettings Place = signals::RectTransformSettings::BuildTopCenter();
    std::function<bool()> IsTicked = [] { return true; };  // asked at the end: a step may end undone
  };

  ScreenSteps(engine::compose::SignalBus& signals, engine::scene::Templates& templates, ui::IUiFilter& filter,
              ui::IUiCameraHolder& camera, ui::hud::TouchpadView& touchpad, ui::hud::MoveView& move,
              engine::streams::Scheduler& scheduler)
      : _signals(signals),
        _templates(templates),
        _filter(filter),
        _camera(camera),
        _touchpad(touchpad),
        _move(move),
        _scheduler(scheduler) {}

  Executor ShowNarrativeTip(Tip tip);
  Executor ShowNarrativeTip(std::string message, bool hasCheckbox = true) {
    return ShowNarrativeTip(Tip{[message = std::move(message)] { return message; }, hasCheckbox});
  }
  Executor MoveFinger(bool rightToLeft = false);  // a hand that wipes over the screen

  // A hand on a button or another element of a panel.
  Executor HighlightUiElement(ui::IUiView& view, std::string uiElementName, HighlightOptions options = {});
  Executor HighlightCraftSlot(ui::crafting::CraftSlotsView& slots, ecs::ObjectType type, ButtonType button);
  // A green frame round a thing in a bag or another container.
  Executor HighlightLinkableItemInContainer(ui::containers::ILinkableContainerView& view,
                                            ecs::ObjectType type);
  // The same in a list of what can be made, for scenarios.
  Executor HighlightRegularItemInContainer(ui::containers::AContainerView& view, ecs::ObjectType type);

  // What can be touched. These undo each other: use one at a time.
  Executor EnableView(const engine::scene::Script& view);  // only this panel with all that is on it
  Executor AllowView(const engine::scene::Script& view);   // only the panel's own ground; for scenarios
  Executor BlockAllUi();                                   // nothing; for scenarios

  Executor SetTouchpadDeactivated();  // the player can't turn his view
  // The player can only walk forward, or with All not at all. For a lesson about something on the screen.
  Executor RestrictMovement(MovementDirection direction);
  Executor Delay(Executor executor, int seconds);

 private:
  template <class THighlight>
  AddHighlight Add();

  engine::compose::SignalBus& _signals;
  engine::scene::Templates& _templates;
  ui::IUiFilter& _filter;
  ui::IUiCameraHolder& _camera;
  ui::hud::TouchpadView& _touchpad;
  ui::hud::MoveView& _move;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace tutorial
