/*
 * The view is itself the listener for health, hunger and thirst, and it keeps the three
 * subscriptions in one holder. Listen fills that holder and shows the indicators, the handlers
 * pass on new values, and Unlisten empties it.
 */
#pragma once

#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/Thirst.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/GameLinkableUiView.h"
#include "ui/hud/indicators/HudIndicatorBlinkableView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"

namespace ui::hud {

// The player's health, and warnings when he is hungry or thirsty.
class VitalParametersView : public GameLinkableUiView,
                            public ecs::game::IHealthListener,
                            public ecs::game::IHungerListener,
                            public ecs::game::IThirstListener {
 public:
  Link<HudIndicatorViewWithInfo> HealthIndicator;
  Link<HudIndicatorBlinkableView> HungerIndicator;
  Link<HudIndicatorBlinkableView> ThirstIndicator;

  // Called by Listen and, from outside, by the controller when the tutorial starts or ends. It
  // does not touch the subscriptions.
  void SetIndicatorsVisibility(bool visible);

  void Reset() override;
  void OnHealth(ecs::GameEntity& player, float value) override;
  void OnHunger(ecs::GameEntity& player, float value) override;
  void OnThirst(ecs::GameEntity& player, float value) override;

 protected:
  void Listen(ecs::GameEntity& player) override;
  // Ends all three subscriptions at once. Nothing changes on the screen here, as hiding is left to
  // Reset.
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  engine::streams::Subscriptions _changes;
};
DESCRIBE_FIELDS(VitalParametersView, HealthIndicator, HungerIndicator, ThirstIndicator)

}  // namespace ui::hud
