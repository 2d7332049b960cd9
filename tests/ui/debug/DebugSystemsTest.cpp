/*
 * Drives the debug panel and the debug keys through simulated pointer, mouse and keyboard input,
 * and checks their effect on the game world. The fixture builds on SmallWorld, puts in its own
 * input, canvas, oasis service and buttons, and adds the debug systems. A test calls Begin first,
 * then presses at fixed screen positions or holds keys, and runs frames so that the systems see
 * the input. Results are read from the ECS contexts, the clock or the fakes.
 */
#include "core/settings/IDebugSettingsBase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/TutorialMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/ModulePoints.h"
#include "ecs/model/input/MoveVelocity.h"
#include "ecs/model/input/RotateVelocity.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "ecs/model/tutorial/CompleteTutorial.h"
#include "engine/canvas/CanvasFixture.h"
#include "engine/canvas/DebugGui.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/world/IOasisSpawnService.h"
#include "game/world/SmallWorld.h"
#include "ui/AddSystems.h"
#include "ui/hud/IDesktopControls.h"
#include "ui/hud/IInteractController.h"

namespace ui::debug {
namespace {

using ecs::ActionMatcher;
using ecs::TutorialMatcher;
using engine::Vector3;
using engine::input::Key;
using engine::input::PointerStep;

struct Oases : game::world::IOasisSpawnService {
  ecs::GameEntity* SpawnOasisByChance(Vector3) override { return nullptr; }
  void SpawnOasisByQueue(Vector3) override {}
  void SpawnTutorialOasis(Vector3) override {}
  ecs::GameEntity* TryAddOasisModule(ecs::Uid, const std::string&) override { return nullptr; }
  ecs::GameEntity* TryAddOasisModule(ecs::Uid, int, const std::string&) override { return nullptr; }
  ecs::GameEntity* TryAddOasisModuleToClosestPoint(ecs::Uid, Vector3, const std::string&) override {
    return nullptr;
  }
  // Keeps the arguments of the call, so a test can see which oasis was chosen. An empty Module
  // means that it was not called.
  ecs::GameEntity* TryAddOasisModuleToPlayerClosestPoint(ecs::Uid parent, const std::string& name) override {
    Parent = parent;
    Module = name;
    return nullptr;
  }
  ecs::Uid Parent;
  std::string Module;
};

// Logs the calls in order, each with a trailing space, so one string comparison checks both their
// number and their sequence.
struct Thumb : hud::IInteractController {
  void Interact() override { Did += "interact "; }
  void OpenInventory() override { Did += "bag "; }
  void OpenCraft() override { Did += "craft "; }
  std::string Did;
};

struct DebugSystemsTest : game::world::SmallWorld {
  // The order of these members matters: Canvases is built with Images, and Gui with Canvases and
  // Hands, and members are constructed in the order they are declared.
  engine::canvas::NoImages Images;
  engine::canvas::Canvases Canvases{Images,
                                    {{"/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf"},
                                     {"/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"}}};
  engine::input::Input Hands;
  engine::canvas::DebugGui Gui{Canvases, Hands};
  Oases OasisService;
  Thumb Buttons;
  // IsOn can be flipped in the middle of a test, as EnableTutorial reads it on each call.
  struct : core::settings::IDebugSettingsBase {
    bool EnableTutorial() const override { return IsOn; }
    bool IsOn = true;
  } Tutorial;

