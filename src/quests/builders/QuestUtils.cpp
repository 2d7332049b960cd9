#include "quests/builders/QuestUtils.h"

#include <functional>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/ParentTransform.h"
#include "ecs/model/game/Transform.h"
#include "engine/scene/Object.h"
#include "game/GameExtensions.h"

namespace quests {

using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

using Containers = ecs::EntitySet<GameEntity>;

namespace {

Containers GetDropContainers(ecs::GameContext& game) {
  return game.GetGroup(GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::ParentTransform())
                           .NoneOf(GameMatcher::Invisible(), GameMatcher::Destroyed()));
}

// The nearest one with std::less, the farthest with std::greater.
template <class Precedes>
GameEntity* FindFirstInOasis(ecs::GameContext& game, const Containers& containers, Vector3 point,
                             const std::string& locationName, Precedes precedes) {
  GameEntity* first = nullptr;
  float itsDistance = 0;
  for (GameEntity& container : containers) {
    if (!VerifyDropContainerInOasis(container, locationName, game) || IsCarriedByEnemy(container, game))
      continue;
    const float distance = (PositionOf(container) - point).LengthSquared();
    if (first && !precedes(distance, itsDistance)) continue;
    first = &container;
    itsDistance = distance;
  }
  return first;
}

}  // namespace

Vector3 PositionOf(const GameEntity& thing) {
  return thing.hasLocalPosition() && thing.hasParentTransform()
             ? thing.parentTransform().Value->ToWorld(thing.localPosition().Value)
             : game::GetPosition(thing);
}

Containers GetOpenDropContainers(ecs::GameContext& game) {
  return game.GetGroup(
      GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::ParentTransform())
          .NoneOf(GameMatcher::Invisible(), GameMatcher::Destroyed(), GameMatcher::Locked()));
}

GameEntity* GetNearestDropContainerInOasis(ecs::GameContext& game, Vector3 point,
                                           const std::string& locationName) {
  return FindFirstInOasis(game, GetDropContainers(game), point, locationName, std::less());
}

GameEntity* GetFarthestDropContainerInOasis(ecs::GameContext& game, Vector3 point,
                                            const std::string& locationName) {
  return FindFirstInOasis(game, GetDropContainers(game), point, locationName, std::greater());
}

GameEntity* GetNearestOpenDropContainer(ecs::GameContext& game, Vector3 point,
                                        const std::string& locationName) {
  GameEntity* const open =
      FindFirstInOasis(game, GetOpenDropContainers(game), point, locationName, std::less());
  return open ? open : GetNearestDropContainerInOasis(game, point, locationName);
}

bool VerifyDropContainerInOasis(const GameEntity& dropContainer, const std::string& oasisName,
                                ecs::GameContext& game) {
  if (oasisName.empty()) return true;
  const GameEntity* const parent =
      dropContainer.hasParent() ? game.GetEntityWithUid(dropContainer.parent().Uid) : nullptr;
  return parent && parent->hasName() && parent->name().Value == oasisName;
}

void Unlock(GameEntity& dropContainer) {
  dropContainer.isLocked(false);
  if (dropContainer.hasCoins()) dropContainer.RemoveCoins();
}

bool IsCarriedByEnemy(const GameEntity& dropContainer, ecs::GameContext& game) {
  const GameEntity* const owner =
      dropContainer.hasOwner() ? game.GetEntityWithUid(dropContainer.owner().Uid) : nullptr;
  return owner && owner->isAi();
}

GameEntity* GetOasisByName(ecs::GameContext& game, const std::string& locationName) {
  for (GameEntity& oasis : game.GetGroup(GameMatcher::AllOf(GameMatcher::Oasis(), GameMatcher::Name())
                                             .NoneOf(GameMatcher::Parent(), GameMatcher::Destroyed())))
    if (oasis.name().Value == locationName) return &oasis;
  return nullptr;
}

Vector3 GetPointInOasis(ecs::GameContext& game, const std::string& locationName, Vector3 point) {
  const GameEntity* const oasis = GetOasisByName(game, locationName);
  if (oasis && oasis->hasTransform()) return oasis->transform().Value->ToWorld(point);
  const GameEntity* const player = game.playerEntity();
  return player ? game::GetPosition(*player) : point;
}

}  // namespace quests
