/*
 * Drives the interact panel's controller without a running game and reads back what its widgets
 * say. The fixture declares signals, registers scripts and binds the processors for button,
 * caption and crosshair before the container starts, then sets the player and game state and opens
 * a window with the controller in it. From there a test changes entities, aims at something
 * through Aim and compares the panel, which Shown puts into one string. Presses are checked the
 * other way round, by what they leave in the input and game contexts.
 */
#include "core/settings/SteadySettings.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Transform.h"
#include "game/HudSignals.h"
#include "ui/UiFixture.h"
#include "ui/framework/WindowBase.h"
#include "ui/hud/interact/ButtonProcessors.h"
#include "ui/hud/interact/CrosshairProcessors.h"
#include "ui/hud/interact/InteractViewController.h"
#include "ui/hud/interact/TextProcessors.h"
#include "ui/hud/interact/WeaponCrosshairHandler.h"

namespace ui::hud {
namespace {

using namespace ecs;

struct Gameplay : Window<"Gameplay"> {
  void AddControllers() override { AddController<InteractViewController>(); }
};

// The panel as the player sees it, and a player without a game round him.
struct InteractPanelTest : UiFixture {
  // Game stands first because Player and _changes are built from it, and members are initialised
  // in the order of their declaration.
  GameContext Game;
  InputContext Hands;
  ::game::TutorialState Tutorial;
  GameEntity& Player = Game.CreateEntity();

  InteractPanelTest() {
    Signals.Declare<signals::SignalPlayerShoots>();
    Signals.Declare<signals::SignalPlayerHits>();
    Scripts.Add<InteractLinkableButton>("InteractLinkableButton");
    Scripts.Add<InteractLinkableCrosshair>("InteractLinkableCrosshair");
    Scripts.Add<InteractLinkableText>("InteractLinkableText");
    Scripts.Add<EditPlacementLinkableView>("EditPlacementLinkableView");
    Scene.Instance(Game);
    Scene.Instance(Hands);
    Scene.Instance(Tutorial);
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Single<LootProcessor>().As<IInteractButtonProcessor>();
    Scene.Single<ResourceProcessor>().As<IInteractButtonProcessor>();
    Scene.Single<UsableProcessor>().As<IInteractButtonProcessor>();
    Scene.Single<WeaponProcessor>().As<IInteractButtonProcessor>();
    Scene.Single<NoteProcessor>().As<IInteractButtonProcessor>();
    Scene.Single<BalloonHandleTextProcessor>().As<IInteractTextProcessor>();
    Scene.Single<TitleTextProcessor>().As<IInteractTextProcessor>();
    Scene.Single<NoteTextProcessor>().As<IInteractTextProcessor>();
    Scene.Single<LootCrosshairProcessor>().As<IInteractCrosshairProcessor>();
    Scene.Single<UsableCrosshairProcessor>().As<IInteractCrosshairProcessor>();
    Scene.Single<WeaponCrosshairProcessor>().As<IInteractCrosshairProcessor>();
    Scene.Single<WeaponCrosshairHandler>().As<IWeaponCrosshairHandler>();
    BindUiView<InteractViewController, InteractView>(Scene, Canvas)
        .As<InteractViewController, IInteractController, IUiInitializable>();
    Scene.Single<Gameplay>().As<IWindow>();
    Scene.Start();

    // Player, empty interact info and game mode are in place before the window opens, so the
    // controller finds them when it is first initialised.
    Player.isPlayer(true);
    Game.ReplaceInteractInfo(std::nullopt);
    Game.ReplaceGameMode(GameMode::Game);
    Open(signals::SignalOpenWindow::Build<Gameplay>());
    Scene.Get<InteractViewController>().Initialize();
  }

