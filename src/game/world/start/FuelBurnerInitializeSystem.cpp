/*
 * Gives every burner station at the start the fuel of the items in its container together, at most
 * its maximum; with nothing in it, the station gets 0.
 */
#include "game/world/start/FuelBurnerInitializeSystem.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Station.h"

namespace game::world {

void FuelBurnerInitializeSystem::Initialize() {
  for (ecs::GameEntity& station : _game.GetGroup(ecs::GameMatcher::Station())) {
    if (station.station().Type != ecs::StationType::FuelBurner) continue;
    float fuel = 0;
    for (const ecs::GameEntity& item : _game.GetEntitiesWithInContainer(station.uid().Value))
      if (item.hasFuel()) fuel += item.fuel().Value;
    // With 60 and 50 in the slots and a maximum of 100, it gets 100.
    station.ReplaceFuel(std::min(fuel, station.maxFuel().Value));  // by gifts, the slots can hold more
  }
}

}  // namespace game::world
