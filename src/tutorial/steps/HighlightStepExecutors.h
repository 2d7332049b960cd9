#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/compose/SignalBus.h"
#include "engine/scene/Ref.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"
#include "ui/framework/IUiFilter.h"
#include "ui/framework/IUiView.h"
#include "ui/framework/UiElementView.h"

namespace tutorial {

using engine::scene::Object;

// The object with all that is below it, as IUiFilter takes them.
std::vector<int> IdsOf(const Object& object);

// Adds a highlight script to an element; see Highlights.h.
using AddHighlight = std::function<ui::UiElementView&(Object& element)>;

// Base: makes one element stand out, and lets fingers, mouse and keys reach nothing else on the screen. While
// the element is hidden, everything can be reached: the player needs other buttons to get to it. When a
// pop-up opens, such as an alert about a full bag, that holds until the step ends: he has to answer it.
class AHighlightStepExecutor : public IStepExecutor {
 public:
  static constexpr int FramesUntilFree = 30;  // so long must the element be hidden

  AHighlightStepExecutor(AddHighlight highlight, ui::IUiFilter& filter, engine::compose::SignalBus& signals,
                         engine::streams::Scheduler& scheduler)
      : _highlight(std::move(highlight)), _filter(filter), _signals(signals), _scheduler(scheduler) {}

  void Reset() override;

 protected:
  void Highlight(Object& element);
  void Allow(const Object& element);  // the control that it belongs to, with all that is on it

 private:
  void KeepFilter();
  void DropFilter();

  const AddHighlight _highlight;
  ui::IUiFilter& _filter;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _popUp;
  engine::Subscription _watching;
  engine::scene::Ref<ui::UiElementView> _shown;
  std::vector<int> _allowed;  // empty: everything
  int _hiddenFrames = 0;
};

// An element of a panel, found by its name. Of several panels it takes the one that is shown.
class HighlightUiElementStepExecutor : public AHighlightStepExecutor {
 public:
  HighlightUiElementStepExecutor(std::vector<ui::IUiView*> views, std::string uiElementName,
                                 AddHighlight highlight, ui::IUiFilter& filter,
                                 engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : AHighlightStepExecutor(std::move(highlight), filter, signals, scheduler),
        _views(std::move(views)),
        _uiElementName(std::move(uiElementName)) {}

  void AddToFilter(std::string objectName) {
    _filterObjects.push_back(std::move(objectName));
  }                                              // until Reset
  void IgnoreFilter() { _ignoreFilter = true; }  // everything else can be reached, too

  int DelayFramesAfterReset() const override { return 40; }
  void Execute() override;
  void Reset() override;

 private:
  ui::IUiView& FindView() const;
  static Object& Find(ui::IUiView& view, const std::string& name);

  const std::vector<ui::IUiView*> _views;
  const std::string _uiElementName;
  std::vector<std::string> _filterObjects;
  bool _ignoreFilter = false;
};

// An element of a panel, found by a function. If it may not be there yet, the function is asked every half a
// second, so many times while the panel is shown.
class HighlightFoundStepExecutor : public AHighlightStepExecutor {
 public:
  using Find = std::function<Object*()>;

  static constexpr int AtOnce = 0;

  HighlightFoundStepExecutor(const ui::IUiView& view, Find find, std::string missing, int tries,
                             AddHighlight highlight, ui::IUiFilter& filter,
                             engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : AHighlightStepExecutor(std::move(highlight), filter, signals, scheduler),
        _view(view),
        _find(std::move(find)),
        _missing(std::move(missing)),
        _tries(tries),
        _scheduler(scheduler) {}

  int DelayFramesAfterReset() const override { return _tries == AtOnce ? 0 : 40; }
  void Execute() override;
  void Reset() override;

 private:
  void Try();

  const ui::IUiView& _view;
  const Find _find;
  const std::string _missing;  // what the error says when nothing was found
  const int _tries;
  engine::streams::Scheduler& _scheduler;
  int _triesLeft = 0;
  engine::Subscription _nextTry;
};

}  // namespace tutorial
