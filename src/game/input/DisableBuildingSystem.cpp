/*
 * Leaves building mode once PlacementMode has been removed, whether the player finished or gave
 * up. It clears the placement service, tells listeners, and gives the game its usual mode back.
 */
#include "game/input/DisableBuildingSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/game/GameMode.h"
#include "game/HudSignals.h"

namespace game::input {

using ecs::GameMatcher;

DisableBuildingSystem::DisableBuildingSystem(
    ecs::InputContext& input, ecs::GameContext& game,
    engine::compose::Lazy<building::IPlacementService> placementService, engine::compose::SignalBus& signals)
    : ReactiveSystem(input, {ecs::InputMatcher::PlacementMode().Removed()}),
      _game(game),
      _placementService(placementService),
      _signals(signals),
      _hidden(game.GetGroup(GameMatcher::AllOf(GameMatcher::Place(), GameMatcher::Hidden()))) {}

void DisableBuildingSystem::React(engine::entities::EntitySpan<ecs::InputEntity>) {
  _placementService->EndPlacement();
  _signals.Fire(signals::SignalBuildingEnded{});
  _game.ReplaceGameMode(ecs::GameMode::Game);
  // An object that was moved is visible already. This is for a move that was given up, where the
  // object reappears at its old place.
  for (ecs::GameEntity& object : _hidden) object.isHidden(false);
}

}  // namespace game::input
