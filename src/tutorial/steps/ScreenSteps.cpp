/*
 * Builds the executors for steps on the screen: tips, the wiping hand, highlights, and limits on
 * touch and movement. The lambdas handed to them do the work later, often as a deed with its undo.
 * They hold this object and the views by reference, so both must outlive the executors. The undos
 * set a fixed state and don't restore an earlier one, so steps that overlap on the same filter,
 * touchpad or stick end each other's effect.
 */
#include "tutorial/steps/ScreenSteps.h"

#include "engine/animation/Animator.h"
#include "engine/base/Errors.h"
#include "engine/render/CameraView.h"
#include "engine/scene/Templates.h"
#include "tutorial/steps/DeedExecutor.h"
#include "tutorial/steps/DelayExecutor.h"
#include "tutorial/steps/Highlights.h"
#include "tutorial/steps/ShowObjectStepExecutor.h"
#include "ui/containers/AContainerView.h"
#include "ui/containers/ILinkableContainerView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/framework/IUiCameraHolder.h"
#include "ui/hud/FilterStickHandler.h"
#include "ui/hud/MoveView.h"
#include "ui/hud/TouchpadView.h"

namespace tutorial {

using Executor = ScreenSteps::Executor;
using engine::animation::Animator;

namespace {

// Used by the two container highlights; the craft slot highlight passes AtOnce instead.
constexpr int ItemTries = 4;

std::string NameOf(ecs::ObjectType type) {
  return std::string(engine::NameOf(type));
}

}  // namespace

// Defined here, so only this file can instantiate it. The highlight type is fixed now, but the
// element is whichever one the returned function is given later.
template <class THighlight>
AddHighlight ScreenSteps::Add() {
  return [this](Object& element) -> ui::UiElementView& { return element.Add<THighlight>(_templates); };
}

Executor ScreenSteps::ShowNarrativeTip(Tip tip) {
  constexpr int FramesUntilItIsGone = 100;
  // Copies its two fields before the tip is moved into the lambda below; taken afterwards,
  // IsTicked could be an empty function, and calling it would throw. A tip without a checkbox
  // isn't asked and counts as not ticked.
  const auto isTicked = [has = tip.HasCheckbox, isTicked = tip.IsTicked] { return has && isTicked(); };
  return std::make_unique<DeedExecutor>(
      [this, tip = std::move(tip)] {
        _signals.Fire(signals::SignalNarrativeTip{
            .Message = tip.Message(), .ViewSettings = tip.Place, .ShowCheckbox = tip.HasCheckbox});
      },
      [this, isTicked] { _signals.Fire(signals::SignalNarrativeTip::BuildComplete(isTicked())); },
      FramesUntilItIsGone);
}

Executor ScreenSteps::MoveFinger(bool rightToLeft) {
  return std::make_unique<ShowObjectStepExecutor>([this, rightToLeft]() -> Object* {
    const engine::render::CameraView* camera = _camera.GetCamera();
    // Without a camera there is no root to hang the hand on; null makes the step show nothing.
    if (!camera) return nullptr;
    Object& finger = _templates.CreateFrom("Panels", "FingerMoveTutorialView", &camera->Owner().Root());
    finger.SetSiblingIndex(0);  // below the panels
    finger.Get<Animator>()->SetTrigger(Animator::Id(rightToLeft ? "RightToLeft" : "LeftToRight"));
    return &finger;
  });
}

Executor ScreenSteps::HighlightUiElement(ui::IUiView& view, std::string uiElementName,
                                         HighlightOptions options) {
  auto highlight = std::make_unique<HighlightUiElementStepExecutor>(
      std::vector{&view}, std::move(uiElementName), Add<FingerElementHighlight>(), _filter, _signals,
      _scheduler);
  // The options are applied while the concrete type is at hand, since the caller gets only an
  // IStepExecutor.
  for (std::string& name : options.AddToFilter) highlight->AddToFilter(std::move(name));
  if (options.IgnoreFilter) highlight->IgnoreFilter();
  return highlight;
}

Executor ScreenSteps::HighlightCraftSlot(ui::crafting::CraftSlotsView& slots, ecs::ObjectType type,
                                         ButtonType button) {
  return std::make_unique<HighlightFoundStepExecutor>(
      slots,
      [&slots, type, button]() -> Object* {
        // The first slot with this type wins. The result is the object of the button itself, so
        // the finger goes to Take or SpeedUp and not to the slot.
        for (const auto* slot : slots.CollectionCraftSlotItems.GetItems())
          if (slot->ObjectType() == type)
            return &(button == ButtonType::Take ? slot->ButtonTake : slot->ButtonSpeedUp)->Owner();
        return nullptr;
      },
      "No craft slot with item " + NameOf(type), HighlightFoundStepExecutor::AtOnce,
      Add<FingerElementHighlight>(), _filter, _signals, _scheduler);
}

Executor ScreenSteps::HighlightLinkableItemInContainer(ui::containers::ILinkableContainerView& view,
                                                       ecs::ObjectType type) {
  return std::make_unique<HighlightFoundStepExecutor>(
      view,
      [&view, type]() -> Object* {
        // IsBound is asked first, so the type of an unbound slot isn't read.
        for (const auto* slot : view.GetItems())
          if (slot->IsBound() && slot->ObjectType() == type) return &slot->Owner();
        return nullptr;
      },
      "Item view with type " + NameOf(type) + " does not exist", ItemTries, Add<FrameElementHighlight>(),
      _filter, _signals, _scheduler);
}

Executor ScreenSteps::HighlightRegularItemInContainer(ui::containers::AContainerView& view,
                                                      ecs::ObjectType type) {
  return std::make_unique<HighlightFoundStepExecutor>(
      view,
      [&view, type]() -> Object* {
        for (const auto* cell : view.Items.GetItems())
          if (cell->ObjectType == type) return &cell->Owner();
        return nullptr;
      },
      "Item view with type " + NameOf(type) + " does not exist", ItemTries, Add<FrameElementHighlight>(),
      _filter, _signals, _scheduler);
}

Executor ScreenSteps::EnableView(const engine::scene::Script& view) {
  // IdsOf runs inside the deed, so what was put on the panel since the executor was built counts
  // too.
  return std::make_unique<DeedExecutor>([this, &view] { _filter.SetFilter(IdsOf(view.Owner())); },
                                        [this] { _filter.DropFilter(); });
}

Executor ScreenSteps::AllowView(const engine::scene::Script& view) {
  return std::make_unique<DeedExecutor>([this, &view] { _filter.SetFilter({view.Owner().Id()}); },
                                        [this] {
                                          // This undo lifts a full block as well, so it would also
                                          // end a BlockAllUi step that is still running.
                                          _filter.BlockAll(false);
                                          _filter.DropFilter();
                                        });
}

Executor ScreenSteps::BlockAllUi() {
  return std::make_unique<DeedExecutor>([this] { _filter.BlockAll(true); },
                                        [this] { _filter.BlockAll(false); });
}

Executor ScreenSteps::SetTouchpadDeactivated() {
  // The undo activates the touchpad whatever its state was before, so of two overlapping steps the
  // first to end gives the view back.
  return std::make_unique<DeedExecutor>([this] { _touchpad.SetActivated(false); },
                                        [this] { _touchpad.SetActivated(true); });
}

Executor ScreenSteps::RestrictMovement(MovementDirection direction) {
  return std::make_unique<DeedExecutor>(
      [this, direction] {
        // The new handler is given the current one, read when the step runs. The undo goes to the
        // default stick, not back to the handler found here.
        ui::hud::StickView& stick = *_move.Stick;
        if (direction == MovementDirection::Forward)
          stick.SetStickHandler(std::make_shared<ui::hud::ForwardStickHandler>(stick.StickHandler()));
        if (direction == MovementDirection::All)
          stick.SetStickHandler(std::make_shared<ui::hud::EmptyStickHandler>(stick.StickHandler()));
      },
      [this] { _move.Stick->SetDefaultStick(); });
}

Executor ScreenSteps::Delay(Executor executor, int seconds) {
  return std::make_unique<DelayExecutor>(std::move(executor), seconds, _scheduler);
}

}  // namespace tutorial
