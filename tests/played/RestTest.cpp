/*
 * Plays the game by script and checks what stands still while a window covers it or the player is
 * in another program. The tests open a window by a signal or a key, record values such as hunger,
 * fuel and the place of the oasis, let time pass and compare. Exact equality stands for rest, and
 * a later change shows that the values would have moved at all.
 */
#include "core/audio/IZxAudio.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/Thirst.h"
#include "engine/audio/Audio.h"
#include "game/GameExtensions.h"
#include "played/PlayedWindows.h"
#include "ui/containers/InventoryView.h"

namespace app {
namespace {

using engine::Vector3;

// What happens to the player, and what does not while he looks at a window.
struct RestTest : PlayedWindows {
  void Open(const std::string& window) {
    // The window is asked for by name, without the button that leads there in play. The wait lets
    // it open before a test records its values.
    Get<engine::compose::SignalBus>().Fire(signals::SignalOpenWindow::Build(window));
    Wait(0.1f);
  }
  ecs::GameEntity& Beetle(Vector3 way) {
    return game::CreateAi(Entities, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle, At("Player") + way);
  }
  // Leaves the player on the sand: F, seven seconds for the balloon to come down, then S to walk
  // off the deck.
  void Land() {
    Press(Key::F);
    Wait(7);
    Hold(Key::S, 3);
  }
  float Health() { return Player().health().Value; }

  ecs::GameContext& Entities = Get<ecs::GameContext>();
};

TEST_F(RestTest, TheFlightAndHungerRestUnderEachWindow) {
  // In flight it is the oasis whose Z changes, so it stands for the way flown. The tuple is equal
  // only if all four values are, and differs as soon as one does.
  const auto state = [this] {
    const ecs::GameEntity& balloon = *Entities.balloonEntity();
    const Vector3 oasis = game::GetPosition(*Entities.GetGroup(ecs::GameMatcher::Oasis()).First());
    return std::tuple(Player().hunger().Value, Player().thirst().Value, balloon.fuel().Value, oasis.Z);
  };
  for (const std::string window :
       {"Equipment", "Craft", "InGameSettings", "DiaryWindow", "Alert", "Confirmation", "LoadAd"}) {
    Open(window);
    const auto before = state();
    Wait(3);
    EXPECT_EQ(state(), before) << window;
    Tap(Key::Escape);
    Wait(1.5f);
    EXPECT_NE(state(), before) << "it goes on after " << window;
  }
}

TEST_F(RestTest, TheWindBlowsOnWhileHeChoosesHowLoudItIs) {
  // With the music off, a sample above the threshold has to come from another sound.
  Get<core::audio::IZxAudioSettings>().SetMusicEnabled(false);
  Open("InGameSettings");
  Wait(2);
  const auto& heard = Game->Project().Get<engine::audio::Audio>().Swallowed();
  EXPECT_TRUE(std::ranges::any_of(heard, [](float sample) { return std::abs(sample) > 0.001f; }));
}

TEST_F(RestTest, InFlightTheBurnersWindowShowsHowTheFuelBurns) {
  const auto place = [this] {
    return game::GetPosition(*Entities.GetGroup(ecs::GameMatcher::Oasis()).First()).Z;
  };
  Open("FuelBurner");
  const float hunger = Player().hunger().Value, before = place();
  Wait(3);
  EXPECT_NE(place(), before) << "the balloon flies on";
  EXPECT_EQ(Player().hunger().Value, hunger);
  // Under the burner's window the flight went on; an alert on top of it stops that too. The two
  // Escapes below then close the alert first and the burner after it.
  Open("Alert");
  const float covered = place();
  Wait(1);
  EXPECT_EQ(place(), covered);

  Tap(Key::Escape);
  Tap(Key::Escape);
  Land();
  Open("FuelBurner");
  EXPECT_TRUE(Game->Project().Get<engine::Clock>().IsWorldResting()) << "on the sand all else rests, too";
}

TEST_F(RestTest, TheGameRestsUntilTheLowestWindowIsClosed) {
  Tap(Key::Tab);
  // The diary lies above the bag. The first Escape takes away the diary only, so hunger must still
  // rest until the second one.
  Open("DiaryWindow");
  Tap(Key::Escape);
  EXPECT_TRUE(Get<ui::containers::InventoryView>().IsShow());
  const float hunger = Player().hunger().Value;
  Wait(3);
  EXPECT_EQ(Player().hunger().Value, hunger);
  Tap(Key::Escape);
  Wait(3);
  EXPECT_LT(Player().hunger().Value, hunger);
}

TEST_F(RestTest, TheGameRestsWhileThePlayerIsInAnotherProgram) {
  auto& hasFocus = Get<engine::frame::FrameDriver>().HasFocus;
  const auto state = [this] {
    const Vector3 oasis = game::GetPosition(*Entities.GetGroup(ecs::GameMatcher::Oasis()).First());
    return std::tuple(Player().hunger().Value, oasis.Z);
  };
  // The burner's window lets the flight go on, so there the lost focus alone has to stop it.
  for (const std::string window : {"", "FuelBurner"}) {
    SCOPED_TRACE(window);
    if (!window.empty()) Open(window);
    hasFocus.Set(false);
    Wait(0.1f);
    const auto before = state();
    Wait(3);
    EXPECT_EQ(state(), before);
    hasFocus.Set(true);
    Wait(1.5f);
    EXPECT_NE(state(), before);
  }
  Open("Alert");
  // Focus goes and comes back without a frame between. Its return must not end the rest that the
  // alert asks for.
  for (const bool has : {false, true}) hasFocus.Set(has);
  const auto before = state();
  Wait(3);
  EXPECT_EQ(state(), before) << "the window that he left open still covers the game";
}

TEST_F(RestTest, TheHandsStopInTheMiddleOfAStep) {
  Hold(Key::W, 0.5f);
  const engine::scene::Object& hands = *Game->World().Find("Hands");
  const Vector3 before = hands.LocalPosition();
  // Hands that hadn't left their resting place would pass the check below without proving
  // anything.
  ASSERT_GT(before.Length(), 0.001f);
  Open("Alert");
  EXPECT_LT(Distance(hands.LocalPosition(), before), 0.001f);
}

TEST_F(RestTest, ABlowThatHasBegunLandsWhenTheWindowIsClosed) {
  Land();
  ecs::GameEntity& beetle = Beetle({0, 0, -4});
  // Looks every 0.03 seconds, for nine seconds at most, so that the window opens soon after the
  // attack begins and before the blow lands.
  for (int i = 0; i < 300 && !beetle.hasAiAttack(); ++i) Wait(0.03f);
  ASSERT_TRUE(beetle.hasAiAttack());
  const float before = Health();
  Press(Key::Escape);
  const Vector3 at = beetle.position().Value;
  // Eight seconds are ten times the 0.8 in which the blow lands below, so it had time enough to
  // land if attacks went on under the window.
  Wait(8);
  EXPECT_EQ(Health(), before);
  EXPECT_EQ(game::GetPosition(beetle), at);
  Press(Key::Escape);
  Wait(0.8f);
  EXPECT_LT(Health(), before - 7);
}

}  // namespace
}  // namespace app
