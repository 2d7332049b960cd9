/*
 * Checks how a weapon, in the hands or in the equipment, changes what the aim answers, when the
 * player gets and loses a target, and which things count as just out of reach. The tests give the
 * player a weapon or none, lay a beetle on the Ai layer, change one condition and run frames.
 * Where a move matters, two frames are run, because the first puts the collider in its new place
 * and the second aims at it. Weapon settings are passed by address, so they must live as long as
 * frames run.
 */
#include "core/settings/WeaponVo.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Weapon.h"
#include "game/interaction/aim/AimWorld.h"

namespace game::interaction {
namespace {

using ecs::GameEntity;
using ecs::GameMode;
using ecs::ObjectType;
using engine::Vector3;

// What a weapon does to the aim.
using WeaponAimTest = AimWorld;

TEST_F(WeaponAimTest, AWeaponFindsItsTarget) {
  core::settings::WeaponVo rifle{.AttackType = core::settings::EAttackType::Range, .MaxAttackDistance = 40};
  GameEntity& weapon = Make(ObjectType::Rifle);
  weapon.AddWeapon(&rifle);
  GameEntity& player = *Game.playerEntity();
  player.AddItemInHands(weapon.uid().Value, ObjectType::Rifle);
  // The near face is at 29.5, within the rifle's 40. Without Health the beetle is no target,
  // though the panel already says Weapon.
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 30}, core::layers::Ai);
  EXPECT_EQ(Aim(), "Weapon");
  EXPECT_FALSE(player.hasTarget()) << "it can't be hurt";
  beetle.AddHealth(10.0f);
  RunFrame();
  ASSERT_TRUE(player.hasTarget());
  EXPECT_EQ(player.target().Uid, beetle.uid().Value);
  // Its edge is now 0.2 beside the line of fire. A thing to use may lie that far off the
  // crosshair, a target may not.
  beetle.ReplacePosition(Vector3{0.7f, 0, 30});
  RunFrame();
  RunFrame();
  EXPECT_FALSE(player.hasTarget()) << "a shot would just miss it";
  beetle.ReplacePosition(Vector3{0, 0, 30});
  RunFrame();
  RunFrame();
  EXPECT_TRUE(player.hasTarget());

  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 20});
  // One frame is enough here, as Lay() has run one already.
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

TEST_F(WeaponAimTest, WhoShootsAtABeetleUsesNothingBesideTheCrosshair) {
  core::settings::WeaponVo rifle{.AttackType = core::settings::EAttackType::Range, .MaxAttackDistance = 40};
  GameEntity& weapon = Make(ObjectType::Rifle);
  weapon.AddWeapon(&rifle);
  Game.playerEntity()->AddItemInHands(weapon.uid().Value, ObjectType::Rifle);
  // The edge is 0.2 off the crosshair, near enough to be used as long as nothing to shoot at is
  // right under it.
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
  // While the weapon has a countdown the answer stays Weapon, even with the beetle 9 metres aside.
  // Once it is taken off, the handle is offered again.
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

TEST_F(WeaponAimTest, WhoHasBeenFellingATreeAimsAtABeetleBesideIt) {
  core::settings::WeaponVo spear{.AttackType = core::settings::EAttackType::Melee, .MaxAttackDistance = 3};
  Make(ObjectType::None).isEquipment(true);
  GameEntity& weapon = Make(ObjectType::StoneSpear);
  weapon.AddWeapon(&spear);
  weapon.AddEquippable(ecs::EEquipmentType::Weapon);
  // The spear is in the equipment and the axe in his hands, so the aim must go by the reach of a
  // weapon he does not hold. Its 3 metres take in the beetle at 3, with its face at 2.5, but not
  // at 4, with its face at 3.5.
  weapon.AddInContainer(Game.equipmentEntity()->uid().Value);
  Game.playerEntity()->AddItemInHands(Carry(ObjectType::Axe).uid().Value, ObjectType::Axe);
  Lay(ObjectType::Tree, {0.7f, 0, 2}).isResource(true);
  EXPECT_EQ(Aim(), "Resource");
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 3}, core::layers::Ai);
  beetle.isAimable(true);
  EXPECT_EQ(Aim(), "nothing") << "so that the spear is put into his hands";
  beetle.ReplacePosition(Vector3{0, 0, 4});
  RunFrame();
  EXPECT_EQ(Aim(), "Resource") << "the spear does not reach it";
}

