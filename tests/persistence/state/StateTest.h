/*
 * Gives tests a game's entities with settings read from the real files, and reads and writes those
 * entities as JSON through GameAccess. The settings are shared by the tests of a process, while
 * contexts and container are new for each test.
 */
#pragma once

#include "core/settings/Databases.h"
#include "core/storage/LocalTest.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/compose/Container.h"
#include "engine/describe/Json.h"
#include "persistence/state/GameAccess.h"

namespace persistence {

// The entities of a game and its real settings, without anybody who acts on them.
struct StateTest : core::LocalTest {
  // Game and Match refer into this member, so it has to be declared before them.
  ecs::Contexts Contexts;
  ecs::GameContext& Game = Contexts.game();
  ecs::MatchContext& Match = Contexts.match();
  ecs::UidGenerator Uids{1000};
  engine::compose::Container Services{"a saved game"};

  StateTest() {
    // Static, so that the files are read once and not for each test. Tests must leave the settings
    // unchanged, as later ones get the same object.
    static core::settings::Databases settings;
    // A static's initialiser runs once. If it throws because of faults, the variable stays
    // uninitialised and the next test tries again, so a bad file fails each test that needs it.
    static const bool isRead = [] {
      engine::describe::Faults faults;
      settings.Read(faults);
      faults.ThrowIfAny();
      return true;
    }();
    (void)isRead;
    settings.BindTo(Services);
    Services.Instance(Game);
    Services.Instance(Match);
    Services.Instance(Uids);
    Services.Single<EntityCompletion>();
    Services.Single<GameAccess>();
  }

  GameAccess& Access() { return Services.Get<GameAccess>(); }
  void Read(std::string_view json) {
    Access().ReadState(engine::describe::FromJson<GameState>(json, engine::describe::SavedGame));
  }
  std::string Written() {
    GameState state;
    Access().WriteState(state);
    return engine::describe::ToJson(state, engine::describe::SavedGame);
  }
  // Asks for a uid that exists; a null pointer would be followed here.
  ecs::GameEntity& Entity(int uid) { return *Game.GetEntityWithUid(ecs::Uid(uid)); }

  // A world in which somebody can play.
  static constexpr std::string_view Playable =
      R"("Player":{"Uid":{"_value":1},"Health":50},"Camera":{"Uid":{"_value":2}},)"
      R"("FurnitureContainer":{"Uid":{"_value":3}},"Inventory":{"Uid":{"_value":4},"Capacity":10})";
};

}  // namespace persistence
