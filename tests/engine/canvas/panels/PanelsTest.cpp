/*
 * Builds panels from JSON and checks where their parts stand, what they show and which faults they
 * report. SetUp copies the theme and the palette into a folder of its own, points the assets there
 * and connects the canvas services; each test then writes panel files into that folder, and Make
 * creates them below one root canvas and paints them. Panel files must be written before a panel
 * that uses them is made.
 */
#include "engine/canvas/panels/Panels.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "engine/base/Assets.h"
#include "engine/base/Clock.h"
#include "engine/base/Errors.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/Toggle.h"
#include "engine/canvas/paint/Paper.h"
#include "engine/scene/Link.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/World.h"

namespace engine::canvas::panels {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

struct SlotScript : scene::Script {
  // Filled from a panel file: the Cell panel below names the child that the link leads to.
  scene::Link<TextView> Count;
};
DESCRIBE_FIELDS(SlotScript, Count)

// The real theme, and panels that each test writes itself.
struct PanelsTest : testing::Test {
  // The process id keeps test programs that run at the same time out of each other's folders.
  std::filesystem::path Folder = testing::TempDir() + "panels" + std::to_string(getpid());
  // Just a value to begin with. SetUp replaces it with the content of Palette.json before the
  // theme is made from it.
  render::Palette Palette{{{"Night", *Color::Parse("#24304B")}, {"Canvas", *Color::Parse("#F5E8CF")}}};
  std::unique_ptr<Theme> Style;
  engine::Clock Clock;
  canvas::Paper Paper;
  // Held by pointer, like the theme and the pointers, because it can be made only after SetUp has
  // prepared the assets and the theme's fonts.
  std::unique_ptr<canvas::Canvases> Canvases;
  input::Input Input;
  std::unique_ptr<canvas::Pointers> Pointers;
  compose::Container Services{"test"};
  scene::ScriptCatalog Scripts;
  scene::World World;
  scene::Templates Templates{World, Scripts, Services};
  scene::Object* Root = nullptr;

  void SetUp() override {
    // A run that was broken off may have left a folder of the same name, and its old files would
    // make the copies below fail.
    std::filesystem::remove_all(Folder);
    std::filesystem::create_directories(Folder / "Panels");
    // Without the recursive option this copies the files that lie directly in the folder, not
    // those in folders within it.
    std::filesystem::copy(AssetPath("Panels/Theme"), Folder / "Panels/Theme");
    std::filesystem::copy(AssetPath("Palette.json"), Folder);
    // From here on assets are read from the copy, so this must come before the palette and the
    // theme are read.
    UseAssets(Folder);
    Palette = render::Palette(describe::ReadContent<std::map<std::string, Color>>("Palette.json"));
    Style = std::make_unique<Theme>(Palette);
    Canvases = std::make_unique<canvas::Canvases>(Paper, Style->Fonts());
    Pointers = std::make_unique<canvas::Pointers>(Input, *Canvases);
    // The services are registered before the first panel is created, since scripts on a panel may
    // ask for them as soon as they are made.
    Services.Instance(Clock);
    Services.Instance(*Canvases);
    Services.Instance(*Style);
    Services.Instance(Input);
    Services.Instance(*Pointers);
    AddCanvasScripts(Scripts);
    Scripts.Add<SlotScript>("SlotScript");
    TeachPanels(Templates, *Style);
    Write("Canvas", R"({ "Scripts": { "Canvas": {}, "RayCaster": {} } })");
    // The parent of all the panels that Make creates.
    Root = &Templates.CreateFrom("Panels", "Canvas", nullptr);
  }
  void TearDown() override {
    UseAssets("");
    std::filesystem::remove_all(Folder);
  }