  GameEntity& Thing() {
    GameEntity& thing = Game.CreateEntity();
    thing.AddUid(_uids.Next());
    return thing;
  }
  // The event systems run between the change and the frame, so that the panel has heard of the new
  // target when the frame shows it. An empty optional means that nothing is aimed at.
  void Aim(std::optional<InteractInfo> info) {
    Game.ReplaceInteractInfo(std::move(info));
    _changes.Execute();
    Frame();
  }
  // "Collect: Apple (Hand)" is what button, caption and crosshair say.
  std::string Shown() {
    const InteractLinkableButton& button = *View().InteractLinkableButton;
    const InteractLinkableText& text = *View().InteractObjectText;
    const InteractLinkableCrosshair& crosshair = *View().InteractCrosshair;
    // A hidden button leaves "-", so a caption without a button reads "-: Jump on deck to use the
    // handle".
    std::string shown = button.ShadowTextInteract->IsActive() ? button.TextInteract->Text() : "-";
    shown += text.Text->Owner().IsActive() ? ": " + text.Text->Text() : "";
    // The icon may have no sprite, so that is tested here before its name is asked for below.
    const bool hasSign = crosshair.SignGround->IsActive() && crosshair.InteractIcon->Sprite;
    return shown + (hasSign ? " (" + crosshair.InteractIcon->Sprite->Name() + ")" : "");
  }
  int Presses() { return Hands.GetGroup(InputMatcher::Interact()).Count(); }

  InteractView& View() { return Scene.Get<InteractView>(); }

