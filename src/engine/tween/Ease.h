#pragma once

namespace engine::tween {

// How a change gathers and loses speed: fraction of the time in, fraction of the way out.
class Ease {
 public:
  static constexpr float Overshoot = 1.70158f;  // a tenth of the way too far

  // For changes that name no other: fast at first, slow at the end.
  constexpr Ease() = default;
  static constexpr Ease Linear() {
    return {[](float t, float) { return t; }};
  }
  static constexpr Ease CubicIn() {
    return {[](float t, float) { return t * t * t; }};
  }
  static constexpr Ease CubicOut() { return Mirrored(CubicIn()); }
  static constexpr Ease BackIn(float overshoot = Overshoot) {  // first takes a run-up
    return {[](float t, float s) { return t * t * ((s + 1) * t - s); }, overshoot};
  }
  static constexpr Ease BackOut(float overshoot = Overshoot) {  // swings past its end and returns
    return Mirrored(BackIn(overshoot));
  }

  constexpr float operator()(float time) const {
    return _mirrored ? 1 - _curve(1 - time, _overshoot) : _curve(time, _overshoot);
  }

 private:
  using Curve = float (*)(float time, float overshoot);

  constexpr Ease(Curve curve, float overshoot = 0) : _curve(curve), _overshoot(overshoot), _mirrored(false) {}
  static constexpr Ease Mirrored(Ease ease) {
    ease._mirrored = true;
    return ease;
  }

  Curve _curve = [](float t, float) { return t * t; };
  float _overshoot = 0;
  bool _mirrored = true;
};

}  // namespace engine::tween
