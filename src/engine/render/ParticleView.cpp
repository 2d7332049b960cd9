/*
 * Moves the pieces of an effect in the axes of its object and shows them as instances. Play emits
 * the bursts, OnUpdate moves and ages the pieces and emits more at each emitter's rate, and Show
 * turns the living ones into scenery. Each piece points into the effect's list of kinds, so that
 * list must stay in place while pieces fly.
 */
#include "engine/render/ParticleView.h"

#include <cmath>

#include "engine/base/Maths.h"
#include "engine/render/Renderer.h"

namespace engine::render {

ParticleView::ParticleView(Renderer& renderer, const Clock& clock, ParticleViewSettings settings)
    : _renderer(renderer),
      _clock(clock),
      _kinds(renderer.Looks().GetEffect(settings.Effect)),
      _playsAtOnce(settings.PlaysAtOnce),
      _due(_kinds.size()) {}

void ParticleView::OnEnabled() {
  _renderer.Add(*this);
  if (_playsAtOnce) Play();
}

void ParticleView::OnDisabled() {
  _renderer.Remove(*this);
  _particles.clear();
  _plays = false;
}

void ParticleView::Play() {
  _plays = true;
  for (const EffectPiece& kind : _kinds)
    for (int i = 0; i < kind.How.Burst; ++i) Emit(kind);
}

void ParticleView::Emit(const EffectPiece& kind) {
  const Emitter& how = kind.How;
  const auto between = [&](Vector2 range) { return _random.Range(range.X, range.Y); };
  const auto any = [&] { return _random.Range(-1.0f, 1.0f); };
  // The tilt away from z comes first and the roll about z second, so the directions fill a cone
  // around z.
  const Quaternion way = Quaternion::Euler(0, 0, _random.Range(0.0f, 360.0f)) *
                         Quaternion::Euler(how.Spread * _random.Value(), 0, 0);
  Particle particle{&kind, Scaled(how.Around, {any(), any(), any()})};
  particle.Speed = way * Vector3{0, 0, between(how.Speed)};
  particle.SpinAxis = {any(), any(), any()};
  particle.SpinSpeed = how.Spin * any();
  // Without spin the up axis of a piece lies along its flight; with spin it starts at a random
  // turn.
  particle.Turn = how.Spin == 0 ? way * Quaternion::FromTo(Vector3::Up(), Vector3::Forward())
                                : Quaternion::AngleAxis(180 * any(), {any(), any(), any()});
  particle.Life = between(how.Life);
  _particles.push_back(particle);
}

void ParticleView::OnUpdate() {
  const float seconds = _clock.WorldDeltaTime();
  // Speeds are in the object's axes, so the world's down is turned back into them and pieces fall
  // downwards however the object is turned.
  const Vector3 down = Owner().Rotation().Inverse() * Vector3{0, -1, 0};
  for (Particle& particle : _particles) {
    const Emitter& how = particle.Kind->How;
    particle.Age += seconds;
    // The exponential makes drag independent of the frame rate: two half steps slow a piece as
    // much as one whole step.
    particle.Speed = particle.Speed * std::exp(-how.Drag * seconds) + down * (how.Gravity * seconds);
    particle.Position += particle.Speed * seconds;
  }
  std::erase_if(_particles, [](const Particle& particle) { return particle.Age >= particle.Life; });
  if (!_plays) return;
  bool goesOn = false;
  for (std::size_t i = 0; i < _kinds.size(); ++i) {
    goesOn |= _kinds[i].How.Rate > 0;
    // With 0.7 left over, a rate of 30 and a frame of 0.05 seconds, 2.2 pieces are due: two are
    // emitted and 0.2 stays.
    for (_due[i] += _kinds[i].How.Rate * seconds; _due[i] >= 1; --_due[i]) Emit(_kinds[i]);
  }
  // Bursts alone end with their last piece, while any rate above 0 plays on until Stop or
  // OnDisabled.
  _plays = goesOn || !_particles.empty();
}

void ParticleView::Show(Scenery& scenery) const {
  const Affine place = Affine::At(Owner().Position(), Owner().Rotation(), Owner().Scale());
  Instance instance;
  instance.Layer = Owner().Layer();
  for (const Particle& particle : _particles) {
    const Vector2 grow = particle.Kind->How.Grow;
    const float size = Lerp(grow.X, grow.Y, particle.Age / particle.Life);
    if (size <= 0) continue;
    const Quaternion turn =
        Quaternion::AngleAxis(particle.SpinSpeed * particle.Age, particle.SpinAxis) * particle.Turn;
    instance.Shape = &particle.Kind->Shape;
    instance.Place = place * Affine::At(particle.Position, turn, Vector3::One() * size);
    scenery.Add(instance);
  }
}

}  // namespace engine::render
