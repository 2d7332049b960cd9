#pragma once

#include <cmath>

#include "app/composition/PlayedWindows.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "game/GameExtensions.h"
#include "ui/log/NarrativeTipView.h"

namespace app {

// A player who does what the tips say. He turns with the mouse and walks with the keys.
struct PlayedLessons : PlayedWindows {
  using Vector3 = engine::Vector3;

  ecs::GameContext& World() { return Get<ecs::GameContext>(); }
  float Height() { return At("FurnitureContainer").Y; }
  std::string Tip() {  // empty when none is shown
    const auto& view = Get<ui::log::NarrativeTipView>();
    return view.CanvasGroup->Alpha > 0.5f ? view.TutorialText->Text() : "";
  }

  // One movement of the mouse. Answers how many degrees were missing before it.
  float TurnTo(Vector3 at) {
    const ecs::GameEntity& camera = *World().cameraEntity();
    const Vector3 wanted =
        engine::Quaternion::LookRotation((at - camera.position().Value).Normalized()).EulerAngles();
    const Vector3 now = camera.rotation().Value.EulerAngles();
    const engine::Vector2 left{std::remainder(wanted.Y - now.Y, 360.0f),
                               -std::remainder(wanted.X - now.X, 360.0f)};
    if (left.Length() >= 0.5f) MoveMouse(left * 9);
    return left.Length();
  }
  void LookAt(Vector3 at) {
    for (int i = 0; i < 40; ++i)
      if (TurnTo(at) < 0.5f) return;
    ADD_FAILURE() << "he can't turn there";
  }
  void GoTo(Vector3 at, float near) {
    for (int i = 0; i < 100; ++i) {
      const Vector3 way = at - At("Player");
      const float distance = std::hypot(way.X, way.Z);
      if (distance < near) return;
      LookAt({at.X, World().cameraEntity()->position().Value.Y, at.Z});
      Hold(Key::W, std::min(0.4f, distance / 4));
    }
    ADD_FAILURE() << "he can't get there";
  }
  void PullHandle() {
    const Vector3 handle = game::GetPosition(*game::GetBalloonHandle(World()));
    GoTo(handle, 6);
    LookAt(handle);
    Tap(Key::E);
  }
};

}  // namespace app
