/*
 * Subscribes to the clicks of the controls that the playables list, so that a click plays the clip
 * paired with its control.
 */
#include "core/audio/ZxAudioUiPlayables.h"

#include "engine/base/Errors.h"

namespace core::audio {

void ZxAudioUiPlayables::Initialize() {
  for (const IZxUiSoundPlayable* playable : _soundPlayables)
    for (const auto& sound : playable->UiSounds()) {
      if (!sound.Control)
        throw engine::ArgumentError(
            "Ui sound attribute can be applied only to UI.Button, UI.Toggle, sound playable: " +
            std::string(playable->TypeName()));
      // The handler keeps its own clip, as the loop variable is gone by the time of a click.
      _clicks.Add(sound.Control->PointerClicked().On([this, clip = sound.Clip] { _zxAudio.PlayUi(clip); }));
    }
}

}  // namespace core::audio
