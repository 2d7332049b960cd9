/*
 * Writes a quest into its row: the tick, the description and the progress, such as 2/5 with the 2
 * bold and coloured.
 */
#include "ui/diary/QuestElement.h"

#include "engine/base/Format.h"

namespace ui::diary {

void InGameQuestElement::ShowQuest(const std::string& description, ecs::QuestProgress progress,
                                   bool isCompleted) {
  ToggleCompleted->IsOn.Set(isCompleted);
  TextDescription->SetText(description);
  TextProgress->SetText(
      engine::Format("<b><color=#FFE8B2>{0}</color></b>/{1}", progress.CurrentValue, progress.TotalValue));
}

}  // namespace ui::diary
