/*
 * Plays out single attacks and checks the health, wear, reload time, effects and signals they
 * leave behind. Put() and Beetle() only describe entities. Attack() runs a frame so that they have
 * their colliders, makes a weapon owned by the player, files an attack for it and runs the frame
 * that carries it out. Results are read from the entities and from the fixture's own records: Fx
 * for effects, Marks for signals and Kicks for the shot event.
 */
#include "core/services/DateTimeService.h"
#include "core/services/EngineRandomProvider.h"
#include "core/settings/WeaponVo.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/Attack.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/DeathTime.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/PlayerShot.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/game/WeaponShotInfo.h"
#include "ecs/model/signal/SignalDamage.h"
#include "engine/physics/Collider.h"
#include "engine/render/CameraView.h"
#include "engine/render/ParticleView.h"
#include "engine/render/Renderer.h"
#include "game/AddSystems.h"
#include "game/HudSignals.h"
#include "game/interaction/FxView.h"
#include "game/interaction/IFxRepository.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/changes/CountdownSystem.h"
#include "game/world/SmallWorld.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::interaction {
namespace {

using core::settings::EAttackType;
using core::settings::FxType;
using core::settings::WeaponVo;
using ecs::GameEntity;
using ecs::ObjectType;
using engine::Vector3;
using testing::ElementsAre;
using testing::IsEmpty;

// The player looks along z, with a weapon in his hands. Whatever else is there is a metre wide.
struct AttackTest : world::SmallWorld {
  // Notes the name of each effect in the order asked for and hands out a real FxView on a new
  // object. Nothing is reused, so Despawn() has nothing to do.
  struct Effects : IFxRepository {
    // Only the reference is kept here, since Fx is built before later members such as Renderer,
    // which GetItem() uses.
    explicit Effects(AttackTest& test) : Test(test) {}
    bool HasItem(FxType) const override { return true; }
    FxView& GetItem(FxType type) override {
      Seen.emplace_back(engine::NameOf(type));
      engine::scene::Object& effect = Test.World.Create(Seen.back());
      effect.Add<engine::render::ParticleView>(Test.Renderer, Test.Clock,
                                               engine::render::ParticleViewSettings{.Effect = Seen.back()});
      return effect.Add<FxView>(*this, Test.Scheduler, 1.0f);
    }
    void Despawn(FxView&, FxType) override {}
    AttackTest& Test;
    std::vector<std::string> Seen;
  } Fx{*this};
  // Hits grows by one for each pellet that strikes, Shots by one for the whole shot. A blow adds
  // to Hits only.
  struct {
    int Shots = 0;
    int Hits = 0;
  } Marks;
  struct Recoil : ecs::game::IPlayerShotListener {
    void OnPlayerShot(GameEntity&) override { ++Count; }
    int Count = 0;
  } Kicks;
  engine::render::Window Window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  world::PlayerCameraHolder Holder;

  AttackTest() {
    World.SetActiveScene(World.OpenScene("Room"));
    engine::scene::Object& eyes = World.Create("Eyes");
    Holder.SetCamera(
        &eyes.Add(std::make_unique<engine::render::CameraView>(Renderer, engine::render::CameraSettings{})));
    Holder.SetProjectilePlace(&World.Create("Muzzle", &eyes));
    Scene.Instance<world::IPlayerCameraHolder>(Holder);
    Scene.Instance<IFxRepository>(Fx);
    _marks.Add(Signals.On<signals::SignalPlayerShoots>([this](const auto&) { ++Marks.Shots; }));
    _marks.Add(Signals.On<signals::SignalPlayerHits>([this](const auto&) { ++Marks.Hits; }));
    Scene.Single<world::RayCastProvider>().As<world::IRayCastProvider>();
    Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
    Show("Thing", [this](engine::scene::Object& object) -> LinkableView& {
      object.Add<engine::physics::BoxCollider>(Physics,
                                               engine::physics::BoxColliderSettings{.Size = Vector3::One()});
      return object.Add<ObjectView>();
    });
    AddAttackSystems(Systems);
    Scene.Single<core::DateTimeService>().As<core::IDateTimeService>();
    // These come after the attack systems, so a countdown set by an attack loses its first step in
    // the same frame. Right after a blow with the spear it is therefore 0.8 less one FixedStep.
    Systems.Add<items::CountdownSystem>();
    Systems.Add<items::ChangeHealthSystem>();
    Systems.Add<items::ChangeDurabilitySystem>();
    Begin();

    GameEntity& player = Make();
    player.isPlayer(true);
    player.AddLookDirection(Vector3::Forward());
    _kicks = player.SubscribePlayerShotListener(Kicks);
  }

