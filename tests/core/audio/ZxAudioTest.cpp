/*
 * Runs the audio code against the engine's mixer with silent output, so the tests can judge both
 * the state of the sources and the samples that come out. A test sets up Player in the fixture
 * where it needs to, builds a Scene, which starts the audio, and then moves time by hand. Ears,
 * Prefs and Bus belong to the fixture and outlive a Scene, so sounds and stored values carry over
 * to a second one.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/audio/ZxAudioManager.h"
#include "core/audio/ZxAudioUiPlayables.h"
#include "core/proxies/MarksOfCalls.h"
#include "core/proxies/MethodMessage.h"
#include "core/services/EngineRandomProvider.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/canvas/Button.h"
#include "engine/scene/World.h"

namespace core::audio {
namespace {

using core::settings::InGameSettingsVo;

struct PlayerSettings : core::IInGameSettingsService {
  void SaveSettings(const InGameSettingsVo& settings) override { Now = settings; }
  InGameSettingsVo& Settings() override { return Now; }
  InGameSettingsVo Now{true, true, 0.5f, 1, 1};
};

// The game's own sounds, played without a device.
struct ZxAudioTest : testing::Test {
  // A scene that begins with what the player has set.
  struct Scene {
    explicit Scene(ZxAudioTest& test)
        : Sources(test.Ears),
          Random(test.Chance),
          Audio(test.Prefs, test.Bus, test.Ears, Sources, Random, test.Clock) {
      Audio.Initialize();
      ZxAudioManager(Audio, test.Player).Initialize();
    }
    // Audio is built from Sources and Random, so both must stay declared before it.
    ZxAudioSources Sources;
    EngineRandomProvider Random;
    ZxAudio Audio;
  };

  ZxAudioTest() { Bus.Declare<signals::SignalProxyAfter>(engine::compose::Listeners::Optional); }

  // What is stopped or paused does so within a few frames.
  void FadeOut() {
    // Ten steps of 0.03 make 0.3 seconds.
    for (int i = 0; i < 10; ++i) Ears.Poll(0.03f);
  }
  // True at the first sample that is not zero; false means silence for these 0.09 seconds only.
  bool Heard() {
    for (int i = 0; i < 3; ++i) {
      Ears.Poll(0.03f);
      for (const float sample : Ears.Swallowed())
        if (sample != 0) return true;
    }
    return false;
  }

  engine::audio::Audio Ears{engine::AssetPath(""), engine::audio::Output::Silence};
  core::InMemoryPlayerPrefsManager Prefs;
  engine::compose::SignalBus Bus;
  engine::Random Chance;
  engine::Clock Clock;
  PlayerSettings Player;
};

TEST_F(ZxAudioTest, BeginsAsThePlayerWantsIt) {
  {
    Scene scene(*this);
    EXPECT_TRUE(scene.Sources.MusicAudioSource.IsPlaying());
    EXPECT_EQ(scene.Sources.MusicAudioSource.Volume, 0.5f);
    scene.Audio.SetMusicEnabled(false);
    EXPECT_FALSE(scene.Sources.MusicAudioSource.IsPlaying());
    // The fallback is true, so false can only come from a stored value.
    EXPECT_FALSE(Prefs.GetValue("musicon", true));
    // Both scenes share Ears, so the tail of this music would otherwise reach the Heard check
    // below.
    FadeOut();
  }
  Player.Now = {false, false, 0.25f, 0.75f, 1};
  Scene silent(*this);
  EXPECT_FALSE(silent.Sources.MusicAudioSource.IsPlaying());
  EXPECT_EQ(silent.Sources.UiAndFxAudioSource.Volume, 0.75f);
  silent.Audio.PlayMusic();
  silent.Audio.PlayFx("Thump");
  EXPECT_FALSE(Heard());
  EXPECT_FALSE(Prefs.GetValue("soundfxon", true));
}

TEST_F(ZxAudioTest, PlaysAllTracksInTurnWithAPauseBetweenThem) {
  Scene scene(*this);
  // The mixer and the clock advance together, one second at a time, with a Tick after each step.
  const auto wait = [&](int seconds) {
    for (int i = 0; i < seconds; ++i) {
      Ears.Poll(1);
      Clock.Advance(1);
      scene.Audio.Tick();
    }
  };
  const engine::audio::Source& music = scene.Sources.MusicAudioSource;
  std::set<const engine::audio::Clip*> heard;
  for (int i = 0; i < 3; ++i) {
    heard.insert(music.Clip);
    EXPECT_TRUE(music.IsPlaying());
    // Each round takes 215 seconds: the track has ended by 185, and the next one plays after 30
    // more.
    wait(185);
    EXPECT_FALSE(music.IsPlaying());
    wait(30);
  }
  // Clips are compared by address, so three entries mean that no track was repeated.
  EXPECT_EQ(heard.size(), 3u);
  scene.Audio.StopMusic();
  // Twice the wait that brought in the next track, so stopping ends the rotation as well.
  wait(60);
  EXPECT_FALSE(music.IsPlaying());
}

TEST_F(ZxAudioTest, IsHeardWhileMusicIsPaused) {
  Scene scene(*this);
  scene.Audio.PauseMusic();
  FadeOut();
  EXPECT_FALSE(Heard());
  scene.Audio.PlayUi("Click");
  EXPECT_TRUE(Heard());
}

TEST_F(ZxAudioTest, MissesAClipOnce) {
  std::vector<std::string> logged;
  const auto listening = engine::OnLog([&](const engine::LogLine& line) { logged.push_back(line.Text); });
  Scene scene(*this);
  scene.Audio.PlayFx("Trumpet");
  scene.Audio.PlayFx("Trumpet");
  // The match is exact, so starting the scene must log nothing either.
  EXPECT_THAT(logged, testing::ElementsAre("Ui clip with name Trumpet in path Sound/Fx does not exist"));
}

TEST_F(ZxAudioTest, FollowsMarkedCalls) {
  // With music off, any sample heard must come from the marked call.
  Player.Now.MusicEnabled = false;
  Scene scene(*this);
  // Only the second operation carries a mark, whose key names the clip to play.
  const engine::describe::Operation quiet{"Whisper"}, loud{"Knock", {}, {{.For = "SoundFx", .Key = "Thump"}}};
  Bus.Fire(signals::SignalProxyAfter{{{quiet, {}}, {}}});
  EXPECT_FALSE(Heard());
  Bus.Fire(signals::SignalProxyAfter{{{loud, {}}, {}}});
  EXPECT_TRUE(Heard());
  scene.Audio.Dispose();
}

struct AlertView : IZxUiSoundPlayable {
  std::string_view TypeName() const override { return "AlertView"; }
  std::vector<UiSound> UiSounds() const override { return {{Close, "Click"}}; }
  // Stays null until a test assigns a button, which must happen before Initialize reads it.
  const engine::canvas::Button* Close = nullptr;
};

TEST_F(ZxAudioTest, ClicksWithMarkedButtons) {
  Player.Now.MusicEnabled = false;
  Scene scene(*this);
  engine::scene::World world;
  engine::scene::Object& button = world.Create("Close");
  AlertView view;
  view.Close = &button.Add<engine::canvas::Button>();
  ZxAudioUiPlayables playables({&view}, scene.Audio);
  playables.Initialize();
  // Initialize alone makes no sound, so what is heard next comes from the click.
  EXPECT_FALSE(Heard());
  engine::canvas::PointerTarget::Send(button, engine::canvas::Gesture::Click);
  EXPECT_TRUE(Heard());
}

TEST_F(ZxAudioTest, WantsAControlForEachClick) {
  Scene scene(*this);
  // Close is left null here, which makes Initialize throw.
  AlertView view;
  EXPECT_THAT(
      [&] { ZxAudioUiPlayables({&view}, scene.Audio).Initialize(); },
      testing::ThrowsMessage<engine::ArgumentError>(
          "Ui sound attribute can be applied only to UI.Button, UI.Toggle, sound playable: AlertView"));
}

}  // namespace
}  // namespace core::audio
