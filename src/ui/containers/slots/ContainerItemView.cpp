/*
 * Draws a type of thing in a cell with no stack behind it. Clear empties the cell and ends both
 * gestures, Fill sets picture and gestures, and ShowAmount runs the two in turn before it adds its
 * text.
 */
#include "ui/containers/slots/ContainerItemView.h"

#include "ui/containers/slots/ShowInfoOnLongPress.h"

namespace ui::containers {

void ContainerItemView::Clear() {
  ObjectType = ecs::ObjectType::None;
  BackgroundImage->SetActive(false);
  ImageIcon->Owner().SetActive(false);
  ImageSelect->SetActive(false);
  TextCount->Owner().SetActive(false);
  _press.End();
  _longPress.End();
}

void ContainerItemView::Fill(ecs::ObjectType type, std::function<void()> onSelect) {
  ObjectType = type;
  BackgroundImage->SetActive(true);
  ImageIcon->Sprite = _icons.Get(type);
  ImageIcon->Owner().SetActive(true);
  // Reacts to the touch itself, before the finger is lifted.
  _press = engine::canvas::PointerTarget::Of(Owner()).On(
      engine::canvas::Gesture::Down, [onSelect = std::move(onSelect)](const auto&) { onSelect(); });
  _longPress = ShowInfoOnLongPress(Owner(), _scheduler, _signals, ObjectType);
}

void ContainerItemView::ShowAmount(ecs::ObjectType type, std::string amount) {
  Clear();
  Fill(type, [] {});
  // Takes the place of the empty callback just given to Fill, so here a completed click opens the
  // description.
  _press = engine::canvas::PointerTarget::Of(Owner()).On(
      engine::canvas::Gesture::Click, [this](const auto&) { ShowItemInfo(_signals, ObjectType); });
  TextCount->SetText(std::move(amount));
  TextCount->Owner().SetActive(true);
}

}  // namespace ui::containers
