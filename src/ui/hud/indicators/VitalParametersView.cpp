/*
 * Three gauges are fed from one player entity. Listen subscribes first and then calls the same
 * three handlers that later changes call, so first and later values take one path. Each handler
 * reads the maximum from the player at that moment and hands both numbers to its indicator.
 */
#include "ui/hud/indicators/VitalParametersView.h"

#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"

namespace ui::hud {

// Shows the present values at once, because they may not change for a long time.
void VitalParametersView::Listen(ecs::GameEntity& player) {
  _changes.Add(player.SubscribeHealthListener(*this));
  _changes.Add(player.SubscribeHungerListener(*this));
  _changes.Add(player.SubscribeThirstListener(*this));
  // Undoes the hiding done by Reset, which would otherwise last after a new link.
  SetIndicatorsVisibility(true);
  OnHealth(player, player.health().Value);
  OnHunger(player, player.hunger().Value);
  OnThirst(player, player.thirst().Value);
}

// Leaves the health indicator as it is, unlike SetIndicatorsVisibility, which switches all three.
void VitalParametersView::Reset() {
  HungerIndicator->Owner().SetActive(false);
  ThirstIndicator->Owner().SetActive(false);
}

void VitalParametersView::SetIndicatorsVisibility(bool visible) {
  HealthIndicator->Owner().SetActive(visible);
  HungerIndicator->Owner().SetActive(visible);
  ThirstIndicator->Owner().SetActive(visible);
}

void VitalParametersView::OnHealth(ecs::GameEntity& player, float value) {
  HealthIndicator->SetValue(value, player.maxHealth().Value);
}

void VitalParametersView::OnHunger(ecs::GameEntity& player, float value) {
  HungerIndicator->SetValue(value, player.maxHunger().Value);
}

void VitalParametersView::OnThirst(ecs::GameEntity& player, float value) {
  ThirstIndicator->SetValue(value, player.maxThirst().Value);
}

}  // namespace ui::hud
