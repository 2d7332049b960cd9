#include "game/world/survival/PlayerLocationSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Description.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Radius.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "game/world/GameSignals.h"

namespace game::world {

using ecs::GameEntity;

// Only oases that are set up count: offset and radius come from the view, name and description from the
// settings.
PlayerLocationSystem::PlayerLocationSystem(ecs::GameContext& game, core::ITimeProvider& time,
                                           ecs::SignalContext& signal, engine::compose::SignalBus& signals)
    : IntervalExecuteSystem(time, 1),
      _game(game),
      _signal(signal),
      _signals(signals),
      _oases(game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Oasis(), ecs::GameMatcher::Offset(),
                                                   ecs::GameMatcher::Radius(), ecs::GameMatcher::Name(),
                                                   ecs::GameMatcher::Description()))) {}

void PlayerLocationSystem::UpdateInterval() {
  GameEntity* const player = _game.playerEntity();
  if (!player) return;
  if (const GameEntity* oasis = FindOasisAround(PlaceOf(*player)))
    Enter(*player, *oasis);
  else if (player->hasLocation())
    Exit(*player);
}

// On deck the balloon's place counts. A deck can be built so wide that its edge comes near an oasis that it
// only flies past, and so high that its top is far from one where it has landed.
engine::Vector3 PlayerLocationSystem::PlaceOf(const GameEntity& player) const {
  const GameEntity* const deck = _game.furnitureContainerEntity();
  return deck && !player.isOnGround() ? deck->position().Value : player.position().Value;
}

const GameEntity* PlayerLocationSystem::FindOasisAround(engine::Vector3 point) const {
  for (const GameEntity& oasis : _oases) {
    const engine::Vector3 middle = oasis.position().Value + oasis.offset().Value;
    const float radius = oasis.radius().Radius;
    if ((point - middle).LengthSquared() <= radius * radius) return &oasis;
  }
  return nullptr;
}

void PlayerLocationSystem::Enter(GameEntity& player, const GameEntity& oasis) {
  const ecs::Uid uid = oasis.uid().Value;
  if (!player.hasLocation() || player.location().Uid != uid)
    _signal.CreateEntity().AddSignalEnterLocation(uid, oasis.name().Value, oasis.description().Value);
  player.ReplaceLocation(uid);
}

void PlayerLocationSystem::Exit(GameEntity& player) {
  const GameEntity* const oasis = _game.GetEntityWithUid(player.location().Uid);
  player.RemoveLocation();
  // An oasis that has left the map is not announced as left by the player.
  if (oasis && oasis->hasName()) _signals.Fire(signals::SignalExitLocation{oasis->name().Value});
}

}  // namespace game::world
