#include "core/settings/WeaponVo.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/Weapon.h"
#include "engine/physics/Collider.h"
#include "engine/render/CameraView.h"
#include "engine/render/Renderer.h"
#include "game/AddSystems.h"
#include "game/GameExtensions.h"
#include "game/building/IConstructionsService.h"
#include "game/interaction/aim/DetectInteractableService.h"
#include "game/interaction/aim/DetectTargetService.h"
#include "game/world/SmallWorld.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::interaction {
namespace {

using ecs::GameEntity;
using ecs::GameMode;
using ecs::ObjectType;
using engine::Vector3;

// The player's eyes look along z. Things are a metre wide, and lie where a test puts them.
struct AimTest : world::SmallWorld {
  struct Deck : building::IConstructionsService {
    void Add(ecs::ConstructionPlace, ecs::Uid) override {}
    bool IsFloor(const GameEntity& entity) const override {
      return entity.objectType().Value == ObjectType::WoodenFloor;
    }
    bool IsEmpty(ecs::ConstructionPlace) const override { return true; }
    ecs::Uid GetAttachedObject(ecs::ConstructionPlace) const override { return ecs::Uid::Empty; }
    bool CanBuild(ObjectType, ecs::ConstructionPlace, std::optional<ecs::Uid>) const override { return true; }
    bool CanMove(ObjectType type, ecs::ConstructionPlace, engine::Quaternion) const override {
      return type != ObjectType::WoodenWall;
    }
  } Deck;
  engine::render::Window Window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  world::PlayerCameraHolder Holder;
  engine::scene::Object& Eyes = World.Create("Eyes");

  AimTest() {
    Holder.SetCamera(
        &Eyes.Add(std::make_unique<engine::render::CameraView>(Renderer, engine::render::CameraSettings{})));
    Scene.Instance<world::IPlayerCameraHolder>(Holder);
    Scene.Instance<building::IConstructionsService>(Deck);
    Scene.Single<world::RayCastProvider>().As<world::IRayCastProvider>();
    Scene.Single<DetectInteractableService>(3.5f).As<IDetectInteractableService>();
    Scene.Single<DetectTargetService>().As<IDetectTargetService>();
    for (const char* layer : {core::layers::Interactable, core::layers::Floor, core::layers::Ai})
      Show(layer, [this, layer](engine::scene::Object& object) -> LinkableView& {
        object.SetLayer(World.Layers().Find(layer));
        object.Add<engine::physics::BoxCollider>(
            Physics, engine::physics::BoxColliderSettings{.Size = Vector3::One()});
        return object.Add<ObjectView>();
      });
    AddAimSystems(Systems);
    world::AddWeaponSystems(Systems);
    Begin();
    Game.ReplaceGameMode(GameMode::Game);
    Game.ReplaceInteractInfo(std::nullopt);
    Make(ObjectType::None).isPlayer(true);
    Game.playerEntity()->AddPosition(Vector3{});
    Make(ObjectType::None).isInventory(true);
  }

  ~AimTest() override { Eyes.Destroy(); }  // before the renderer goes

  GameEntity& Make(ObjectType type) {
    GameEntity& entity = Game.CreateEntity();
    entity.AddUid(Uids.Next());
    entity.AddObjectType(type);
    return entity;
  }
  GameEntity& Lay(ObjectType type, Vector3 at, const char* layer = core::layers::Interactable) {
    GameEntity& thing = Make(type);
    thing.AddPrefab(layer);
    thing.AddPosition(at);
    thing.AddRotation(engine::Quaternion());
    thing.isInstantiate(true);
    RunFrame();
    return thing;
  }
  GameEntity& Carry(ObjectType type) {
    GameEntity& item = Make(type);
    item.AddInContainer(Game.inventoryEntity()->uid().Value);
    item.AddDurability(15.0f);
    item.AddMaxDurability(30.0f);
    return item;
  }
  // What the panel shows: "Loot", or "Loot!" where it would not work.
  std::string Aim() {
    RunFrame();
    const auto& info = Game.interactInfo().Value;
    return info ? std::string(engine::NameOf(info->Type)) + (info->Success ? "" : "!") : "nothing";
  }
  const ecs::ResourceInteractParameters& Resource() {
    return std::get<ecs::ResourceInteractParameters>(Game.interactInfo().Value->Parameters);
  }
};

TEST_F(AimTest, KnowsWhatCanBeDoneWithEachKindOfThing) {
  EXPECT_EQ(Aim(), "nothing");
  GameEntity& thing = Lay(ObjectType::Stone, {0, 0, 2});
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::InteractingWithItem()).Count(), 0) << "the request is gone";
  thing.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(thing.isInteracting());
  thing.isUsable(true);
  EXPECT_EQ(Aim(), "Usable");
  thing.AddNote("Oasis");
  EXPECT_EQ(Aim(), "Note");
  thing.isDropContainer(true);
  EXPECT_EQ(Aim(), "Usable");
  thing.isResource(true);
  RunFrame();  // it is let go of first
  EXPECT_EQ(Aim(), "Resource!");
  thing.AddStation(ecs::StationType::Workbench);
  EXPECT_EQ(Aim(), "Station");
  thing.isIgnoreInteracting(true);
  EXPECT_EQ(Aim(), "nothing");
}

