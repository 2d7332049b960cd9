/*
 * Writes JSON files into a folder of its own, reads them into described records and compares
 * either the records or the list of faults. Reading with Found collects faults and goes on, so one
 * run can report many, each with file, line and path. The tests also cover lists written as
 * objects, files that build on other files, and parts read later, once their type is known.
 */
#include "engine/describe/Content.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>

#include "engine/base/Assets.h"
#include "engine/describe/Camp.h"

namespace engine::describe {
namespace {

using camp::Food;
using testing::ElementsAre;

struct Receipt {
  Food Result{};
  float Seconds = 0;
  std::vector<camp::Meal> Ingredients;
  std::optional<int> Coins;
  Vector3 At;
  Quaternion Turn;
  Color Shade;
  int Rank = 7;
  std::function<void()> Done;
};
// Rank may be left out and then keeps its 7. Coins needs no mark, being optional, and Done is a
// function, so it is not a key at all.
MARKS(Receipt, {.Of = "Rank", .MayMiss = true})
DESCRIBE(Receipt, Result, Seconds, Ingredients, Coins, At, Turn, Shade, Rank, Done)

struct Script {
  std::string Type;
  Value Fields;
};
DESCRIBE(Script, Type, Fields)

struct ContentTest : testing::Test {
  ContentTest() {
    std::filesystem::create_directories(Folder);
    UseAssets(Folder);
  }
  ~ContentTest() override {
    UseAssets("");
    std::filesystem::remove_all(Folder);
  }

  // The stream is a temporary: the file is flushed and closed at the end of the statement, before
  // a test reads it.
  void Write(std::string_view text) { std::ofstream(Folder + "/Test.json") << text; }

  // The process number keeps test processes that run at the same time out of each other's folder.
  const std::string Folder = testing::TempDir() + "content" + std::to_string(getpid());
  Faults Found;
};

TEST_F(ContentTest, ReadsWhatDesignersWrite) {
  // Content may hold comments, which plain ParseJson refuses. An enum is taken by name or by
  // number, a rotation as three Euler angles, and a colour without alpha becomes opaque.
  Write(R"(// The first thing to cook.
{
  "Result": "Stew",  // a name or a number
  "Seconds": 2.5,
  "Ingredients": [ {"Dish": 11, "Amount": 3} ],
  "At": [0, 1, -2.5],
  "Turn": [0, 90, 0],
  "Shade": "#FF8000"
})");
  const auto receipt = ReadContent<Receipt>("Test.json");
  EXPECT_EQ(receipt.Result, Food::Stew);
  EXPECT_THAT(receipt.Ingredients, ElementsAre(camp::Meal{Food::Apple, 3}));
  EXPECT_EQ(receipt.At, (Vector3{0, 1, -2.5f}));
  EXPECT_EQ(receipt.Turn, Quaternion::Euler(0, 90, 0));
  EXPECT_EQ(receipt.Shade.ToText(), "#FF8000FF");
  EXPECT_EQ(receipt.Rank, 7);
}

TEST_F(ContentTest, TellsAllFaultsAtOnce) {
  Write(R"({
  "Result": "Stw",
  "Seconds": "long",
  "Ingredients": [
    {"Dish": "Apple", "Amount": 1},
    {"Dish": 999, "Amont": 3,
     "Dish": 11}
  ],
  "At": [0, 1],
  "Turn": [0, 0, 0],
  "Shade": "sand",
  "Rank": 1.5,
  "Done": 1
})");
  ReadContent<Receipt>("Test.json", Found);
  // The order is not that of the lines: the repeated key comes first, then the members as Receipt
  // lists them, then unknown keys. Of the two Dish entries the later one, 11, counts, so 999
  // brings no fault of its own. A missing member is placed at the line where its record begins.
  EXPECT_THAT(Found.Lines(),
              ElementsAre("Test.json:6: Ingredients[1].Dish: this key stands here twice",
                          "Test.json:2: Result: \"Stw\" is no Food (None, Apple, Stew)",
                          "Test.json:3: Seconds: a number expected, found \"long\"",
                          "Test.json:6: Ingredients[1]: \"Amount\" is missing",
                          "Test.json:6: Ingredients[1].Amont: unknown key; Meal has Dish, Amount",
                          "Test.json:9: At: a list of 3 numbers expected, found a list of 2",
                          "Test.json:11: Shade: \"sand\" is not written like #FF8800",
                          "Test.json:12: Rank: a whole number expected, found 1.5",
                          "Test.json:13: Done: unknown key; Receipt has Result, Seconds, Ingredients, Coins, "
                          "At, Turn, Shade, Rank"));
  EXPECT_THROW(Found.ThrowIfAny(), Error);
}

struct Chance {
  Food Dish{};
  int Weight = 0;
  int Amount = 1;
  bool operator==(const Chance&) const = default;
};
MARKS(Chance, {.Of = "Amount", .MayMiss = true})
DESCRIBE(Chance, Dish, Weight, Amount)

struct Larder {
  std::vector<camp::Meal> Meals;
  std::vector<Chance> Chances;
};
DESCRIBE(Larder, Meals, Chances)

TEST_F(ContentTest, ReadsAListByTheFirstMembersOfItsRecords) {
  // A list may be written as an object: each key fills the first member of a record, and a plain
  // value the second. "Stew": 2 becomes {Stew, 2}, and "Apple": 5 becomes {Apple, 5, 1} with the
  // default Amount. An object as value names the remaining members.
  Write(R"({"Meals": {"Stew": 2, "Apple": 3}, "Chances": {"Apple": 5, "Stew": {"Weight": 4, "Amount": 2}}})");
  const auto larder = ReadContent<Larder>("Test.json");
  EXPECT_THAT(larder.Meals, ElementsAre(camp::Meal{Food::Stew, 2}, camp::Meal{Food::Apple, 3}));
  EXPECT_THAT(larder.Chances, ElementsAre(Chance{Food::Apple, 5, 1}, Chance{Food::Stew, 4, 2}));
}

TEST_F(ContentTest, TellsFaultsInAListWithKeys) {
  Write(R"({
  "Meals": {"Stw": 2, "Apple": "three"},
  "Chances": {
    "Apple": {"Dish": "Stew", "Weight": 1},
    "Stew": {"Amount": 1}
  }
})");
  ReadContent<Larder>("Test.json", Found);
  // The key already gave Dish, so naming it again inside is an unknown key, and the list of known
  // ones leaves it out.
  EXPECT_THAT(Found.Lines(),
              ElementsAre("Test.json:2: Meals.Stw: \"Stw\" is no Food (None, Apple, Stew)",
                          "Test.json:2: Meals.Apple: a whole number expected, found \"three\"",
                          "Test.json:4: Chances.Apple.Dish: unknown key; Chance has Weight, Amount",
                          "Test.json:5: Chances.Stew: \"Weight\" is missing"));
}

