/*
 * Plays generated tones through an Audio without speakers and judges them by the samples it would
 * have sent out. The fixture writes the WAV files into a new folder before it opens the Audio on
 * it. Sources start and stop clips, Poll lets time pass and mixes, and Swallowed gives the
 * interleaved left and right samples of the last Poll. Listen turns these into a loudness for each
 * side, which most tests compare with a limit rather than an exact value.
 */
#include "engine/audio/Audio.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <stdlib.h>

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <cstring>
#include <fstream>
#include <optional>
#include <set>
#include <utility>

#include "engine/audio/Source.h"
#include "engine/base/Log.h"
#include "engine/threads/Background.h"

namespace engine::audio {
namespace {

// A tone of full strength that begins in the middle of a wave, as the simplest of WAV files.
std::string Tone(double seconds, int hertz) {
  // One channel of 16-bit samples: 0.1 seconds make 2205 samples, or 4410 bytes.
  const int rate = 22050, count = static_cast<int>(seconds * rate);
  std::string file = "RIFF____WAVEfmt ";
  // Appends the raw bytes of the number, so the type at each call sets the width of the field in
  // the header.
  const auto put = [&](auto number) { file.append(reinterpret_cast<const char*>(&number), sizeof number); };
  put(std::uint32_t{16});
  put(std::uint16_t{1});
  put(std::uint16_t{1});
  put(std::uint32_t(rate));
  put(std::uint32_t(2 * rate));
  put(std::uint16_t{2});
  put(std::uint16_t{16});
  file += "data";
  put(std::uint32_t(2 * count));
  for (int i = 0; i < count; ++i)
    put(static_cast<std::int16_t>(32000 * std::cos(i * hertz * 6.2831853 / rate)));
  return file;
}

struct AudioTest : testing::Test {
  // The files must be written first, since Audio is opened on a folder that is already filled.
  AudioTest() {
    std::filesystem::create_directories(Assets / "Sound/Fx");
    Put("Sound/Fx/Long.wav", Tone(1, 440));
    Put("Sound/Fx/Short.wav", Tone(0.1, 440));
    Sound.emplace(Assets, Output::Silence);
  }
  ~AudioTest() override { std::filesystem::remove_all(Assets); }

  void Put(const std::string& name, const std::string& content) {
    std::ofstream(Assets / name, std::ios::binary) << content;
  }
  const Clip& Get(const char* name) { return *Sound->Find("Sound/Fx", name); }

  // Lets time pass and tells how loud the last frame was, 0.7 being a full tone.
  struct Heard {
    double Left = 0, Right = 0;
  };
  Heard Listen(double seconds = 0.05) {
    // Counts down in steps of 0.05, with some slack for rounding. With 0 seconds nothing is
    // polled, and the last frame is measured as it stands.
    for (double left = seconds; left > 0.001; left -= 0.05) Sound->Poll(0.05f);
    Heard heard;
    const auto& samples = Sound->Swallowed();
    for (std::size_t i = 0; i < samples.size(); i += 2) {
      heard.Left += samples[i] * samples[i];
      heard.Right += samples[i + 1] * samples[i + 1];
    }
    // Root of the mean square. Each side has only half of the samples, hence the factor 2; a full
    // wave gives 0.707.
    return {std::sqrt(heard.Left * 2 / samples.size()), std::sqrt(heard.Right * 2 / samples.size())};
  }

