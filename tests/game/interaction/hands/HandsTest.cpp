/*
 * Checks what a character holds and what its use sets off. The fixture gives a body a right hand,
 * and fills the container with handlers and one pool for each of three items made from templates.
 * Tests equip or use an item through IItemInHandHandler and let time run. The results are then
 * read from the children of the hand, from the Attack and InteractedWithItem requests, and from
 * the sounds in Ears.
 */
#include "core/audio/Ears.h"
#include "core/settings/IObjectBase.h"
#include "core/settings/WeaponBase.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Weapon.h"
#include "engine/animation/Motions.h"
#include "engine/render/ModelView.h"
#include "engine/render/Renderer.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"
#include "game/interaction/hands/AddHandsScripts.h"
#include "game/interaction/hands/ItemHandler.h"
#include "game/interaction/hands/ItemInHandHandler.h"
#include "game/interaction/hands/ItemPool.h"
#include "game/interaction/hands/ItemsContainer.h"
#include "game/world/SmallWorld.h"

namespace game::interaction {
namespace {

using core::settings::IObjectBase;
using ecs::GameEntity;
using ecs::ObjectType;
using testing::ElementsAre;

// A body with a right hand, and the things that the game puts into it.
struct HandsTest : world::SmallWorld {
  core::audio::Ears Ears;
  engine::render::Window Window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  engine::animation::Motions Motions;
  engine::scene::ScriptCatalog Scripts;
  engine::scene::Templates Templates{World, Scripts, Scene};

  // Scripts and services are registered before Begin, and the body comes after it, because its
  // ItemsContainer is built by that same container.
  HandsTest() {
    World.SetActiveScene(World.OpenScene("Room"));
    Scripts.Add<engine::render::ModelView, engine::render::ModelViewSettings>("ModelView");
    Scripts.Add<engine::render::ParticleView, engine::render::ParticleViewSettings>("ParticleView");
    engine::animation::AddAnimationScripts(Scripts);
    AddHandsScripts(Scripts);
    Scene.Instance(Renderer);
    Scene.Instance(Motions);
    Scene.Instance<core::audio::IZxAudio>(Ears);
    // Only these three types get a pool. Apple has none, which is why equipping it is expected to
    // throw.
    for (const ObjectType type : {ObjectType::Axe, ObjectType::StoneSpear, ObjectType::Rifle})
      Scene
          .CachedFrom([this, type](engine::compose::Container& scene) {
            // The type is captured by value because these lambdas outlive the turn of the loop
            // that made them.
            return std::make_unique<ItemPool>(type, [this, type, &scene]() -> ItemInHand& {
              return *Templates.Create(scene.Get<IObjectBase>().Get(type)).Get<ItemInHand>();
            });
          })
          .As<IItemPool>();
    Scene.Single<ItemHandler>().As<IItemHandler>();
    Scene.Single<ItemInHandHandler>().As<IItemInHandHandler>();
    Begin();

    engine::scene::Object& body = World.Create("Body");
    World.Create("Right hand", &body);
    // Parse below gets only a name, so the scope on the body has to be in place before it.
    const engine::scene::LinkScope links(body);
    auto container = Scene.Build<ItemsContainer>();
    container->ItemPlaces = {
        {EItemPlace::RightHand, *engine::scene::Link<engine::scene::Object>::Parse("Right hand")}};
    body.Add(std::move(container));
  }

  // World belongs to the base class, so without this call its scenes would still be open while the
  // renderer, a member here, is destroyed.
  ~HandsTest() override { World.CloseAllScenes(); }  // before the renderer goes

