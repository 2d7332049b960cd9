#pragma once

#include <algorithm>
#include <functional>
#include <string>
#include <vector>

#include "ecs/model/GameEntity.h"
#include "engine/base/Format.h"
#include "engine/canvas/Canvas.h"
#include "engine/compose/TypeInfo.h"
#include "engine/scene/World.h"
#include "ui/framework/UiView.h"

// What a scenario can wait for. Conditions only look.
namespace scenarios {

// Says what is not yet as it should be; nothing when all is. A wait that takes too long ends with that text.
using Condition = std::function<std::string()>;

template <class T>
std::string ShortNameOf() {
  const std::string_view name = engine::compose::TypeInfoOf<T>.Name;
  return std::string(name.substr(name.rfind(':') + 1));
}

Condition SceneLoaded(engine::scene::World& world, std::string name);
Condition ObjectAppeared(engine::scene::World& world, std::string path);
Condition ObjectDisappeared(engine::scene::World& world, std::string path);
Condition ButtonAccessible(engine::scene::Object& button);
Condition LabelTextAppeared(engine::scene::World& world, std::string name, std::string text);
Condition ToggleValueAppeared(engine::scene::World& world, std::string name, bool isOn);
Condition SliderValueAppeared(engine::scene::World& world, std::string name, float value);
Condition ObjectAnimationPlaying(engine::scene::World& world, std::string name, std::string state);

// In degrees from 0 to 360, both ends included.
struct Interval {
  float Origin = 0;
  float End = 0;
};
Condition ObjectRotationZCondition(engine::scene::World& world, std::string name, Interval angles);

// An active object with such a script.
template <class T>
Condition ObjectAppeared(engine::scene::World& world) {
  return [&world] { return world.FindFirst<T>() ? "" : "ObjectAppeared(" + ShortNameOf<T>() + ")"; };
}

// Exactly one such panel is on the screen.
template <class View>
Condition UiViewActive(engine::scene::World& world) {
  return [&world]() -> std::string {
    const auto* canvas = world.FindFirst<engine::canvas::Canvas>();
    if (canvas && canvas->Owner().GetBelow<View>(engine::scene::Search::Active).size() == 1) return "";
    return "Active view(" + ShortNameOf<View>() + ")";
  };
}

// The canvas has such a panel, but does not show it. Of a kind with several panels none is shown.
template <class View>
Condition UiViewInactive(engine::scene::World& world) {
  return [&world]() -> std::string {
    const auto* canvas = world.FindFirst<engine::canvas::Canvas>();
    const auto views = canvas ? canvas->Owner().GetBelow<View>() : std::vector<View*>();
    if (!views.empty() && std::ranges::none_of(views, [](const View* view) { return view->IsShow(); }))
      return "";
    return "Inactive view(" + ShortNameOf<View>() + ")";
  };
}

// Looks at those entities of the game that pass the filter. There must be exactly so many, and each of them
// must match.
struct EntityMatchCase {
  std::string ConditionName;
  std::function<bool(const ecs::GameEntity&)> Filter;
  std::function<bool(const ecs::GameEntity&)> Match;
  int Count = 1;
};
Condition EntityMatch(engine::scene::World& world, EntityMatchCase matchCase);

// Equal but for what floats lose.
bool IsApproximately(float a, float b);

}  // namespace scenarios
