/*
 * Tests how named elements of a window are found by a "Window.Element" path, and how a filter
 * decides which objects take touches. The mapper learns its elements from the SignalActiveWindow
 * that a test fires with PanelWindow, which passes on the elements of the Panel view. The filter
 * tests instead build touchable boxes on the canvas, press them and note whose click arrives.
 */
#include "engine/canvas/Button.h"
#include "ui/UiFixture.h"
#include "ui/framework/FilteringUiRayCaster.h"
#include "ui/framework/UiElementView.h"
#include "ui/framework/UiMapperManager.h"
#include "ui/framework/UiView.h"

namespace ui {
namespace {

struct Glow : UiElementView {
  explicit Glow(std::string name) : _name(std::move(name)) {}
  std::string Name() const override { return _name; }
  void Highlight() override { IsLit = true; }
  void Reset() override { IsLit = false; }
  bool IsLit = false;

 private:
  std::string _name;
};

// Shows one panel, without a controller.
struct PanelWindow : IWindow {
  PanelWindow(std::string name, UiView& panel) : _name(std::move(name)), _panel(panel) {}
  std::string Name() const override { return _name; }
  void SetState(UiWindowState) override {}
  void Back() override {}
  std::vector<IUiElement*> GetUiElements() override { return _panel.GetUiElements(); }
  bool Has(const IUiController&) const override { return false; }

 private:
  std::string _name;
  UiView& _panel;
};

struct ElementsTest : UiFixture {
  // The body runs after the members are built, so Mapper and Signals are ready, and the mapper is
  // initialised before a test fires its first signal.
  ElementsTest() { Mapper.Initialize(); }

  // An element that takes touches.
  engine::scene::Object& Box(std::string name, engine::Vector2 at, engine::scene::Object& parent) {
    // The picture with Touch set gives the press something to hit, and the Button turns that press
    // into a click. Boxes are 100 wide, so those placed 300 apart do not overlap.
    engine::scene::Object& box = World.Create(name, &parent);
    auto& rectangle = box.Add<engine::canvas::Rectangle>();
    rectangle.Size = {100, 100};
    rectangle.SetAnchoredPosition(at);
    box.Add<engine::canvas::ImageView>().Touch = true;
    box.Add<engine::canvas::Button>();
    return box;
  }

