/*
 * Finds crates and oases for quests and tells where they are. The searches for a crate share one
 * loop, which leaves out crates of other oases and those carried by enemies, and differ only in
 * the rank they give to the rest. Ranks of several parts are tuples, compared from left to right
 * with false before true, so an earlier part outweighs all later ones. The searches return null
 * when nothing fits.
 */
#include "quests/builders/QuestUtils.h"

#include <tuple>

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

// Locked crates are included, unlike in GetOpenDropContainers. ParentTransform is required, as
// PositionOf uses it to place a crate by its parent.
Containers GetDropContainers(ecs::GameContext& game) {
  return game.GetGroup(GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::ParentTransform())
                           .NoneOf(GameMatcher::Invisible(), GameMatcher::Destroyed()));
}

// The one for which the rank is least.
template <class Rank>
GameEntity* FindFirstInOasis(ecs::GameContext& game, const std::string& locationName, Rank rank) {
  GameEntity* first = nullptr;
  for (GameEntity& container : GetDropContainers(game)) {
    if (!VerifyDropContainerInOasis(container, locationName, game) || IsCarriedByEnemy(container, game))
      continue;
    // Only a smaller rank replaces the first, so of two equal crates the one met earlier stays.
    if (!first || rank(container) < rank(*first)) first = &container;
  }
  return first;
}

// The square puts distances in the same order as the distance itself and saves the root. It is
// good for comparing only.
float SquaredDistance(const GameEntity& thing, Vector3 point) {
  return (PositionOf(thing) - point).LengthSquared();
}

}  // namespace

// The place is worked out from the parent when both parts are known, so it does not depend on the
// thing having been moved there yet.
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
  return FindFirstInOasis(game, locationName,
                          [&](const GameEntity& container) { return SquaredDistance(container, point); });
}

// The nearest crate ranks last, then those within walking distance come first, then the farther
// ones, by the minus sign. With crates at 3, 10 and 20, the one at 20 wins with -400 against -100;
// if 20 is too far to walk, the one at 10 wins. A lone crate is the nearest and is still returned.
GameEntity* GetOtherDropContainer(const QuestWorld& world, Vector3 point, const std::string& locationName) {
  const GameEntity* const nearest = GetNearestDropContainerInOasis(world.Game, point, locationName);
  return FindFirstInOasis(world.Game, locationName, [&](const GameEntity& container) {
    return std::tuple(&container == nearest, IsTooFarToWalk(world, container),
                      -SquaredDistance(container, point));
  });
}

// Reach counts more than the lock: a locked crate at 5 within reach goes before an open one at 40
// that is too far. Whoever puts something into the result must be ready for a locked crate.
GameEntity* GetNearestOpenDropContainer(const QuestWorld& world, Vector3 point,
                                        const std::string& locationName) {
  return FindFirstInOasis(world.Game, locationName, [&](const GameEntity& container) {
    return std::tuple(IsTooFarToWalk(world, container), container.isLocked(),
                      SquaredDistance(container, point));
  });
}

bool IsTooFarToWalk(const QuestWorld& world, const GameEntity& thing) {
  return game::IsTooFarToWalk(world.Match, PositionOf(thing));
}

// An empty name accepts crates without a parent too. Otherwise only the direct parent is asked,
// and a parent that no longer exists means no.
bool VerifyDropContainerInOasis(const GameEntity& dropContainer, const std::string& oasisName,
                                ecs::GameContext& game) {
  if (oasisName.empty()) return true;
  const GameEntity* const parent =
      dropContainer.hasParent() ? game.GetEntityWithUid(dropContainer.parent().Uid) : nullptr;
  return parent && parent->hasName() && parent->name().Value == oasisName;
}

// The price goes together with the lock, so no coins are left on an open crate.
void Unlock(GameEntity& dropContainer) {
  dropContainer.isLocked(false);
  if (dropContainer.hasCoins()) dropContainer.RemoveCoins();
}

// An owner alone is not enough; it must still exist and be an Ai.
bool IsCarriedByEnemy(const GameEntity& dropContainer, ecs::GameContext& game) {
  const GameEntity* const owner =
      dropContainer.hasOwner() ? game.GetEntityWithUid(dropContainer.owner().Uid) : nullptr;
  return owner && owner->isAi();
}

GameEntity* GetOasisByName(ecs::GameContext& game, const std::string& locationName) {
  // Modules have a Parent and are left out, so that one with a fitting name is not taken for the
  // oasis.
  for (GameEntity& oasis : game.GetGroup(GameMatcher::AllOf(GameMatcher::Oasis(), GameMatcher::Name())
                                             .NoneOf(GameMatcher::Parent(), GameMatcher::Destroyed())))
    if (oasis.name().Value == locationName) return &oasis;
  return nullptr;
}

// The point is local to the oasis. An oasis without a transform is treated like one that is away;
// if there is no player either, the point comes back unchanged.
Vector3 GetPointInOasis(ecs::GameContext& game, const std::string& locationName, Vector3 point) {
  const GameEntity* const oasis = GetOasisByName(game, locationName);
  if (oasis && oasis->hasTransform()) return oasis->transform().Value->ToWorld(point);
  const GameEntity* const player = game.playerEntity();
  return player ? game::GetPosition(*player) : point;
}

}  // namespace quests
