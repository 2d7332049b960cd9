#pragma once

#include "framework/Conditions.h"
#include "framework/ZxIntegrationTest.h"

namespace scenarios {

// Steps that any screen needs. Each plays frames until what it waits for is there, and fails when that takes
// too long.
class UiTest : public ZxIntegrationTest {
 protected:
  using Object = engine::scene::Object;

  engine::scene::World& World() { return Game->World(); }
  // The first such panel on the screen.
  template <class View>
  View& Find() {
    if (View* view = World().FindFirst<View>()) return *view;
    throw engine::Error("There is no " + ShortNameOf<View>());
  }

  // In seconds. Time-outs ignore the time scale; a time-out of 0 allows one frame.
  void WaitFor(const Condition& condition, float timeout = 2);
  void Wait(float gameSeconds);

  // In place of all others. The first one starts the program.
  void LoadScene(const std::string& name);

  // Whether or not it is covered by something. A button that can't be pressed now ignores it.
  void Press(Object& button);
  void Press(const std::string& buttonName);

  void AssertObjectActive(const std::string& id) { WaitFor(ObjectAppeared(World(), id)); }
  void AssertObjectInactive(const std::string& id) { WaitFor(ObjectDisappeared(World(), id)); }
  // One after the other; the first that is missing ends it.
  void AssertObjectArrayActive(const std::vector<std::string>& ids);
  void AssertObjectArrayInactive(const std::vector<std::string>& ids);
  void AssertLabel(const std::string& id, const std::string& text) {
    WaitFor(LabelTextAppeared(World(), id, text));
  }
  void AssertToggle(const std::string& id, bool isOn) { WaitFor(ToggleValueAppeared(World(), id, isOn)); }
  void AssertSlider(const std::string& id, float value) { WaitFor(SliderValueAppeared(World(), id, value)); }
  void AssertObjectEulerRotationZ(const std::string& id, Interval angles) {
    WaitFor(ObjectRotationZCondition(World(), id, angles));
  }
  template <class View>
  void AssertUiViewActive(float timeout = 2) {
    WaitFor(UiViewActive<View>(World()), timeout);
  }
  template <class View>
  void AssertUiViewInactive(float timeout = 2) {
    WaitFor(UiViewInactive<View>(World()), timeout);
  }
  void AssertEntityMatch(EntityMatchCase matchCase, float timeout = 2) {
    WaitFor(EntityMatch(World(), std::move(matchCase)), timeout);
  }
};

}  // namespace scenarios
