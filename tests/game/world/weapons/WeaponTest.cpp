/*
 * Puts a player, an equipment and a few hand-made things into a small world, runs the weapon
 * systems on them frame by frame, and checks what comes out. A test calls Begin first, because
 * Take and the container of the second test need the player and the equipment that it creates.
 * RunFrame then passes the components through the systems, and results are read as interact info,
 * as EquipItem requests in the action context, or as the position and number of projectiles.
 */
#include "core/settings/WeaponVo.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/DeathTime.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/Projectile.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Weapon.h"
#include "game/AddSystems.h"
#include "game/world/SmallWorld.h"

namespace game::world {
namespace {

using ecs::GameEntity;
using ecs::ObjectType;

struct WeaponTest : SmallWorld {
  WeaponTest() { AddWeaponSystems(Systems); }

  void Begin() {
    SmallWorld::Begin();
    GameEntity& player = Thing();
    player.isPlayer(true);
    Thing().isEquipment(true);
  }
  GameEntity& Thing() {
    GameEntity& thing = Game.CreateEntity();
    thing.AddUid(Uids.Next());
    return thing;
  }
  void Take(const GameEntity& item) {
    Game.playerEntity()->ReplaceItemInHands(item.uid().Value, ObjectType::Rifle);
  }
  ecs::WeaponInteractParameters Shown() {
    RunFrame();
    return std::get<ecs::WeaponInteractParameters>(Game.interactInfo().Value->Parameters);
  }
  // Destroys what it counts, so that a call tells how many requests came since the one before.
  int Requests() {
    const auto requests = Action.GetGroup(ecs::ActionMatcher::EquipItem());
    const int count = requests.Count();
    for (ecs::ActionEntity& request : requests) request.Destroy();
    return count;
  }
  core::settings::WeaponVo Rifle{.Type = ObjectType::Rifle, .ReloadTimeSec = 2};
};

TEST_F(WeaponTest, AWeaponInHandsIsAlwaysReadyToBeUsed) {
  Begin();
  GameEntity& rifle = Thing();
  rifle.AddWeapon(&Rifle);
  Take(rifle);
  EXPECT_EQ(Shown(), (ecs::WeaponInteractParameters{.WeaponType = ObjectType::Rifle}));
  rifle.AddCountdown(0.5f);
  rifle.AddDurability(30.0f);
  rifle.AddMaxDurability(40.0f);
  // A countdown of 0.5 s in a reload of 2 s gives 0.25, and a durability of 30 out of 40 gives
  // 0.75.
  EXPECT_EQ(Shown(), (ecs::WeaponInteractParameters{0.25f, ObjectType::Rifle, 0.75f}));
  rifle.Destroy();
  RunFrame();
  EXPECT_FALSE(Game.interactInfo().Value);
}

TEST_F(WeaponTest, TheWeaponIsTakenBackWhenThereIsNothingElseToDo) {
  Begin();
  RunFrame();
  EXPECT_EQ(Requests(), 0);
  GameEntity& rifle = Thing();
  rifle.AddWeapon(&Rifle);
  rifle.AddEquippable(ecs::EEquipmentType::Weapon);
  rifle.AddInContainer(Game.equipmentEntity()->uid().Value);
  // The request comes again in the next frame as long as the hands stay empty.
  for (int i = 0; i < 2; ++i) {
    RunFrame();
    EXPECT_EQ(Requests(), 1);
  }
  Take(rifle);
  RunFrame();
  EXPECT_EQ(Requests(), 0);
}

TEST_F(WeaponTest, AShotFliesAheadAndIsGoneAfterItsTime) {
  Begin();
  GameEntity& shot = Thing();
  shot.AddProjectile(nullptr);
  shot.AddPosition(engine::Vector3());
  // A quarter turn about Y makes ahead point along X, the axis that is checked below.
  shot.AddRotation(engine::Quaternion::Euler(0, 90, 0));
  shot.AddSpeed(30.0f);
  // A frame moves the shot by 1 at a speed of 30, so it lasts 1/30 s. Two frames take 0.067 s,
  // which is less than 0.09, and three take 0.1 s.
  shot.AddDeathTime(static_cast<float>(Clock.RealTime()) + 0.09f);
  RunFrame();
  EXPECT_NEAR(shot.position().Value.X, 1, 0.001);
  RunFrame();
  EXPECT_NEAR(shot.position().Value.X, 2, 0.001);
  EXPECT_EQ(Game.GetGroup(ecs::GameMatcher::Projectile()).Count(), 1);
  RunFrame();
  EXPECT_EQ(Game.GetGroup(ecs::GameMatcher::Projectile()).Count(), 0);
}

}  // namespace
}  // namespace game::world