TEST_F(ContentTest, BeginsAsAnotherFile) {
  const auto write = [&](const char* name, const char* text) { std::ofstream(Folder + "/" + name) << text; };
  write("Base.json",
        R"({"Meals": {"Stew": 2}, "Chances": {"Apple": {"Weight": 5, "Amount": 2}, "Stew": 1}})");
  write("Middle.json", R"({"BeginsAs": "Base.json", "Meals": {"Apple": 3}})");
  // Objects are merged key by key along the chain Base, Middle, Test. Apple's Weight becomes 7
  // while its Amount stays 2, and keys from the earlier file keep their place, so Stew comes
  // before Apple in Meals.
  Write(R"({"BeginsAs": "Middle.json", "Chances": {"Apple": {"Weight": 7}}})");
  const auto larder = ReadContent<Larder>("Test.json");
  EXPECT_THAT(larder.Meals, ElementsAre(camp::Meal{Food::Stew, 2}, camp::Meal{Food::Apple, 3}));
  EXPECT_THAT(larder.Chances, ElementsAre(Chance{Food::Apple, 7, 2}, Chance{Food::Stew, 1, 1}));

  // Test now leads to Middle, Base and back to Test; the circle is reported rather than followed
  // without end.
  write("Base.json", R"({"BeginsAs": "Test.json"})");
  ReadContent<Larder>("Test.json", Found);
  write("Base.json", "[]");
  ReadContent<Larder>("Test.json", Found);
  EXPECT_THAT(Found.Lines(),
              ElementsAre("Test.json:1: BeginsAs: in the end this file begins as itself",
                          "Test.json:1: BeginsAs: that file holds a list, which nothing can be "
                          "added to"));
}

TEST_F(ContentTest, ReadsAPartLaterAsWhatItIs) {
  Write("[\n{\"Type\": \"Meal\",\n \"Fields\": {\n  \"Dish\": \"Apple\",\n  \"Amount\": null}}]");
  ContentFile file("Test.json", Found);
  const auto scripts = file.Read<std::vector<Script>>();
  camp::Meal meal;
  file.Read(TypeOf<camp::Meal>, &meal, scripts.at(0).Fields, "[0].Fields");
  EXPECT_EQ(meal.Dish, Food::Apple);
  file.AddFault("[0].Type", "there is no such script");
  EXPECT_THAT(Found.Lines(),
              ElementsAre("Test.json:5: [0].Fields.Amount: a whole number expected, found null",
                          "Test.json:2: [0].Type: there is no such script"));
}

TEST_F(ContentTest, NamesFilesThatCannotBeRead) {
  ReadContent<Receipt>("Missing.json", Found);
  Write("{\n\"Result\": \"Stew\"\n\"Seconds\": 1}");
  ReadContent<Receipt>("Test.json", Found);
  EXPECT_EQ(Found.Lines().at(0), "Missing.json: there is no such file");
  EXPECT_THAT(Found.Lines().at(1), testing::StartsWith("Test.json:3: syntax error"));
  EXPECT_EQ(Found.Lines().size(), 2u);
}

}  // namespace
}  // namespace engine::describe
