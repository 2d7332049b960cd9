#pragma once

#include <string>
#include <vector>

#include "engine/base/Quaternion.h"
#include "engine/base/Random.h"
#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"
#include "engine/render/IVisible.h"
#include "engine/scene/Object.h"

namespace engine {
class Clock;
}

namespace engine::render {

class Renderer;
struct EffectPiece;

struct ParticleViewSettings {
  std::string Effect;
  bool PlaysAtOnce = false;  // each time its object becomes active
};
MARKS(ParticleViewSettings, {.Of = "PlaysAtOnce", .MayMiss = true})
DESCRIBE(ParticleViewSettings, Effect, PlaysAtOnce)

// Plays an effect: splinters, dust or sparks.
class ParticleView : public scene::Script, public IVisible {
 public:
  ParticleView(Renderer& renderer, const Clock& clock, ParticleViewSettings settings);

  void Play();
  void Stop() { _plays = false; }  // pieces that are flying go on to their end
  bool IsPlaying() const { return _plays; }
  bool IsSeen() const { return !_particles.empty(); }

  void Show(Scenery& scenery) const override;
  void OnUpdate() override;
  void OnEnabled() override;
  void OnDisabled() override;

 private:
  struct Particle {
    const EffectPiece* Kind;
    Vector3 Position;  // in the object's own axes, so that the effect travels with it
    Vector3 Speed;
    Quaternion Turn;
    Vector3 SpinAxis;
    float SpinSpeed;
    float Age = 0;
    float Life;
  };

  void Emit(const EffectPiece& kind);

  Renderer& _renderer;
  const Clock& _clock;
  const std::vector<EffectPiece>& _kinds;
  const bool _playsAtOnce;
  bool _plays = false;
  std::vector<float> _due;  // for each emitter, the fraction of a piece left over from the last frame
  std::vector<Particle> _particles;
  Random _random;
};

}  // namespace engine::render
