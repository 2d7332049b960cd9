/*
 * Fills the row of one level with its rewards and builds the animation of collecting them.
 * SetRewards gives each reward a cell through FillRows, calling SetReward before SetCollected
 * because both write the icon's opacity. Collect joins the fades of all cells in both lists into
 * one sequence and returns it.
 */
#include "ui/diary/DiaryLevelRewardElement.h"

#include "core/settings/DiaryLevelRewardVo.h"
#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"
#include "ui/diary/QuestElement.h"

namespace ui::diary {

void ObjectRewardElement::SetReward(const ecs::RewardVo& reward, bool isFull, bool canBeCollected,
                                    const engine::canvas::Sprite* icon) {
  ImageIcon->Sprite = icon;
  ImageIcon->Color.A = canBeCollected ? 1 : Pale;
  TextCount->SetText(engine::ToText(reward.Amount));
  ImageFull->SetActive(isFull);
}

void ObjectRewardElement::SetCollected(bool isCollected) {
  ImageCollected->Owner().SetActive(isCollected);
  // Collect starts the mark at opacity 0, so a cell that is filled again during the fade needs the
  // full value back.
  ImageCollected->Color.A = 1;
  if (isCollected) ImageIcon->Color.A = Pale;
}

engine::tween::Tween ObjectRewardElement::Collect() {
  // The mark is switched on while still invisible, so that it can fade in as the icon turns pale.
  // The end matches what SetCollected(true) sets at once.
  ImageCollected->Owner().SetActive(true);
  ImageCollected->Color.A = 0;
  engine::tween::Sequence collecting;
  collecting.Join(FadeTo(*ImageIcon, Pale, 1)).Join(FadeTo(*ImageCollected, 1, 1));
  return collecting;
}

void DiaryLevelRewardElement::SetRewards(const ecs::DiaryLevelRewardModel& model, int currentLevel,
                                         const containers::ItemIcons& icons) {
  const core::settings::DiaryLevelRewardVo& level = *model.DiaryLevelRewardVo;
  // At current level 5, the rows of levels 1 to 5 are reached and that of level 6 is not.
  const bool isReached = currentLevel >= level.DiaryLevel;
  const auto fill = [&](auto& cells, const std::vector<ecs::RewardVo>& rewards, bool isFull,
                        bool isCollected) {
    FillRows(cells, rewards, [&](ObjectRewardElement& cell, const ecs::RewardVo& reward) {
      cell.SetReward(reward, isFull, isReached && !isCollected, icons.Get(reward.ObjectType));
      cell.SetCollected(isCollected);
    });
  };
  // Each list has its own collected flag, so one can be pale and ticked while the other still
  // waits.
  fill(Rewards, level.RegularRewards, false, model.RegularCollected);
  fill(FullRewards, level.FullRewards, true, model.FullCollected);
  Level = level.DiaryLevel;
  TextLevel->SetText(engine::ToText(Level));
  // CanBeCollected compares this opacity with exactly 1, so a change here changes its answer too.
  TextLevel->Color.A = isReached ? 1 : ObjectRewardElement::Pale;
}

engine::tween::Tween DiaryLevelRewardElement::Collect() {
  engine::tween::Sequence collecting;
  for (const auto* cells : {&Rewards, &FullRewards})
    for (ObjectRewardElement* cell : cells->GetItems()) collecting.Join(cell->Collect());
  return collecting;
}

}  // namespace ui::diary