TEST_F(AimTest, LooksAtTheNearestThingInReachAndLetsGoOfTheLast) {
  GameEntity& far = Lay(ObjectType::Stone, {0, 0, 4.4f});
  far.isItem(true);
  EXPECT_EQ(Aim(), "nothing");
  far.ReplacePosition(Vector3{0, 0, 3.8f});
  RunFrame();
  EXPECT_EQ(Aim(), "Loot");

  GameEntity& near = Lay(ObjectType::Apple, {0, 0, 2});
  near.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(near.isInteracting());
  EXPECT_FALSE(far.isInteracting());

  Box({0, 0, 1}, {1, 1, 0.2f});
  EXPECT_EQ(Aim(), "nothing") << "behind a wall";
  EXPECT_FALSE(near.isInteracting());
}

TEST_F(AimTest, SeesSmallThingsBesideTheCrosshairAndWhatLiesBehindThemIsNoObstacle) {
  Box({0, 0, 6}, {20, 20, 1});
  GameEntity& thing = Lay(ObjectType::Apple, {0.75f, 0, 2});
  thing.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  thing.ReplacePosition(Vector3{0.85f, 0, 2});
  RunFrame();
  EXPECT_EQ(Aim(), "nothing");
}

TEST_F(AimTest, TakesWhatIsUnderTheCrosshairBeforeWhatIsBesideIt) {
  GameEntity& boulder = Lay(ObjectType::StoneBoulder, {0.7f, 0, 1.5f});
  GameEntity& axe = Lay(ObjectType::Axe, {0, 0, 3});
  boulder.isItem(true);
  axe.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(axe.isInteracting());
  EXPECT_FALSE(boulder.isInteracting());
}

TEST_F(AimTest, FindsAThingAroundThePlayersEyes) {
  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 0.4f});
  tree.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  tree.ReplacePosition(Vector3{0, 0, -0.4f});
  RunFrame();
  EXPECT_EQ(Aim(), "nothing") << "it is behind him";
}

TEST_F(AimTest, TakesTheToolForAResourceFromTheBag) {
  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 2});
  tree.isResource(true);
  EXPECT_EQ(Aim(), "Resource!");
  EXPECT_EQ(Resource().ToolTypeRequired, ObjectType::Axe);
  EXPECT_EQ(Resource().RemainToolDurabilityCoeff, -1);
  EXPECT_FALSE(tree.isInteracting());

  Carry(ObjectType::Pickaxe);
  GameEntity& axe = Carry(ObjectType::Axe);
  EXPECT_EQ(Aim(), "Resource");
  EXPECT_EQ(Resource().RemainToolDurabilityCoeff, 0.5f);
  EXPECT_TRUE(tree.isInteracting());
  const auto wishes = Action.GetGroup(ecs::ActionMatcher::EquipItem());
  ASSERT_EQ(wishes.Count(), 1);
  EXPECT_EQ(wishes.First()->equipItem().ItemUid, axe.uid().Value);

  Game.playerEntity()->AddItemInHands(axe.uid().Value, ObjectType::Axe);
  EXPECT_EQ(Aim(), "Resource");
  EXPECT_EQ(wishes.Count(), 1) << "it is there already";

  axe.Destroy();
  RunFrame();
  EXPECT_EQ(Aim(), "Resource!");
  EXPECT_FALSE(tree.isInteracting()) << "it must not glow on";
}

