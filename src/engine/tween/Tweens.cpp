#include "engine/tween/Tweens.h"

#include "engine/base/Guard.h"
#include "engine/tween/Course.h"

namespace engine::tween {

Tween Tweens::Play(const Tween& tween) {
  tween._course->Start(tween._course->IsInWorldTime ? _clock.WorldTime() : _clock.Time());
  return _playing.emplace_back(tween);
}

void Tweens::Kill(const scene::Mortal& target, Stop stop) {
  const auto playing = _playing;  // what ends may play something new for the same target
  for (Tween tween : playing)
    if (tween._course->Target().Get() == &target) tween.Kill(stop);
}

void Tweens::Update() {
  const std::size_t before = _playing.size();  // what starts now has its first step in the next frame
  for (std::size_t i = 0; i < before; ++i) {
    const auto course = _playing[i]._course;
    if (!course->IsPlaying()) continue;
    const bool ran = RunGuarded("tween", [&] {
      if (course->IsOrphaned()) return course->End();
      course->StepTo(course->IsInWorldTime ? _clock.WorldTime() : _clock.Time());
    });
    if (!ran) RunGuarded("tween", [&] { course->End(); });
  }
  std::erase_if(_playing, [](const Tween& tween) { return !tween.IsPlaying(); });
}

}  // namespace engine::tween
