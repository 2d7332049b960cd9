/*
 * Turns the player's experience into a level and a bar towards the next one.
 */
#include "ui/hud/indicators/PlayerExperienceView.h"

#include "engine/base/NumberText.h"

namespace ui::hud {

void PlayerExperienceView::Listen(ecs::GameEntity& player) {
  _change = player.SubscribeExperienceListener(*this);
  SetExperience(player.experience().Value);
}

void PlayerExperienceView::SetExperience(int experience) {
  const int level = _playerBase.GetLevelByExperience(experience);
  TextLevel->SetText("LVL. <size=22>" + engine::ToText(level) + "</size>");
  // The highest level has no next one to measure against, so the bar is simply full.
  if (level == _playerBase.MaxLevel()) {
    ImageProgress->Amount = 1;
    return;
  }
  const int start = _playerBase.GetExperienceByLevel(level);
  const int end = _playerBase.GetExperienceByLevel(level + 1);
  // If the level runs from 100 to 300, an experience of 150 fills 0.25. The casts prevent a
  // division of integers, which would give 0.
  ImageProgress->Amount = static_cast<float>(experience - start) / static_cast<float>(end - start);
}

}  // namespace ui::hud
