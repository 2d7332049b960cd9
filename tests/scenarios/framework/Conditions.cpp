/*
 * Builds the checks that a scenario can repeat until they hold. A factory looks at nothing itself:
 * it returns a closure that copies the names and values it was given and looks up the current
 * state at each call, so objects may come and go in between. Closures that take the world keep a
 * reference to it, so the world has to outlive them. FindElement serves the label, toggle and
 * slider checks, while EntityMatch goes past the scene to the entities of the running game.
 */
#include "framework/Conditions.h"

#include <cmath>
#include <limits>

#include "app/SceneContext.h"
#include "ecs/model/GameContext.h"
#include "engine/animation/Animator.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/Toggle.h"

namespace scenarios {

using engine::Format;
using engine::scene::Object;
using engine::scene::World;

namespace {

// The script of an element with that name. `problem` tells why there is none.
template <class Script>
const Script* FindElement(World& world, const std::string& name, const char* kind, const char* script,
                          std::string& problem) {
  // `problem` is written only when the result is null. A caller can therefore start with an empty
  // text, compare values if it gets a script, and return the text either way.
  const Object* object = world.Find(name);
  const Script* found = object ? object->Get<Script>() : nullptr;
  if (!object)
    problem = Format("{0} object {1} does not exist", kind, name);
  else if (!found)
    problem = Format("{0} object {1} has no {2} attached", kind, name, script);
  return found;
}

template <class Value>
std::string Difference(const char* kind, const std::string& name, const Value& expected,
                       const Value& actual) {
  return Format("{0} {1}\n value expected: {2},\n actual: {3}", kind, name, expected, actual);
}

}  // namespace

bool IsApproximately(float a, float b) {
  const float larger = std::max(std::abs(a), std::abs(b));
  // The tolerance grows with the values: near 100 it is about 0.0001, so 100 and 100.00005 are
  // equal but 100 and 100.001 are not. The tiny floor is for zero: the comparison is strict, so
  // without it 0 would not equal 0.
  return std::abs(a - b) < std::max(0.000001f * larger, 8 * std::numeric_limits<float>::denorm_min());
}

Condition SceneLoaded(World& world, std::string name) {
  return [&world, name]() -> std::string {
    return world.ActiveScene().Name() == name ? "" : "SceneLoaded '" + name + "'";
  };
}

Condition ObjectAppeared(World& world, std::string path) {
  return [&world, path] { return world.Find(path) ? "" : "ObjectAppeared(" + path + ")"; };
}

// An object that never existed passes too. A scenario that means "it was there and went" has to
// see it appear first.
Condition ObjectDisappeared(World& world, std::string path) {
  return [&world, path] { return world.Find(path) ? "ObjectDisappeared(" + path + ")" : ""; };
}

Condition ButtonAccessible(Object& button) {
  // The button may be destroyed between two calls, hence the Ref. The name is copied now so that
  // the message can still give it afterwards.
  return [button = engine::scene::Ref(button), name = button.Name()]() -> std::string {
    if (!button) return "Button " + name + " not found";
    return button->Get<engine::canvas::Control>() ? "" : name + " does not have a Button component attached";
  };
}

Condition LabelTextAppeared(World& world, std::string name, std::string text) {
  return [&world, name, text] {
    std::string problem;
    const auto* label = FindElement<engine::canvas::TextView>(world, name, "Label", "Text", problem);
    if (label && label->Text() != text)
      problem = Format("Label {0}\n text expected: {1},\n actual: {2}", name, text, label->Text());
    return problem;
  };
}

Condition ToggleValueAppeared(World& world, std::string name, bool isOn) {
  return [&world, name, isOn] {
    std::string problem;
    const auto* toggle = FindElement<engine::canvas::Toggle>(world, name, "Toggle", "Toggle", problem);
    // A bool that differs from isOn can only be its opposite, so !isOn is the actual value.
    if (toggle && toggle->IsOn.Value() != isOn) problem = Difference("Toggle", name, isOn, !isOn);
    return problem;
  };
}

Condition SliderValueAppeared(World& world, std::string name, float value) {
  return [&world, name, value] {
    std::string problem;
    const auto* slider = FindElement<engine::canvas::Slider>(world, name, "Slider", "Slider", problem);
    if (slider && !IsApproximately(slider->Value().Value(), value))
      problem = Difference("Slider", name, value, slider->Value().Value());
    return problem;
  };
}

Condition ObjectAnimationPlaying(World& world, std::string name, std::string state) {
  return [&world, name, state]() -> std::string {
    const Object* object = world.Find(name);
    const auto* animator = object ? object->Get<engine::animation::Animator>() : nullptr;
    // A missing object or animator counts as not playing yet and gives the same text as a wrong
    // state.
    return animator && animator->IsPlaying(state) ? "" : "ObjectAnimationPlaying '" + state + "'";
  };
}

Condition ObjectRotationZCondition(World& world, std::string name, Interval angles) {
  return [&world, name, angles]() -> std::string {
    const Object* object = world.Find(name);
    if (!object) return "Object " + name + " does not exist";
    const float z = object->Rotation().EulerAngles().Z;
    // The tolerance applies to both ends: for 10 to 20, a z of 20.00001 still passes. Origin must
    // not exceed End, because for 350 to 10 no angle lies between and just the ends would pass.
    if ((angles.Origin <= z && z <= angles.End) || IsApproximately(z, angles.Origin) ||
        IsApproximately(z, angles.End))
      return "";
    return Format("Object {0}\n z expected inside: Origin: {1}, End: {2},\n actual: {3}", name, angles.Origin,
                  angles.End, z);
  };
}

Condition EntityMatch(World& world, EntityMatchCase matchCase) {
  return [&world, matchCase]() -> std::string {
    const auto because = [&](const std::string& why) {
      return Format("EntityMatch({0} : {1})", matchCase.ConditionName, why);
    };
    // Checked before the lookup below, which needs the SceneContext and its services. Until the
    // game has taken over from the splash screen, the condition simply isn't met.
    if (world.FindScene("Splash") || !world.FindScene("Game")) return because("The game is not loaded");

    int count = 0;
    bool isMatch = true;
    for (ecs::GameEntity& entity :
         world.FindFirst<app::SceneContext>()->Services().Get<ecs::GameContext>().GetEntities()) {
      if (!matchCase.Filter(entity)) continue;
      ++count;
      // An empty Match accepts each entity and is not called, as calling an empty std::function
      // throws. The loop goes on after a mismatch because the count has to be complete.
      isMatch &= !matchCase.Match || matchCase.Match(entity);
    }
    // The count comes first: with no entity found isMatch is still true, so only the count can
    // tell. A Count of 0 asks that no entity passes the filter.
    if (count != matchCase.Count) return because(Format("Unexpected count case, actual count: {0}", count));
    return isMatch ? "" : because("Unexpected entity match case");
  };
}

}  // namespace scenarios
