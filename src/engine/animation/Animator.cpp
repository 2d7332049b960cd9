/*
 * Plays a Motion by choosing a state each frame, advancing its time and moving the parts to the
 * sampled pose. States are addressed by their index in the motion: 0 is rest, and a higher index
 * wins over a lower one. Flags, numbers and queued triggers steer the choice, while one further
 * state may lie on top and add its pose. Parts are looked up at the first movement, which also
 * records where objects rest.
 */
#include "engine/animation/Animator.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "engine/animation/Motions.h"
#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "engine/scene/Parts.h"

namespace engine::animation {

Animator::ParameterId Animator::Id(std::string_view parameter) {
  // The same name gives the same number in each run, without a table that all would share.
  std::uint32_t hash = 2166136261u;
  // The cast keeps bytes above 127 from being sign-extended, so the result does not depend on
  // whether char is signed.
  for (const char c : parameter) hash = (hash ^ static_cast<unsigned char>(c)) * 16777619u;
  return static_cast<ParameterId>(hash);
}

Animator::Animator(const Clock& clock, const Motion& motion, bool isOnScreen)
    : _clock(clock), _motion(motion), _isOnScreen(isOnScreen) {
  if (motion.States.empty()) throw ArgumentError("A motion needs at least one state");
}

Animator::Animator(const Clock& clock, Motions& motions, const AnimatorSettings& settings)
    : Animator(clock, motions.Get(settings.Motion), settings.IsOnScreen) {}

// A parameter that was never set reads as 0: its flag is down, and a speed multiplied by it stands
// still.
float Animator::Number(ParameterId id) const {
  const auto at = _numbers.find(id);
  return at == _numbers.end() ? 0 : at->second;
}

// Applies the pose of a state on top at once. Otherwise an enemy that comes out of the ground would be seen
// standing on it for a frame.
void Animator::SetTrigger(ParameterId id) {
  // A trigger that no state on top takes waits for the next OnUpdate, where Choose empties the
  // queue.
  if (PlayOnTop(id))
    MoveParts();
  else
    _triggers.push_back(id);
}

const State& Animator::Current() const {
  return (_motion.States.begin() + _state)->second;
}
const std::string& Animator::StateName() const {
  return (_motion.States.begin() + _state)->first;
}

std::string_view Animator::NameOnTop() const {
  return _onTop < 0 ? std::string_view() : (_motion.States.begin() + _onTop)->first;
}

// State 0 is current from construction without passing through Enter, so its entry is told here.
void Animator::OnStart() {
  Tell(StateChange::Entered);
}

// Leaves the present state, so that everything that waits for its end is told.
void Animator::OnDisabled() {
  // Listeners hear Left and then Entered for the rest state. Waiting triggers are dropped, but
  // flags and numbers keep their values.
  if (_state != 0) Enter(0);
  _triggers.clear();
  _onTop = -1;
}

void Animator::OnUpdate() {
  const int next = Choose();
  if (next >= 0) Enter(next);

  const State& state = Current();
  const float seconds = _isOnScreen ? _clock.DeltaTime() : _clock.WorldDeltaTime();
  // These two run in plain seconds, so neither Speed nor SpeedBy changes how long a blend or a
  // state on top lasts.
  _sinceEntered += seconds;
  _timeOnTop += seconds;
  if (_onTop >= 0 && _timeOnTop >= (_motion.States.begin() + _onTop)->second.Length) _onTop = -1;
  // With Speed 2 and a SpeedBy number of -0.5, a frame of 0.1 s moves the time by -0.1.
  _time += seconds * state.Speed * (state.SpeedBy.empty() ? 1 : Number(Id(state.SpeedBy)));
  // Stands before the wrap below, or a late hit could be missed: with Length 1 and Hit 0.95, a
  // step from 0.9 to 1.05 tells the hit and only then wraps to 0.05.
  if (!_hitTold && state.Hit >= 0 && _time >= state.Hit) {
    _hitTold = true;
    Tell(StateChange::Hit);
  }
  // The floor brings the time back into the loop from both sides: with Length 1, 2.3 becomes 0.3
  // and -0.2 becomes 0.8. Each wrap allows the hit to be told again.
  if (state.Loop && (_time < 0 || _time >= state.Length)) {
    _time -= state.Length * std::floor(_time / state.Length);
    _hitTold = false;
  }
  MoveParts();
}

bool Animator::Holds(const State& state) const {
  // The absolute value lets negative numbers hold too: -0.5 does, 0.005 does not.
  return !state.While.empty() && std::abs(Number(Id(state.While))) > 0.01f;
}

// The state to go to, or -1 to stay.
int Animator::Choose() {
  const auto states = _motion.States.begin();
  const int count = static_cast<int>(_motion.States.size());
  const State& current = Current();
  // A triggered state runs until its Length, or without end if it loops.
  const bool runs = !current.When.empty() && (_time < current.Length || current.Loop);

  int next = 0;
  for (int i = 1; i < count; ++i)
    if (Holds(states[i].second)) next = i;
  // A running state can give way only to a later one. With rest 0, walk 1 and attack 2, a held
  // walk leaves the attack running.
  if (runs) next = std::max(next, _state);

  bool restarts = false;
  // Taking the queue gives each trigger one chance; one that matches nothing from next onwards is
  // lost. A trigger for the present state starts it afresh.
  for (const ParameterId trigger : std::exchange(_triggers, {}))
    for (int i = next; i < count; ++i)
      if (!states[i].second.When.empty() && Id(states[i].second.When) == trigger) {
        next = i;
        restarts = true;
      }
  return next != _state || restarts ? next : -1;
}

// The first match wins, and it replaces whatever was on top. The same trigger again restarts it
// from 0.
bool Animator::PlayOnTop(ParameterId trigger) {
  const auto states = _motion.States.begin();
  for (int i = 1; i < static_cast<int>(_motion.States.size()); ++i)
    if (const State& state = states[i].second; state.OnTop && Id(state.When) == trigger) {
      _onTop = i;
      _timeOnTop = 0;
      return true;
    }
  return false;
}

// Left is told while _state still names the old state, Entered once the new one is set. Blending
// starts from the pose reached so far, so a change in the middle of a blend does not jump.
void Animator::Enter(int state) {
  Tell(StateChange::Left);
  _state = state;
  _time = _sinceEntered = 0;
  _hitTold = false;
  for (Part& part : _parts) part.Before = part.Now;
  Tell(StateChange::Entered);
}

void Animator::Tell(StateChange change) {
  _onState.Fire({change, StateName(), Current()});
}

void Animator::FindParts() {
  // Set before the search, so that one that throws is not repeated each frame.
  _knowsParts = true;
  std::set<std::string_view> known;
  const auto shapes = Owner().GetBelow<scene::IParts>();
  for (const auto& [name, state] : _motion.States)
    for (const auto& [partName, motion] : state.Parts) {
      // A part that several states move is looked up once.
      if (!known.insert(partName).second) continue;
      for (scene::IParts* shape : shapes)
        if (const int index = shape->FindPart(partName); index >= 0)
          _parts.push_back({.Name = partName, .Shape = shape, .Index = index});
      // The last entry bears this name only if a shape has just supplied it; then no object is
      // sought.
      if (!_parts.empty() && _parts.back().Name == partName) continue;
      scene::Object* object = Owner().Name() == partName ? &Owner() : Owner().Find(partName);
      if (!object)
        throw Error("Nothing below " + Owner().Name() + " is called " + partName +
                    ", which an animation moves");
      _parts.push_back({.Name = partName,
                        .Object = object,
                        .RestPosition = object->LocalPosition(),
                        .RestRotation = object->LocalRotation(),
                        .RestScale = object->LocalScale()});
    }
}

// A part that the state does not mention gets the rest pose, and so blends back to it.
Animator::Pose Animator::PoseIn(const State& state, const std::string& part, float time) {
  const PartMotion* motion = state.Parts.Find(part);
  if (!motion) return {};
  return {Sample(motion->Move, time, {}), Sample(motion->Turn, time, {}),
          Sample(motion->Scale, time, Vector3::One())};
}

void Animator::MoveParts() {
  if (!_knowsParts) FindParts();
  const State& state = Current();
  // A Blend of 0 takes the new pose at once and avoids the division. With Blend 0.2, 0.05 s after
  // entering gives 0.25.
  const float blend = state.Blend > 0 ? Clamp01(_sinceEntered / state.Blend) : 1;
  for (Part& part : _parts) {
    const Pose pose = PoseIn(state, part.Name, _time);
    part.Now = {Lerp(part.Before.Move, pose.Move, blend), Lerp(part.Before.Turn, pose.Turn, blend),
                Lerp(part.Before.Scale, pose.Scale, blend)};
    // The state on top changes this copy only, so part.Now stays free of it and later blends do
    // not start from it.
    Pose shown = part.Now;
    if (_onTop >= 0) {
      const Pose more = PoseIn((_motion.States.begin() + _onTop)->second, part.Name, _timeOnTop);
      shown = {shown.Move + more.Move, shown.Turn + more.Turn, Scaled(shown.Scale, more.Scale)};
    }
    const Quaternion turn = Quaternion::Euler(shown.Turn);
    if (part.Shape) {
      part.Shape->MovePart(part.Index, shown.Move, turn, shown.Scale);
    } else if (part.Object) {
      // Reckoned from the rest values each time, so offsets do not pile up over the frames.
      part.Object->SetLocalPosition(part.RestPosition + shown.Move);
      part.Object->SetLocalRotation(part.RestRotation * turn);
      part.Object->SetLocalScale(Scaled(part.RestScale, shown.Scale));
    }
  }
}

}  // namespace engine::animation
