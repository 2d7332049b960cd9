#pragma once

#include "ecs/model/DiaryLevelRewardModel.h"
#include "ecs/model/RewardVo.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tween.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/framework/UiView.h"

namespace ui::diary {

// A thing that comes with a level.
class ObjectRewardElement : public UiView {
 public:
  static constexpr float Pale = 0.3f;  // opacity of rewards that are collected or not reached yet

  Link<engine::canvas::ImageView> ImageCollected;
  Link<engine::scene::Object> ImageFull;  // the frame of special rewards
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextCount;

  void SetReward(const ecs::RewardVo& reward, bool isFull, bool canBeCollected,
                 const engine::canvas::Sprite* icon);
  void SetCollected(bool isCollected);
  engine::tween::Tween Collect();  // fades the reward out
};
DESCRIBE_FIELDS(ObjectRewardElement, ImageCollected, ImageFull, ImageIcon, TextCount)

// A level with its rewards.
class DiaryLevelRewardElement : public UiView {
 public:
  explicit DiaryLevelRewardElement(UiPanels& panels) : Rewards(panels), FullRewards(panels) {}

  Link<engine::scene::Object> ImageEven;  // the ground of every second row
  Link<engine::canvas::TextView> TextLevel;
  UiTemplateCollection<ObjectRewardElement> Rewards;
  UiTemplateCollection<ObjectRewardElement> FullRewards;

  int Level = 0;

  void SetRewards(const ecs::DiaryLevelRewardModel& model, int currentLevel,
                  const containers::ItemIcons& icons);
  engine::tween::Tween Collect();

  // For scenarios.
  bool CanBeCollected() const { return TextLevel->Color.A == 1; }
  static constexpr bool IsFullRewardsUnlocked() { return true; }  // they cost nothing
};
DESCRIBE_FIELDS(DiaryLevelRewardElement, ImageEven, TextLevel, Rewards, FullRewards)

}  // namespace ui::diary