  static std::filesystem::path NewPlace() {
    // The template has to be a writable string, because mkdtemp puts the name it chose in place of
    // the six X.
    std::string place = testing::TempDir() + "audio-XXXXXX";
    return ::mkdtemp(place.data());
  }
  const std::filesystem::path Assets = NewPlace();
  std::optional<Audio> Sound;
};

TEST_F(AudioTest, PlaysAClipToItsEndOrOverAndOver) {
  Source source(*Sound);
  // Without a clip, Play does nothing.
  source.Play();
  EXPECT_FALSE(source.IsPlaying());
  source.Clip = &Get("Short");
  source.Play();
  EXPECT_TRUE(source.IsPlaying());
  EXPECT_GT(Listen().Left, 0.3);
  // The clip lasts 0.1 seconds, so it ends within this stretch.
  EXPECT_LT(Listen(0.2).Left, 0.001);
  EXPECT_FALSE(source.IsPlaying());

  source.Loop = true;
  source.Play();
  // Ten times the length of the clip has passed, and it is still heard.
  EXPECT_GT(Listen(1).Left, 0.3);
  source.Stop();
  EXPECT_FALSE(source.IsPlaying());
  EXPECT_GT(Listen().Left, 0.05);  // it fades out, or it would click
  EXPECT_LT(Listen(0.5).Left, 0.001);
}

TEST_F(AudioTest, ReadsLongClipsInTheBackgroundAndOnlyThoseThatArePlayed) {
  threads::Background background;
  Put("Sound/Fx/Torn.wav", "no sound");
  Sound.emplace(Assets, Output::Silence, &background);
  const Clip *first = Sound->FindLong("Sound/Fx", "Short"), *second = Sound->FindLong("Sound/Fx", "Long");
  Source source(*Sound);
  // The second Play replaces the first clip before anything is read.
  for (const Clip* clip : {first, second}) {
    source.Clip = clip;
    source.Play();
  }
  // While the file is still to be read the source is silent, yet it already counts as playing.
  EXPECT_LT(Listen().Left, 0.001);
  EXPECT_TRUE(source.IsPlaying());
  EXPECT_TRUE(background.Finish(10));
  EXPECT_GT(Listen(0.1).Left, 0.3);
  // Its turn was over before the reading began, so it was never loaded.
  EXPECT_EQ(first->Buffer, 0u);

  source.Clip = first;
  source.Play();
  Listen();
  // Stopped while the clip is on its way: when the reading is done, it must not start to sound
  // after all.
  source.Stop();
  EXPECT_FALSE(source.IsPlaying());
  EXPECT_TRUE(background.Finish(10));
  EXPECT_LT(Listen(0.5).Left, 0.001);

  source.Clip = Sound->FindLong("Sound/Fx", "Torn");
  source.Play();
  Listen();
  EXPECT_TRUE(background.Finish(10));
  // The damage only shows once the file is read. This Listen lets the source learn of it and stop;
  // from then on the clip counts as missing.
  Listen();
  EXPECT_FALSE(source.IsPlaying());
  EXPECT_EQ(Sound->FindLong("Sound/Fx", "Torn"), nullptr);
}

TEST_F(AudioTest, PlaysOnceBesideWhatElseASourcePlays) {
  Source source(*Sound);
  source.PlayOnce(Get("Long"));
  const double one = Listen().Left;
  source.PlayOnce(Get("Short"));
  source.Clip = &Get("Long");
  source.Play();
  EXPECT_GT(Listen().Left, one * 1.2);
  source.Stop();
  // Stop ends only the clip begun with Play. The short one is over by now, and the long PlayOnce
  // is about 0.6 seconds in.
  EXPECT_NEAR(Listen(0.5).Left, one, 0.03);  // the long one goes on
}

TEST_F(AudioTest, PlaysEachBlowALittleHigherOrLower) {
  std::set<int> turns;
  for (int i = 0; i < 5; ++i) {
    Source source(*Sound);
    source.PlayOnce(Get("Long"));
    // Half a second of 440 Hz has 220 waves, and each is counted below where the left side rises
    // through zero. The tolerance of 12 allows a shift in pitch of about 5 percent.
    Sound->Poll(0.5f);
    const auto& heard = Sound->Swallowed();
    int count = 0;
    for (std::size_t at = 2; at < heard.size(); at += 2) count += heard[at - 2] < 0 && heard[at] >= 0;
    EXPECT_NEAR(count, 220, 12);
    turns.insert(count);
    Sound->Poll(1);
  }
  // At least three of the five blows must differ in pitch.
  EXPECT_GT(turns.size(), 2u);
}

TEST_F(AudioTest, FollowsTheVolumeWhilePlaying) {
  Source source(*Sound);
  source.PlayOnce(Get("Long"));
  const double full = Listen(0.1).Left;
  source.Volume = 0.5f;
  EXPECT_NEAR(Listen(0.1).Left, full / 2, 0.02);
  source.Volume = 7;
  // A volume of 7 sounds no louder than the one the source began with.
  EXPECT_NEAR(Listen(0.1).Left, full, 0.02);
}

TEST_F(AudioTest, PausesTheMusicButNotTheClicks) {
  Source music(*Sound), clicks(*Sound);
  clicks.IgnoresPause = true;
  music.Clip = &Get("Long");
  music.Play();
  Listen(0.1);
  Sound->Pause(true);
  // Five seconds would outlast the clip of one second. It is still playing after the pause, so
  // paused time does not count.
  EXPECT_LT(Listen(5).Left, 0.001);
  // A sound begun on a paused source waits as well.
  music.PlayOnce(Get("Long"));
  EXPECT_LT(Listen().Left, 0.001);
  clicks.PlayOnce(Get("Short"));
  EXPECT_GT(Listen().Left, 0.2);
  Listen(0.2);
  Sound->Pause(false);
  EXPECT_TRUE(music.IsPlaying());
  EXPECT_GT(Listen().Left, 0.3);
  Sound->Mute(true);
  Listen();  // it fades
  // Muting also silences a source that ignores the pause.
  clicks.PlayOnce(Get("Short"));
  EXPECT_LT(Listen().Left, 0.001);
  Sound->Mute(false);
  EXPECT_GT(Listen().Left, 0.25);
}

TEST_F(AudioTest, LetsAFireRestWithTheWorldWithoutAClickWhileTheWindBlowsOn) {
  // Kept from frame to frame, so that a jump between two frames is measured like one within a
  // frame.
  float last = 0;
  // The widest step from one sample to the next is small in a tone, and large where it is cut off.
  const auto widestStep = [&](int frames) {
    float widest = 0;
    for (int frame = 0; frame < frames; ++frame) {
      Sound->Poll(1 / 60.0f);
      const auto& heard = Sound->Swallowed();
      for (std::size_t at = 0; at < heard.size(); at += 2)
        widest = std::max(widest, std::abs(heard[at] - std::exchange(last, heard[at])));
    }
    return widest;
  };
  Source fire(*Sound), wind(*Sound);
  fire.Clip = wind.Clip = &Get("Long");
  fire.Loop = wind.Loop = true;
  // The position makes the fire part of the world. The wind has none, so it can start and play
  // while the world rests.
  fire.Position = Vector3{0, 0, 1};
  fire.Play();
  // The tone begins at its full height, so without a fade the first step from silence would be far
  // wider than those within the tone.
  const float begin = widestStep(10), tone = widestStep(30);
  EXPECT_LT(begin, tone * 1.2f);
  for (const int frames : {31, 32, 33, 34}) {  // in another part of the wave each time
    Sound->LetWorldRest(true);
    EXPECT_LT(widestStep(frames), tone * 1.2f);
    // Looks at the last frame only, without letting time pass: by then the fade must be complete.
    EXPECT_LT(Listen(0).Left, 0.001);
    Sound->LetWorldRest(false);
    EXPECT_LT(widestStep(frames), tone * 1.2f);
    EXPECT_GT(Listen(0).Left, 0.3);
  }
  Sound->LetWorldRest(true);
  wind.Play();
  EXPECT_GT(Listen(1).Left, 0.3);
}

TEST_F(AudioTest, HearsWhereASoundIsAndHowFar) {
  Source source(*Sound);
  source.Clip = &Get("Long");
  source.Loop = true;
  source.Position = Vector3{10, 0, 0};
  source.Play();
  const Heard right = Listen(0.5);
  EXPECT_GT(right.Right, right.Left * 1.5);

  // The right hand now points along z, where the source is. At 5 m instead of 10 it must also be
  // louder than before.
  Sound->PlaceListener({10, 0, -5},
                       Quaternion::Euler(0, -90, 0));  // now it is 5 m ahead in z, and we look along -x
  const Heard turned = Listen(0.1);
  EXPECT_GT(turned.Right, turned.Left * 1.5);
  EXPECT_GT(turned.Right, right.Right);

  // From 50 m away nothing is left to hear.
  Sound->PlaceListener({60, 0, 0}, {});
  EXPECT_LT(Listen(0.1).Left, 0.001);
}

TEST_F(AudioTest, FindsClipsByFolderAndNameAndMissesWhatIsNotThere) {
  EXPECT_EQ(Sound->Find("Sound/Fx", "Long"), &Get("Long"));
  EXPECT_NEAR(Get("Short").Seconds, 0.1, 0.001);
  EXPECT_EQ(Sound->Find("Sound/Fx", "Missing"), nullptr);
  // This path leads to a file that exists, but a name may not lead out of its folder.
  EXPECT_EQ(Sound->Find("Sound/Fx", "../Fx/Long"), nullptr);
  EXPECT_THAT(Sound->ClipsIn("Sound/Fx"), testing::ElementsAre("Long", "Short"));
}

TEST_F(AudioTest, TakesADamagedFileForAMissingOne) {
  // Headless loses the first 40 of the 44 bytes before the samples, while Silent has a complete
  // header and not one sample.
  const std::pair<const char*, std::string> files[] = {
      {"Text", "no sound"}, {"Empty", ""}, {"Headless", Tone(0.1, 440).substr(40)}, {"Silent", Tone(0, 440)}};
  for (const auto& [name, content] : files) Put("Sound/Fx/" + std::string(name) + ".wav", content);
  Sound.reset();
  Sound.emplace(Assets, Output::Silence);
  int logged = 0;
  const auto listening = OnLog([&](const LogLine&) { ++logged; });
  for (const auto& [name, content] : files)
    for (int i = 0; i < 2; ++i) EXPECT_EQ(Sound->Find("Sound/Fx", name), nullptr) << name;
  // Each of the four files is looked up twice but reported once.
  EXPECT_EQ(logged, 4);
}

TEST_F(AudioTest, StartsWithAndWithoutASoundCard) {
  Sound.reset();
  int logged = 0;
  const auto listening = OnLog([&](const LogLine&) { ++logged; });
  Sound.emplace(Assets, Output::Speakers);
  Source source(*Sound);
  // Keeps the test quiet where there are real speakers.
  source.Volume = 0;
  source.PlayOnce(Get("Short"));
  Sound->Poll(0.05f);
  // Samples are swallowed only when no device could be opened, and that is logged once. With a
  // sound card nothing is swallowed and nothing logged.
  EXPECT_EQ(logged, Sound->Swallowed().empty() ? 0 : 1);
}

TEST_F(AudioTest, GoesOnWithAllSoundsOnAnotherDevice) {
  threads::Background background;
  Sound.emplace(Assets, Output::Silence, &background);
  const Clip &blow = Get("Short"), *music = Sound->FindLong("Sound/Fx", "Long");
  Source source(*Sound);
  source.Clip = music;
  source.Loop = true;
  source.Play();
  Listen();
  EXPECT_TRUE(background.Finish(10));
  EXPECT_GT(Listen(0.5).Left, 0.3);

  // The source is not played again after the move, so its loop has to go on by itself. The clips
  // found before the move stay usable too.
  Sound->MoveTo(Output::Silence);
  Listen();
  EXPECT_TRUE(background.Finish(10));
  EXPECT_GT(Listen(0.5).Left, 0.3);
  source.Stop();
  EXPECT_LT(Listen(0.5).Left, 0.001);
  source.PlayOnce(blow);
  EXPECT_GT(Listen().Left, 0.3);
}

TEST_F(AudioTest, SurvivesTooManySoundsAndSourcesThatOutliveIt) {
  Source source(*Sound);
  for (int i = 0; i < 400; ++i) source.PlayOnce(Get("Short"));
  // Lets the crowd of short clips end, after which there must be room for a new sound.
  Listen(0.2);
  source.PlayOnce(Get("Long"));
  EXPECT_GT(Listen().Left, 0.3);
  const Clip& clip = Get("Long");
  source.Clip = &clip;
  source.Play();
  // The source is still alive here. It must answer, stop and be destroyed without the Audio it was
  // made for.
  Sound.reset();
  EXPECT_FALSE(source.IsPlaying());
  source.Stop();
}

}  // namespace
}  // namespace engine::audio