TEST_F(WeaponAimTest, KnowsWhatThePlayerReachesForInVain) {
  // Gives the thing that would be offered if it were nearer, or null. The crate is found with its
  // face at 5.5 but not at 11.5.
  const auto tooFar = [this] {
    RunFrame();
    RunFrame();  // things move at the end of a frame
    return Scene.Get<IDetectInteractableService>().FindTooFar();
  };
  GameEntity& crate = Lay(ObjectType::DropContainer, {0, 0, 6});
  EXPECT_FALSE(tooFar()) << "nothing can be done with it";
  crate.isDropContainer(true);
  EXPECT_EQ(tooFar(), &crate);
  crate.ReplacePosition(Vector3{0.7f, 0, 6});
  EXPECT_EQ(tooFar(), &crate) << "beside the crosshair, as when he takes something";
  crate.ReplacePosition(Vector3{0, 0, 12});
  EXPECT_FALSE(tooFar());
  crate.ReplacePosition(Vector3{0, 0, 6});
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_FALSE(tooFar());
  Game.ReplaceGameMode(GameMode::Game);
  engine::scene::Object& wall = Box({0, 0, 4}, {5, 5, 1});
  EXPECT_FALSE(tooFar());
  wall.Destroy();

  // It is 1.8 metres off the line at a distance of 30, about 3.4 degrees, so a beetle need not be
  // under the crosshair to silence the answer.
  GameEntity& beetle = Lay(ObjectType::None, {1.5f, -1, 30}, core::layers::Ai);
  beetle.isAimable(true);
  EXPECT_FALSE(tooFar()) << "he means the beetle";
  beetle.isDead(true);
  EXPECT_EQ(tooFar(), &crate);
  beetle.isDead(false);
  beetle.AddAiState(ecs::EAiState::Hide);
  EXPECT_EQ(tooFar(), &crate) << "it has gone below the sand";
  beetle.RemoveAiState();
  // Behind the player, being aimable is not enough to count. It takes the Ai flag and the player
  // as its target, which are added next.
  beetle.ReplacePosition(Vector3{0, -1, -4});
  EXPECT_EQ(tooFar(), &crate) << "it has not noticed him";
  beetle.isAi(true);
  beetle.AddTarget(Game.playerEntity()->uid().Value);
  EXPECT_FALSE(tooFar()) << "it is about to bite him";
}

TEST_F(WeaponAimTest, WhatAnEnemyHasJustLeftIsNotTooFarAway) {
  core::settings::WeaponVo rifle{.AttackType = core::settings::EAttackType::Range, .MaxAttackDistance = 40};
  GameEntity& weapon = Make(ObjectType::Rifle);
  weapon.AddWeapon(&rifle);
  Game.playerEntity()->AddItemInHands(weapon.uid().Value, ObjectType::Rifle);
  GameEntity& beetle = Lay(ObjectType::None, {0, 0, 3}, core::layers::Ai);
  beetle.isAimable(true);
  EXPECT_EQ(Aim(), "Weapon");
  // The countdown holds the answer at Weapon although the beetle is dead and the container, with
  // its face at 1.5, is in reach.
  weapon.AddCountdown(1.0f);
  beetle.isDead(true);
  Lay(ObjectType::DropContainer, {0.7f, 0, 2}).isDropContainer(true);
  EXPECT_EQ(Aim(), "Weapon") << "until the rifle is ready again";
  EXPECT_FALSE(Scene.Get<IDetectInteractableService>().FindTooFar());
}

TEST_F(WeaponAimTest, RemainsWithinReachAreNotTooFarAwayWhenTheFightHasJustEnded) {
  GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {0, 0, 3});
  beetle.AddTarget(Game.playerEntity()->uid().Value);
  GameEntity& remains = Lay(ObjectType::DropContainer, {0, 0, 2});
  remains.isDropContainer(true);
  remains.transform().Value->Get<engine::physics::Collider>()->SetTrigger(true);  // as those of enemies are
  EXPECT_EQ(Aim(), "nothing");
  beetle.isDead(true);
  // No frame has run since the death, so the panel does not offer the remains yet. That does not
  // make them too far away: their face at 1.5 is within the reach of 3.5.
  EXPECT_FALSE(Scene.Get<IDetectInteractableService>().FindTooFar()) << "the next frame shows them";
}

TEST_F(WeaponAimTest, ABladeReachesAsFarAsItStrikesAndTheTargetGoesWhenItDies) {
  core::settings::WeaponVo spear{.AttackType = core::settings::EAttackType::Melee, .MaxAttackDistance = 3};
  GameEntity& weapon = Make(ObjectType::StoneSpear);
  weapon.AddWeapon(&spear);
  GameEntity& player = *Game.playerEntity();
  player.AddItemInHands(weapon.uid().Value, ObjectType::StoneSpear);
  // At 4 the face is at 3.5, beyond the spear's 3. At 3 it is at 2.5 and can be struck.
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
