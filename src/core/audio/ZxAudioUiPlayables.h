#pragma once

#include "core/audio/IZxAudio.h"
#include "core/audio/IZxUiSoundPlayable.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"

namespace core::audio {

class ZxAudioUiPlayables final : public engine::compose::IInitializable {
 public:
  ZxAudioUiPlayables(std::vector<IZxUiSoundPlayable*> soundPlayables, IZxAudio& zxAudio)
      : _soundPlayables(std::move(soundPlayables)), _zxAudio(zxAudio) {}

  void Initialize() override;  // throws when a view names a control that it has not got

 private:
  const std::vector<IZxUiSoundPlayable*> _soundPlayables;
  IZxAudio& _zxAudio;
  engine::streams::Subscriptions _clicks;
};

}  // namespace core::audio
