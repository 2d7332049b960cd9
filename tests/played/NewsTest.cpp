/*
 * Plays the game through keys and mouse moves and checks what it tells the player in log lines,
 * hints, alerts, markers and signals. A test sets something off by laying a thing on the sand,
 * giving an item or raising a signal, lets game time pass with Wait, and then reads the views. The
 * lengths of the waits matter, since texts come and go by themselves and some lines are compared
 * as a whole.
 */
#include <gmock/gmock.h>

#include "core/audio/IZxAudio.h"
#include "core/signals/ShowAlert.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/Rotation.h"
#include "engine/audio/Audio.h"
#include "engine/canvas/Canvas.h"
#include "game/items/IObjectFactory.h"
#include "played/PlayedWindows.h"
#include "quests/DailyQuestSignals.h"
#include "ui/fuel/FuelBurnerView.h"
#include "ui/log/DisplayLogView.h"
#include "ui/log/NotificationView.h"
#include "ui/markers/MarkerView.h"
#include "ui/messages/HintView.h"

namespace app {
namespace {

using engine::Vector3;

// What the player is told while he plays, on the sand beside his balloon.
struct NewsTest : PlayedWindows {
  NewsTest() {
    // The game has to end before its folder is removed, as it may still save there. Start then
    // finds no earlier progress.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Start(false);
    Wait(1);
    Hold(Key::S, 2);
  }

  // The offset runs along the axes of the world, not along the player's view: {0, 0, 2} is 2 units
  // further in Z wherever he looks. The short wait lets the systems act on isInstantiate before
  // the test goes on.
  ecs::GameEntity& Lay(ObjectType type, Vector3 fromPlayer) {
    ecs::GameEntity& thing = Get<game::items::IObjectFactory>().Create(type);
    thing.AddPosition(At("Player") + fromPlayer);
    thing.AddRotation(engine::Quaternion());
    thing.isInstantiate(true);
    Wait(0.1f);
    return thing;
  }
  // The lines on the screen, one after the other.
  std::string Lines() {
    std::string text;
    // Lines that are switched off are left out, so an empty string means that none is on the
    // screen.
    for (const auto* line :
         Game->World().FindFirst<ui::log::DisplayLogView>()->Owner().GetBelow<ui::log::LogWithShadow>(
             engine::scene::Search::Active))
      text += line->TextLog->Text() + "\n";
    return text;
  }
  // A hint that is still fading counts as shown, since an alpha just above 0 is enough.
  bool IsHinted() { return Get<ui::messages::HintView>().Canvas->Alpha > 0; }
};

TEST_F(NewsTest, EachApplePickedUpIsTold) {
  EXPECT_EQ(Lines(), "");
  MoveMouse({0, -350});
  for (int i = 0; i < 3; ++i) {
    Lay(ObjectType::Apple, {0, 0, 2});
    Tap(Key::E);
  }
  // The second and third apple are held back while the first line is new. They then come together,
  // so 1 + 2 apples make two lines, the later one with ×2.
  EXPECT_EQ(Lines(), "+1 APPLE\n");
  Wait(1.7f);
  EXPECT_EQ(Lines(), "+1 APPLE\n+1 APPLE ×2\n");
  Wait(6);
  EXPECT_EQ(Lines(), "");
}

TEST_F(NewsTest, AFullBagCanBecomeLarger) {
  const ecs::GameEntity& bag = *Get<ecs::GameContext>().inventoryEntity();
  // Counting from 2 gives capacity - 2 axes, so 8 for a capacity of 10. The bag is full only if
  // two slots are taken at the start and an axe fills a slot of its own.
  for (int i = 2; i < bag.capacity().Value; ++i) Give(ObjectType::Axe, 1);
  Wait(20);
  EXPECT_FALSE(IsHinted());

  MoveMouse({0, -350});
  Lay(ObjectType::Plank, {0, 0, 2});
  Tap(Key::E);
  EXPECT_TRUE(Lines().starts_with("YOUR BAG IS FULL.")) << Lines();
  ASSERT_TRUE(IsHinted());
  const int slots = bag.capacity().Value;
  Tap(Key::G);
  EXPECT_EQ(bag.capacity().Value, slots) << "it costs a short break";
  Wait(15);
  EXPECT_EQ(bag.capacity().Value, slots + 1);
  EXPECT_FALSE(IsHinted());
  // The refused plank still lies on the sand. It now goes into the added slot, so the listing of
  // slots + 1 must end with it.
  Tap(Key::E);
  Tap(Key::Tab);
  EXPECT_THAT(Bag(slots + 1), testing::EndsWith("Plank:1"));
}

TEST_F(NewsTest, AnEmptyBurnerCanBeFilledFromTheBag) {
  Give(ObjectType::Plank, 2);
  // Lets the line about the planks go, because the text below is compared as a whole.
  Wait(5);
  // Raising the signal by hand spares the test from burning up the fuel.
  Get<ecs::SignalContext>().CreateEntity().isSignalBalloonOutOfFuel(true);
  Wait(0.1f);
  EXPECT_EQ(Lines(), "THE BURNER HAS NO FUEL. BURN LOGS FROM THE SAND.\n");
  ASSERT_TRUE(IsHinted());
  Wait(5);
  EXPECT_FALSE(IsHinted());

  // The first hint ran out unanswered, so a second signal is needed for G to have something to
  // answer.
  Get<ecs::SignalContext>().CreateEntity().isSignalBalloonOutOfFuel(true);
  Wait(0.1f);
  Tap(Key::G);
  EXPECT_TRUE(Get<ui::fuel::FuelBurnerView>().IsShow());
  EXPECT_EQ(Get<ui::fuel::FuelBurnerView>().FuelSlotItems.GetItems().at(0)->ObjectType(), ObjectType::Plank);
}

TEST_F(NewsTest, TheButtonsOfMessagesClick) {
  const auto isHeard = [this] {
    bool isHeard = false;
    // The loop does not stop at the first sound, so a call moves the game on by the same 15 frames
    // whatever it hears.
    for (int frame = 0; frame < 15; ++frame) {
      Game->RunFrame();
      for (const float sample : Game->Project().Get<engine::audio::Audio>().Swallowed())
        isHeard |= sample != 0;
    }
    return isHeard;
  };
  for (const std::string scene : {"Splash", "Menu"}) {
    FirstScene = scene;
    Start(false);
    // Music and wind would hide the click: silence before Escape is what proves that the sound
    // after it comes from the button. The wind is looked up with a check, as a scene may have
    // none.
    Get<core::audio::IZxAudioSettings>().SetMusicEnabled(false);
    if (auto* wind = Game->World().Find("Wind")) wind->SetActive(false);
    core::ShowAlert(Game->Project().Get<engine::compose::SignalBus>(), "It is hot.");
    Wait(1);
    EXPECT_FALSE(isHeard()) << scene;
    Press(Key::Escape);
    EXPECT_TRUE(isHeard()) << scene;
    EXPECT_FALSE(IsSeen("AlertView"));
  }
}

TEST_F(NewsTest, TheTasksOfTheNextDayAreAnnounced) {
  const auto& notification = *Game->World().FindFirst<ui::log::NotificationView>();
  Wait(10);
  EXPECT_EQ(notification.CanvasGroup->Alpha, 0);
  auto& clock = Game->Project().Get<engine::Clock>();
  // Adds 24 × 60 × 60 × 1000 = 86,400,000 ms to the present time, so the date changes whatever the
  // hour of the run.
  clock.SetStartOfRun(clock.UnixMilliseconds() + 24 * 60 * 60 * 1000);
  Wait(2);
  EXPECT_EQ(notification.TextMessage->Text(), "New quests are available!");
  EXPECT_GT(notification.CanvasGroup->Alpha, 0);
}

TEST_F(NewsTest, AMarkerLeadsToAThingUntilItIsTaken) {
  ecs::GameEntity& apple = Lay(ObjectType::Apple, {0, 0, 2});
  apple.AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Distance});
  MoveMouse({0, -350});
  // Notes far away may have theirs already.
  const auto& marker = *Get<ui::markers::MarkerView>().DistanceMarkerCollection.GetItems().back();
  EXPECT_GT(marker.CanvasGroup->Alpha, 0);
  EXPECT_EQ(marker.DistanceText->Text(), "2 m");
  EXPECT_NEAR(marker.Owner().Position().X, 0, 30);

