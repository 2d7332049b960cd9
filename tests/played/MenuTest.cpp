/*
 * Starts the application in its menu and works it by keys and by clicks on named objects: into a
 * game and back, the player's name, the sound switches and the reward wheel. Restarts over the
 * same folder check what has been stored. Loading a game takes a varying number of frames, so the
 * tests poll for the game's view instead of waiting a fixed time. The last test does without the
 * fixture and builds its own application, with a remote configuration put in its place.
 */
#include <cmath>
#include <fstream>

#include "app/loading/HomeController.h"
#include "app/loading/LoadingWindow.h"
#include "core/device/VibrationService.h"
#include "core/profile/IPlayerService.h"
#include "core/settings/RemoteSettingsService.h"
#include "core/storage/IInGameSettingsService.h"
#include "engine/base/Text.h"
#include "engine/files/DataFolder.h"
#include "engine/frame/FrameDriver.h"
#include "played/EmptyFolder.h"
#include "played/PlayedWindows.h"
#include "ui/rewards/SpinnerController.h"

namespace app {
namespace {

struct MenuTest : PlayedWindows {
  MenuTest() {
    // Has to be set before Start, which opens this scene.
    FirstScene = "Menu";
    Start(false);
  }
  void Type(const std::string& text) {
    // The text is handed over inside the input phase of a frame, where real typing would arrive.
    // The local keeps the callback registered while that one frame runs, and the callback refers
    // to text, which lives until the end of this call.
    const auto typing = Game->Project().Get<engine::frame::FrameDriver>().On(
        engine::frame::Phase::Input, "typing",
        [&] { Game->Project().Get<engine::input::Input>().Type(text); });
    Game->RunFrame();
  }
  std::string Text(std::string_view name) {
    // The object must exist and carry a text view, as neither is checked.
    return Game->World().Find(name)->Get<engine::canvas::TextView>()->Text();
  }
  core::profile::IPlayerService& Profile() { return Game->Project().Get<core::profile::IPlayerService>(); }
};

TEST_F(MenuTest, LeadsIntoAGameAndOneComesBack) {
  engine::Vector3 left;
  // The first round begins a game and records where he stood, and the second has to continue from
  // there.
  for (int round = 0; round < 2; ++round) {
    Tap(Key::Enter);
    EXPECT_FALSE(IsSeen("MainMenuView"));
    // Gives loading up to 50 times 0.1, that is 5 seconds, and leaves early when the view appears.
    for (int i = 0; i < 50 && !IsSeen("InteractView"); ++i) Wait(0.1f);
    ASSERT_TRUE(IsSeen("InteractView"));
    EXPECT_FALSE(IsSeen("MenuContext"));
    Wait(1);
    const engine::Vector3 start = At("Player");
    if (round) {
      EXPECT_LT(Distance(start, left), 0.01f) << "the game goes on where it was left";
    }
    Hold(round ? Key::A : Key::D, 1);  // to one railing, then to the other
    EXPECT_GT(Distance(At("Player"), start), 0.5f);

    auto& view = Get<ui::UiPanels>().Create<HomeView>(*Game->World().Find("Canvas"));
    // The test makes the home button and its controller itself. The controller must be initialized
    // before the click and lives until the round ends.
    HomeController home(view, Game->Project().Get<ISceneLoadingManager>());
    home.Initialize();
    Wait(0.5f);
    // Taken after half a second without input, so that he stands still when the game is left.
    left = At("Player");
    view.Home->Click();
    EXPECT_TRUE(Get<LoadingView>().IsShow());
    Wait(0.2f);
    EXPECT_FALSE(IsSeen("InteractView"));
    ASSERT_TRUE(IsSeen("MainMenuView"));
    EXPECT_FALSE(Game->Project().Get<engine::input::Input>().IsCursorLocked());
  }
}

TEST_F(MenuTest, ThePlayerChoosesHisName) {
  const auto& input = Game->Project().Get<engine::input::Input>();
  EXPECT_FALSE(input.TakesText());
  Click("[ChooseUsernameView] Button - Name");
  EXPECT_TRUE(input.TakesText());
  for (int i = 0; i < 20; ++i) Tap(Key::Backspace);
  Type("<b>Jörg der Reisende</b>");
  Tap(Key::Enter);
  EXPECT_TRUE(IsSeen("MainMenuView")) << "Enter ended the line, and pressed no button";
  EXPECT_FALSE(input.TakesText());
  // The name is cut to 16 characters: 3 for the tag, 4 for Jörg, 1 space, 3 for der, 1 space and 4
  // of Reisende. The ö counts as one, though it takes two bytes in UTF-8.
  EXPECT_EQ(Profile().GetPlayer()->Name, "<b>Jörg der Reis");
  // All 16 characters come out as visible ones. Had the tag been read as markup, only 13 would be
  // left.
  EXPECT_EQ(engine::canvas::paint::ReadMarkup(Text("Name")).size(), 16u) << "its tag does nothing";

  Tap(Key::F2);
  Type("!");
  Tap(Key::Escape);
  EXPECT_EQ(Profile().GetPlayer()->Name, "<b>Jörg der Reis");
  Start(false);
  EXPECT_EQ(Profile().GetPlayer()->Name, "<b>Jörg der Reis");

  Tap(Key::F2);
  for (int i = 0; i < 20; ++i) Tap(Key::Backspace);
  Type("  ");
  Tap(Key::Enter);
  EXPECT_TRUE(Profile().GetPlayer()->Name.starts_with("Player_")) << "a blank one cannot be seen";
}

TEST_F(MenuTest, WhatIsSetIsHeardInTheGameToo) {
  Tap(Key::Escape);
  Click("Music on");
  Click("Vibration on");
  Tap(Key::Escape);
  EXPECT_TRUE(IsSeen("MainMenuView"));
  Tap(Key::Enter);
  for (int i = 0; i < 50 && !IsSeen("InteractView"); ++i) Wait(0.1f);
  EXPECT_FALSE(Get<core::audio::IZxAudioSettings>().MusicEnabled());
  EXPECT_TRUE(Get<core::audio::IZxAudioSettings>().SoundFxEnabled());
  EXPECT_FALSE(Get<core::device::IVibrationService>().Enabled());

  // Nothing but the effects is switched this time, and a second restart follows before any game
  // starts, so the choice must have been stored by the menu itself.
  Start(false);
  Tap(Key::Escape);
  Click("Effects on");
  Tap(Key::Escape);
  Start(false);
  Tap(Key::Enter);
  for (int i = 0; i < 50 && !IsSeen("InteractView"); ++i) Wait(0.1f);
  EXPECT_FALSE(Get<core::audio::IZxAudioSettings>().SoundFxEnabled());
}

TEST_F(MenuTest, TheWheelGivesWhatItStopsAt) {
  using namespace ui::rewards;
  Tap(Key::R);
  ASSERT_TRUE(IsSeen("[SpinnerView] Button - Spin"));
  auto& view = Get<SpinnerView>();
  const auto& rewards = Get<ISpinnerService>().AllRewards();
  for (std::size_t piece = 0; piece < rewards.size(); ++piece) {
    // Turns to the middle of a piece. With eight rewards, piece 0 would be at 22.5 degrees and
    // piece 1 at 67.5.
    view.TurnTo((static_cast<float>(piece) + 0.5f) * 360 / static_cast<float>(rewards.size()));
    const engine::scene::Object& prize = view.Segments.GetItems()[piece]->TextAmount->Owner();
    const engine::Vector3 up = (prize.Position() - view.Wheel->Position()).Normalized();
    EXPECT_LT(Distance(up, engine::Vector3::Up()), 0.05f) << "what is won there stands at the top";
  }
  const int coins = Profile().Coins(), experience = Profile().Experience();
  for (int spin = 0; spin < 4; ++spin) {
    const int coinsBefore = Profile().Coins(), experienceBefore = Profile().Experience();
    // The first spin is the free one, the other three count as paid for by ads.
    Get<ISpinnerController>().RunSpinAnimation(spin ? SpinType::Ads : SpinType::Free);
    EXPECT_FALSE(IsSeen("[SpinnerView] Button - Close"));
    Wait(5.1f);
    const engine::Vector3 top = view.Wheel->LocalRotation() * engine::Vector3::Up();
    // A counter-clockwise turn by a moves the up vector to (-sin a, cos a), so atan2(-X, Y) gives
    // a back, and fmod brings it into 0 to 360. At 100 degrees with eight rewards, 100 / 360 * 8
    // is 2.2, so piece 2 has won.
    const double angle = std::fmod(std::atan2(-top.X, top.Y) * 180 / M_PI + 360, 360);  // counter-clockwise
    const ecs::RewardVo& won = rewards[static_cast<std::size_t>(angle / 360 * rewards.size())];
    const bool isCoins = won.RewardType == ecs::ERewardType::Coins;
    // A prize adds to coins or to experience, and the other balance must stay as it was.
    EXPECT_EQ(Profile().Coins() - coinsBefore, isCoins ? won.Amount : 0);
    EXPECT_EQ(Profile().Experience() - experienceBefore, isCoins ? 0 : won.Amount);
    Wait(4);
    EXPECT_TRUE(IsSeen("[SpinnerView] Button - Spin again"));
    EXPECT_EQ(Text("Coins"), std::to_string(Profile().Coins()));
    EXPECT_EQ(Text("Experience"), std::to_string(Profile().Experience()));
  }
  // The four rounds take about 36 seconds, so a wait of half an hour has dropped just below 29 and
  // a half minutes.
  EXPECT_TRUE(Text("Timer").starts_with("Free spin in 29:")) << Text("Timer");
  Get<ISpinnerController>().SetNextFreeSpinRemainInterval(engine::TimeSpan::FromMinutes(90));
  // Minutes are not folded into hours, and a time already past is shown as zero instead of a
  // negative one.
  EXPECT_EQ(Text("Timer"), "Free spin in 90:00");
  Get<ISpinnerController>().SetNextFreeSpinRemainInterval(engine::TimeSpan::FromSeconds(-0.5));
  EXPECT_EQ(Text("Timer"), "Free spin in 00:00");
  const int won = Profile().Coins() - coins + Profile().Experience() - experience;

  // The data folder finishes its work before the file is read from the outside.
  Game->Project().Get<engine::files::DataFolder>().Finish();
  std::ifstream file(Folder + "/spndata");
  const std::string stored((std::istreambuf_iterator<char>(file)), {});
  EXPECT_TRUE(engine::Base64Decode(stored).value().starts_with(R"({"_lastSpinUtcTime":)")) << stored;

  Get<ISpinnerService>().GetSpinner()->SetFreeSpinThreshold({});  // as if half an hour had passed
  // The signal is fired by hand, since only the threshold was changed and the view has to learn of
  // it.
  Get<engine::compose::SignalBus>().Fire(signals::SignalSpinnerFreeSpinTimeReady{});
  EXPECT_TRUE(IsSeen("[SpinnerView] Button - Spin")) << "a free one";
  Start(false);
  EXPECT_EQ(Profile().Coins() - coins + Profile().Experience() - experience, won);
  EXPECT_FALSE(Get<ISpinnerService>().CanFreeSpin());
}

TEST_F(MenuTest, TheWheelTurnsAtLeastTwiceWhereverItStood) {
  Tap(Key::R);
  auto& view = Get<ui::rewards::SpinnerView>();
  // The starts include a negative angle and one several turns back: -1079 is the same position as
  // 1 degree.
  for (const float from : {0.0f, 359.0f, -359.0f, -1079.0f}) {
    view.TurnTo(from);
    view.RunSpinAnimation(359, 3, [] {});
    float turned = 0, before = view.Wheel->LocalRotation().EulerAngles().Z;
    for (int frame = 0; frame < 160; ++frame) {
      Wait(engine::Clock::FixedStep);
      const float now = view.Wheel->LocalRotation().EulerAngles().Z;
      // The remainder keeps a step across zero small. From 2 to 357 the plain difference is -355,
      // which becomes 5 degrees clockwise. This holds while a single step stays below half a turn.
      turned += std::remainder(before - now, 360.0f);  // clockwise
      before = now;
    }
    // Two full turns are 720 degrees, and one degree is left for rounding.
    EXPECT_GE(turned, 719) << "from " << from;
    EXPECT_NEAR(std::remainder(before - 359, 360.0f), 0, 0.1f);
  }
}

// What a server says of the wheel.
struct Server : core::settings::IRemoteConfig {
  std::optional<std::string> GetJson(std::string_view key) const override {
    if (key == "spinnerRewards") return R"({"_allRewards":[{"RewardType":0,"Amount":77}]})";
    if (key == "freeSpinThresholdMin") return "5";
    // An empty optional for any other key means that this server has nothing to say about it.
    return {};
  }
};

TEST(RemoteMenu, HasTheWheelThatAServerSets) {
  const std::string folder = EmptyFolder("wickerwind-remote");
  Server server;
  ResourceSubstitute substitutes;
  substitutes.AddSubstitute<core::settings::IRemoteConfig>(server);
  {
    // The application lives in an inner block, so it is gone before its folder is removed. The
    // server and the substitutes are declared outside and outlive it.
    Application game({.IsHeadless = true, .DataDir = folder, .Scene = "Menu"}, substitutes);
    game.RunFrame();
    auto& wheel = game.World().FindFirst<SceneContext>()->Services().Get<ui::rewards::ISpinnerService>();
    ASSERT_EQ(wheel.AllRewards().size(), 1u);
    EXPECT_EQ(wheel.AllRewards()[0].Amount, 77);
    EXPECT_EQ(wheel.GetSpinner()->FreeSpinThreshold(), engine::TimeSpan::FromMinutes(5));
  }
  std::filesystem::remove_all(folder);
}

}  // namespace
}  // namespace app