TEST_F(AimTest, AnEnemyGlowsWithItsRemains) {
  GameEntity& beetle = Make(ObjectType::None);
  GameEntity& remains = Lay(ObjectType::DropContainer, {0, 0, 2});
  remains.isDropContainer(true);
  remains.AddOwner(beetle.uid().Value);
  EXPECT_EQ(Aim(), "Usable");
  EXPECT_TRUE(beetle.isInteracting());
  Eyes.SetRotation(engine::Quaternion::Euler(0, 90, 0));
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(remains.isInteracting());
  EXPECT_FALSE(beetle.isInteracting());
}

TEST_F(AimTest, InAFightHeLooksThroughRemainsAtTheLiving) {
  GameEntity& remains = Lay(ObjectType::DropContainer, {0, 0, 2});
  remains.transform().Value->Get<engine::physics::Collider>()->SetTrigger(true);  // as those of enemies are
  remains.isDropContainer(true);
  EXPECT_EQ(Aim(), "Usable");
  GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {0, 0, 5});
  EXPECT_EQ(Aim(), "Usable") << "it has not noticed him";
  beetle.AddTarget(Game.playerEntity()->uid().Value);
  EXPECT_EQ(Aim(), "nothing");
  RunFrame();
  EXPECT_FALSE(remains.isInteracting());
  beetle.ReplacePosition(Vector3{0, 0, 7});
  EXPECT_EQ(Aim(), "Usable") << "there is time";
  beetle.ReplacePosition(Vector3{0, 0, 5});
  beetle.isDead(true);
  EXPECT_EQ(Aim(), "Usable");
}

TEST_F(AimTest, OnlyBuiltThingsCanBeChosenToMove) {
  GameEntity& piece = Lay(ObjectType::Bonfire, {0, 0, 2});
  piece.AddPlace(ecs::ConstructionPlace{1, 1, 0});
  piece.AddStation(ecs::StationType::Bonfire);
  EXPECT_EQ(Aim(), "Station");
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "PlacedObject");
  piece.ReplaceObjectType(ObjectType::WoodenWall);
  EXPECT_EQ(Aim(), "PlacedObject!") << "something rests on it";
  EXPECT_TRUE(piece.isEditingPlacement());
  piece.isBalloon(true);
  EXPECT_EQ(Aim(), "nothing");
  Game.ReplaceGameMode(GameMode::EditPlacement);
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(piece.isInteracting());

  piece.ReplacePosition(Vector3{50, 0, 0});
  GameEntity& floor = Lay(ObjectType::WoodenFloor, {0, 0, 2}, core::layers::Floor);
  floor.AddPlace(ecs::ConstructionPlace{0, 0, 0});
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "nothing") << "the floor of the whole deck stays";
  floor.ReplacePlace(ecs::ConstructionPlace{0, 2, 0});
  EXPECT_EQ(Aim(), "PlacedObject");
  Game.ReplaceGameMode(GameMode::Game);
  EXPECT_EQ(Aim(), "nothing");

  GameEntity& apple = Lay(ObjectType::Apple, {0, 0, 2});
  apple.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(apple.isInteracting()) << "it must not glow on";
}

TEST_F(AimTest, AWeaponFindsItsTarget) {
  core::settings::WeaponVo rifle{.AttackType = core::settings::EAttackType::Range, .MaxAttackDistance = 40};
  GameEntity& weapon = Make(ObjectType::Rifle);
  weapon.AddWeapon(&rifle);
  GameEntity& player = *Game.playerEntity();
  player.AddItemInHands(weapon.uid().Value, ObjectType::Rifle);
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 30}, core::layers::Ai);
  EXPECT_EQ(Aim(), "Weapon");
  EXPECT_FALSE(player.hasTarget()) << "it can't be hurt";
  beetle.AddHealth(10.0f);
  RunFrame();
  ASSERT_TRUE(player.hasTarget());
  EXPECT_EQ(player.target().Uid, beetle.uid().Value);

  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 20});
  RunFrame();
  EXPECT_FALSE(player.hasTarget()) << "a tree hides it";
  tree.ReplacePosition(Vector3{50, 0, 0});
  RunFrame();
  RunFrame();
  EXPECT_TRUE(player.hasTarget());

  Lay(ObjectType::Stone, {0, 0, 2}).isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_FALSE(player.hasTarget());
}

