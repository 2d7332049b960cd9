#pragma once

#include <string>
#include <vector>

#include "core/audio/IZxAudio.h"

namespace core::audio {

// Plays nothing, and remembers the clips that it should have played.
struct Ears : IZxAudio {
  std::vector<std::string> Heard;

  void PlayMusic() override {}
  void StopMusic() override {}
  void PauseMusic() override {}
  void UnpauseMusic() override {}
  void PlayFx(std::string_view clip) override { Heard.emplace_back(clip); }
  void PlayUi(std::string_view clip) override { Heard.emplace_back(clip); }
  void SetMusicVolume(float) override {}
  void SetFxAndUiVolume(float) override {}
};

}  // namespace core::audio
