/*
 * Binds the sound of a scene and, separately, the clicks of its buttons.
 */
#include "app/Installers.h"

#include "core/audio/ZxAudioManager.h"
#include "core/audio/ZxAudioUiPlayables.h"

namespace app {

using namespace core::audio;
using namespace engine::compose;

void InstallAudio(Container& scene) {
  // Only ZxAudio may ask for the sources; everything else goes through ZxAudio or one of its
  // interfaces.
  scene.Single<ZxAudioSources>().OnlyFor<ZxAudio>();
  scene.Single<ZxAudio>()
      .As<ZxAudio, IZxAudio, IZxAudioSettings, IInitializable, ITickable, IDisposable>()
      .Eager();
  scene.Single<ZxAudioManager>().As<ZxAudioManager, IInitializable>().Eager();
}

void InstallClicks(Container& scene) {
  scene.Single<ZxAudioUiPlayables>().As<IInitializable>().Eager();
}

}  // namespace app