  // This body runs before any member is destroyed. World belongs to the base and would outlive
  // Renderer, to which the camera and the effects were given a reference.
  ~AttackTest() override { World.CloseAllScenes(); }  // before the renderer goes

  GameEntity& Make() {
    GameEntity& entity = Game.CreateEntity();
    entity.AddUid(Uids.Next());
    return entity;
  }
  // A cube whose near face is half a metre short of the given distance. Without the flags that
  // Beetle() adds it is scenery, even with Health.
  GameEntity& Put(float ahead) {
    GameEntity& thing = Make();
    thing.AddPrefab("Thing");
    thing.AddPosition(Vector3{0, 0, ahead});
    thing.AddHealth(100.0f);
    thing.AddMaxHealth(100.0f);
    thing.isInstantiate(true);
    return thing;
  }
  GameEntity& Beetle(float ahead) {
    GameEntity& beetle = Put(ahead);
    beetle.isAi(true);
    beetle.isAimable(true);
    return beetle;
  }
  // Each call makes a new weapon with 10 of 10 durability, so 9 afterwards means one use. The
  // weapon is given the address of the settings: pass something that outlives the frames, not a
  // temporary.
  GameEntity& Attack(const WeaponVo& settings) {
    RunFrame();
    GameEntity& weapon = Make();
    weapon.AddObjectType(settings.Type);
    weapon.AddWeapon(&settings);
    weapon.AddOwner(Game.playerEntity()->uid().Value);
    weapon.AddDurability(10.0f);
    weapon.AddMaxDurability(10.0f);
    Action.CreateEntity().AddAttack(weapon.uid().Value);
    RunFrame();
    return weapon;
  }
  int Streaks() { return Game.GetGroup(ecs::GameMatcher::Projectile()).Count(); }

  const WeaponVo Spear{.Type = ObjectType::WoodenSpear,
                       .AttackType = EAttackType::Melee,
                       .Damage = 12,
                       .MaxAttackDistance = 3,
                       .ReloadTimeSec = 0.8f};
  const WeaponVo Shotgun{.Type = ObjectType::Shotgun,
                         .AttackType = EAttackType::Range,
                         .Damage = 9,
                         .MaxAttackDistance = 18,
                         .ReloadTimeSec = 1.6f,
                         .Count = 8};
  const WeaponVo Rifle{.Type = ObjectType::Rifle,
                       .AttackType = EAttackType::Range,
                       .Damage = 45,
                       .MaxAttackDistance = 80,
                       .ReloadTimeSec = 1.3f};

