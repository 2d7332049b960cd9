#include "game/interaction/aim/DetectInteractableService.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/InteractingWithItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InteractInfo.h"
#include "engine/physics/Collider.h"
#include "game/GameExtensions.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::interaction {

using engine::Vector3;

namespace {

constexpr float FewSteps = 10;  // metres. At what lies farther away, the player shoots because he wants to
constexpr float NearCrosshair = 2;

bool IsForHands(const ecs::GameEntity& thing) {
  return thing.hasStation() || thing.isResource() || thing.isDropContainer() || thing.hasNote() ||
         thing.isUsable() || thing.isItem() || thing.isConsumable();
}

// A Seeker that has gone stays below the sand.
bool CanBeMeant(const ecs::GameEntity& target) {
  return !target.isDead() && !(target.hasAiState() && target.aiState().Value == ecs::EAiState::Hide);
}

}  // namespace

DetectInteractableService::DetectInteractableService(ecs::GameContext& game, ecs::ActionContext& action,
                                                     ILinkedEntityRepository& entityRepository,
                                                     world::IRayCastProvider& rayCastProvider,
                                                     const engine::scene::World& world, float rayCastDistance)
    : ADetectService(game, entityRepository, rayCastProvider, world),
      _action(action),
      _targets(
          game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Aimable(), ecs::GameMatcher::Position()))),
      _uses(action.GetGroup(ecs::ActionMatcher::InteractedWithItem())),
      _rayCastDistance(rayCastDistance) {}

bool DetectInteractableService::Detect(Vector3 position, Vector3 lookDirection) {
  _eyes = position;
  _look = lookDirection;
  // Triggers are what dead enemies have left. In a fight he looks through them at the living.
  using engine::physics::Triggers;
  const Triggers remains = game::IsEnemyAttacking(_game) ? Triggers::Ignore : Triggers::Hit;
  const bool movesThings = _game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::PreEditPlacement;
  const bool alsoBeside = movesThings || !AimsAtTarget();
  if (const auto thing =
          FindLookedAt(position, lookDirection, _rayCastDistance, _masks.Interactable, remains, alsoBeside)) {
    AddInteracting(*thing);
    return true;
  }
  // Floors can only be moved. The result is false, so that a target for the weapon is still looked for.
  if (movesThings)
    if (const auto floor = FindLookedAt(position, lookDirection, _rayCastDistance, _masks.Floor)) {
      AddInteracting(*floor);
      return false;
    }
  if (_last) RemoveInteracting();
  return false;
}

const ecs::GameEntity* DetectInteractableService::FindTooFar() const {
  const bool isPlaying = _game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::Game;
  if (!isPlaying || _hasTarget || game::IsEnemyAttacking(_game) || LooksTowardsTarget()) return nullptr;
  const auto seen = FindLookedAt(_eyes, _look, FewSteps, _masks.Interactable, engine::physics::Triggers::Hit);
  // In the frame in which a fight ends, the remains at his feet cannot be opened yet.
  if (seen ==
      FindLookedAt(_eyes, _look, _rayCastDistance, _masks.Interactable, engine::physics::Triggers::Hit))
    return nullptr;
  const ecs::GameEntity* thing = seen ? FindEntity(*seen) : nullptr;
  return thing && IsForHands(*thing) && !thing->isIgnoreInteracting() ? thing : nullptr;
}

bool DetectInteractableService::LooksTowardsTarget() const {
  for (const ecs::GameEntity& target : _targets) {
    const Vector3 way = game::GetPosition(target) + Vector3::Up() - _eyes;
    const float ahead = engine::Dot(way, _look);
    if (CanBeMeant(target) && ahead > 0 && (way - _look * ahead).Length() < NearCrosshair) return true;
  }
  return false;
}

// Whether his weapon would strike an enemy or a flying box; the one that he has put on, if he holds a tool
// now. Once it has, the next presses are meant for that too, until the weapon is ready again: the enemy may
// have fallen, or run aside.
bool DetectInteractableService::AimsAtTarget() {
  const ecs::GameEntity* weapon = items::FindItemInHands(_game);
  if (weapon && !weapon->hasWeapon()) weapon = items::FindEquippedItem(_game, ecs::EEquipmentType::Weapon);
  if (!weapon || !weapon->hasWeapon()) return _hasTarget = false;
  const engine::physics::Ray shot{_eyes, _look, weapon->weapon().Value->MaxAttackDistance};
  const auto struck = _rayCastProvider.Raycast(
      shot, {.Layers = _masks.All & ~_masks.Player, .Triggers = engine::physics::Triggers::Ignore});
  const ecs::GameEntity* target = struck ? FindEntity(struck->Struck->Owner().Id()) : nullptr;
  _hasTarget = (target && target->isAimable()) || (_hasTarget && weapon->hasCountdown());
  return _hasTarget;
}

void DetectInteractableService::AddInteracting(int objectId) {
  if (_last != objectId) {
    if (_last) RemoveInteracting();
    // A press or blow in this frame is for what he has looked at until now, and for that alone.
    if (!_uses.IsEmpty()) return;
  }
  if (_game.hasInteractInfo()) _game.ReplaceInteractInfo(std::nullopt);
  _last = objectId;
  const ecs::GameEntity* entity = FindEntity(objectId);
  if (entity && !entity->isIgnoreInteracting())
    _action.CreateEntity().AddInteractingWithItem(entity->uid().Value);
}

void DetectInteractableService::RemoveInteracting() {
  const ecs::GameEntity* entity = FindEntity(*_last);
  if (!entity) return;
  items::CreateRemoveInteracting(_action, entity->uid().Value);
  _last.reset();
}

}  // namespace game::interaction
