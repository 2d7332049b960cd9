/*
 * Checks where elements end up on the canvas: scaled to the screen, hung from anchors, stacked,
 * set in a grid, fitted to their content or scrolled. Tests set sizes and rules, run a frame and
 * then read the areas, because the layout is brought up to date by the frame. Positions count from
 * the middle of the canvas with Y upwards, and an area is given by its lower left corner.
 */
#include <set>

#include "CanvasFixture.h"
#include "engine/canvas/ScrollArea.h"
#include "engine/canvas/Stack.h"
#include "engine/canvas/TextView.h"

namespace engine::canvas {
namespace {

using LayoutTest = CanvasFixture;

TEST_F(LayoutTest, AnyScreenIs1080UnitsHighAndAtLeast1440Wide) {
  const auto& canvas = *Root.Get<Canvas>();
  // Pixels wide and high, then units wide and high. With 960 x 1080 a height of 1080 units would
  // leave only 960 in width, so the width is held at 1440 and the height grows to 1080 * 1440 /
  // 960 = 1620.
  for (const auto& [width, height, units, high] : {std::tuple{1920, 1080, 1920.0f, 1080.0f},
                                                   {1024, 768, 1440.0f, 1080.0f},
                                                   {2560, 1080, 2560.0f, 1080.0f},
                                                   {960, 1080, 1440.0f, 1620.0f}}) {
    Canvases.SetScreenSize(width, height);
    Frame();
    EXPECT_NEAR(canvas.Width(), units, 0.01f);
    EXPECT_NEAR(Area(Root).Height, high, 0.01f);
    const Vector2 corner = canvas.FromScreen({0, 0});
    EXPECT_NEAR(corner.X, -units / 2, 0.01f);
    EXPECT_NEAR(corner.Y, -high / 2, 0.01f);
    EXPECT_NEAR(canvas.ToScreen(corner).X, 0, 0.01f);
  }
}

TEST_F(LayoutTest, ElementsKeepTheirDistanceFromTheirAnchors) {
  scene::Object& corner = Box("corner", {});
  auto& hanging = *corner.Get<Rectangle>();
  hanging.AnchorMin = hanging.AnchorMax = hanging.Pivot = {1, 1};
  // The first two numbers place the pivot, here the upper right corner, relative to the anchor.
  // The left edge is thus 960 - 32 - 100 = 828.
  hanging.SetPositionAndSizeToRect({-32, -32, 100, 50});
  // Between anchors that lie apart, the size is added to the distance between them. -64 therefore
  // leaves a margin of 32 on each side.
  scene::Object& ground = Box("ground", {-64, -64});
  ground.Get<Rectangle>()->AnchorMin = {0, 0};
  ground.Get<Rectangle>()->AnchorMax = {1, 1};

  Frame();
  EXPECT_EQ(Area(corner), Rect(960 - 132, 540 - 82, 100, 50));
  EXPECT_EQ(Area(ground), Rect(-960 + 32, -540 + 32, 1920 - 64, 1080 - 64));

  // The move must be taken over into the anchored position, from -32 to -42, or the next change of
  // the screen would undo it.
  corner.SetLocalPosition(corner.LocalPosition() +
                          Vector3{-10, 0, 0});  // as a tween does, which knows no anchors
  Canvases.SetScreenSize(2560, 1080);
  Frame();
  EXPECT_EQ(hanging.AnchoredPosition(), Vector2(-42, -32));
  EXPECT_EQ(Area(corner).Right(), 1280 - 42);
  EXPECT_EQ(Area(ground).Width, 2560 - 64);
}

TEST_F(LayoutTest, AStackSharesWhatIsLeft) {
  scene::Object& list = Box("list", {300, 400});
  auto& stack = list.Add<Stack>();
  stack.Gap = 10;
  stack.Padding = {20, 20};
  scene::Object& title = Box("title", {100, 50}, {}, &list);
  scene::Object& hidden = Box("hidden", {100, 50}, {}, &list);
  hidden.SetActive(false);
  scene::Object& middle = Box("middle", {0, 50}, {}, &list);
  middle.Get<Rectangle>()->FitWidth = true;
  middle.Get<Rectangle>()->Grow = 1;
  scene::Object& foot = Box("foot", {100, 50}, {}, &list);
  scene::Object& badge = Box("badge", {30, 30}, {5, 5}, &list);
  badge.Get<Rectangle>()->IsFree = true;

  Frame();
  // The list reaches from -200 to 200; the padding leaves -180 to 180. The title takes the top 50,
  // so it begins at 130.
  EXPECT_EQ(Area(title), Rect(-130, 130, 100, 50));
  // Of the 360 units inside, title and foot take 100 and two gaps 20, which leaves 240 for the one
  // that grows. The hidden element takes neither room nor a gap.
  EXPECT_EQ(Area(middle), Rect(-130, -120, 260, 240));
  EXPECT_EQ(Area(foot), Rect(-130, -180, 100, 50));
  // A free element is left out of the stack and keeps its own place: 5 - 30 / 2 = -10.
  EXPECT_EQ(Area(badge), Rect(-10, -10, 30, 30));

  stack.Align = Side::Middle;
  middle.Get<Rectangle>()->Grow = 0;
  stack.Pack = Side::End;
  Frame();
  EXPECT_EQ(Area(foot), Rect(-50, -180, 100, 50));
  // Packed to the end, the elements rise from the bottom: foot from -180, middle from -120, title
  // from -60.
  EXPECT_EQ(Area(title), Rect(-50, -60, 100, 50));
}

TEST_F(LayoutTest, APanelIsAsLargeAsWhatIsInIt) {
  scene::Object& panel = Box("panel", {400, 0});
  panel.Get<Rectangle>()->FitHeight = true;
  panel.Add<Stack>().Padding = {24, 24};
  scene::Object& text = World.Create("text", &panel);
  auto& rectangle = text.Add<Rectangle>();
  rectangle.FitWidth = rectangle.FitHeight = true;
  auto& view = text.Add<TextView>(TextLook{.Text = "short", .Size = 28});
  Frame();
  // What the padding of 24 above and below leaves is the height of one line.
  const float line = Area(panel).Height - 48;
  EXPECT_EQ(line, 35);
  view.SetText("long enough to need another");
  Frame();
  EXPECT_EQ(Area(panel).Height, 48 + 2 * line);
  // The text may take 400 - 48 = 352 units in width; what does not fit goes to a second line and
  // makes the panel higher.
  EXPECT_EQ(Area(text).Width, 400 - 48);
}

// Wherever its edges lie between the pixels, a text is painted as it was measured.
TEST_F(LayoutTest, ATextThatFillsItsLinesIsPaintedWhole) {
  // At 768 pixels for 1080 units a unit is about 0.71 pixels, so most edges fall between pixels.
  Canvases.SetScreenSize(1024, 768);
  scene::Object& text = World.Create("text", &Root);
  auto& rectangle = text.Add<Rectangle>();
  rectangle.FitHeight = true;
  text.Add<TextView>(TextLook{.Text = "Weave a piece of cloth", .Size = 28});
  std::set<std::size_t> letters;
  for (float width = 180; width < 260; width += 0.25f) {
    rectangle.Size = {width, 0};
    // Moving by a third of the width shifts the edges against the pixels in a new way at each
    // step.
    rectangle.SetAnchoredPosition({width / 3, 0});
    Frame();
    // Each letter is painted with four corners, and spaces with none: 22 characters less 4 spaces
    // are 18. A second number in the set would mean that letters were lost at some width.
    letters.insert(Canvases.Paint().Vertices.size() / 4);
  }
  EXPECT_THAT(letters, testing::ElementsAre(18));
}

TEST_F(LayoutTest, AGridFillsRowAfterRow) {
  scene::Object& bag = Box("bag", {0, 0});
  bag.Get<Rectangle>()->FitWidth = bag.Get<Rectangle>()->FitHeight = true;
  auto& grid = bag.Add<Grid>();
  grid.Columns = 5;
  grid.Cell = {112, 112};
  grid.Gap = {12, 12};
  std::vector<scene::Object*> slots;
  // The slots' own size of 1 x 1 gives way to the cell. Seven of them fill one row of five and
  // begin a second with slot 5.
  for (int i = 0; i < 7; ++i) slots.push_back(&Box("slot", {1, 1}, {}, &bag));
  Frame();
  EXPECT_EQ(Area(bag).Width, 5 * 112 + 4 * 12);
  EXPECT_EQ(Area(bag).Height, 2 * 112 + 12);
  EXPECT_EQ(Area(*slots[0]).X, Area(*slots[5]).X);
  EXPECT_EQ(Area(*slots[6]).X, Area(*slots[5]).X + 124);
  EXPECT_EQ(Area(*slots[6]).Top(), Area(*slots[1]).Y - 12);
}

TEST_F(LayoutTest, AScrollAreaShowsAndTouchesOnlyItsWindow) {
  scene::Object& window = Box("window", {200, 100});
  auto& area = window.Add<ScrollArea>(Clock);
  scene::Object& content = Box("content", {0, 0}, {}, &window);
  content.Get<Rectangle>()->FitHeight = true;
  content.Add<Stack>();
  for (int i = 0; i < 4; ++i) Box("row " + std::to_string(i), {200, 50}, {}, &content);
  scene::Object& bar = Box("bar", {8, 0}, {96, 0}, &window);
  bar.Get<Rectangle>()->IsFree = true;

  // Names what a finger would meet at this height above the middle of the window.
  const auto under = [&](float y) { return Canvases.Find({960, 540 + y}).Object->Name(); };
  Frame();
  EXPECT_EQ(under(40), "row 0");
  // This point lies below the window, where the content goes on but can neither be seen nor
  // touched.
  EXPECT_EQ(Canvases.Find({960, 540 - 60}).Object, nullptr);
  area.ScrollTo(70);
  Frame();
  // The point is 10 units below the upper edge; with 70 scrolled away it is 80 into the content,
  // and row 1 covers 50 to 100.
  EXPECT_EQ(under(40), "row 1");
  // 70 of 200 units are scrolled past, which is 0.35 of the bar's way.
  EXPECT_EQ(bar.Get<Rectangle>()->AnchorMax.Y, 1 - 0.35f);

  Touch(input::PointerStep::Down, {50, 0});
  Touch(input::PointerStep::Move, {50, -500});
  Frame();
  EXPECT_EQ(area.Position(), 0);
  Touch(input::PointerStep::Up, {50, -500});
  Input.MoveMouse({960, 540}, {});
  Input.TurnWheel(-1);
  Frame();
  // The content is 200 high and the window 100, so 100 is as far as it goes.
  EXPECT_EQ(area.Position(), 100);  // the end of it

  const auto dragTo = [&](float y) {
    Touch(input::PointerStep::Down, {50, 0});
    Touch(input::PointerStep::Move, {50, y});
    Frame();
  };
  // The second frame gives a thrown list time to glide after the finger has left.
  const auto letGo = [&](float y) {
    Touch(input::PointerStep::Up, {50, y});
    Frame();
    Frame();
    return area.Position();
  };
  dragTo(-20);
  EXPECT_LT(letGo(-20), 80) << "thrown, it glides on";
  area.ScrollTo(100);
  dragTo(-20);
  // A frame without movement takes the speed out of the drag, so letting go no longer throws the
  // list.
  Frame();
  EXPECT_EQ(letGo(-20), 80) << "held still, it stays";
}

}  // namespace
}  // namespace engine::canvas