  const std::vector<engine::scene::Object*>& Held() { return World.Find("Right hand")->Children(); }
  GameEntity& Make(ObjectType type) {
    GameEntity& item = Game.CreateEntity();
    item.AddUid(Uids.Next());
    item.AddObjectType(type);
    const auto& weapons = Settings().Get<core::settings::WeaponBase>();
    // Only weapon types get this component, and it points into the settings instead of copying
    // them.
    if (weapons.IsWeapon(type)) item.AddWeapon(&weapons.Get(type));
    return item;
  }
  IItemInHandHandler& Handler() { return Scene.Get<IItemInHandHandler>(); }
  // What using the thing requests: at once, and until the motion is over.
  std::string Use(ObjectType type) {
    // The result has three parts split by bars: at once, within 0.2 seconds, and in the 0.1 after
    // that. "A|I|" means an attack at once, an interaction by 0.2 and nothing later.
    Handler().HandleInteract(Make(type));
    const std::string atOnce = Requests();
    Run(0.2f);
    const std::string before = Requests();
    Run(0.1f);
    return atOnce + "|" + before + "|" + Requests();
  }
  std::string Requests() {
    std::string requests;
    for (ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::AnyOf(
             ecs::ActionMatcher::Attack(), ecs::ActionMatcher::InteractedWithItem()))) {
      requests += request.hasAttack() ? "A" : "I";
      // Destroying what was read makes each call report only the requests that are new since the
      // one before.
      request.Destroy();
    }
    return requests;
  }
};

TEST_F(HandsTest, HoldOneThingAndPutItAwayForTheNext) {
  Handler().HandleEquip(ObjectType::Axe);
  ASSERT_EQ(Held().size(), 1u);
  engine::scene::Object& axe = *Held().front();
  EXPECT_EQ(axe.LocalPosition(), (engine::Vector3{0, 0.04f, 0.05f}));
  // Equipping what is already held must keep the same object in the hand.
  Handler().HandleEquip(ObjectType::Axe);
  EXPECT_THAT(Held(), ElementsAre(&axe));

  Handler().HandleEquip(ObjectType::Rifle);
  ASSERT_EQ(Held().size(), 1u);
  EXPECT_NE(Held().front(), &axe);
  // The axe is moved far down and not destroyed, so the reference stays good and the pool can hand
  // out the same object later.
  EXPECT_LT(axe.Position().Y, -500) << "out of sight";
  Handler().HandleEquip(ObjectType::Axe);
  EXPECT_THAT(Held(), ElementsAre(&axe)) << "the same one again";
  Handler().HandleDisarm();
  // Disarming an empty hand must do no harm.
  Handler().HandleDisarm();
  EXPECT_TRUE(Held().empty());
  EXPECT_THROW(Handler().HandleEquip(ObjectType::Apple), engine::Error);
}

TEST_F(HandsTest, GunsFireAtOnceAndBladesWhenTheyGetThere) {
  // The axe and the spear have asked for nothing by 0.2 seconds and land by 0.3, while the rifle
  // attacks in the call itself.
  EXPECT_EQ(Use(ObjectType::Axe), "||I");
  EXPECT_EQ(Use(ObjectType::StoneSpear), "||IA");
  EXPECT_EQ(Use(ObjectType::Rifle), "A|I|");
  EXPECT_THAT(Ears.Heard, ElementsAre("Thump", "ThumpSoft", "ShotRifle"));
}

// As when he turns to a tree meanwhile, and the axe takes the spear's place.
TEST_F(HandsTest, WhatIsPutAwayInTheMiddleOfABlowStrikesNothing) {
  Handler().HandleInteract(Make(ObjectType::StoneSpear));
  Run(0.1f);
  Handler().HandleEquip(ObjectType::StoneSpear);  // it stays in the hand
  // 0.1 and 0.2 make the 0.3 seconds in which a spear lands, so equipping it again has not broken
  // off the blow.
  Run(0.2f);
  EXPECT_EQ(Requests(), "IA");
  Run(0.5f);
  Ears.Heard.clear();

  Handler().HandleInteract(Make(ObjectType::StoneSpear));
  Run(0.1f);
  Handler().HandleEquip(ObjectType::Axe);
  Run(0.1f);
  // The spear comes back 0.2 seconds after the blow began, before it would have landed. Running on
  // to 0.6 shows that the old blow is not taken up again.
  Handler().HandleEquip(ObjectType::StoneSpear);
  Run(0.4f);
  EXPECT_EQ(Requests(), "");
  EXPECT_THAT(Ears.Heard, ElementsAre());
}

TEST_F(HandsTest, StrikeAgainOnlyWhenTheArmIsBack) {
  GameEntity& axe = Make(ObjectType::Axe);
  const auto countBlows = [this](int presses, GameEntity& tool) {
    // Counts the frames of three seconds that bring a request. The presses fall on the first
    // frames, one in each.
    int blows = 0;
    for (float time = 0; time < 3; time += engine::Clock::FixedStep) {
      if (presses-- > 0) Handler().HandleInteract(tool);
      RunFrame();
      blows += !Requests().empty();
    }
    return blows;
  };
  EXPECT_EQ(countBlows(2, axe), 1) << "a double click is one blow";
  // 1000 presses last for the whole run as long as a step is longer than 0.003 seconds, so this is
  // a button held down: 3 / 0.6 = 5.
  EXPECT_EQ(countBlows(1000, axe), 5) << "one in 0.6 seconds";
  // One blow is allowed here because the last one of the run before may still be on its way.
  EXPECT_LE(countBlows(0, axe), 1) << "the arm rests when the button is let go";
}

}  // namespace
}  // namespace game::interaction