TEST_F(AimTest, WhoShootsAtABeetleUsesNothingBesideTheCrosshair) {
  core::settings::WeaponVo rifle{.AttackType = core::settings::EAttackType::Range, .MaxAttackDistance = 40};
  GameEntity& weapon = Make(ObjectType::Rifle);
  weapon.AddWeapon(&rifle);
  Game.playerEntity()->AddItemInHands(weapon.uid().Value, ObjectType::Rifle);
  GameEntity& handle = Lay(ObjectType::None, {0.7f, 0, 2});
  handle.isUsable(true);
  EXPECT_EQ(Aim(), "Usable");
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 30}, core::layers::Ai);
  beetle.isAimable(true);
  beetle.AddHealth(10.0f);
  EXPECT_EQ(Aim(), "Weapon");
  EXPECT_FALSE(handle.isInteracting()) << "a blow would use it";
  EXPECT_TRUE(Game.playerEntity()->hasTarget());

  const auto aimWithBeetleAt = [&](Vector3 place) {
    beetle.ReplacePosition(place);
    RunFrame();
    return Aim();
  };
  EXPECT_EQ(aimWithBeetleAt({0, 0, 50}), "Usable") << "out of reach";
  EXPECT_EQ(aimWithBeetleAt({0.7f, 0, 30}), "Usable") << "beside the crosshair too";
  EXPECT_EQ(aimWithBeetleAt({0, 0, 30}), "Weapon");
  engine::scene::Object& wall = Box({0, 0, 20}, {5, 5, 1});
  EXPECT_EQ(Aim(), "Usable") << "behind a wall";
  wall.Destroy();
  EXPECT_EQ(Aim(), "Weapon");
  handle.ReplacePosition(Vector3{0, 0, 2});
  RunFrame();
  EXPECT_EQ(Aim(), "Usable") << "the handle itself is under the crosshair";
  handle.ReplacePosition(Vector3{0.7f, 0, 2});
  RunFrame();
  EXPECT_EQ(Aim(), "Weapon");
  weapon.AddCountdown(1.0f);
  EXPECT_EQ(aimWithBeetleAt({9, 0, 30}), "Weapon") << "he presses on when it has fallen or run aside";
  weapon.RemoveCountdown();
  EXPECT_EQ(Aim(), "Usable");

  EXPECT_EQ(aimWithBeetleAt({0, 0, 30}), "Weapon");
  handle.AddPlace(ecs::ConstructionPlace{1, 1, 0});
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "PlacedObject") << "he builds";
  Game.ReplaceGameMode(GameMode::Game);
  Game.playerEntity()->RemoveItemInHands();
  EXPECT_EQ(Aim(), "Usable") << "with empty hands";
}

TEST_F(AimTest, ABladeReachesAsFarAsItStrikesAndTheTargetGoesWhenItDies) {
  core::settings::WeaponVo spear{.AttackType = core::settings::EAttackType::Melee, .MaxAttackDistance = 3};
  GameEntity& weapon = Make(ObjectType::StoneSpear);
  weapon.AddWeapon(&spear);
  GameEntity& player = *Game.playerEntity();
  player.AddItemInHands(weapon.uid().Value, ObjectType::StoneSpear);
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 4}, core::layers::Ai);
  beetle.AddHealth(10.0f);
  RunFrame();
  EXPECT_FALSE(player.hasTarget());
  beetle.ReplacePosition(Vector3{0, 0, 3});
  RunFrame();
  RunFrame();
  EXPECT_TRUE(player.hasTarget());

  player.RemoveItemInHands();
  RunFrame();
  EXPECT_TRUE(player.hasTarget()) << "it stays when the weapon is put away";
  beetle.isDead(true);
  RunFrame();
  EXPECT_FALSE(player.hasTarget());
}

}  // namespace
}  // namespace game::interaction
