/*
 * Keeps a table, by name, of the elements of the window that became active last, and looks
 * elements up by path. Each SignalActiveWindow that carries a window replaces the table through
 * Record. FindElement parses the path and gives null on a miss, which Get turns into an exception.
 */
#include "ui/framework/UiMapperManager.h"

#include "engine/base/Errors.h"
#include "ui/framework/IWindow.h"

namespace ui {

Path::Path(std::string_view text) {
  std::vector<std::string> parts;
  // Empty parts are skipped, so "A..B" gives A and B too. For "A.B" the parts start at 0 and 2;
  // then at is 4, past the size of 3, and the loop ends.
  for (std::size_t at = 0; at <= text.size();) {
    const std::size_t stop = std::min(text.find('.', at), text.size());
    if (stop > at) parts.emplace_back(text.substr(at, stop - at));
    at = stop + 1;
  }
  if (parts.size() != 2) throw engine::Error("[Path] Path to element not correct: " + std::string(text));
  Window = parts[0];
  Element = parts[1];
}

void UiMapperManager::Initialize() {
  _activation = _signals.On<signals::SignalActiveWindow>([this](const auto& active) {
    if (active.Window) Record(*active.Window);
  });
}

void UiMapperManager::Record(IWindow& window) {
  std::map<std::string, Element> elements;
  for (IUiElement* element : window.GetUiElements())
    if (!elements.emplace(element->Name(), Element{element, dynamic_cast<engine::scene::Script*>(element)})
             .second)
      throw engine::ArgumentError("Two elements of " + window.Name() + " are called " + element->Name());
  // The members change only once all names are in, so a duplicate name throws and leaves the
  // previous table whole.
  _window = window.Name();
  _elements = std::move(elements);
}

IUiElement* UiMapperManager::FindElement(std::string_view pathToElement) const {
  const Path path(pathToElement);
  const auto found = _elements.find(path.Element);
  // The table is a snapshot, so Life is tested before the raw pointer is handed out.
  return path.Window == _window && found != _elements.end() && found->second.Life ? found->second.It
                                                                                  : nullptr;
}

IUiElement& UiMapperManager::Get(std::string_view pathToElement) const {
  if (IUiElement* element = FindElement(pathToElement)) return *element;
  throw engine::ArgumentError("The active window has no element " + std::string(pathToElement));
}

}  // namespace ui