  DebugSystemsTest() {
    // The coordinates given to Press fit the panel as laid out on a screen of this size, and Press
    // itself counts on the height of 700.
    Canvases.SetScreenSize(1000, 700);
    Scene.Instance(Hands);
    Scene.Instance(Gui);
    Scene.Instance<game::world::IOasisSpawnService>(OasisService);
    Scene.Instance<hud::IInteractController>(Buttons);
    // SmallWorld has already bound debug settings, so that binding goes before this one takes its
    // place.
    Scene.Unbind<core::settings::IDebugSettingsBase>();
    Scene.Instance<core::settings::IDebugSettingsBase>(Tutorial);
    Systems.Add<game::items::ChangeHealthSystem>();
    AddDebugSystems(Systems);
  }
  // Starts the world and adds the player. Both velocities are set to zero here because the tests
  // read them and the key systems add to them.
  void Begin() {
    game::world::SmallWorld::Begin();
    game::CreatePlayer(Game, Uids, {}, 0, 0, Settings().Get<core::settings::InitialPlayerParametersBase>());
    Input.ReplaceMoveVelocity(Vector3());
    Input.ReplaceRotateVelocity(Vector3());
  }
  // Clears what the GUI drew and moves the input on to its next frame only after the systems have
  // run, so they still see what was pressed before the call. Keys that are down stay down.
  void Frame() {
    RunFrame();
    Gui.Clear();
    Hands.BeginFrame();
  }
  // A finger there, seen from the top left; what it sets off has happened when this returns.
  void Press(float x, float y) {
    // The pointer's y runs upwards from the bottom, so it is turned round: a press at (255, 50)
    // arrives as (255, 650).
    Hands.MovePointer({0, PointerStep::Down, {x, 700 - y}});
    Hands.MovePointer({0, PointerStep::Up, {x, 700 - y}});
    Frame();
    Frame();
  }
  float Health() { return Game.playerEntity()->health().Value; }
  // Damage is negative and healing positive. The request is carried out by ChangeHealthSystem in
  // the frame run here.
  void ChangeHealth(float delta) {
    Action.CreateEntity().AddChangeHealth(Game.playerEntity()->uid().Value, delta);
    Frame();
  }
};

TEST_F(DebugSystemsTest, WithoutDamageNothingHurtsOrHealsThePlayer) {
  Begin();
  ChangeHealth(-10);
  const float hurt = Health();
  EXPECT_EQ(hurt, Game.playerEntity()->maxHealth().Value - 10);
  // Switches damage off. From here neither -10 nor +5 moves the health, and the same press further
  // down switches it on again before the button at (710, 15) takes the health to 0.
  Press(255, 50);
  ChangeHealth(-10);
  ChangeHealth(5);
  EXPECT_EQ(Health(), hurt);
  Press(255, 50);
  Press(710, 15);
  EXPECT_EQ(Health(), 0);
}

TEST_F(DebugSystemsTest, AnyItemCanBeHadAndTheListGoesRound) {
  Begin();
  const auto requests = Action.GetGroup(ActionMatcher::AddItemToContainer());
  // The requests pile up, as no system in this fixture removes them, so the newest is at the back.
  // The data is returned by value.
  const auto last = [&] { return requests.ToVector().back()->addItemToContainer().Data; };
  Press(500, 20);
  EXPECT_TRUE(requests.IsEmpty());  // there is no bag yet

  const ecs::Uid bag =
      game::CreateInventory(Game, Uids, Game.playerEntity()->uid().Value, {.StartCapacity = 5}).uid().Value;
  Press(500, 20);
  ASSERT_EQ(requests.Count(), 1);
  EXPECT_EQ(last().ObjectType, ecs::ObjectType::Plank);
  EXPECT_EQ(last().Count, 1);
  EXPECT_EQ(last().ContainerUid, bag);
  // Two steps back from Plank pass the start of the list and land on the last value of the enum;
  // two steps forward return to Plank.
  Press(410, 20);
  Press(410, 20);
  Press(500, 20);
  EXPECT_EQ(static_cast<int>(last().ObjectType), engine::AboutEnum<ecs::ObjectType>().End[-1].Value);
  Press(650, 20);
  Press(650, 20);
  Press(500, 20);
  EXPECT_EQ(last().ObjectType, ecs::ObjectType::Plank);
}

TEST_F(DebugSystemsTest, OasesModulesAndTheSeekerComeWhenCalled) {
  Begin();
  Press(710, 50);
  const auto& queue = Settings().Get<core::settings::OasisBaseScriptable>().OasisSpawnQueue();
  EXPECT_EQ(queue.at(Match.oasisSpawnIndex().Value), "Oasis_fourth");

  // There is no oasis yet, so the service is not called and Module stays empty.
  Press(500, 70);
  EXPECT_EQ(OasisService.Module, "");
  for (int i = 0; i < 2; ++i) {
    ecs::GameEntity& oasis = Game.CreateEntity();
    oasis.AddUid(Uids.Next());
    oasis.isOasis(true);
    // Just the second oasis gets module points, which makes it the one that must be passed as
    // parent.
    if (i == 1) oasis.AddModulePoints(std::vector<Vector3>{{1, 0, 1}});
  }
  Press(500, 70);
  EXPECT_EQ(OasisService.Module, "Oasis_module_1");
  EXPECT_TRUE(Game.GetEntityWithUid(OasisService.Parent)->hasModulePoints());

  // The two buttons make noises of different strength, 500 and then 200, compared in the order
  // they were pressed.
  Press(710, 85);
  Press(255, 85);
  std::vector<float> noises;
  for (const ecs::ActionEntity& noise : Action.GetGroup(ActionMatcher::PlayerAction()))
    noises.push_back(noise.playerAction().NoiseCoeff);
  EXPECT_THAT(noises, testing::ElementsAre(500, 200));
}

TEST_F(DebugSystemsTest, TimeRunsAsFastAsTheSliderSays) {
  Begin();
  Clock.SetTimeScale(0.5f);
  Frame();
  EXPECT_EQ(Clock.TimeScale(), 0.5f);  // the slider has not been used
  // A press on the slider writes its value to the clock. Until then it leaves alone a scale set
  // elsewhere, such as the 0.5 above.
  Press(275, 20);
  EXPECT_EQ(Clock.TimeScale(), 5.5f);
}

TEST_F(DebugSystemsTest, KeysAddToTheStick) {
  Begin();
  Hands.Press(Key::W);
  Hands.Press(Key::D);
  Frame();
  // W gives z and D gives x, and the sum is not normalised.
  EXPECT_EQ(Input.moveVelocity().Value, Vector3(1, 0, 1));
  Input.ReplaceMoveVelocity(Vector3(-1, 0, 0));
  Frame();
  // Both keys are still held, so the stick's (-1, 0, 0) plus (1, 0, 1) makes (0, 0, 1).
  EXPECT_EQ(Input.moveVelocity().Value, Vector3(0, 0, 1));
  Input.isBlockMove(true);
  Frame();
  // With movement blocked the keys add nothing; otherwise this frame would have made (1, 0, 2).
  EXPECT_EQ(Input.moveVelocity().Value, Vector3(0, 0, 1));
}

TEST_F(DebugSystemsTest, TheMouseTurnsTheViewAfterTab) {
  Begin();
  // Moves the mouse by (30, 20) and clicks, in a single frame. The button is released afterwards
  // so that the next call counts as a new click.
  const auto moveAndClick = [&] {
    Hands.MoveMouse({}, {30, 20});
    Hands.Press(Key::MouseLeft);
    Frame();
    Hands.Release(Key::MouseLeft);
    return Input.rotateVelocity().Value;
  };
  EXPECT_EQ(moveAndClick(), Vector3());
  EXPECT_EQ(Buttons.Did, "");

  Hands.Press(Key::Tab);
  // Mouse x becomes x, and mouse y becomes z with its sign reversed.
  EXPECT_EQ(moveAndClick(), Vector3(30, 0, -20));
  EXPECT_TRUE(Hands.IsCursorLocked());
  Clock.SetTimeScale(2);
  // The turn is divided by the time scale: 30 / 2 = 15 and -20 / 2 = -10. It replaces the last
  // value and does not add to it.
  EXPECT_EQ(moveAndClick(), Vector3(15, 0, -10));
  Clock.SetTimeScale(0);
  // At scale 0 there is nothing to divide by, so the velocity keeps its last value.
  EXPECT_EQ(moveAndClick(), Vector3(15, 0, -10));
  Hands.Press(Key::I);
  Hands.Press(Key::C);
  Frame();
  Frame();
  EXPECT_EQ(Buttons.Did, "interact interact interact bag craft craft ");

  // Tab acts when it goes down, so it has to be released before it can switch the mouse mode off.
  Hands.Release(Key::Tab);
  Hands.Press(Key::Tab);
  Frame();
  EXPECT_FALSE(Hands.IsCursorLocked());
  EXPECT_TRUE(Hands.IsCursorVisible());
}

TEST_F(DebugSystemsTest, TheGamesOwnKeysAreEnough) {
  // Once these controls are bound, the debug keys and the mouse stay out of it: W, Tab and the
  // mouse movement leave both velocities at zero.
  hud::IDesktopControls controls;
  Scene.Instance(controls);
  Begin();
  Hands.Press(Key::W);
  Hands.Press(Key::Tab);
  Hands.MoveMouse({}, {3, 2});
  Frame();
  EXPECT_EQ(Input.moveVelocity().Value, Vector3());
  EXPECT_EQ(Input.rotateVelocity().Value, Vector3());
  EXPECT_FALSE(Hands.IsCursorLocked());
}

TEST_F(DebugSystemsTest, TheFirstMinutesCanBeLeftOut) {
  Begin();
  ecs::TutorialContext& tutorial = Contexts.tutorial();
  // Entities marked Destroyed drop out of this group even while they still exist.
  const auto waiting = tutorial.GetGroup(
      TutorialMatcher::AllOf(TutorialMatcher::InitTutorial()).NoneOf(TutorialMatcher::Destroyed()));
  const auto completed = tutorial.GetGroup(TutorialMatcher::CompleteTutorial());
  tutorial.CreateEntity().isInitTutorial(true);
  Frame();
  EXPECT_EQ(waiting.Count(), 1);
  EXPECT_TRUE(completed.IsEmpty());

  Tutorial.IsOn = false;
  for (int i = 0; i < 2; ++i) tutorial.CreateEntity().isInitTutorial(true);
  Frame();
  // Of the three entities made so far, two have left the group. The two new ones together bring
  // about one CompleteTutorial, not one each.
  EXPECT_EQ(waiting.Count(), 1);
  ASSERT_EQ(completed.Count(), 1);
  EXPECT_FALSE(completed.First()->completeTutorial().TutorialStarted);
}

}  // namespace
}  // namespace ui::debug