  void Write(const std::string& name, std::string_view json) {
    // The stream is a temporary and closes at the end of this statement, so the file is complete
    // when a template reads it.
    std::ofstream(Folder / "Panels" / (name + ".json")) << json;
  }
  scene::Object& Make(const std::string& name, std::string_view json) {
    Write(name, json);
    scene::Object& panel = Templates.CreateFrom("Panels", name, Root);
    // One round of painting, so that the tests see the panel as it is after a frame.
    Canvases->Paint();
    return panel;
  }
  Rect Area(const scene::Object& object) {
    // A rectangle's area is relative to its object, so the position is added to get canvas
    // coordinates. Their origin is the middle of the canvas and y grows upwards.
    const Rect area = object.Get<Rectangle>()->Area();
    return {object.Position().X + area.X, object.Position().Y + area.Y, area.Width, area.Height};
  }
  std::string FaultsOf(std::string_view json) {
    // The number goes on counting through the whole run. The fault texts that name Wrong1 and
    // Wrong2 hold only as long as those cases make the first two calls.
    static int count = 0;  // each file is read once
    try {
      Make("Wrong" + std::to_string(++count), json);
    } catch (const Error& error) {
      return error.what();
    }
    return "";
  }
};

TEST_F(PanelsTest, SpotsHoldElementsAtTheirEdges) {
  struct Case {
    const char* Keys;
    Rect Area;
  };
  int number = 0;
  // The canvas is 1920 by 1080 here. TopLeft gives x = -960 + 32 = -928 and y = 540 - 16 - 50 =
  // 474, as offsets lead inwards from the edge. In the middle the offset leads down: -25 - 160 =
  // -185. Where a side has no size of its own, the offset is taken off at both ends: 1920 - 2 * 32
  // = 1856.
  for (const Case& one : std::initializer_list<Case>{
           {R"("At": "TopLeft", "Offset": [32, 16], "Width": 100, "Height": 50)", {-928, 474, 100, 50}},
           {R"("At": "BottomRight", "Offset": [32, 16], "Width": 100, "Height": 50)", {828, -524, 100, 50}},
           {R"("At": "Top", "Offset": [10, 16], "Width": 100, "Height": 50)", {-40, 474, 100, 50}},
           {R"("Offset": [0, 160], "Width": 100, "Height": 50)", {-50, -185, 100, 50}},
           {R"("At": "BottomEdge", "Offset": [32, 16], "Height": 50)", {-928, -524, 1856, 50}},
           {R"("At": "LeftEdge", "Offset": [32, 16], "Width": 50)", {-928, -524, 50, 1048}},
           {R"("Offset": [8, 8])", {-952, -532, 1904, 1064}}})
    EXPECT_EQ(Area(Make("Spot" + std::to_string(number++), std::string("{") + one.Keys + "}")), one.Area)
        << one.Keys;
}

TEST_F(PanelsTest, TextsAndSymbolsTakeTheInkOfTheirGround) {
  const scene::Object& panel = Make("Panel", R"({
    "Style": "sheet", "Stack": "Down",
    "Children": {
      "Plain": { "Text": "a" },
      "Dark": { "Style": "hud", "Stack": "Down", "Children": { "Plain": { "Text": "b" }, "Own": { "Text": "c", "Ink": "Red" } } }
    }
  })");
  std::vector<std::string> inks;
  for (const auto* text : panel.GetBelow<TextView>()) inks.push_back(text->Color.ToText());
  // In the order of the file: the text on the sheet is dark, the one on the hud is light, and a
  // text with an ink of its own keeps that on either ground.
  EXPECT_THAT(inks, ElementsAre("#24304BFF", "#F5E8CFFF", "#C9452FFF"));
}

TEST_F(PanelsTest, ThePictureThatCodeSetsIsTheOneItFinds) {
  const scene::Object& panel = Make("Icon", R"({ "Width": 50, "Height": 50, "Picture": "", "Touch": true })");
  EXPECT_TRUE(panel.Get<ImageView>()->IsPicture);
  // Pointers count from a corner of the screen, so (960, 540) is the middle, where a panel without
  // a place of its own stands.
  EXPECT_EQ(Canvases->Find({960, 540}).Object, &panel);
}

TEST_F(PanelsTest, APanelWithinAnotherCanBeChangedAtAnyDepthAndFindsItsOwnParts) {
  Write("Cell", R"({
    "Width": 50, "Height": 50, "Scripts": { "SlotScript": { "Count": "Count" } },
    "Children": { "Count": { "Text": "0", "Style": "small" } }
  })");
  // Both children use the same Cell, but Boots changes its width and, one level deeper, the text
  // of its Count. Helmet must stay as the file says, and each SlotScript must find the Count of
  // its own cell although the name occurs twice.
  scene::Object& panel = Make("Wearing", R"({
    "Stack": "Across",
    "Children": {
      "Helmet": { "Use": "Cell" },
      "Boots": { "Use": "Cell", "Width": 80, "Children": { "Count": { "Text": "<b>2</b>" } } }
    }
  })");
  const auto textOf = [&](const char* name) { return panel.Find(name)->Get<SlotScript>()->Count->Text(); };
  EXPECT_EQ(textOf("Helmet"), "0");
  EXPECT_EQ(textOf("Boots"), "<b>2</b>");
  EXPECT_EQ(Area(*panel.Find("Helmet")).Width, 50);
  EXPECT_EQ(Area(*panel.Find("Boots")).Width, 80);
}

TEST_F(PanelsTest, AKeyHasTheNameThatStandsOnThePlayersKeyboard) {
  const scene::Object& panel = Make("Signs", R"({
    "Stack": "Down",
    "Children": {
      "Turn": { "Style": "key name", "Text": "Q" }, "Place": { "Style": "key name", "Text": "E / Click" },
      "Leave": { "Style": "key name", "Text": "Esc" }, "First": { "Style": "key name", "Text": "1" }
    }
  })");
  // Asks the texts afresh at each call, so the second check shows that signs already made change
  // with the keyboard.
  const auto names = [&] {
    std::vector<std::string> names;
    for (const auto* text : panel.GetBelow<TextView>()) names.push_back(text->Text());
    return names;
  };
  EXPECT_THAT(names(), ElementsAre("Q", "E / Click", "Esc", "1"));
  // The letters stand in the order of the keys A to Z: the 5th, for E, is Ğ and the 17th, for Q,
  // is F. Letters within longer words such as Esc and Click stay as they are.
  Input.SetLetters(U"UÇVEĞAÜTNKMLSZHPFIİORCGÖDJ");  // the player chooses a Turkish one
  EXPECT_THAT(names(), ElementsAre("F", "Ğ / Click", "Esc", "1"));
}

