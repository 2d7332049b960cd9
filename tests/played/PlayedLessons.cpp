/*
 * Reads the tip on the screen and pulls the balloon's handle by walking up to it.
 */
#include "played/PlayedLessons.h"

#include "ecs/model/GameContext.h"
#include "game/GameExtensions.h"
#include "ui/log/NarrativeTipView.h"

namespace app {

std::string PlayedLessons::Tip() {
  const auto& view = Get<ui::log::NarrativeTipView>();
  // A tip still faded to half or less counts as not shown.
  return view.TutorialRoot->IsActive() && view.CanvasGroup->Alpha > 0.5f ? view.TutorialText->Text() : "";
}

void PlayedLessons::PullHandle() {
  const Vector3 handle = game::GetPosition(*game::GetBalloonHandle(World()));
  GoTo(handle, 3);
  // GoTo leaves the view level, so he has to aim at the handle itself before pressing E.
  LookAt(handle);
  Tap(Key::E);
}

}  // namespace app
