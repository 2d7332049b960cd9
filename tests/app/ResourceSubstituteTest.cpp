/*
 * Checks the store of substitutes that installers ask before they bind their usual objects. For a
 * contract it can hold an object, a class or both, and each kind is bound by its own call, which
 * tells whether there was something to bind. RequireAllBound comes last and throws for a contract
 * left unused.
 */
#include "app/ResourceSubstitute.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace app {
namespace {

struct IClock {
  virtual ~IClock() = default;
  virtual int Hour() const = 0;
};
struct IBell {
  virtual ~IBell() = default;
};
// Has two interfaces, so one class can be bound under both.
struct SunDial : IClock, IBell {
  int Hour() const override { return 12; }
};
struct Stopped : IClock {
  explicit Stopped(int hour) : At(hour) {}
  int Hour() const override { return At; }
  int At;
};

struct ResourceSubstituteTest : testing::Test {
  ResourceSubstitute Substitutes;
  engine::compose::Container Project{"project"};
  Stopped Three{3};
  Stopped Four{4};
};

TEST_F(ResourceSubstituteTest, BindsNothingWhenItHoldsNothing) {
  EXPECT_FALSE(Substitutes.BindObject<IClock>(Project));
  EXPECT_FALSE(Substitutes.BindClass<IClock>(Project));
  EXPECT_TRUE(Project.List<IClock>().empty());
}

TEST_F(ResourceSubstituteTest, HoldsOneObjectForAContract) {
  Substitutes.AddSubstitute<IClock>(Three);
  EXPECT_TRUE(Substitutes.HasObject<IClock>());
  EXPECT_FALSE(Substitutes.HasObject<IBell>());
  // A second object is refused unless it is put in by ReplaceSubstitute, so one cannot displace
  // another unnoticed.
  EXPECT_THROW(Substitutes.AddSubstitute<IClock>(Four), engine::ArgumentError);
  Substitutes.ReplaceSubstitute<IClock>(Four);
  EXPECT_TRUE(Substitutes.BindObject<IClock>(Project));
  EXPECT_EQ(Project.Get<IClock>().Hour(), 4);
}

TEST_F(ResourceSubstituteTest, KeepsObjectsAndClassesApart) {
  Substitutes.AddSubstitute<IClock>(Three);
  EXPECT_FALSE(Substitutes.BindClass<IClock>(Project));
  // The class is added beside the object without a clash, and IBell is named as a further
  // interface to bind it under.
  Substitutes.AddSubstitute<IClock, SunDial, IBell>();
  EXPECT_TRUE(Substitutes.BindClass<IClock>(Project));
  EXPECT_EQ(Project.Get<IClock>().Hour(), 12);
  // The cast from one interface to the other shows that a single SunDial stands behind both.
  EXPECT_EQ(dynamic_cast<IClock*>(&Project.Get<IBell>()), &Project.Get<IClock>());
}

TEST_F(ResourceSubstituteTest, ForgetsBothAtOnce) {
  Substitutes.AddSubstitute<IClock>(Three);
  Substitutes.AddSubstitute<IClock, SunDial>();
  EXPECT_TRUE(Substitutes.RemoveSubstitute<IClock>());
  // The first call took away both the object and the class, so nothing is left to remove.
  EXPECT_FALSE(Substitutes.RemoveSubstitute<IClock>());
  EXPECT_FALSE(Substitutes.BindObject<IClock>(Project));
  EXPECT_FALSE(Substitutes.BindClass<IClock>(Project));
}

TEST_F(ResourceSubstituteTest, NamesTheContractThatNoInstallerAsksFor) {
  Substitutes.AddSubstitute<IClock>(Three);
  // This binds nothing, so it must not count as a use of the substitute.
  Substitutes.BindClass<IClock>(Project);  // there is only an object
  try {
    Substitutes.RequireAllBound();
    FAIL();
  } catch (const engine::Error& error) {
    EXPECT_THAT(error.what(), testing::HasSubstr("IClock"));
  }
  Substitutes.BindObject<IClock>(Project);
  EXPECT_NO_THROW(Substitutes.RequireAllBound());
}

}  // namespace
}  // namespace app
