/*
 * Holds a game's entities and the container of services that reads and writes them, for tests to
 * derive from. A test reads JSON in, looks at entities by uid or changes them, and may write the
 * world out again to compare it.
 */
#pragma once

#include "core/storage/AppVersionService.h"
#include "core/storage/LocalTest.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/compose/Container.h"
#include "persistence/state/GameAccess.h"

namespace persistence {

// The contexts of a game and its real settings, without systems.
struct StateFixture : core::LocalTest {
  // Must stay above Game and Match, which refer into it: members are initialised in the order of
  // their declaration.
  ecs::Contexts Contexts;
  ecs::GameContext& Game = Contexts.game();
  ecs::MatchContext& Match = Contexts.match();
  // Starts far above the uids written by hand, which are 1 to 8 in Playable.
  ecs::UidGenerator Uids{1000};
  engine::device::Facts Facts;
  core::AppVersionService Program{Prefs, Facts};
  engine::compose::Container Services{"a saved game"};

  StateFixture();

  GameAccess& Access() { return Services.Get<GameAccess>(); }
  std::string Read(std::string_view json);
  std::string Written();
  // The uid must exist, since the pointer is followed without a check.
  ecs::GameEntity& Entity(int uid) { return *Game.GetEntityWithUid(ecs::Uid(uid)); }

  // Everything that a game needs to go on.
  static constexpr std::string_view Playable =
      R"("Stations":[{"Uid":{"_value":7},"ObjectType":14,"Instantiate":true,"Station":9}],)"
      R"("FuelSlots":[{"Uid":{"_value":8},"InContainer":{"_value":7}}],)"
      R"("Player":{"Uid":{"_value":1},"Position":"0|0|1","Rotation":"0|0|0|1","Health":50,"Hunger":60,"Thirst":70,"Coins":5,"Experience":0},)"
      R"("Camera":{"Uid":{"_value":2},"Position":"0|0|2","Rotation":"0|1|0|0"},"FurnitureContainer":{"Uid":{"_value":3},"Position":"0|0|3"},)"
      R"("Inventory":{"Uid":{"_value":4},"Capacity":10},"Ground":{"Uid":{"_value":5},"Position":"0|0|5"},)"
      R"("Equipment":{"Uid":{"_value":6},"Capacity":4})";
};

}  // namespace persistence
