#pragma once

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/animation/Motion.h"
#include "engine/base/Clock.h"
#include "engine/base/Quaternion.h"
#include "engine/scene/Object.h"
#include "engine/streams/Subject.h"

namespace engine::scene {
class IParts;
}

namespace engine::animation {

class Motions;

struct AnimatorSettings {
  std::string Motion;
  bool IsOnScreen = false;  // goes on while the world rests
};
MARKS(AnimatorSettings, {.Of = "IsOnScreen", .MayMiss = true})
DESCRIBE(AnimatorSettings, Motion, IsOnScreen)

enum class StateChange { Entered, Hit, Left };

struct StateEvent {
  StateChange Change = StateChange::Entered;
  const std::string& Name;
  const State& Of;
};

// Moves the parts of all shapes below its object, or the objects below it, from state to state.
class Animator : public scene::Script {
 public:
  using ParameterId = int;
  static ParameterId Id(std::string_view parameter);  // make it once and keep it

  Animator(const Clock& clock, const Motion& motion, bool isOnScreen = false);
  Animator(const Clock& clock, Motions& motions, const AnimatorSettings& settings);

  void SetFlag(ParameterId id, bool up) { _numbers[id] = up; }
  void SetNumber(ParameterId id, float value) { _numbers[id] = value; }
  float Number(ParameterId id) const;
  void SetTrigger(ParameterId id);

  bool IsPlaying(std::string_view state) const { return StateName() == state || NameOnTop() == state; }
  const std::string& StateName() const;
  std::string_view NameOnTop() const;  // empty when nothing is

  // Tells when a state is entered, is left, and reaches its Hit moment. States on top of others are not told.
  // The Kind of a state is the same for all that the game treats alike.
  const streams::Subject<StateEvent>& OnState() const { return _onState; }

  void OnStart() override;
  void OnUpdate() override;
  void OnDisabled() override;

 private:
  struct Pose {
    Vector3 Move;
    Vector3 Turn;
    Vector3 Scale = Vector3::One();
  };
  struct Part {
    std::string Name;
    scene::IParts* Shape = nullptr;  // the part belongs to a shape …
    int Index = -1;
    scene::Ref<scene::Object> Object;  // … or is an object of its own
    Vector3 RestPosition;
    Quaternion RestRotation;
    Vector3 RestScale;
    Pose Now;
    Pose Before;
  };

  static Pose PoseIn(const State& state, const std::string& part, float time);

  const State& Current() const;
  bool Holds(const State& state) const;
  int Choose();
  bool PlayOnTop(ParameterId trigger);
  void Enter(int state);
  void Tell(StateChange change);
  void FindParts();
  void MoveParts();

  const Clock& _clock;
  const Motion& _motion;
  const bool _isOnScreen;
  std::unordered_map<ParameterId, float> _numbers;
  std::vector<ParameterId> _triggers;
  std::vector<Part> _parts;
  bool _knowsParts = false;
  int _state = 0;
  float _time = 0;
  float _sinceEntered = 0;
  bool _hitTold = false;
  int _onTop = -1;
  float _timeOnTop = 0;
  streams::Subject<StateEvent> _onState;
};

}  // namespace engine::animation
