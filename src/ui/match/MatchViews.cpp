/*
 * Plays the scale and fade animations of the match messages. Play is the common path for pop-ups:
 * it resets the graphics, builds one sequence and restores their size at the end, before it calls
 * the caller back. The round timer builds a simpler sequence on its own object.
 */
#include "ui/match/MatchViews.h"

#include "engine/canvas/Motions.h"

namespace ui::match {
namespace {

using engine::Vector3;
using engine::tween::ScaleTo;
using engine::tween::Sequence;

constexpr float Seconds = 0.2f;  // of each change; between them it stays for one second

// All of them at once.
template <class Change>
Sequence Together(const std::vector<engine::canvas::Graphic*>& graphics, Change change) {
  // Inserting at 0 starts the changes side by side, so three lines take as long as one.
  Sequence all;
  for (engine::canvas::Graphic* graphic : graphics) all.Insert(0, change(*graphic));
  return all;
}

}  // namespace

// The background grows for 0.2 s, the texts for 0.2 s, then comes a wait of 1 s, and everything
// leaves in 0.2 s: 1.6 s in all.
void SizePopUpView::Play(const std::vector<engine::canvas::TextView*>& texts,
                         std::function<void()> onComplete) {
  const std::vector<engine::canvas::Graphic*> lines(texts.begin(), texts.end());
  // Two lists are needed because the texts grow after the background but leave together with it.
  std::vector<engine::canvas::Graphic*> all = lines;
  all.push_back(ImageBackground.Get());
  for (engine::canvas::Graphic* graphic : all) {
    // The last run has left alpha at 0 and scale at 1, so both are set again before the start.
    graphic->Color.A = 1;
    graphic->Owner().SetLocalScale({});
  }
  const auto grow = [](engine::canvas::Graphic& graphic) {
    return ScaleTo(graphic.Owner(), Vector3::One(), Seconds);
  };
  // Join runs the fade during the growth to 1.5, not after it.
  const auto leave = [](engine::canvas::Graphic& graphic) {
    return Sequence()
        .Append(ScaleTo(graphic.Owner(), Vector3::One() * 1.5f, Seconds))
        .Join(FadeTo(graphic, 0, Seconds));
  };
  Sequence show;
  show.Append(grow(*ImageBackground)).Append(Together(lines, grow)).Wait(1).Append(Together(all, leave));
  // The list is captured by value, since the local one is gone when the sequence ends.
  _tweens.Play(show.For(*this).OnComplete([all, onComplete = std::move(onComplete)] {
    for (engine::canvas::Graphic* graphic : all) graphic->Owner().SetLocalScale(Vector3::One());
    // An empty function is allowed and is skipped.
    if (onComplete) onComplete();
  }));
}

void AbstractGamePopUpView::ShowTextWithAnimation(std::string message, std::string smallMessage,
                                                  std::function<void()> onComplete) {
  // Both texts are set before Play, so the old words do not show while the message grows.
  TextMessage->SetText(std::move(message));
  TextSmallMessage->SetText(std::move(smallMessage));
  Play({TextMessage.Get(), TextSmallMessage.Get()}, std::move(onComplete));
}

// Takes 0.2 + 1 + 0.2 = 1.4 s. The whole view is scaled, and it is back at full size when
// onComplete runs.
void RoundTimerFinalView::OneSecondAnimation(std::function<void()> onComplete) {
  Owner().SetLocalScale({});
  Sequence show;
  show.Append(ScaleTo(Owner(), Vector3::One(), Seconds)).Wait(1).Append(ScaleTo(Owner(), {}, Seconds));
  _tweens.Play(show.For(*this).OnComplete([this, onComplete = std::move(onComplete)] {
    Owner().SetLocalScale(Vector3::One());
    if (onComplete) onComplete();
  }));
}

void RoundTimerFinalView::TimeLeftAnimation() {
  // Scales the number's own object, so it can run while OneSecondAnimation scales the view around
  // it.
  _tweens.Play(
      engine::tween::PunchScale(TimeLeft->Owner(), {.By = Vector3::One() * 1.1f, .Seconds = Seconds}));
}

}  // namespace ui::match
