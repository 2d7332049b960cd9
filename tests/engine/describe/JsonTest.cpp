/*
 * Turns described records into JSON and back under several forms. The default writes every data
 * member, SavedGame leaves out zeros and joins vectors with bars, and Wire leaves out only what is
 * absent. Texts are mostly compared whole, so the order of members and the way numbers are written
 * count too. Errors name the path to the value that did not fit, and broken text is told apart by
 * its line.
 */
#include "engine/describe/Json.h"

#include <gmock/gmock.h>

#include "engine/describe/Camp.h"

namespace engine::describe {
namespace {

using camp::Food;
using camp::Meal;
using camp::Tent;
using camp::Thing;

// Catches JsonError alone; any other exception escapes and fails the test. Success comes back as
// "no error", which callers compare against.
std::string ErrorOf(const std::function<void()>& action) {
  try {
    action();
  } catch (const JsonError& error) {
    return error.what();
  }
  return "no error";
}

TEST(JsonRecord, WritesEveryMemberThatIsData) {
  EXPECT_EQ(ToJson(Tent()), R"({"Name":"","Closed":false,"Warmth":0,"Built":0,"Meals":[],"Beds":null})");
  // Warmth must come out as 0.1, not as the longer number that 0.1f becomes when widened to
  // double. Beds is 0 and not null, since it holds a value.
  const Tent tent{.Name = "Zoë's \"den\"\n",
                  .Closed = true,
                  .Warmth = 0.1f,
                  .Built = 639085863090000000,
                  .Meals = {{Food::Stew, 2}},
                  .Beds = 0};
  const std::string json =
      R"({"Name":"Zoë's \"den\"\n","Closed":true,"Warmth":0.1,"Built":639085863090000000,)"
      R"("Meals":[{"Dish":45,"Amount":2}],"Beds":0})";
  EXPECT_EQ(ToJson(tent), json);
  EXPECT_EQ(ToJson(FromJson<Tent>(json)), json);
}

TEST(JsonRecord, IsReadAcrossVersions) {
  // Unknown keys are skipped with all they contain, null leaves Name empty, and keys may come in
  // any order.
  const Tent tent =
      FromJson<Tent>(R"({"Beds":3,"Smoke":[1,{}],"Name":null,"Meals":[{"Amount":1,"Dish":999}]})");
  EXPECT_EQ(tent.Beds, 3);
  EXPECT_EQ(tent.Name, "");
  EXPECT_THAT(tent.Meals, testing::ElementsAre(Meal{Food::None, 1}));  // a dish that we do not know yet
}

TEST(JsonRecord, NamesWhatDoesNotFit) {
  // Each text holds one misfit. 5000000000 exceeds the 2147483647 that 32 bits can hold, and 1e300
  // is beyond the range of a float. A fault at the root has no path before it.
  const std::pair<const char*, const char*> cases[] = {
      {R"({"Meals":[{},{"Amount":"x"}]})", "Meals[1].Amount: a whole number expected, found \"x\""},
      {R"({"Meals":[{"Amount":5000000000}]})",
       "Meals[0].Amount: a number of 32 bits expected, found 5000000000"},
      {R"({"Warmth":1e300})", "Warmth: a smaller number expected, found 1E+300"},
      {R"({"Closed":1})", "Closed: true or false expected, found 1"},
      {R"([])", "an object expected, found a list of 0"}};
  for (const auto& [json, error] : cases) EXPECT_EQ(ErrorOf([&] { FromJson<Tent>(json); }), error);
}

TEST(Json, RefusesBrokenTexts) {
  EXPECT_THAT(ErrorOf([] { ParseJson("{\"a\":1,\n\"b\":}"); }), testing::StartsWith("line 2: syntax error"));
  // The last text breaks UTF-8: the byte C3 begins a character of two bytes, and a quotation mark
  // cannot be the second.
  for (const char* text : {"", "{", "{} {}", "// no comments\n{}", "{\"a\":NaN}", "\"\xC3\""})
    EXPECT_NE(ErrorOf([&] { ParseJson(text); }), "no error") << text;
  EXPECT_THAT(ErrorOf([] { ParseJson(std::string(100'000, '[')); }), testing::HasSubstr("too deeply"));
}

TEST(Json, SurvivesWhatIsNoNumberAndNoText) {
  // The byte FF never occurs in UTF-8 and is replaced by U+FFFD, while the control character
  // survives by being escaped. JSON has no infinity, so Warmth comes back as 0.
  const Tent tent{.Name = "\xFF\x01", .Warmth = std::numeric_limits<float>::infinity()};
  const Tent read = FromJson<Tent>(ToJson(tent));
  EXPECT_EQ(read.Name, "\uFFFD\x01");
  EXPECT_EQ(read.Warmth, 0);
}

// Saved games

TEST(SavedGame, LeavesOutWhatIsZero) {
  // Both Uids are set to 0 by hand, because the -1 they begin with is not zero and would be
  // written. An empty list is still written.
  EXPECT_EQ(ToJson(Thing{.Uid = {0}, .Owner = {0}}, SavedGame), R"({"Meals":[]})");
  const Thing thing{.Uid = {12},
                    .Dish = Food::None,
                    .Count = 0,
                    .Owner = {-1},
                    .Parent = camp::Uid{0},
                    .OnGround = true,
                    .Kind = Food::Apple};
  // An optional that holds zero is written, as for Dish and Count, since leaving it out would mean
  // that it is absent. Parent shows both rules: it is there, but the zero inside it is left out,
  // which gives {}.
  EXPECT_EQ(
      ToJson(thing, SavedGame),
      R"({"Uid":{"_value":12},"Dish":0,"Count":0,"Owner":{"_value":-1},"Parent":{},"OnGround":true,"Kind":11,"Meals":[]})");
}

TEST(SavedGame, ReadsWhatIsLeftOutAsZero) {
  const Thing thing = FromJson<Thing>(R"({"Parent":{},"Owner":{}})", SavedGame);
  EXPECT_EQ(thing.Uid.Value, 0);  // though a new one begins with -1
  EXPECT_EQ(thing.Owner.Value, 0);
  EXPECT_EQ(thing.Parent, camp::Uid{0});
  EXPECT_EQ(thing.Count, std::nullopt);
}

TEST(SavedGame, JoinsVectors) {
  // An optional Vector3Int becomes an object without its zero X, while the plain one is joined.
  // The corners of Box follow from center and size: extents are half of 2, 2, 4, so min is 0-1,
  // 1-1, 0-2. Floats keep seven digits, so 12345678 is written as 1.234568E+07.
  const Thing thing{.Position = {{1, 2.5f, -3}},
                    .Rotation = Quaternion(),
                    .Place = {{0, 2, -5}},
                    .Box = Bounds{{0, 1, 0}, {2, 2, 4}},
                    .Center = {0.00001f, 12345678, 0},
                    .Cell = {3, 0, -2}};
  const std::string json = ToJson(thing, SavedGame);
  for (const char* part :
       {R"("Position":"1|2.5|-3")", R"("Rotation":"0|0|0|1")", R"("Place":{"Y":2,"Z":-5})",
        R"("Box":{"center":"0|1|0","size":"2|2|4","extents":"1|1|2","min":"-1|0|-2","max":"1|2|2"})",
        R"("Center":"1E-05|1.234568E+07|0")", R"("Cell":"3|0|-2")"})
    EXPECT_THAT(json, testing::HasSubstr(part));
  // Compares texts, not records: the rounded Center does not come back as the number it was.
  EXPECT_EQ(ToJson(FromJson<Thing>(json, SavedGame), SavedGame), json);
}

TEST(SavedGame, ReadsJoinedVectors) {
  // A fourth number is ignored, though fewer than three are refused below.
  EXPECT_EQ(FromJson<Thing>(R"({"Center":"1|2|3|4"})", SavedGame).Center, (Vector3{1, 2, 3}));
  // Box is built from center and extents alone: 1|1|1 gives size 2, whatever size and min say.
  EXPECT_EQ(FromJson<Thing>(R"({"Box":{"center":"0|1|0","size":"9|9|9","extents":"1|1|1","min":"7|7|7"}})",
                            SavedGame)
                .Box,
            (Bounds{{0, 1, 0}, {2, 2, 2}}));
  for (const char* center :
       {R"("1|2")", R"("1|2|x")", R"("1|2|")", R"("1,5|2|3")", R"("1|nan|3")", "[1,2,3]", "5"})
    EXPECT_NE(ErrorOf([&] { FromJson<Thing>("{\"Center\":" + std::string(center) + "}", SavedGame); }),
              "no error")
        << center;
  EXPECT_NE(ErrorOf([] { FromJson<Thing>(R"({"Cell":"1.5|2|3"})", SavedGame); }), "no error");
}

TEST(SavedGame, KeepsAPlaceThatIsNowhere) {
  // The NaN comes back as 0 and the other two coordinates are kept.
  const float nan = std::numeric_limits<float>::quiet_NaN();
  EXPECT_EQ(FromJson<Thing>(ToJson(Thing{.Position = {{nan, 1, 2}}}, SavedGame), SavedGame).Position,
            (Vector3{0, 1, 2}));
}

struct Paint {
  Color Shade;
  Vector2 Size;
};
DESCRIBE(Paint, Shade, Size)

TEST(Json, WritesColoursAsPeopleKnowThem) {
  // Only joining is switched on, so a colour of zeros is still written.
  constexpr Form settings{.JoinVectors = true};
  EXPECT_EQ(ToJson(Paint{{0, 0, 0, 0}, {0.1f, 1234567}}, settings),
            R"({"Shade":"#00000000","Size":"0.1|1234567"})");
  EXPECT_EQ(FromJson<Paint>(R"({"Shade":"#FFFFFF80"})", settings).Shade.A, 128 / 255.0f);
  // Text that is no colour gives the default here and no error.
  EXPECT_EQ(FromJson<Paint>(R"({"Shade":"sand"})", settings).Shade, Color());
}

// What goes to servers

ENUM(Operator, Set, SetOnce)

struct Property {
  std::string Key;
  Operator How{};
  Value To;
  std::optional<double> Sum;
  std::optional<DateTime> At;
  OrderedMap<std::string, Value> Segments;
};
MARKS(Property, {.Of = "Key", .Key = "key"}, {.Of = "How", .Key = "op"}, {.Of = "To", .Key = "v"},
      {.Of = "Sum", .Key = "sum"}, {.Of = "At", .Key = "at"}, {.Of = "Segments", .Key = "seg"})
DESCRIBE(Property, Key, How, To, Sum, At, Segments)

TEST(Wire, LeavesOutOnlyWhatIsAbsent) {
  // Empty text, zero and an empty map are values and stay; To, Sum and At are absent and go.
  EXPECT_EQ(ToJson(Property(), Wire), R"({"key":"","op":0,"seg":{}})");
  // Sum holds 0 and At the start of Unix time, so both are written. Inside a map an absent Value
  // becomes null, because its key is an entry of its own. Segments keep the order z, a, n in which
  // they were given.
  const Property coins{"Coins",
                       Operator::Set,
                       120,
                       0.0,
                       DateTime::FromUnixMilliseconds(0),
                       {{"z", 1}, {"a", true}, {"n", Value()}}};
  EXPECT_EQ(
      ToJson(coins, Wire),
      R"({"key":"Coins","op":0,"v":120,"sum":0,"at":"1970-01-01T00:00:00Z","seg":{"z":1,"a":true,"n":null}})");
  EXPECT_EQ(ToJson(FromJson<Property>(ToJson(coins, Wire), Wire), Wire), ToJson(coins, Wire));
}

TEST(Wire, WrapsADocumentAsText) {
  const std::vector<Property> events = {{.Key = "a"}, {.Key = "b", .Segments = {{"list", Value::List()}}}};
  const std::string inner = ToJson(events, IndentedWire);
  EXPECT_EQ(inner, R"([
  {
    "key": "a",
    "op": 0,
    "seg": {}
  },
  {
    "key": "b",
    "op": 0,
    "seg": {
      "list": []
    }
  }
])");
  // The inner document goes in as a string, so its line breaks and quotation marks are escaped,
  // and a receiver has to parse twice.
  const std::string body = ToJson(Value::Map{{"events", inner}}, Wire);
  EXPECT_THAT(body, testing::StartsWith(R"({"events":"[\n  {\n    \"key\": \"a\")"));
  EXPECT_EQ(*ParseJson(body).As<Value::Map>()->Find("events"), Value(inner));
}

TEST(Wire, RefusesASecondEqualKey) {
  // Add refuses to overwrite, so one object cannot get the same key twice.
  Value::Map segments{{"tutorial", true}};
  EXPECT_THROW(segments.Add("tutorial", false), ArgumentError);
}

// Records with keys and forms of their own

struct Condition {
  Food Expected{};
  int Total = 0;
  int Params = 0;
};
// ByName changes only the writing: Expected is read from 11 as well as from "Apple".
MARKS(Condition, {.Of = "Expected", .ByName = true}, {.Of = "Params", .ReadOnly = true})
DESCRIBE(Condition, Expected, Total, Params)

struct Task {
  int Type = 0;
  Value Settings;
};
DESCRIBE(Task, Type, Settings)

TEST(Json, ReadsAPartOnceItsKindIsKnown) {
  // Settings stays a Value, whatever its shape, until Type has told which record to make of it.
  const Task task = FromJson<Task>(R"({"Type":1,"Settings":{"Expected":11,"Total":5,"Params":9}})");
  const Condition condition = FromValue<Condition>(task.Settings);
  EXPECT_EQ(condition.Params, 0);  // written, but not read
  EXPECT_EQ(ToJson(condition), R"({"Expected":"Apple","Total":5,"Params":0})");
  EXPECT_EQ(FromJson<Condition>(ToJson(condition)).Expected, Food::Apple);
}

TEST(Json, TakesNumbersInQuotationMarks) {
  // Conversion goes both ways: quoted digits fill a number, and a bare 50.5 fills a text as it was
  // written.
  EXPECT_EQ(FromJson<Meal>(R"({"Amount":"7"})").Amount, 7);
  EXPECT_EQ(FromJson<Tent>(R"({"Name":50.5,"Warmth":"1.5"})").Name, "50.5");
  EXPECT_EQ(FromJson<int>("5"), 5);
}

// A record that adds to another, and does not begin where that one does.
struct PackedMeal : Meal {
  // Meal has no virtual functions, so in the usual layouts the table pointer comes before it.
  // Inherited members must be reached through a converted pointer; taking the address of the whole
  // would hit the wrong bytes.
  virtual ~PackedMeal() = default;
  std::string Label;
  int Row = 0;  // of a database: not part of the document
};
// Hidden works in both directions: Row is neither written nor taken from a text that has it.
MARKS(PackedMeal, {.Of = "Row", .Hidden = true})
DESCRIBE_DERIVED(PackedMeal, Meal, Label, Row)

TEST(Json, PutsInheritedMembersFirst) {
  PackedMeal meal;
  meal.Dish = Food::Apple;
  meal.Label = "lunch";
  meal.Row = 5;
  const std::string json = ToJson(meal);
  EXPECT_EQ(json, R"({"Dish":11,"Amount":0,"Label":"lunch"})");
  const auto read = FromJson<PackedMeal>(R"({"Row":5,"Label":"lunch","Amount":2,"Dish":11})");
  EXPECT_EQ(static_cast<const Meal&>(read), (Meal{Food::Apple, 2}));
  EXPECT_EQ(read.Row, 0);
}

struct Link {
  int Number = 0;
  std::shared_ptr<Link> Next;
};
DESCRIBE(Link, Number, Next)

TEST(Json, LeavesOutWhatLeadsBack) {
  auto first = std::make_shared<Link>(Link{1, {}});
  // The second link points back to the first, which is still being written, so its Next is left
  // out altogether.
  first->Next = std::make_shared<Link>(Link{2, first});
  EXPECT_EQ(ToJson(*first), R"({"Number":1,"Next":{"Number":2}})");
  // Breaks the circle; otherwise the two links would keep each other alive and leak.
  first->Next.reset();
}

TEST(Json, KeysMapsByWhatTheyAre) {
  const std::map<Food, int> prices{{Food::Apple, 3}, {Food::Stew, 13}};
  EXPECT_EQ(ToJson(prices), R"({"Apple":3,"Stew":13})");
  // Keys are written by name, yet read by number too, so "45" is Stew. The unknown "Soup" is
  // dropped and not kept as None.
  EXPECT_EQ((FromJson<std::map<Food, int>>(R"({"Apple":3,"45":13,"Soup":1})")), prices);
}

}  // namespace
}  // namespace engine::describe