TEST_F(PanelsTest, AMistakeIsNamedWithItsPlace) {
  // Uses itself, which must end in a fault instead of an endless loop. The file has to exist
  // before the case below that refers to it.
  Write("Loop", R"({ "Use": "Loop" })");
  for (const auto& [json, fault] : std::initializer_list<std::pair<const char*, const char*>>{
           {R"({ "Colour": "Night" })", "Panels/Wrong1.json:1: Colour: unknown key"},
           {"{ \"Children\": {\n \"Text\": { \"Style\": \"tiny\" } } }",
            "Panels/Wrong2.json:2: Children.Text.Style: there is no style called tiny"},
           {R"({ "Fill": "Nacht" })", "Fill: The palette has no colour \"Nacht\""},
           {R"({ "Fill": "Night 555%" })", "Fill: \"Night 555%\" is no colour"},
           {R"({ "At": "Top", "Width": 5 })", "it has no Height and nothing in it that gives it one"},
           {R"({ "At": "TopEdge", "Width": 5, "Height": 5 })", "Width: it is as long as its parent there"},
           {R"({ "Stack": "Down", "Children": { "Gap": { "Fill": "Night" } } })",
            "Children.Gap: it has no Height and nothing in it that gives it one"},
           {R"({ "Symbol": "Unicorn" })", "Symbol: there is none called Unicorn"},
           {R"({ "Use": "Loop" })", "this panel or style begins as itself"},
           {R"({ "Scripts": { "Buton": {} } })", "Scripts.Buton: there is no such script"}})
    EXPECT_THAT(FaultsOf(json), HasSubstr(fault)) << json;
}

TEST_F(PanelsTest, EveryStyleAndSymbolOfTheThemeCanBeUsed) {
  const auto theme = describe::ReadContent<describe::Value::Map>("Panels/Theme/Styles.json");
  const auto* styles = theme.Find("Styles")->As<describe::Value::Map>();
  std::string children;
  // Every entry ends with a comma. The child called Last, added when the panel is made, closes the
  // list and keeps the JSON valid.
  for (const auto& [style, keys] : *styles)
    children += "\"" + style + "\": { \"Style\": \"" + style +
                "\", \"Width\": 300, \"Height\": 100, \"Text\": \"x\" }, ";
  for (const auto& [symbol, outline] :
       describe::ReadContent<describe::Value::Map>("Panels/Theme/Symbols.json")) {
    const render::Image image = Style->Sprites().Find(symbol)->Draw(40, 40);
    int ink = 0;
    // Starts at the fourth byte, the alpha, and counts the pixels that are at least half covered.
    // Of the 1600 pixels a symbol must cover more than 100 and fewer than 1400, so it is neither
    // nearly empty nor a solid block.
    for (std::size_t i = 3; i < image.Pixels.size(); i += 4) ink += image.Pixels[i] > 127;
    EXPECT_GT(ink, 100) << symbol;
    EXPECT_LT(ink, 1400) << symbol;
  }
  const scene::Object& all =
      Make("All", "{ \"Columns\": 4, \"Children\": { " + children + "\"Last\": {} } }");
  EXPECT_GE(all.GetBelow<Button>().size(), 4u);
  EXPECT_EQ(all.GetBelow<Toggle>().size(), 2u);
}

TEST_F(PanelsTest, AWindowOfTwelveRowsAndFortySlotsIsOneDrawCall) {
  std::string rows, slots;
  for (int i = 0; i < 12; ++i)
    rows += "\"Row " + std::to_string(i) + R"(": { "Text": "Wooden plank", "Symbol": "Check" }, )";
  for (int i = 0; i < 40; ++i)
    slots += "\"Slot " + std::to_string(i) +
             R"(": { "Style": "slot", "Children": { "Count": { "Text": "12" } } }, )";
  // Forty slots in five columns make eight rows of 112, which is 896 without gaps and more than
  // the 600 of the scroll. So the single draw call has to hold even where slots are cut off at its
  // border.
  Make("Window", R"({ "Style": "sheet", "Stack": "Across", "Children": {
    "Rows": { "Stack": "Down", "Width": 400, "Children": { )" +
                     rows + R"( "End": { "Text": "" } } },
    "Scroll": { "Style": "scroll", "Width": 620, "Height": 600, "Children": {
      "Slots": { "Columns": 5, "Cell": [112, 112], "Gap": 12, "Children": { )" +
                     slots + R"( "End": { "Width": 1 } } } } }
  } })");
  const render::Sheet& sheet = Canvases->Paint();
  EXPECT_EQ(sheet.Batches.size(), 1u);
  // Guards against passing with an almost empty sheet, which would also have one batch.
  EXPECT_GT(sheet.Vertices.size(), 1000u);
}

}  // namespace
}  // namespace engine::canvas::panels
