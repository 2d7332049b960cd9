/*
 * Brings the player back into a world that has been made harmless first. Enemies and noise are
 * calmed and the flight is ended before his values are refilled and he is moved. That order
 * matters, as the search for a free place asks the colliders of the deck, which must have landed
 * by then.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/physics/IPhysics.h"
#include "game/world/IGameReviveService.h"
#include "game/world/INoiseService.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class MatchContext;
}

namespace game::world {

class GameReviveService : public IGameReviveService {
 public:
  GameReviveService(ecs::GameContext& game, ecs::MatchContext& match, engine::compose::SignalBus& signals,
                    IRayCastProvider& rayCasts, INoiseService& noise, engine::physics::IPhysics& physics);

  // Without a player entity the world is still calmed, the flight ended and the windows closed.
  void Revive() override;

 private:
  void CalmTheWorld();
  void EndFlight();
  void RestorePlayer(ecs::GameEntity& player);
  void MovePlayerOnFreeSpace(ecs::GameEntity& player);
  bool IsFree(engine::Vector3 place, const ecs::GameEntity& player) const;

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  engine::compose::SignalBus& _signals;
  IRayCastProvider& _rayCasts;
  INoiseService& _noise;
  engine::physics::IPhysics& _physics;
  ecs::EntitySet<ecs::GameEntity> _usables;
  ecs::EntitySet<ecs::GameEntity> _enemies;
};

}  // namespace game::world