 private:
  GameEventSystems _changes{Game};
  UidGenerator _uids;
};

// The cases follow one another without aiming away between them, so a caption or icon left over
// from the case before would show up in the next string. With 0.5 and success the resource reads
// "Harvest: Tree"; with -1 and no success the same resource reads "No Tool" and has no caption.
TEST_F(InteractPanelTest, SaysWhatAPressWillDo) {
  const Uid thing = Thing().uid().Value;
  GameEntity& crate = Thing();
  crate.isDropContainer(true);
  const std::tuple<const char*, InteractType, InteractParameters, bool> cases[] = {
      {"Collect: Apple (Hand)", InteractType::Loot, LootInteractParameters{thing, ObjectType::Apple}, true},
      {"Harvest: Tree", InteractType::Resource,
       ResourceInteractParameters{thing, ObjectType::Tree, ObjectType::Axe, 0.5f}, true},
      {"No Tool", InteractType::Resource,
       ResourceInteractParameters{thing, ObjectType::Tree, ObjectType::Axe, -1}, false},
      {"Open (Hand)", InteractType::Usable, UsableInteractParameters{crate.uid().Value}, true},
      {"Take: Note with quests", InteractType::Note, UsableInteractParameters{thing}, true},
      {"-", InteractType::Weapon, WeaponInteractParameters{0.25f, ObjectType::Rifle, 0.5f}, true},
  };
  EXPECT_EQ(Shown(), "-");
  for (const auto& [expected, type, parameters, success] : cases) {
    Aim(InteractInfo{type, parameters, success});
    EXPECT_EQ(Shown(), expected);
  }
  // The weapon case must stay last in the table: the fill of 0.25, its first parameter, and the
  // recoil sign are read from what the loop leaves behind.
  EXPECT_EQ(View().InteractLinkableButton->ImageFillReload->Amount, 0.25f);
  EXPECT_TRUE(View().InteractCrosshair->WeaponRecoil->Owner().IsActive());
  Aim({});
  EXPECT_EQ(Shown(), "-");
  EXPECT_FALSE(View().InteractCrosshair->WeaponRecoil->Owner().IsActive());
}

// The handle names the balloon as its owner by uid, and the fuel sits on the balloon, so the
// caption depends on a second entity.
TEST_F(InteractPanelTest, TheHandleTellsWhetherTheBalloonCanFly) {
  GameEntity& balloon = Thing();
  balloon.isBalloon(true);
  GameEntity& handle = Thing();
  handle.AddOwner(balloon.uid().Value);
  handle.AddName("BalloonHandle");
  handle.AddTransform(&Canvas);
  handle.isUsable(true);
  const InteractInfo info{InteractType::Usable, UsableInteractParameters{handle.uid().Value}};
  InteractInfo fromTheSand = info;
  fromTheSand.Success = false;
  // Aiming away and back makes the handle a new target, so its caption is worked out again after
  // fuel or tutorial have changed.
  const auto look = [&] {
    Aim({});
    Aim(info);
    return Shown();
  };
  const auto hasGround = [&] { return View().InteractObjectText->ShadowText->IsEnabled(); };
  EXPECT_EQ(look(), "Use: <color=#FF0000>Balloon out of fuel</color> (Hand)");
  EXPECT_TRUE(hasGround()) << "red can't be read on wood";
  balloon.AddFuel(1.0f);
  // The target stays the same and Aim isn't called, so OnShow alone has to bring the caption up to
  // date.
  Scene.Get<InteractViewController>().OnShow();
  EXPECT_EQ(Shown(), "Use: Balloon handle (Hand)") << "the burner was filled in its window";
  // Same uid, other success: the panel may not skip the update because it already shows this
  // target.
  Aim(fromTheSand);
  EXPECT_EQ(Shown(), "-: Jump on deck to use the handle");
  EXPECT_TRUE(hasGround());
  Aim(info);
  EXPECT_EQ(Shown(), "Use: Balloon handle (Hand)") << "he has walked on deck with his eyes on it";
  Tutorial = {true, "Collect wood first"};
  EXPECT_EQ(look(), "Use: Collect wood first (Hand)");
  EXPECT_TRUE(hasGround());
  Tutorial.BalloonHandleError = "";
  look();
  EXPECT_FALSE(hasGround()) << "there is nothing to read";
  // Fuel of zero has to read like the missing fuel component at the start of the test.
  balloon.ReplaceFuel(0.0f);
  EXPECT_EQ(look(), "Use: <color=#FF0000>Balloon out of fuel</color> (Hand)") << "also for a new player";
}

TEST_F(InteractPanelTest, ButtonsAndKeysDoTheSame) {
  Press("[InteractView] Button - Interact");
  EXPECT_EQ(Presses(), 1);
  Input.Press(engine::input::Key::E);
  Frame();
  Input.Release(engine::input::Key::E);
  Frame();
  // One from the button and one from the key; the release adds nothing.
  EXPECT_EQ(Presses(), 2);

  Press("[InteractView] Button - Craft");
  EXPECT_TRUE(Hands.isOpenCraft());
  Press("[InteractView] Button - Jump");
  EXPECT_TRUE(Hands.isJump());

  View().EditPlacementView->Owner().SetActive(true);
  Press("[InteractView] Button - Edit place");
  EXPECT_EQ(Game.gameMode().Value, GameMode::PreEditPlacement);
  // Aim also runs the event systems, which carries the new game mode to the panel before the close
  // button is pressed.
  Aim({});
  Press("[InteractView] Button - Close edit place");
  EXPECT_EQ(Game.gameMode().Value, GameMode::Game);
}

TEST_F(InteractPanelTest, TheMarksCloseInOnATarget) {
  auto& marks = Scene.Get<IWeaponCrosshairHandler>();
  const InteractLinkableCrosshair& crosshair = *View().InteractCrosshair;
  Run(9);
  EXPECT_LE(crosshair.Aim(), 0.6f);
  // The calls about targets are made on the concrete class; the cast throws if the container holds
  // another handler.
  dynamic_cast<WeaponCrosshairHandler&>(marks).OnTarget(Player, Uid{1});
  Run(2.1f);
  EXPECT_NEAR(crosshair.Aim(), 1, 0.05f);
  dynamic_cast<WeaponCrosshairHandler&>(marks).OnTargetRemoved(Player);
  Run(2.1f);
  EXPECT_NEAR(crosshair.Aim(), 0.2f, 0.05f);
  Signals.Fire(signals::SignalPlayerHits{});
  Run(0.2f);
  EXPECT_GT(crosshair.HitIndicatorGroup->Alpha, 0.5f);
  Run(0.5f);
  EXPECT_EQ(crosshair.HitIndicatorGroup->Alpha, 0);
}

}  // namespace
}  // namespace ui::hud