  UiView& Panel = World.Create("HudView", &Canvas).Add<UiView>();
  PanelWindow Gameplay{"Gameplay", Panel};
  UiMapperManager Mapper{Signals};
};

TEST_F(ElementsTest, APathHasAWindowAndAnElement) {
  // Empty parts between dots are dropped: "Gameplay..Button" splits into "Gameplay", "" and
  // "Button", which leaves the two names that are needed.
  for (const char* good : {"Gameplay.Button", "Gameplay..Button", ".Gameplay.Button."}) {
    const Path path(good);
    EXPECT_EQ(path.Window + " " + path.Element, "Gameplay Button") << good;
  }
  // Exactly two names must be left after empty parts are dropped: ".Button" leaves one and
  // "Gameplay.Button.Extra" three. The loop variable is a std::string so that it can be appended
  // to the literal in the expected message.
  for (const std::string bad : {"Gameplay", "Gameplay.Button.Extra", ".Button", "", "."}) {
    try {
      Path{bad};
      ADD_FAILURE() << bad;
    } catch (const engine::Error& error) {
      EXPECT_EQ(error.what(), "[Path] Path to element not correct: " + bad);
    }
  }
}

TEST_F(ElementsTest, ElementsOfTheActiveWindowAreFoundByTheirPath) {
  auto& button = World.Create("Jump", &Panel.Owner()).Add<Glow>("Button");
  auto& hidden = World.Create("Craft", &Panel.Owner()).Add<Glow>("Hidden");
  hidden.Owner().SetActive(false);
  // No window has become active yet, so even a right path finds nothing, and the answer is empty
  // instead of an exception.
  EXPECT_FALSE(Mapper.FindElement("Gameplay.Button"));

  Signals.Fire(signals::SignalActiveWindow{&Gameplay});
  // Switched on only after the signal. The lookup below still misses it, which shows that the
  // elements are gathered when the window becomes active and not at each lookup.
  hidden.Owner().SetActive(true);
  EXPECT_EQ(Mapper.FindElement("Gameplay.Button"), &button);
  EXPECT_EQ(Mapper.GetElementId("Gameplay.Button"), button.Owner().Id());
  Mapper.Highlight("Gameplay.Button");
  EXPECT_TRUE(button.IsLit);
  Mapper.Reset("Gameplay.Button");
  EXPECT_FALSE(button.IsLit);
  EXPECT_FALSE(Mapper.FindElement("Gameplay.Hidden"));
  EXPECT_FALSE(Mapper.FindElement("Equipment.Button"));
  // FindElement answers an unknown path with nothing, while Highlight throws, so a caller that is
  // unsure has to look first.
  EXPECT_THROW(Mapper.Highlight("Equipment.Button"), engine::Error);

  // The mapper received this element with the signal, yet it must not hand out a pointer to it
  // once its object is destroyed.
  button.Owner().Destroy();
  EXPECT_FALSE(Mapper.FindElement("Gameplay.Button"));
}

TEST_F(ElementsTest, TwoElementsOfOneNameAreRefused) {
  World.Create("Left", &Panel.Owner()).Add<Glow>("Button");
  World.Create("Right", &Panel.Owner()).Add<Glow>("Button");
  // The clash is reported when the window becomes active, before a path is looked up.
  EXPECT_THROW(Signals.Fire(signals::SignalActiveWindow{&Gameplay}), engine::Error);
}

TEST_F(ElementsTest, TheFilterLetsTouchesThroughToChosenObjects) {
  auto& filter = Scene.Get<IUiFilter>();
  std::map<std::string, int> ids;
  std::string pressed;
  std::vector<engine::Subscription> clicks;
  // A std::map is walked in key order, so the presses go Left, Middle, Right and the expected
  // strings have a fixed order.
  const std::map<std::string, float> places = {{"Left", -300.0f}, {"Middle", 0.0f}, {"Right", 300.0f}};
  for (const auto& [name, x] : places) {
    engine::scene::Object& box = Box(name, {x, 0}, Canvas);
    ids[name] = box.Id();
    // The subscriptions are kept in the vector so that they last for the whole test. The name is
    // copied into the lambda, as a structured binding is awkward to capture directly.
    clicks.push_back(
        box.Get<engine::canvas::Button>()->Clicked().On([&pressed, n = name] { pressed += n + " "; }));
  }
  const auto& left = *Canvas.Find("Left");
  left.Get<engine::canvas::Button>()->RefusingColor = engine::Color{1, 0, 0, 1};
  // A frame has to pass before the look is read. Instead holds a value while the refusing colour
  // replaces the picture's own.
  const auto looksDead = [&] {
    Frame();
    return left.Get<engine::canvas::ImageView>()->Instead.has_value();
  };
  const auto pressAll = [&] {
    pressed.clear();
    for (const auto& [name, x] : places) Press(name);
    return pressed;
  };
  EXPECT_EQ(pressAll(), "Left Middle Right ");
  filter.SetFilter({ids["Left"]});
  EXPECT_EQ(pressAll(), "Left ");
  EXPECT_FALSE(looksDead());
  // A second SetFilter adds to the first: Left stays allowed and Right joins it, while Middle is
  // still refused.
  filter.SetFilter({ids["Right"]});
  EXPECT_EQ(pressAll(), "Left Right ");
  filter.BlockAll(true);
  EXPECT_EQ(pressAll(), "");
  EXPECT_TRUE(looksDead());
  // Dropping the filter does not lift the block, so nothing can be pressed yet. Once the block is
  // lifted all three answer, because the list of allowed objects is gone too.
  filter.DropFilter();
  EXPECT_EQ(pressAll(), "");
  filter.BlockAll(false);
  EXPECT_EQ(pressAll(), "Left Middle Right ");
}

// An object that is not in the filter does not block the touches of a listed one below it.
TEST_F(ElementsTest, TheFilterReachesThroughWhatLiesAbove) {
  // Both boxes have the same size and place, and the later child lies on top, so without a filter
  // the press at Below lands on Veil.
  engine::scene::Object& below = Box("Below", {}, Canvas);
  Box("Veil", {}, Canvas);
  int clicks = 0;
  const auto click = below.Get<engine::canvas::Button>()->Clicked().On([&] { ++clicks; });
  Press("Below");
  EXPECT_EQ(clicks, 0);
  Scene.Get<IUiFilter>().SetFilter({below.Id()});
  Press("Below");
  EXPECT_EQ(clicks, 1);
}

}  // namespace
}  // namespace ui
