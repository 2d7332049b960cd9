/*
 * Checks how SpawnService finds a view for an entity. It asks the pool first, then falls back to a
 * scene template named by the object settings or by the entity's own prefab. The fixture wires the
 * real service to a fake pool and small settings tables, and gathers log lines in Lines. Tests
 * build an entity, call Spawn and look at the view, the log or the error.
 */
#include "core/settings/FxType.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/World.h"
#include "game/interaction/binding/SpawnService.h"

#include <gmock/gmock.h>

#include "core/settings/ObjectBase.h"
#include "core/settings/PrefabsBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/IFxRepository.h"
#include "game/interaction/InteractableView.h"

namespace game::interaction {
namespace {

using ecs::ObjectType;
using engine::Vector3;

struct SpawnServiceTest : testing::Test {
  // Claims to hold each type but Plank, so Plank is the one type that falls through to a template.
  // Waiting starts as null and is dereferenced for types other than Coal, so a test must set it
  // before it spawns such a type.
  struct Pools : IItemRepository {
    bool HasItem(ObjectType type) const override { return type != ObjectType::Plank; }
    InteractableView& GetItem(ObjectType type) override {
      if (type == ObjectType::Coal) throw engine::Error("none left");
      return *Waiting;
    }
    InteractableView* Waiting = nullptr;
  };

  struct NoLight : IBacklightService {
    void Backlight(engine::render::ModelView*, EBacklightColor) override {}
    void RemoveBacklight(engine::render::ModelView*) override {}
  } Light;
  struct NoFx : IFxRepository {
    bool HasItem(core::settings::FxType) const override { return false; }
    FxView& GetItem(core::settings::FxType) override { throw engine::Error("there are no effects"); }
    void Despawn(FxView&, core::settings::FxType) override {}
  } Fx;

  // The three known prefab names stand for three outcomes: Plank gives a view, Heap has no view on
  // its root, and Dragon has no template.
  SpawnServiceTest() {
    engine::UseAssets("tests/game/interaction/binding/assets");
    Scripts.Add<ObjectView>("ObjectView");
    Objects.Data = {{ObjectType::Plank, {"Plank"}}};
    Prefabs.Data = {"Plank", "Heap", "Dragon"};
    Log = engine::OnLog([this](const engine::LogLine& line) { Lines.push_back(line.Text); });
  }
  ~SpawnServiceTest() override { engine::UseAssets(""); }

  // ObjectType::None and a null prefab leave the component out altogether, so the service sees an
  // entity without it, not one with an empty value.
  ecs::GameEntity& Entity(ObjectType type, const char* prefab = nullptr) {
    ecs::GameEntity& entity = Game.CreateEntity();
    if (type != ObjectType::None) entity.AddObjectType(type);
    if (prefab) entity.AddPrefab(prefab);
    entity.AddPosition(Vector3{1, 2, 3});
    entity.AddRotation(engine::Quaternion::Euler(0, 90, 0));
    return entity;
  }

  ecs::GameContext Game;
  engine::scene::World World;
  engine::scene::ScriptCatalog Scripts;
  engine::compose::Container Services{"a test"};
  engine::scene::Templates Templates{World, Scripts, Services};
  core::settings::PrefabsBase Prefabs;
  core::settings::ObjectBase Objects;
  Pools Pool;
  SpawnService Service{Templates, Prefabs, Objects, Pool};
  std::vector<std::string> Lines;
  // Declared last and so destroyed first, before the Lines that its callback writes to.
  engine::Subscription Log;
};

TEST_F(SpawnServiceTest, AViewWaitsInThePoolOfItsType) {
  Pool.Waiting = &World.Create("Stone").Add<InteractableView>(Light, Fx);
  EXPECT_EQ(Service.Spawn(Entity(ObjectType::Stone)), Pool.Waiting);
  EXPECT_EQ(Pool.Waiting->Owner().Position(), (Vector3{1, 2, 3}));
  // A quarter turn about Y takes forward from Z to X. The tolerance allows for rounding in the
  // quaternion.
  EXPECT_NEAR(Pool.Waiting->Owner().Forward().X, 1, 0.001);
}

TEST_F(SpawnServiceTest, OtherwiseATemplateSaysWhatTheEntityLooksLike) {
  // The first entity gets its template name through Objects.Data, the second carries it itself.
  // Both must end in the same view.
  for (ecs::GameEntity* entity : {&Entity(ObjectType::Plank), &Entity(ObjectType::None, "Plank")}) {
    ILinkable* view = Service.Spawn(*entity);
    ASSERT_TRUE(view);
    EXPECT_EQ(view->Transform()->Name(), "Plank");
    EXPECT_EQ(view->Transform()->Position(), (Vector3{1, 2, 3}));
    EXPECT_EQ(view->Transform()->Parent(), nullptr);
  }
}

TEST_F(SpawnServiceTest, AMissingTemplateIsLoggedOnce) {
  // Each turn makes a new entity, so the single line shows that the warning is not repeated per
  // entity.
  for (int i = 0; i < 3; ++i) EXPECT_FALSE(Service.Spawn(Entity(ObjectType::None, "Dragon")));
  EXPECT_THAT(Lines, testing::ElementsAre("[SpawnService] There is no template Dragon yet"));
}

TEST_F(SpawnServiceTest, FaultsAreTold) {
  // The pool says that it has Coal and then throws. Spawn must turn that into a null result and a
  // log line.
  EXPECT_FALSE(Service.Spawn(Entity(ObjectType::Coal)));
  EXPECT_THAT(Lines, testing::ElementsAre(
                         testing::StartsWith("[SpawnService] Can't instantiate entity for type Coal")));

  ecs::GameEntity& nothing = Entity(ObjectType::None);
  // ThrowsMessage needs something to call, so this wraps the spawn without running it. The entity
  // is held by reference and belongs to Game.
  const auto spawn = [this](ecs::GameEntity& entity) { return [this, &entity] { Service.Spawn(entity); }; };
  EXPECT_THAT(spawn(nothing), testing::ThrowsMessage<engine::Error>(
                                  "[SpawnService] Can't instantiate entity with uid: " + nothing.ToString()));
  EXPECT_THROW(spawn(Entity(ObjectType::None, "Heap"))(), engine::Error);  // its root has no view
  // The failed spawn must not leave its half-made object in the world.
  EXPECT_FALSE(World.Find("Heap"));
  // A saved game can ask for any name, and gets only those that the settings know.
  EXPECT_THROW(spawn(Entity(ObjectType::None, "../Scenes/Game"))(), engine::Error);
}

}  // namespace
}  // namespace game::interaction
