/*
 * Holds the state that all copies of a tween handle share, and the steps that move it. Subclasses
 * fill in what happens: Begin before the first showing, Show for a fraction, EndParts when it is
 * over. A timeline is itself a course made of courses, so sequences can hold sequences.
 */
#pragma once

#include <vector>

#include "engine/tween/Tween.h"

namespace engine::tween {

// What a Tween is a handle of.
class Tween::Course {
 public:
  virtual ~Course() = default;

  float Seconds = 0;
  tween::Ease Ease;
  bool IsForever = false;
  bool IsInWorldTime = false;
  std::function<void()> Completed;

  void BelongTo(scene::Ref<const scene::Mortal> target);
  const scene::Ref<const scene::Mortal>& Target() const { return _target; }
  // Without a target there is nothing to lose, so such a course is never orphaned.
  bool IsOrphaned() const { return _hasTarget && !_target; }
  bool HasTarget() const { return _hasTarget; }

  void Start(double now);
  bool IsPlaying() const { return _stage == Stage::Playing; }
  void StepTo(double now);
  void GoTo(float time);  // completes when it reaches its end
  void End();
  void GoBack();  // to set off again

 protected:
  virtual void Begin() = 0;
  virtual void Show(float fraction) = 0;
  virtual void ShowBeginning() { Show(0); }
  virtual void EndParts() {}
  bool HasEnded() const { return _stage == Stage::Ended; }

 private:
  enum class Stage { Described, Playing, Ended };

  Stage _stage = Stage::Described;
  bool _hasTarget = false;
  scene::Ref<const scene::Mortal> _target;
  double _start = 0;
  // Stays set through GoBack, so Begin runs once however often the course repeats.
  bool _hasBegun = false;
  // Keeps GoTo from completing twice; only GoBack clears it.
  bool _atItsEnd = false;
};

class Tween::Timeline : public Course {
 public:
  Timeline() { Ease = tween::Ease::Linear(); }
  void Insert(float at, const Tween& tween);
  float LastAppended = 0;

 protected:
  void Begin() override {}
  void Show(float fraction) override;
  void ShowBeginning() override;
  void EndParts() override;

 private:
  struct Part {
    float At = 0;
    // Shared with the inserted handle, so killing that handle ends this part alone.
    std::shared_ptr<Course> Child;
  };
  std::vector<Part> _parts;  // by their time
};

}  // namespace engine::tween
