/*
 * Puts the settings panel between a sound that records and a store that records. At the start the
 * stored settings go to the sound. While the panel is open, its controls change the sound and the
 * store's live settings and save them at once. Kept.Saved holds the saves in order, so the tests
 * can tell what was saved last and how often.
 */
#include "ui/UiFixture.h"
#include "ui/framework/IWindowsController.h"
#include "ui/framework/WindowBase.h"
#include "ui/hud/InGameSettingsViewController.h"

namespace ui::hud {
namespace {

using core::settings::InGameSettingsVo;

struct Settings : Window<"Settings"> {
  void AddControllers() override { AddController<InGameSettingsViewController>(); }
};

// One recorder for both interfaces: the setters write to Now, and the calls that play do nothing.
struct Sound : core::audio::IZxAudio, core::audio::IZxAudioSettings {
  void PlayMusic() override {}
  void StopMusic() override {}
  void PauseMusic() override {}
  void UnpauseMusic() override {}
  void PlayFx(std::string_view) override {}
  void PlayUi(std::string_view) override {}
  void SetMusicVolume(float volume) override { Now.MusicVolume = volume; }
  void SetFxAndUiVolume(float volume) override { Now.SoundFxVolume = volume; }
  void SetMusicEnabled(bool value) override { Now.MusicEnabled = value; }
  bool MusicEnabled() const override { return Now.MusicEnabled; }
  void SetSoundFxEnabled(bool value) override { Now.SoundFxEnabled = value; }
  bool SoundFxEnabled() const override { return Now.SoundFxEnabled; }
  InGameSettingsVo Now;
};

struct Store : core::IInGameSettingsService {
  void SaveSettings(const InGameSettingsVo& settings) override { Saved.push_back(settings); }
  // Hands out a reference, so the panel's changes land in Live itself, while SaveSettings adds
  // copies to the list.
  InGameSettingsVo& Settings() override { return Live; }
  InGameSettingsVo Live{true, false, 0.25f, 0.75f, 4};
  std::vector<InGameSettingsVo> Saved;
};

struct InGameSettingsViewTest : UiFixture {
  Sound Audio;
  Store Kept;
  // A copy made before the scene starts, since Live is changed in place. It must stay below Kept,
  // from which it is filled.
  const InGameSettingsVo Before = Kept.Live;

  InGameSettingsViewTest() {
    Scene.Instance<core::audio::IZxAudio>(Audio);
    Scene.Instance<core::audio::IZxAudioSettings>(Audio);
    Scene.Instance<core::IInGameSettingsService>(Kept);
    BindUiView<InGameSettingsViewController, InGameSettingsView>(Scene, Canvas)
        .As<InGameSettingsViewController, engine::compose::IInitializable>();
    Scene.Single<Settings>().As<IWindow>();
    Scene.Start();
  }
};

TEST_F(InGameSettingsViewTest, WhatWasKeptIsHeardFromTheStartAndKeptAgain) {
  // The sound has no setter for the sensitivity, so that field is filled in here and the
  // comparison tests the audio fields only.
  InGameSettingsVo heard = Audio.Now;
  heard.CameraSensitivity = Before.CameraSensitivity;
  EXPECT_EQ(heard, Before);

  Open(signals::SignalOpenWindow::Build<Settings>());
  Press("[InGameSettingsView] Button - Save");
  // Exactly one save, and opening the panel has altered nothing.
  EXPECT_THAT(Kept.Saved, testing::ElementsAre(Before));
  EXPECT_TRUE(Scene.Get<IWindowsController>().Windows().empty());
}

TEST_F(InGameSettingsViewTest, ChangesCountAndAreKeptAtOnce) {
  Open(signals::SignalOpenWindow::Build<Settings>());
  Press("Music volume");
  Press("Sounds on");
  Press("Sensitivity");
  EXPECT_NEAR(Audio.Now.MusicVolume, 0.5f, 0.01f);
  EXPECT_TRUE(Audio.Now.SoundFxEnabled);
  EXPECT_NEAR(Kept.Live.CameraSensitivity, 3.5f, 0.05f);
  ASSERT_FALSE(Kept.Saved.empty());
  EXPECT_EQ(Kept.Saved.back(), Kept.Live) << "the game may be ended while the panel is open";

  Touch(engine::input::PointerStep::Down, {-900, 0});  // beside the sheet
  Touch(engine::input::PointerStep::Up, {-900, 0});
  Frame();
  EXPECT_TRUE(Scene.Get<IWindowsController>().Windows().empty());
  EXPECT_EQ(Kept.Saved.back(), Kept.Live);
  EXPECT_EQ(Kept.Live.SoundFxVolume, Before.SoundFxVolume);
}

}  // namespace
}  // namespace ui::hud
