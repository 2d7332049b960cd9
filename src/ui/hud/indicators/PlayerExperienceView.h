/*
 * Level panel that is linked to the player and follows his experience. The levels come from the
 * settings, and nothing is stored between two changes.
 */
#pragma once

#include "core/settings/IPlayerBase.h"
#include "ecs/model/game/Experience.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::hud {

// The player's level, and how far it is to the next one.
class PlayerExperienceView : public GameLinkableUiView, public ecs::game::IExperienceListener {
 public:
  // The settings are kept as a reference and must outlive the view.
  explicit PlayerExperienceView(const core::settings::IPlayerBase& playerBase) : _playerBase(playerBase) {}

  Link<engine::canvas::TextView> TextLevel;
  Link<engine::canvas::ImageView> ImageProgress;

  // Nothing to clear, because Listen writes both the text and the bar anew.
  void Reset() override {}
  void OnExperience(ecs::GameEntity&, int value) override { SetExperience(value); }

 protected:
  void Listen(ecs::GameEntity& player) override;
  void Unlisten(ecs::GameEntity&) override { _change.End(); }

 private:
  void SetExperience(int experience);

  const core::settings::IPlayerBase& _playerBase;
  // Set in Listen and ended in Unlisten, so it lasts as long as the link.
  engine::Subscription _change;
};
DESCRIBE_FIELDS(PlayerExperienceView, TextLevel, ImageProgress)

}  // namespace ui::hud
