#pragma once

#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/input/Stick.h"
#include "engine/physics/CharacterController.h"
#include "game/AddSystems.h"
#include "game/interaction/views/PlayerView.h"
#include "game/world/SmallWorld.h"

namespace game::world {

// A small world with the player in it.
struct PlayerWorld : SmallWorld {
  PlayerWorld();

  // Stands there when this returns.
  void Begin(engine::Vector3 at);
  void Arrive(engine::Vector3 at);
  ecs::GameEntity& Player() { return *Game.playerEntity(); }
  void Put(engine::Vector3 at) {
    Player().ReplacePosition(at);
    ecs::TellGamePosition(Player(), at);  // or his body, which moves first, would take him back
  }
  engine::Vector3 At() { return Player().position().Value; }
};

}  // namespace game::world
