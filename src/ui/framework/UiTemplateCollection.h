#pragma once

#include "engine/scene/Link.h"
#include "ui/framework/UiPanels.h"

namespace ui {

// Rows that come and go in a panel, each a small view with a file of its own. The panel's file says where:
//
//   class DiaryTasksView : public UiView {
//    public:
//     explicit DiaryTasksView(UiPanels& panels) : Quests(panels) {}
//     UiTemplateCollection<QuestElement> Quests;   // "Quests": "Rows"
//   };
//   …
//   View.Quests.Create().Description->SetText(quest.Text);
template <class TView>
class UiTemplateCollection {
 public:
  explicit UiTemplateCollection(UiPanels& panels) : _panels(panels) {}

  engine::scene::Link<engine::scene::Object> Root;

  TView& Create() {
    TView& view = _panels.Create<TView>(*Root);
    view.Show();
    _items.push_back(&view);
    return view;
  }
  int Count() const { return static_cast<int>(_items.size()); }
  const std::vector<TView*>& GetItems() const { return _items; }  // in the order of their creation
  void RemoveItem(TView& view) {
    std::erase(_items, &view);
    view.Destroy();
  }
  void Clear() {
    for (TView* view : std::exchange(_items, {})) view->Destroy();
  }

 private:
  UiPanels& _panels;
  std::vector<TView*> _items;
};

}  // namespace ui

// Files give it as they give a Link.
template <class TView>
struct engine::describe::TypeFor<ui::UiTemplateCollection<TView>> {
  using Rows = ui::UiTemplateCollection<TView>;
  static constexpr const Type& Root = TypeOf<decltype(Rows::Root)>;
  static constexpr Type Make() {
    return {.Is = Kind::Coded,
            .Example = Root.Example,
            .Print = [](const void* rows) { return Root.Print(&static_cast<const Rows*>(rows)->Root); },
            .Parse = [](void* rows,
                        std::string_view text) { return Root.Parse(&static_cast<Rows*>(rows)->Root, text); }};
  }
};
