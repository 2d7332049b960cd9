/*
 * Feeds touches and keys into the input and checks which elements are told of which gestures, and
 * in what order. Steps wait in the input until Frame lets Pointers work through them; it finds
 * what lies under the finger and tells that element or a parent that listens. The listeners write
 * into one shared list, which a test takes, and thereby empties, before it goes on to its next
 * part.
 */
#include "CanvasFixture.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Shortcut.h"
#include "engine/streams/Subscriptions.h"

namespace engine::canvas {
namespace {

using input::PointerStep;
using testing::ElementsAre;

struct PointersTest : CanvasFixture {
  std::vector<std::string> Told;
  PointerEvent Last;
  streams::Subscriptions Listening;

  // The object is captured by reference and asked for its name when the event arrives, so it must
  // be alive at that moment. The gesture is copied because the loop moves on.
  void Listen(scene::Object& object, std::initializer_list<Gesture> gestures) {
    for (const Gesture gesture : gestures)
      Listening.Add(
          PointerTarget::Of(object).On(gesture, [this, gesture, &object](const PointerEvent& event) {
            Told.push_back(object.Name() + " " + std::string(NameOf(gesture)));
            Last = event;
          }));
  }
  void ListenToAll(scene::Object& object) {
    Listen(object, {Gesture::Down, Gesture::Up, Gesture::Click, Gesture::BeginDrag, Gesture::Drag,
                    Gesture::EndDrag, Gesture::Drop});
  }
  // Hands over the list and leaves an empty one, so that the next look shows only what is new.
  std::vector<std::string> Take() { return std::exchange(Told, {}); }
};

TEST_F(PointersTest, AnItemIsDrawnIntoAnotherSlot) {
  ListenToAll(Box("bag", {100, 100}, {-200, 0}));
  ListenToAll(Box("chest", {100, 100}, {200, 0}));
  Touch(PointerStep::Down, {-200, 0});
  Touch(PointerStep::Move, {-195, 0});
  Frame();
  // Five units are too little for a drag, so nothing but the press is told.
  EXPECT_THAT(Take(), ElementsAre("bag Down"));  // a thumb trembles
  Touch(PointerStep::Move, {-150, 0});
  Touch(PointerStep::Move, {200, 10});
  Frame();
  // Two moves within one frame become a single Drag that ends at the last position.
  EXPECT_THAT(Take(), ElementsAre("bag BeginDrag", "bag Drag"));
  // Counted from the press at -200 to 200. The five units that did not yet count as a drag are
  // made up for here.
  EXPECT_EQ(Last.Delta, Vector2(400, 10));
  // Events speak in pixels of the screen: 960 - 200 = 760.
  EXPECT_EQ(Last.PressPosition, Vector2(760, 540));
  EXPECT_EQ(Last.HitPosition, Vector2(1160, 550));
  EXPECT_EQ(Last.Under->Name(), "chest");
  Frame();
  // A finger that rests sends no further Drag.
  EXPECT_THAT(Take(), ElementsAre());
  Touch(PointerStep::Up, {200, 10});
  Frame();
  // The target hears of the drop before the source hears that its drag has ended.
  EXPECT_THAT(Take(), ElementsAre("bag Up", "chest Drop", "bag EndDrag"));

  Touch(PointerStep::Down, {-200, 0});
  Touch(PointerStep::Move, {200, 10});
  Frame();
  Take();
  Touch(PointerStep::Lost, {});  // the player has gone to another window
  Frame();
  // A lost pointer drops nothing, but the bag still gets Up and EndDrag and so can put back what
  // it has changed.
  EXPECT_THAT(Take(), ElementsAre("bag Up", "bag EndDrag"));
}

TEST_F(PointersTest, PressesOfOneFrameStaySeveral) {
  ListenToAll(Box("button", {100, 100}));
  for (int i = 0; i < 2; ++i) {
    Touch(PointerStep::Down, {0, 0});
    // Three units still count as holding still, so both taps end in a click. Unlike moves, presses
    // are not merged within a frame.
    Touch(PointerStep::Up, {3, 0});
  }
  Frame();
  EXPECT_THAT(Take(), ElementsAre("button Down", "button Up", "button Click", "button Down", "button Up",
                                  "button Click"));
}

TEST_F(PointersTest, StickAndPadMoveTogether) {
  Listen(Box("stick", {200, 200}, {-500, 0}), {Gesture::Drag});
  Listen(Box("pad", {200, 200}, {500, 0}), {Gesture::Drag});
  Touch(PointerStep::Down, {-500, 0}, 0);
  Touch(PointerStep::Down, {500, 0}, 1);
  Touch(PointerStep::Move, {-500, 50}, 0);
  Touch(PointerStep::Move, {550, 0}, 1);
  // The stick's second move comes after one of the pad, and is still merged with its first: moves
  // are gathered for each pointer by itself.
  Touch(PointerStep::Move, {-500, 80}, 0);
  Frame();
  EXPECT_THAT(Take(), ElementsAre("stick Drag", "pad Drag"));
}

TEST_F(PointersTest, GesturesGoToTheNearestElementThatTakesThem) {
  scene::Object& list = Box("list", {400, 400});
  scene::Object& button = Box("button", {100, 100}, {}, &list);
  Box("icon", {50, 50}, {}, &button);
  // The icon on top listens to nothing, and the button does not ask for drags, so gestures have to
  // climb to the parent that wants them.
  Listen(list, {Gesture::Drag, Gesture::Click});
  Listen(button, {Gesture::Down, Gesture::Up, Gesture::Click});
  Click({0, 0});
  EXPECT_THAT(Take(), ElementsAre("button Down", "button Up", "button Click"));
  // 150 is outside the button, which ends at 50, but inside the list, which ends at 200.
  Click({150, 0});
  EXPECT_THAT(Take(), ElementsAre("list Click"));

  Touch(PointerStep::Down, {0, 0});
  Touch(PointerStep::Move, {0, 30});
  Frame();
  Touch(PointerStep::Up, {0, 30});
  Frame();
  // As soon as the list takes over the drag the button is released, before the list hears of it.
  // The later lifting of the finger clicks neither.
  EXPECT_THAT(Take(),
              ElementsAre("button Down", "button Up", "list Drag"));  // the list was drawn, nothing clicked
}

TEST_F(PointersTest, AClickEndsWhereItBegan) {
  ListenToAll(Box("left", {100, 100}, {-60, 0}));
  Listen(Box("right", {100, 100}, {60, 0}), {Gesture::Click});
  Touch(PointerStep::Down, {60, 0});
  Touch(PointerStep::Up, {-60, 0});
  Frame();
  // The left element hears nothing at all, not even Up, because the press did not begin on it. The
  // right one gets no click because the finger left it.
  EXPECT_THAT(Take(), ElementsAre());
  Touch(PointerStep::Down, {-60, 0});
  Touch(PointerStep::Lost, {});
  Frame();
  // Losing the pointer ends the press without a click, even though it never moved away.
  EXPECT_THAT(Take(), ElementsAre("left Down", "left Up"));
}

TEST_F(PointersTest, WhatLiesOnTopOrIsHiddenDecides) {
  ListenToAll(Box("low", {100, 100}));
  scene::Object& high = Box("high", {100, 100});
  Listen(high, {Gesture::Click});
  // The low element also tells of Down and Up, so the last entry is the one that shows who was
  // clicked.
  const auto clicked = [&] {
    Click({0, 0});
    return Take().back();
  };
  EXPECT_EQ(clicked(), "high Click");
  // Later siblings lie on top, so the first place puts it behind the low one.
  high.SetSiblingIndex(0);
  EXPECT_EQ(clicked(), "low Click");
  high.MoveToFront();
  auto& group = high.Add<Group>();
  group.BlocksTouches = false;
  EXPECT_EQ(clicked(), "low Click");
  group.BlocksTouches = true;
  // An element that cannot be seen lets touches through, even if its group blocks them. An alpha
  // of 0.1 is enough to be met again.
  group.Alpha = 0;
  EXPECT_EQ(clicked(), "low Click");
  group.Alpha = 0.1f;
  EXPECT_EQ(clicked(), "high Click");
  high.SetActive(false);
  EXPECT_EQ(clicked(), "low Click");
}

TEST_F(PointersTest, ATurnedElementIsTouchedWhereItIsSeen) {
  scene::Object& hand = Box("hand", {200, 20});
  Listen(hand, {Gesture::Click});
  // Turned upright, the hand covers 10 units to each side and 100 up and down. So {90, 0} now
  // misses it and {0, 90} meets it.
  hand.SetLocalRotation(Quaternion::Euler(0, 0, 90));
  Click({90, 0});
  EXPECT_THAT(Take(), ElementsAre());
  Click({0, 90});
  EXPECT_THAT(Take(), ElementsAre("hand Click"));
}

TEST_F(PointersTest, AGameMayLetTouchesThroughToChosenElementsOnly) {
  // Lets the usual search fill the list first and then strikes out whatever has another name. An
  // element underneath can thus be met through those above it.
  struct Chooser : RayCaster {
    void Cast(Vector2 position, std::vector<Hit>& hits) const override {
      RayCaster::Cast(position, hits);
      std::erase_if(hits, [&](const Hit& hit) { return hit.Object->Name() != Chosen; });
    }
    std::string Chosen;
  };
  // The fixture's own caster has to go, or it would go on finding the elements that the chooser
  // leaves out.
  Root.Remove(*Root.Get<RayCaster>());
  auto& chooser = Root.Add<Chooser>();
  Listen(Box("low", {100, 100}), {Gesture::Click});
  Listen(Box("high", {100, 100}), {Gesture::Click});
  Click({0, 0});
  EXPECT_THAT(Take(), ElementsAre());
  chooser.Chosen = "low";
  Click({0, 0});
  EXPECT_THAT(Take(), ElementsAre("low Click"));
}

TEST_F(PointersTest, EventsByProgramReachThatVeryObjectOnly) {
  scene::Object& panel = Box("panel", {100, 100});
  scene::Object& icon = Box("icon", {50, 50}, {}, &panel);
  ListenToAll(panel);
  PointerTarget::Send(icon, Gesture::Click);
  PointerTarget::Tap(panel);
  // Send does not climb to the parent, so the icon's click is told to nobody. Tap gives the panel
  // Down and Up, but no Click.
  EXPECT_THAT(Take(), ElementsAre("panel Down", "panel Up"));
}

TEST_F(PointersTest, AnElementMayGoWhileItIsPressed) {
  scene::Object& slot = Box("slot", {100, 100});
  ListenToAll(slot);
  // This listener is added after the one that logs, and the Drag is still noted. Once the slot is
  // destroyed it gets neither Up nor EndDrag, and lifting the finger later must do no harm.
  Listening.Add(PointerTarget::Of(slot).On(Gesture::Drag, [&](const PointerEvent&) { slot.Destroy(); }));
  Touch(PointerStep::Down, {0, 0});
  Touch(PointerStep::Move, {30, 0});
  Frame();
  Touch(PointerStep::Up, {30, 0});
  Frame();
  EXPECT_THAT(Take(), ElementsAre("slot Down", "slot BeginDrag", "slot Drag"));
}

TEST_F(PointersTest, AKeyPressesWhereAFingerCould) {
  scene::Object& button = Box("button", {100, 100}, {300, 0});
  Box("icon", {50, 50}, {}, &button);
  button.Add<Shortcut>(Pointers).Key = input::Key::E;
  ListenToAll(button);
  Input.Press(input::Key::E);
  Frame();
  // With a key the click comes at the press, not at the release as with a finger. The icon in the
  // middle does not hinder it, since it belongs to the button.
  EXPECT_THAT(Take(), ElementsAre("button Down", "button Click"));
  Input.Release(input::Key::E);
  Frame();
  EXPECT_THAT(Take(), ElementsAre("button Up"));
  // Both presses fall into one frame, and neither may be lost.
  for (int i = 0; i < 2; ++i) {
    Input.Press(input::Key::E);
    Input.Release(input::Key::E);
  }
  Frame();
  EXPECT_THAT(Take(), ElementsAre("button Down", "button Click", "button Up", "button Down", "button Click",
                                  "button Up"));
  scene::Object& newer = Box("newer", {100, 100}, {-300, 0});
  newer.Add<Shortcut>(Pointers).Key = input::Key::E;
  ListenToAll(newer);
  Input.Press(input::Key::E);
  Frame();
  // When two elements share a key, the one added last gets it, and the older one hears nothing.
  EXPECT_THAT(Take(), ElementsAre("newer Down", "newer Click"));
  Input.Release(input::Key::E);
  Frame();
  Take();

  // Covers the whole screen and lies on top. A finger could reach neither button now, so the key
  // does not either.
  Box("alert", {1920, 1080});
  Input.Press(input::Key::E);
  Frame();
  EXPECT_THAT(Take(), ElementsAre());
}

}  // namespace
}  // namespace engine::canvas
