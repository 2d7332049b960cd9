#include "game/input/AttackTargetSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Owner.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::input {
namespace {

constexpr double SecondsAfterHarvest = 1;

}  // namespace

bool AttackTargetSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  if (aim && aim->Type == ecs::InteractType::Resource) _harvestsUntil = _clock.Time() + SecondsAfterHarvest;
  return aim && std::holds_alternative<ecs::WeaponInteractParameters>(aim->Parameters);
}

void AttackTargetSystem::Answer(const std::optional<ecs::InteractInfo>&) {
  if (_clock.Time() < _harvestsUntil) return;
  const ecs::GameEntity* weapon = items::FindItemInHands(_game);
  if (!weapon || weapon->hasCountdown() || !weapon->hasOwner()) return;
  if (ecs::GameEntity* owner = _game.GetEntityWithUid(weapon->owner().Uid)) owner->isInteracting(true);
}

}  // namespace game::input