  MoveMouse({-700, 0});
  // Positions on the canvas count from its middle, so half the width is the right edge. With a
  // width of 1920 the edge is at 960 and the marker must stop at 896.
  const float edge = Game->World().FindFirst<engine::canvas::Canvas>()->Width() / 2;
  EXPECT_NEAR(marker.Owner().Position().X, edge - 64, 1);
  EXPECT_GT(marker.Owner().Position().Y, 0) << "it lies on the buttons";
  // Undoes the turn exactly, so that the apple is in reach of E again.
  MoveMouse({700, 0});
  Tap(Key::E);
  Wait(0.1f);
  EXPECT_EQ(marker.CanvasGroup->Alpha, 0);
  // The view outlives its target and is free for another one.
  EXPECT_TRUE(marker.IsFree());
}

TEST_F(NewsTest, ACongratulationWaitsUntilNoWindowIsOpen) {
  auto& signals = Game->Project().Get<engine::compose::SignalBus>();
  std::vector<signals::SignalShowQuestsCongratulation> heard;
  const auto listening = signals.On<signals::SignalShowQuestsCongratulation>(
      [&](const auto& congratulation) { heard.push_back(congratulation); });
  signals.Fire(signals::SignalClaimQuest{.Coins = 85});
  // No frame runs after Fire, so the answer must come within that call. The assertion also guards
  // the reads of heard[0].
  ASSERT_EQ(heard.size(), 1u);
  EXPECT_EQ(heard[0].Quantity, 85);
  // Condition looks at the windows when it is called, so the same stored signal gives another
  // answer once Tab has opened one.
  EXPECT_TRUE(heard[0].Condition());
  Tap(Key::Tab);
  EXPECT_FALSE(heard[0].Condition());
}

}  // namespace
}  // namespace app
