/*
 * Stores the entities of one set of contexts as text in memory and loads them into a second set,
 * so that a value found there can have come from the stored text alone. The services for things
 * and for matches share one Prefs and are kept apart by their keys. Loading is tried after a
 * proper store, with nothing stored, and with damaged texts.
 */
#include <gtest/gtest.h>

#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/model/match/GroundSpeed.h"
#include "persistence/entities/MatchEntitiesLoadingSystem.h"

namespace persistence {
namespace {

struct EntityStateTest : testing::Test {
  core::InMemoryPlayerPrefsManager Prefs;
  GamePersistenceService<ecs::GameContext> Things{Prefs, "Things"};
  GamePersistenceService<ecs::MatchContext> Matches{Prefs, "Matches"};
  ecs::Contexts Contexts;
  ecs::Contexts Again;
};

TEST_F(EntityStateTest, ThingsComeBackAsTheyWere) {
  ecs::GameEntity& player = Contexts.game().CreateEntity();
  player.AddUid(ecs::Uid(5));
  player.AddHealth(80);
  player.AddPosition(engine::Vector3{1, 2.5f, -3});
  player.AddName("Jörg");
  player.isPlayer(true);
  ecs::GameEntity& axe = Contexts.game().CreateEntity();
  axe.AddObjectType(ecs::ObjectType::Axe);
  axe.isEquipped(true);
  Contexts.game().CreateEntity().isHidden(true);  // nothing of it is kept
  Things.StoreEntities(Contexts.game());

  EXPECT_EQ(Things.LoadEntities(Again.game()), 2);
  const ecs::GameEntity& same = *Again.game().playerEntity();
  EXPECT_EQ(same.uid().Value, ecs::Uid(5));
  EXPECT_EQ(same.health().Value, 80);
  EXPECT_EQ(same.position().Value, (engine::Vector3{1, 2.5f, -3}));
  EXPECT_EQ(same.name().Value, "Jörg");
  EXPECT_FALSE(same.hasObjectType());
  // Compares whole states, which also covers components that the lines above do not name. It
  // relies on the player, who was created first, coming first again.
  EXPECT_EQ(ConvertToState(*Again.game().GetEntities().begin()), ConvertToState(player));
}

TEST_F(EntityStateTest, AMatchIsLoadedWhenThereIsOne) {
  MatchEntitiesLoadingSystem loading(Again.match(), Matches);
  loading.Initialize();
  // With nothing stored the system leaves the context as it is, and the same system can be run
  // again once there is a match.
  EXPECT_FALSE(Again.match().isLoaded());
  Contexts.match().SetGroundSpeed(3);
  Contexts.match().isPlayerFly(true);
  Matches.StoreEntities(Contexts.match());
  loading.Initialize();
  EXPECT_TRUE(Again.match().isLoaded());
  EXPECT_TRUE(Again.match().isPlayerFly());
  EXPECT_EQ(Again.match().groundSpeed().Value, 3);
  Matches.RemoveStored();
  EXPECT_FALSE(Prefs.HasKey("Matches"));
}

TEST_F(EntityStateTest, ADamagedTextBringsNothing) {
  const char* texts[] = {
      "{",
      "[]",
      R"({"States":5})",
      R"({"States":[5]})",
      R"({"States":[{"HasHealth":true,"Health":{"Value":80}},{"HasHealth":true,"Health":{"Value":"much"}}]})",
      R"({"States":[{"HasPosition":true,"Position":{"Value":[1e30,0,0]}}]})",
  };
  // Loading is all or nothing. The fifth text begins with a sound state of 80 health, yet the bad
  // one after it keeps both out. The 1e30 of the last text is proper JSON, but no position that is
  // accepted.
  for (const char* text : texts) {
    Prefs.SetValue("Things", std::string(text));
    EXPECT_EQ(Things.LoadEntities(Contexts.game()), 0) << text;
    EXPECT_EQ(Contexts.game().Count(), 0) << text;
    EXPECT_FALSE(Prefs.HasKey("Things")) << "it is kept as Things.damaged";
  }
}

}  // namespace
}  // namespace persistence
