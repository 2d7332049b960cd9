/*
 * Checks at intervals, not every frame, which interactive things are within reach of the player,
 * and sets or clears their mark.
 */
#include "game/world/player/NearbyPlayerSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Position.h"
#include "game/GameExtensions.h"

namespace game::world {

using ecs::GameMatcher;

NearbyPlayerSystem::NearbyPlayerSystem(ecs::GameContext& game, core::ITimeProvider& timeProvider,
                                       const core::settings::IGameSettingsBase& gameSettingsBase)
    : IntervalExecuteSystem(timeProvider, 0.5f),
      _game(game),
      _gameSettingsBase(gameSettingsBase),
      _things(game.GetGroup(GameMatcher::AllOf(GameMatcher::Link(), GameMatcher::CanBeInteracted())
                                .AnyOf(GameMatcher::DropContainer(), GameMatcher::Note(), GameMatcher::Item(),
                                       GameMatcher::Resource(), GameMatcher::Consumable())
                                .NoneOf(GameMatcher::Invisible(), GameMatcher::Destroyed()))) {}

// The group doesn't depend on the mark, so setting it inside the loop doesn't change the set being
// walked. Without a player the marks stay as they are.
void NearbyPlayerSystem::UpdateInterval() {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return;
  const float reach = _gameSettingsBase.PlayerSettings().NearbyDistance;
  for (ecs::GameEntity& thing : _things) {
    if (!thing.hasTransform() && !thing.hasPosition()) continue;
    const engine::Vector3 way = game::GetPosition(thing) - player->position().Value;
    // Squares spare the root. With a reach of 3, a thing 2 away along both X and Z gives 8 against
    // 9 and is marked; one exactly at the reach is too.
    thing.isNearbyPlayer(way.LengthSquared() <= reach * reach);
  }
}

}  // namespace game::world
