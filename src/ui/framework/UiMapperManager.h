#pragma once

#include <map>

#include "core/signals/WindowSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/scene/Object.h"
#include "ui/framework/IUiElement.h"

namespace ui {

// The path of an element: "Gameplay.Button" is the element Button of the window Gameplay.
struct Path {
  explicit Path(std::string_view text);  // throws unless the text has exactly two parts
  std::string Window;
  std::string Element;
};

// Finds elements of the active window, among those that could be seen when it became active. No
// lesson needs that yet.
class UiMapperManager : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  explicit UiMapperManager(engine::compose::SignalBus& signals) : _signals(signals) {}

  IUiElement* FindElement(std::string_view pathToElement) const;  // null when there is none
  // For elements of the active window only; these throw when it has no such element.
  void Highlight(std::string_view pathToElement) const { Get(pathToElement).Highlight(); }
  void Reset(std::string_view pathToElement) const { Get(pathToElement).Reset(); }
  int GetElementId(std::string_view pathToElement) const { return Get(pathToElement).Id(); }

  void Initialize() override;
  void Dispose() override { _activation.End(); }

 private:
  struct Element {
    IUiElement* It;
    engine::scene::Ref<engine::scene::Script> Life;
  };

  void Record(IWindow& window);
  IUiElement& Get(std::string_view pathToElement) const;

  engine::compose::SignalBus& _signals;
  std::string _window;
  std::map<std::string, Element> _elements;
  engine::Subscription _activation;
};

}  // namespace ui
