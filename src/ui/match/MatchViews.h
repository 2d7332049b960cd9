#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/framework/UiView.h"

// What would be seen during a match against others, in rounds. The game has none yet. A scene with such a
// match would bind these.
namespace ui::match {

// A message that jumps out, stays for a second and goes.
class SizePopUpView : public UiView {
 public:
  explicit SizePopUpView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::ImageView> ImageBackground;
  Link<engine::canvas::TextView> TextMessage;

  void ShowAnimation(std::function<void()> onComplete) { Play({TextMessage.Get()}, std::move(onComplete)); }

 protected:
  void Play(const std::vector<engine::canvas::TextView*>& texts, std::function<void()> onComplete);

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(SizePopUpView, ImageBackground, TextMessage)

// The same with a second, smaller line.
class AbstractGamePopUpView : public SizePopUpView {
 public:
  using SizePopUpView::SizePopUpView;

  Link<engine::canvas::TextView> TextSmallMessage;

  void ShowTextWithAnimation(std::string message, std::string smallMessage, std::function<void()> onComplete);
};
DESCRIBE_DERIVED(AbstractGamePopUpView, SizePopUpView, TextSmallMessage)

class RoundTimerView : public UiView {
 public:
  Link<engine::canvas::TextView> TimeLeft;
};
DESCRIBE_FIELDS(RoundTimerView, TimeLeft)

// The last seconds of a round.
class RoundTimerFinalView : public UiView {
 public:
  explicit RoundTimerFinalView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::TextView> TimeLeft;
  Link<engine::canvas::TextView> TextRemaining;

  void OneSecondAnimation(std::function<void()> onComplete);  // comes, stays for a second and goes
  void TimeLeftAnimation();                                   // the number swells

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(RoundTimerFinalView, TimeLeft, TextRemaining)

class EliminationsView : public UiView {
 public:
  Link<engine::canvas::TextView> Eliminations;
  Link<engine::canvas::TextView> TextEliminations;
};
DESCRIBE_FIELDS(EliminationsView, Eliminations, TextEliminations)

// A row of the ranking.
class PlayerPlace : public UiView {
 public:
  Link<engine::canvas::ImageView> ImageBackGround;
  Link<engine::canvas::TextView> TextColor;  // the player's name, in his colour
  Link<engine::canvas::TextView> TextValue;
};
DESCRIBE_FIELDS(PlayerPlace, ImageBackGround, TextColor, TextValue)

class InGameLeaderboardView : public UiView {
 public:
  explicit InGameLeaderboardView(UiPanels& panels) : PlayerPlaces(panels) {}

  engine::Color DefaultPlaceColor;
  engine::Color PlayerPlaceColor;  // of the player's own row
  engine::Color PlayerTextColor;
  UiTemplateCollection<PlayerPlace> PlayerPlaces;
};
DESCRIBE_FIELDS(InGameLeaderboardView, DefaultPlaceColor, PlayerPlaceColor, PlayerTextColor, PlayerPlaces)

}  // namespace ui::match
