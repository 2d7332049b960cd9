/*
 * Draws boxes, images and texts and then looks at single pixels of the result. Boxes and text
 * blocks put their shapes through the Brush into the Sheet and their pictures into the Atlas; Show
 * hands both to the Paper, and Light reads the brightness back. Pixels are worth reading after
 * Show, not before, and the Sheet keeps what was drawn until it is cleared.
 */
#include <gtest/gtest.h>

#include "engine/base/Errors.h"
#include "engine/canvas/paint/Boxes.h"
#include "engine/canvas/paint/Brush.h"
#include "engine/canvas/paint/Fonts.h"
#include "engine/canvas/paint/Paper.h"
#include "engine/canvas/paint/TextBlock.h"

namespace engine::canvas::paint {
namespace {

const FontFiles Files{{"/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf"},
                      {"/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"}};

struct PaintTest : testing::Test {
  // The order of these members matters: each one is built from members above it, and they are
  // destroyed in the reverse order.
  canvas::Paper Paper;
  paint::Atlas Atlas{Paper};
  render::Sheet Sheet;
  paint::Brush Brush{Atlas, Sheet};
  paint::Boxes Boxes{Atlas};
  paint::Fonts Fonts{Atlas, Files};

  void Show() {
    // The upload comes first, because the Paper samples its own copy of the atlas picture and
    // would draw new letters from old pixels.
    Atlas.Upload();
    Paper.Draw(Sheet);
  }
  // Red alone is enough as a measure of light, since the tests draw in white on a black page.
  float Light(int x, int y) { return Paper.At(x, y).R; }
  TextBlock Text(std::string_view text, TextShape shape) { return {Fonts, ReadMarkup(text), shape}; }
};

TEST_F(PaintTest, ABoxHasRoundCornersAndExactEdges) {
  // From 8 with a width of 40 the box covers columns 8 to 47, and with a height of 30 rows 8 to
  // 37. The checks below take the last pixel inside and the first one outside.
  Boxes.Draw(Brush, {8, 8, 40, 30}, {10}, {});
  Show();
  EXPECT_EQ(Light(8, 8), 0);
  EXPECT_NEAR(Light(11, 11), 1, 0.35f);  // where the corner's curve passes
  EXPECT_EQ(Light(28, 8), 1);
  EXPECT_EQ(Light(28, 7), 0);
  EXPECT_EQ(Light(47, 22), 1);
  EXPECT_EQ(Light(48, 22), 0);
  EXPECT_EQ(Light(28, 37), 1);
  EXPECT_EQ(Light(28, 38), 0);
}

TEST_F(PaintTest, AFrameIsHollowAndAShadowFades) {
  Boxes.Draw(Brush, {4, 4, 24, 24}, {6, 4}, {});
  Boxes.Draw(Brush, {40, 8, 16, 48}, {0, 0, 8}, {});
  Show();
  // The frame is 4 thick and begins at x = 4, so it fills columns 4 to 7 and column 8 is already
  // hollow.
  EXPECT_EQ(Light(7, 16), 1);
  EXPECT_EQ(Light(8, 16), 0);
  // The edge x = 40 runs between pixels 39 and 40. They lie equally far from it on both sides, so
  // their lights add up to 1.
  EXPECT_NEAR(Light(40, 30) + Light(39, 30), 1, 0.05f);  // half of its light at the edge
  EXPECT_GT(Light(42, 30), Light(40, 30));
  EXPECT_EQ(Light(35, 30), 0);
}

TEST_F(PaintTest, CutsAndWindowsLeaveTheRestUntouched) {
  const Rect window{10, 0, 100, 40};
  Brush.SetWindow(&window);
  // The cut's direction points to the left, and -x > -30 holds for x < 30. Together with the
  // window, columns 10 to 29 and rows 0 to 39 remain of the square.
  Brush.SetCuts({{{-1, 0}, -30}});
  Brush.Fill({0, 0, 64, 64}, {});
  Brush.SetCuts({});
  Brush.SetWindow(nullptr);
  Show();
  EXPECT_EQ(Light(9, 20), 0);
  EXPECT_EQ(Light(10, 20), 1);
  EXPECT_EQ(Light(29, 39), 1);
  EXPECT_EQ(Light(30, 39), 0);
  EXPECT_EQ(Light(20, 40), 0);
  // Neither the window nor the cut may split the drawing into a second batch.
  EXPECT_EQ(Sheet.Batches.size(), 1u);
}

TEST_F(PaintTest, WhatACameraHasDrawnStandsOnItsFeet) {
  // One pixel wide and two high, with the black row first. DrawImage must show that first row at
  // the bottom, so the top of the square is white.
  const render::ImageId image = Paper.Add({1, 2, {0, 0, 0, 255, 255, 255, 255, 255}});
  Brush.DrawImage(image, {0, 0, 64, 64}, {});
  Show();
  EXPECT_EQ(Light(32, 2), 1);
  EXPECT_EQ(Light(32, 61), 0);
}

TEST_F(PaintTest, LinesBreakBetweenWordsAndLongWordsAnywhere) {
  // The width is exactly that of two words, so a line that fills its width to the end must not
  // break, nor may a space after it cause a break.
  const float width = Text("wood and", {.Size = 20}).Width();
  const float line = Text("x", {.Size = 20}).Height();
  const auto lines = [&](std::string_view text) {
    return Text(text, {.Size = 20, .Width = width}).Height() / line;
  };
  EXPECT_EQ(lines("wood and"), 1);
  EXPECT_EQ(lines("wood and "), 1);
  EXPECT_EQ(lines("wood and a rope"), 2);
  EXPECT_EQ(lines("wood\n\nand"), 3);
  EXPECT_GE(lines("incomprehensibilities"), 2);
  EXPECT_LE(Text("wood and a rope", {.Size = 20, .Width = width}).Width(), width);
  EXPECT_EQ(lines(""), 1);
}

TEST_F(PaintTest, WhatDoesNotFitEndsWithAnEllipsis) {
  const TextBlock whole = Text("One two three four", {.Size = 20});
  const TextBlock cut =
      Text("One two three four", {.Size = 20, .Width = whole.Width() * 0.6f, .Wrap = false});
  EXPECT_FALSE(whole.IsCut());
  EXPECT_TRUE(cut.IsCut());
  // Half a pixel is allowed for rounding.
  EXPECT_LE(cut.Width(), whole.Width() * 0.6f + 0.5f);
  EXPECT_EQ(cut.Height(), whole.Height());

  const float width = Text("One two", {.Size = 20}).Width() + 1;
  // There is width for two words and height for a single line, so the rest can't move to a second
  // line and has to be cut.
  const TextBlock low = Text("One two three four", {.Size = 20, .Width = width, .Height = whole.Height()});
  EXPECT_TRUE(low.IsCut());
  EXPECT_EQ(low.Height(), whole.Height());
  EXPECT_LE(low.Width(), width);
}

TEST_F(PaintTest, ATextIsAlignedWithinItsWidth) {
  for (const auto& [align, left, right] :
       {std::tuple{Align::Left, true, false}, {Align::Right, false, true}, {Align::Center, false, false}}) {
    // Page and sheet are emptied in each round, or the ink of the previous alignment would be
    // found again.
    Paper.Reset(64, 64, {0, 0, 0, 1});
    Sheet.Clear();
    Text("II", {.Size = 20, .Align = align, .Width = 64}).Draw(Fonts, Brush, {0, 0}, {});
    Show();
    const auto hasInk = [&](int from, int to) {
      // One row of pixels through the letters is enough, as the strokes of II are upright.
      for (int x = from; x < to; ++x)
        if (Light(x, 12) > 0.5f) return true;
      return false;
    };
    EXPECT_EQ(hasInk(0, 12), left) << NameOf(align);
    EXPECT_EQ(hasInk(52, 64), right) << NameOf(align);
    EXPECT_EQ(hasInk(20, 44), !left && !right) << NameOf(align);
  }
}

TEST_F(PaintTest, AFullAtlasStartsAfreshWithTheNextFrame) {
  const render::Image large{1000, 1000, std::vector<std::uint8_t>(4'000'000, 255)};
  // Add answers with an area of no width once the picture finds no room, which ends the loop.
  while (Atlas.Add(large).Width > 0) {
  }
  const int edition = Atlas.Edition();
  Atlas.BeginFrame(720);
  EXPECT_GT(Atlas.Edition(), edition);
  // Letters and corners of the old edition are drawn again, not looked up where others stand now.
  Text("I", {.Size = 60, .Bold = true}).Draw(Fonts, Brush, {0, 0}, {});
  Boxes.Draw(Brush, {40, 10, 20, 20}, {4}, {});
  Show();
  EXPECT_EQ(Light(11, 40), 1);
  EXPECT_EQ(Light(50, 20), 1);
  EXPECT_EQ(Light(30, 20), 0);
}

// Only the rows with new pictures are uploaded.
TEST_F(PaintTest, NewLettersAreSeenWhereverTheAtlasHasRoom) {
  Text("H", {.Size = 20}).Draw(Fonts, Brush, {0, 0}, {});
  // This first upload puts the H on the Paper. The letters below come later, so they are seen only
  // if the second upload carries their rows as well.
  Show();
  Text("I", {.Size = 60, .Bold = true}).Draw(Fonts, Brush, {0, 0}, {});  // below the H
  Text("I", {.Size = 20}).Draw(Fonts, Brush, {40, 0}, {});               // beside it
  Show();
  EXPECT_EQ(Light(11, 40), 1);
}

TEST_F(PaintTest, AMissingFontIsNamed) {
  EXPECT_THROW(paint::Fonts(Atlas, {{"no.ttf"}, {}}), Error);
}

}  // namespace
}  // namespace engine::canvas::paint
