#pragma once

#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/Progress.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/LinkableUiView.h"

namespace ui::quests {

// The quest that runs. The panel unfolds, is ticked off at the end, and folds away.
class QuestView : public LinkableUiView<ecs::QuestEntity>, public ecs::quest::IProgressListener {
 public:
  static constexpr float FadeDuration = 0.3f;

  explicit QuestView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::Group> CanvasGroup;
  Link<engine::scene::Object> Root;  // inactive without a quest
  Link<engine::canvas::TextView> DescriptionText;
  Link<engine::canvas::ImageView> CheckBox;
  Link<engine::scene::Object> Slider;  // only for quests that count something
  Link<engine::canvas::ImageView> ImageProgress;
  Link<engine::canvas::TextView> TextProgress;

  bool IsLinkedTo(const ecs::QuestEntity& quest) const { return LinkedEntity() == &quest; }
  void FadeIn(const std::string& text);
  void FadeOut(std::function<void()> complete = {});
  void EnableCheckBox(std::function<void()> complete);

  void SetProgress(ecs::QuestProgress progress);
  void OnProgress(ecs::QuestEntity&, ecs::QuestProgress progress) override { SetProgress(progress); }
  void Reset() override {}  // the text stays until the panel has folded away

 protected:
  void Listen(ecs::QuestEntity& quest) override;
  void Unlisten(ecs::QuestEntity&) override { _progress.End(); }

 private:
  void Fold(float height, float alpha, engine::tween::Ease ease, std::function<void()> complete);

  engine::tween::Tweens& _tweens;
  engine::tween::Tween _folding;
  engine::tween::Tween _ticking;
  engine::Subscription _progress;
};
DESCRIBE_FIELDS(QuestView, CanvasGroup, Root, DescriptionText, CheckBox, Slider, ImageProgress, TextProgress)

}  // namespace ui::quests