 private:
  // Declared last and so destroyed first, before the Kicks and Marks that the subscribed callbacks
  // write to.
  engine::Subscription _kicks;
  engine::streams::Subscriptions _marks;
};

TEST_F(AttackTest, ABlowHurtsWhatItReachesAndOnlyThenWearsOutTheBlade) {
  GameEntity& beetle = Beetle(3);
  // The face at 2.5 is within the spear's 3. Health falls by 12 from 100 to 88, and the blade
  // wears from 10 to 9.
  const GameEntity& spear = Attack(Spear);
  EXPECT_EQ(beetle.health().Value, 88);
  EXPECT_EQ(spear.durability().Value, 9);
  EXPECT_NEAR(spear.countdown().CurrentTimeS, 0.8f - engine::Clock::FixedStep, 0.001f);
  EXPECT_THAT(Fx.Seen, ElementsAre("AttackImpactMedium"));
  EXPECT_EQ(Marks.Hits, 1);
  const auto news = Signal.GetGroup(ecs::SignalMatcher::SignalDamage());
  ASSERT_EQ(news.Count(), 1);
  EXPECT_EQ(news.ToVector().front()->signalDamage().Target, beetle.uid().Value);
  EXPECT_EQ(news.ToVector().front()->signalDamage().Damage, 12);

  Run(0.8f);
  EXPECT_FALSE(spear.hasCountdown());

  beetle.Destroy();
  // The face is at 3.5 now, so the blow misses: the new spear keeps its 10, and Hits stays at the
  // 1 of the first blow.
  Beetle(4);
  EXPECT_EQ(Attack(Spear).durability().Value, 10);
  EXPECT_EQ(Marks.Hits, 1);
  EXPECT_EQ(Marks.Shots, 0);
  EXPECT_EQ(Kicks.Count, 0);
}

TEST_F(AttackTest, AllPelletsHurtTheFirstOneStruck) {
  const GameEntity& near = Beetle(5);
  const GameEntity& behind = Beetle(7);
  // Eight pellets of 9 take 72 from 100 and leave 28. The weapon wears by 1 for the whole shot,
  // while Hits counts each pellet.
  EXPECT_EQ(Attack(Shotgun).durability().Value, 9);
  EXPECT_EQ(near.health().Value, 28);
  EXPECT_EQ(behind.health().Value, 100);
  EXPECT_EQ(Marks.Hits, 8);
  EXPECT_EQ(Marks.Shots, 1);
  EXPECT_EQ(Kicks.Count, 1);
  EXPECT_FALSE(Game.isPlayerShot()) << "a shot is over with its frame";
}

TEST_F(AttackTest, SceneryStopsShotsAndIsNotHurt) {
  // The wall's face at 9.5 takes the shot before the beetle's at 11.5. A shot wears the weapon
  // even when it hurts nobody.
  const GameEntity& wall = Put(10);
  const GameEntity& beetle = Beetle(12);
  EXPECT_EQ(Attack(Rifle).durability().Value, 9);
  EXPECT_EQ(wall.health().Value, 100);
  EXPECT_EQ(beetle.health().Value, 100);
  EXPECT_THAT(Fx.Seen, ElementsAre("AttackImpactBig")) << "no streak over so short a way";
  EXPECT_EQ(Marks.Hits, 0);
}

TEST_F(AttackTest, AFlyingBoxCountsAsHit) {
  // It is neither Ai nor Aimable, so the object type alone makes it count.
  Put(10).AddObjectType(ObjectType::FlyingBox);
  Attack(Rifle);
  EXPECT_EQ(Marks.Hits, 1);
}

TEST_F(AttackTest, AStreakFliesToWhereTheShotLands) {
  // The face is at 50, so the flight lasts 50 / 200 = 0.25 seconds. DeathTime is a moment on
  // Clock.RealTime(), not a duration, which is why the clock is subtracted below.
  Put(50.5f);
  Run(1);
  Attack(Rifle);
  EXPECT_THAT(Fx.Seen, ElementsAre("AttackImpactBig", "ProjectileMedium"));
  ASSERT_EQ(Streaks(), 1);
  const GameEntity& streak = *Game.GetGroup(ecs::GameMatcher::Projectile()).ToVector().front();
  EXPECT_EQ(streak.rotation().Value * Vector3::Forward(), Vector3::Forward());
  EXPECT_NEAR(streak.deathTime().Value - Clock.RealTime(), 0.25, 0.05) << "50 metres at 200 m/s";
}

TEST_F(AttackTest, ShotsScatter) {
  WeaponVo wild = Shotgun;
  // The fixture uses the engine's random provider, not a scripted one, so the test fires 200
  // pellets with a wide spread and checks bounds instead of exact directions.
  wild.Spread = 150;
  wild.Count = 200;
  float widest = 0;
  for (const ecs::ShotInfo& shot : Attack(wild).weaponShotInfo().ShotInfos)
    widest = std::max({widest, std::abs(shot.ShotDirection.X), std::abs(shot.ShotDirection.Y)});
  EXPECT_LE(widest, 1);
  EXPECT_GT(widest, 0.8f);
  EXPECT_THAT(Fx.Seen, IsEmpty()) << "18 metres are too short a way for streaks";
}

}  // namespace
}  // namespace game::interaction
