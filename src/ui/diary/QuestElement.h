#pragma once

#include "ecs/model/QuestProgress.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/Toggle.h"
#include "ui/framework/UiView.h"

namespace ui::diary {

// A quest of a mission, with a box that is ticked when it is done.
class InGameQuestElement : public UiView {
 public:
  Link<engine::scene::Object> ImageEven;  // the ground of every second row
  Link<engine::canvas::Toggle> ToggleCompleted;
  Link<engine::canvas::TextView> TextDescription;
  Link<engine::canvas::TextView> TextProgress;

  void ShowQuest(const std::string& description, ecs::QuestProgress progress, bool isCompleted);
};
DESCRIBE_FIELDS(InGameQuestElement, ImageEven, ToggleCompleted, TextDescription, TextProgress)

// A task of a day.
class QuestElement : public InGameQuestElement {
 public:
  Link<engine::canvas::TextView> TextRewardPoints;
  int QuestIndex = 0;
};
DESCRIBE_DERIVED(QuestElement, InGameQuestElement, TextRewardPoints)

// Fills a list: makes the rows that it lacks, and removes those left from a longer one.
template <class Rows, class Items, class Fill>
void FillRows(Rows& rows, const Items& items, Fill fill) {
  const int count = static_cast<int>(items.size());
  while (rows.Count() > count) rows.RemoveItem(*rows.GetItems().back());
  while (rows.Count() < count) rows.Create();
  for (int i = 0; i < count; ++i) {
    auto& row = *rows.GetItems()[i];
    fill(row, items[i]);
    if constexpr (requires { row.ImageEven; }) row.ImageEven->SetActive(i % 2 == 0);
  }
}

}  // namespace ui::diary
