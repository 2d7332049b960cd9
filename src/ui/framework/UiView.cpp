/*
 * Carries out the showing, searching and ordering of a panel on the scene object that owns the
 * view.
 */
#include "ui/framework/UiView.h"

#include <algorithm>

namespace ui {

using engine::scene::Object;

void UiView::Show() {
  Owner().SetActive(true);
  OnShow();
}

void UiView::Hide() {
  Owner().SetActive(false);
  OnHide();
}

std::vector<IUiElement*> UiView::GetUiElements() {
  return Owner().GetBelow<IUiElement>(engine::scene::Search::Active);
}

Object* UiView::GetCustomObjectByName(std::string_view objName) {
  return Owner().Name() == objName ? &Owner() : Owner().Find(objName);
}

void UiView::SetOrder(int index) {
  const Object* parent = Owner().Parent();
  if (!parent) return;
  const int last = static_cast<int>(parent->Children().size()) - 1;
  // Index 0 means the last sibling. Among 5 children, index 1 gives place 3, and 4 or more gives
  // place 0.
  Owner().SetSiblingIndex(std::max(last - index, 0));
}

void UiView::SetParent(Object* parent) {
  Owner().SetParent(parent, engine::scene::Keep::LocalPose);
}

}  // namespace ui
