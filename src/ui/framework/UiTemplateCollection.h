#pragma once

#include "ui/framework/UiCollectionBase.h"
#include "ui/framework/UiPanels.h"

namespace ui {

// Rows that each are a small view with a file of its own. The panel's file says where:
//
//   class DiaryTasksView : public UiView {
//    public:
//     explicit DiaryTasksView(UiPanels& panels) : Quests(panels) {}
//     UiTemplateCollection<QuestElement> Quests;   // "Quests": "Rows"
//   };
//   …
//   View.Quests.Create().Description->SetText(quest.Text);
template <class TView>
class UiTemplateCollection : public UiCollectionBase<TView> {
 public:
  explicit UiTemplateCollection(UiPanels& panels) : _panels(panels) {}

  TView& Create() { return this->OnCreated(_panels.Create<TView>(*this->Root)); }

 private:
  UiPanels& _panels;
};

}  // namespace ui
