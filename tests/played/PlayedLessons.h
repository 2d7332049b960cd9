#pragma once

#include "played/PlayedWindows.h"
#include "ecs/model/game/Position.h"
#include "game/GameExtensions.h"
#include "ui/log/NarrativeTipView.h"

namespace app {

// A player who does what the tips say.
struct PlayedLessons : PlayedWindows {
  using Vector3 = engine::Vector3;

  ecs::GameContext& World() { return Get<ecs::GameContext>(); }
  float Height() { return At("FurnitureContainer").Y; }
  std::string Tip() {  // empty when none is shown
    const auto& view = Get<ui::log::NarrativeTipView>();
    return view.CanvasGroup->Alpha > 0.5f ? view.TutorialText->Text() : "";
  }

  void PullHandle() {
    const Vector3 handle = game::GetPosition(*game::GetBalloonHandle(World()));
    GoTo(handle, 6);
    LookAt(handle);
    Tap(Key::E);
  }
};

}  // namespace app
