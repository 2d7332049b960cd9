#include "engine/describe/Describe.h"

#include <gmock/gmock.h>

namespace engine::describe {
namespace {

ENUM(Fruit, None, Date = 7)

struct Basket {
  Fruit Content{};
  int Amount = 0;
};
DESCRIBE(Basket, Content, Amount)

struct LabelledBasket : Basket {
  std::string Label;
};
DESCRIBE_DERIVED(LabelledBasket, Basket, Label)

std::vector<std::string_view> MembersOf(const Record& record) {
  std::vector<std::string_view> names;
  for (const Member& member : record) names.push_back(member.Name);
  return names;
}

TEST(Describe, NamesMembersAndBase) {
  EXPECT_THAT(MembersOf(About<Basket>()), testing::ElementsAre("Content", "Amount"));
  EXPECT_THAT(MembersOf(About<LabelledBasket>()), testing::ElementsAre("Label"));
  EXPECT_EQ(&About<LabelledBasket>().Base(), &About<Basket>());
}

}  // namespace
}  // namespace engine::describe
