/*
 * Puts the wanted item into the right hand, starts its motion and turns the result into action
 * entities. HandleInteract passes OnInteracted to the item as a callback, so part of the work
 * happens at the press and part when the blow lands. The item is known by its uid in between,
 * because its entity may be gone by then.
 */
#include "game/interaction/hands/ItemInHandHandler.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/Attack.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Weapon.h"
#include "game/interaction/hands/ItemInHand.h"

namespace game::interaction {

using core::settings::EAttackType;

namespace {

bool Attacks(const ecs::GameEntity& item, EAttackType how) {
  return item.hasWeapon() && item.weapon().Value->AttackType == how;
}

}  // namespace

ItemInHand& ItemInHandHandler::Take(ecs::ObjectType type) {
  const IItemHandler::Attached held = _itemHandler.GetAttachedItem(EItemPlace::RightHand);
  // An item of the same type stays as it is, so its motion is not cut short.
  if (held.Item && held.Type == type) return *held.Item;
  // The old item has to leave the hand before the new one is attached.
  HandleDisarm();
  const core::settings::ItemInHandSetting& pose = _settings.Get(type);
  ItemInHand& item = _itemHandler.HandleAttachItem(EItemPlace::RightHand, type);
  item.Owner().SetLocalPosition(pose.LocalPosition);
  item.Owner().SetLocalRotation(engine::Quaternion::Euler(pose.Rotation));
  return item;
}

void ItemInHandHandler::HandleInteract(ecs::GameEntity& itemInHand) {
  const ecs::Uid uid = itemInHand.uid().Value;
  Take(itemInHand.objectType().Value).Interact([this, uid] { OnInteracted(uid); });
  // A ranged weapon attacks at once, while a melee weapon waits for OnInteracted.
  if (Attacks(itemInHand, EAttackType::Range)) _action.CreateEntity().AddAttack(uid);
}

void ItemInHandHandler::OnInteracted(ecs::Uid itemInHand) {
  if (AimsAtTarget()) _action.CreateEntity().isInteractedWithItem(true);
  const ecs::GameEntity* const item = _game.GetEntityWithUid(itemInHand);
  // No attack is made if the entity has vanished since the press.
  if (item && Attacks(*item, EAttackType::Melee)) _action.CreateEntity().AddAttack(itemInHand);
}

// He may have turned since he began to strike. Stations, letters, the balloon's handle and the like wait for
// a press of their own.
bool ItemInHandHandler::AimsAtTarget() const {
  // With no target known, the request still goes out.
  if (!_game.hasInteractInfo() || !_game.interactInfo().Value) return true;
  const ecs::InteractType aim = _game.interactInfo().Value->Type;
  return aim == ecs::InteractType::Resource || aim == ecs::InteractType::Weapon;
}

}  // namespace game::interaction
