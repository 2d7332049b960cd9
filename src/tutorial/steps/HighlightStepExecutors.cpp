/*
 * Makes an element stand out and narrows the input filter to it. An executor finds the element, by
 * name or by asking a function, and passes it to Highlight and to Allow, which gathers ids and
 * sets the filter. From then on a check in each frame and a signal about windows decide whether
 * the filter stays.
 */
#include "tutorial/steps/HighlightStepExecutors.h"

#include <algorithm>

#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/canvas/Control.h"
#include "ui/framework/IWindow.h"

namespace tutorial {
namespace {

// Appends without clearing, so that several calls gather their ids in one list.
void AddIdsBelow(const Object& object, std::vector<int>& ids) {
  ids.push_back(object.Id());
  for (const Object* child : object.Children()) AddIdsBelow(*child, ids);
}

}  // namespace

std::vector<int> IdsOf(const Object& object) {
  std::vector<int> ids;
  AddIdsBelow(object, ids);
  return ids;
}

void AHighlightStepExecutor::Highlight(Object& element) {
  _shown = _highlight(element);
  _shown->Highlight();
}

void AHighlightStepExecutor::Allow(const Object& element) {
  const auto* control = element.GetAbove<engine::canvas::Control>();
  AddIdsBelow(control ? control->Owner() : element, _allowed);
  _filter.SetFilter(_allowed);
  _hiddenFrames = 0;
  _watching = _scheduler.EveryFrame([this] { KeepFilter(); });
  _popUp = _signals.On<signals::SignalActiveWindow>([this](const signals::SignalActiveWindow& active) {
    if (dynamic_cast<const ui::IPopUp*>(active.Window)) DropFilter();
  });
}

// The filter is set again in each frame, since another highlight may have dropped it for all.
void AHighlightStepExecutor::KeepFilter() {
  // Counts hidden frames in a row; one visible frame starts again from 0. The == drops the filter
  // once, at the 30th, and not in each frame after it.
  if (_shown && _shown->Owner().IsActive()) {
    _hiddenFrames = 0;
    _filter.SetFilter(_allowed);
  } else if (++_hiddenFrames == FramesUntilFree) {
    _filter.DropFilter();
  }
}

void AHighlightStepExecutor::DropFilter() {
  _popUp.End();
  _watching.End();
  // The list is empty if this step set no filter or has dropped it already; then the filter is
  // left alone, as it may be another step's.
  if (!std::exchange(_allowed, {}).empty()) _filter.DropFilter();
}

void AHighlightStepExecutor::Reset() {
  if (_shown) _shown->Reset();
  _shown = nullptr;
  DropFilter();
}

void HighlightUiElementStepExecutor::Execute() {
  // The base's Reset and not its own, which would clear the names from AddToFilter before they are
  // used below.
  AHighlightStepExecutor::Reset();
  ui::IUiView& view = FindView();
  Object& element = Find(view, _uiElementName);
  Highlight(element);
  if (_ignoreFilter) return;
  Allow(element);
  for (const std::string& name : _filterObjects) Allow(Find(view, name));
}

void HighlightUiElementStepExecutor::Reset() {
  AHighlightStepExecutor::Reset();
  _filterObjects.clear();
}

ui::IUiView& HighlightUiElementStepExecutor::FindView() const {
  if (_views.size() == 1) return *_views.front();
  const auto shown = std::ranges::find_if(_views, &ui::IUiView::IsShow);
  if (shown == _views.end())
    throw engine::Error("[HighlightUiElementStepExecutor] Execute: no visible views, " + _uiElementName);
  return **shown;
}

Object& HighlightUiElementStepExecutor::Find(ui::IUiView& view, const std::string& name) {
  if (Object* found = view.GetCustomObjectByName(name)) return *found;
  throw engine::ArgumentError("Ui Element does not exist: " + name);
}

void HighlightFoundStepExecutor::Execute() {
  Reset();
  _triesLeft = _tries;
  if (_tries == AtOnce) return Try();
  _nextTry = _scheduler.Every(0.5f, [this] { Try(); });
}

void HighlightFoundStepExecutor::Reset() {
  _nextTry.End();
  AHighlightStepExecutor::Reset();
}

void HighlightFoundStepExecutor::Try() {
  Object* element = _find();
  // A hidden panel uses up no try, since || stops before the count. With 3 tries, a shown panel
  // and nothing found, the count goes 2, 1, 0, and the third call throws.
  if (!element && _tries != AtOnce && (!_view.IsShow() || --_triesLeft > 0)) return;
  _nextTry.End();
  if (!element) throw engine::ArgumentError(_missing);
  Highlight(*element);
  Allow(*element);
}

}  // namespace tutorial
