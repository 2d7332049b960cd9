/*
 * Checks what the descriptions of records tell about their types, and how members are read,
 * written and cleared by name through Value. Records give names, bases and marks; Get and Set
 * carry single members in and out, and ToValue takes a whole record. Value keeps the kind of what
 * it holds, and absence apart from zero, which the comparisons here rely on.
 */
#include "engine/describe/Describe.h"

#include <gmock/gmock.h>

#include "engine/describe/Camp.h"
#include "engine/describe/Json.h"
#include "engine/describe/Members.h"
#include "engine/describe/Operation.h"

namespace engine::describe {
namespace {

using camp::Food;
using testing::ElementsAre;

struct LabelledMeal : camp::Meal {
  std::string Label;
};
// A mark without Of belongs to the record itself, and one without For to no particular service.
// Label has one of each sort, so a lookup must match both.
MARKS(LabelledMeal, {.For = "Log", .Key = "meal"}, {.Of = "Label", .Key = "label"},
      {.Of = "Label", .For = "Log", .Number = 2})
DESCRIBE_DERIVED(LabelledMeal, camp::Meal, Label)

struct Nothing {};
DESCRIBE(Nothing)

std::vector<std::string_view> MembersOf(const Record& record) {
  std::vector<std::string_view> names;
  for (const Member& member : record) names.push_back(member.Name);
  return names;
}

TEST(Describe, NamesOwnMembersAndBase) {
  EXPECT_THAT(MembersOf(About<camp::Meal>()), ElementsAre("Dish", "Amount"));
  EXPECT_THAT(MembersOf(About<LabelledMeal>()), ElementsAre("Label"));
  // Addresses are compared: a type has one description, which derived records share.
  EXPECT_EQ(&About<LabelledMeal>().Base(), &About<camp::Meal>());
  EXPECT_THAT(MembersOf(About<Nothing>()), ElementsAre());
}

TEST(Describe, KeepsMarksForEachService) {
  const Record& about = About<LabelledMeal>();
  EXPECT_EQ(FindMark(about, "", "Log")->Key, "meal");
  EXPECT_EQ(FindMark(about, "Label", "Log")->Number, 2);
  EXPECT_EQ(FindMark(about, "Label")->Key, "label");
  // Lookups do not fall back: the record's only mark is for Log, and Label's general mark does not
  // answer for Analytics.
  EXPECT_EQ(FindMark(about, ""), nullptr);
  EXPECT_EQ(FindMark(about, "Label", "Analytics"), nullptr);
}

TEST(Operation, KeepsMarksForEachService) {
  const Operation craft{"Craft",
                        {"station", "item"},
                        {{.For = "Metrics", .Key = "craft_item"},
                         {.Of = "item", .For = "Metrics", .Key = "type"},
                         {.Of = Operation::Result, .For = "Metrics", .Key = "slot"}}};
  EXPECT_EQ(craft.FindMark("Metrics")->Key, "craft_item");
  EXPECT_EQ(craft.FindMark("Metrics", "item")->Key, "type");
  // A parameter without a mark yields null, even though the operation itself has one for this
  // service.
  EXPECT_EQ(craft.FindMark("Metrics", "station"), nullptr);
  EXPECT_EQ(craft.FindMark("Sound"), nullptr);
}

TEST(Members, AreReadWithTheirKind) {
  LabelledMeal meal;
  meal.Dish = Food::Stew;
  meal.Amount = 3;
  meal.Label = "hot";
  EXPECT_EQ(Get(meal, "Label"), Value("hot"));
  EXPECT_EQ(Get(meal, "Amount"), Value(3));
  // The kind counts as well as the number: an int 3 is not a 64-bit 3.
  EXPECT_NE(Get(meal, "Amount"), Value(std::int64_t{3}));
  EXPECT_EQ(Get(meal, "Dish"), Value(EnumValue{&AboutEnum<Food>(), 45}));
  // No such member gives nullopt; a member that is there but empty gives an absent Value.
  EXPECT_EQ(Get(meal, "Salt"), std::nullopt);
  EXPECT_EQ(ToValue(meal).ToText(), "Dish: Stew, Amount: 3, Label: hot");
}

TEST(Members, TellAbsentFromZero) {
  camp::Thing thing;
  EXPECT_TRUE(Get(thing, "Count")->IsAbsent());
  thing.Count = 0;
  thing.Uid = {5};
  EXPECT_EQ(Get(thing, "Count"), Value(0));
  EXPECT_EQ(Get(thing, "Uid"), Value(Identifier{5}));
}

TEST(Members, AreWrittenByName) {
  const camp::Thing from{
      .Uid = {7}, .Dish = Food::Stew, .Count = 3, .Rotation = Quaternion{0, 1, 0, 0}, .Center = {1, 2.5f, 3}};
  // OnGround and Box begin filled, so the loop must also carry over false and absent values to
  // make both equal.
  camp::Thing to{.OnGround = true, .Box = Bounds()};
  for (const Member& member : About<camp::Thing>()) Set(to, member.Name, *Get(from, member.Name));
  EXPECT_EQ(ToValue(to), ToValue(from));
  // An unknown name and a value that does not fit fail with different errors.
  EXPECT_THROW(Set(to, "Salt", 1), ArgumentError);
  EXPECT_THROW(Set(to, "Count", "many"), JsonError);
}

TEST(Members, AreClearedWhateverTheyBeganWith) {
  camp::Thing thing{
      .Uid = {7}, .Count = 3, .OnGround = true, .Template = "Apple", .Center = {1, 2, 3}, .Meals = {{}}};
  Clear(thing);
  // Clear sets zero, not the -1 a new Uid begins with.
  EXPECT_EQ(thing.Uid.Value, 0);
  EXPECT_EQ(thing.Count, std::nullopt);
  EXPECT_FALSE(thing.OnGround);
  EXPECT_EQ(thing.Template, "");
  EXPECT_EQ(thing.Center, Vector3());
  EXPECT_TRUE(thing.Meals.empty());
}

TEST(Value, EqualsItsCopy) {
  // A NaN is unequal to itself as a float, but equal as a Value; otherwise a list holding one
  // would differ from its own copy.
  const Value number = std::numeric_limits<float>::quiet_NaN();
  const Value list = Value::List{1, "a", number, Value()};
  EXPECT_EQ(number, number);
  EXPECT_EQ(list, Value(list));
  EXPECT_NE(Value(1), Value(1.0));
  EXPECT_NE(Value(), Value(0));
  const camp::Meal one{Food::Apple, 1}, same = one, other{Food::Apple, 2};
  EXPECT_EQ(ToValue(one), ToValue(same));
  EXPECT_NE(ToValue(one), ToValue(other));
}

TEST(Value, IsShownAsPeopleReadIt) {
  EXPECT_EQ(Value(true).ToText(), "True");
  EXPECT_EQ(Value(2.5f).ToText(), "2.5");
  EXPECT_EQ(Value().ToText(), "");
  EXPECT_EQ(Value(Value::Map{{"a", 1}, {"b", Value::List{1, 2}}}).ToText(), "a: 1, b: 1, 2");
  // A number without a name in the enum is shown as the number.
  EXPECT_EQ(Value(EnumValue{&AboutEnum<Food>(), 99}).ToText(), "99");
}

}  // namespace
}  // namespace engine::describe
