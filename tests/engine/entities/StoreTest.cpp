/*
 * Checks the store beneath the entities: what it refuses, how it reuses memory, whom it tells of a
 * destruction, and how matchers and groups follow the components. A change of a beast reaches the
 * groups at once, so the tests change beasts and then read the sets they took before. The last
 * test makes many random changes and compares groups and indices with a plain count.
 */
#include <gmock/gmock.h>

#include "Farm.h"

namespace engine::entities::farm {
namespace {

// Gives the text of an EntityError, or none if nothing was thrown. Other exceptions pass through
// and fail the test.
template <class Action>
std::string ErrorOf(Action action) {
  try {
    action();
  } catch (const EntityError& error) {
    return error.what();
  }
  return "none";
}

TEST(Store, RefusesWhatCannotBeAndChangesNothing) {
  Farm farm;
  Beast& beast = farm.Born(5);
  EXPECT_EQ(ErrorOf([&] { beast.AddHealth(7); }),
            "Could not add Health to Farm #0 (Health: 5)!\nIt has one; replace it.");
  EXPECT_EQ(beast.health().Value, 5);
  EXPECT_NE(ErrorOf([&] { beast.name(); }), "none");
  EXPECT_NE(ErrorOf([&] { beast.RemoveName(); }), "none");

  beast.Destroy();
  EXPECT_EQ(ErrorOf([&] { beast.Destroy(); }),
            "Could not destroy Farm #0 (destroyed)!\nIt was destroyed before.");
  EXPECT_NE(ErrorOf([&] { beast.AddHealth(1); }), "none");
  EXPECT_NE(ErrorOf([&] { beast.ReplaceHealth(1); }), "none");
  EXPECT_NE(ErrorOf([&] { beast.isDead(true); }), "none");
  // Taking away a flag that is not set changes nothing and is accepted even after destruction,
  // whereas setting one is refused.
  beast.isDead(false);
  EXPECT_FALSE(beast.IsEnabled() || beast.hasHealth() || beast.isDead());
}

TEST(Store, ReusesTheRecordReturnedLast) {
  Farm farm;
  Beast& first = farm.Born(1);
  Beast& second = farm.CreateEntity();
  const HealthComponent* former = &first.health();
  // The new value goes to another record, and the old record is returned after that. The next
  // replacement, by the second beast, gets that very record.
  first.ReplaceHealth(first.health().Value + 1);
  EXPECT_NE(&first.health(), former);
  second.ReplaceHealth(3);
  EXPECT_EQ(&second.health(), former);
  EXPECT_EQ(first.health().Value, 2);
}

TEST(Store, TellsOfTheEndWhenTheComponentsAreGone) {
  Farm farm;
  Beast& beast = farm.Born(5);
  std::string heard;
  // By the time this runs the beast must be disabled and without components; otherwise it would
  // write early.
  const auto first =
      beast.OnDestroyed([&] { heard += beast.hasHealth() || beast.IsEnabled() ? "early " : "end "; });
  auto second = beast.OnDestroyed([&] { heard += "ended subscription "; });
  // An exception from one listener must not keep the next from hearing of the end. Destroy throws
  // it after the others were called.
  const auto failing = beast.OnDestroyed([&] { throw Error("no"); });
  const auto last = beast.OnDestroyed([&] { heard += "last"; });
  second.End();
  EXPECT_THROW(beast.Destroy(), Error);
  EXPECT_EQ(heard, "end last");
  EXPECT_EQ(&farm.CreateEntity(), &beast);  // let go in spite of the failure
}

TEST(Store, ReusesAnEntityOnlyWhenItIsNotHeld) {
  Farm farm;
  Beast& beast = farm.Born(5);
  // Holders are told apart by address and not by value, so two equal numbers serve as two holders.
  const int owner = 0, other = 0;
  beast.Retain(&owner);
  EXPECT_THROW(beast.Retain(&owner), EntityError);
  EXPECT_THROW(beast.Release(&other), EntityError);
  beast.Destroy();
  // The held beast can't be reused, so this makes a new one with index 1. After the release the
  // old memory comes back under the new index 2.
  EXPECT_NE(&farm.CreateEntity(), &beast);
  beast.Release(&owner);
  EXPECT_EQ(&farm.CreateEntity(), &beast);
  EXPECT_EQ(beast.CreationIndex(), 2u);
}

TEST(Store, ResetsEvenIfADestructionFails) {
  Farm farm;
  const auto failing = farm.Born(1).OnDestroyed([] { throw Error("first"); });
  farm.Born(2);
  // The error still reaches the caller, but by then the farm is empty and its indexes start at 0
  // again.
  EXPECT_THROW(farm.Reset(), Error);
  EXPECT_EQ(farm.Count(), 0);
  EXPECT_EQ(farm.CreateEntity().CreationIndex(), 0u);
}

TEST(Matcher, IsOneForTheSameKindsAndNamesThem) {
  const Matcher living = AllOf(Health, Name).NoneOf(Dead);
  // An AllOf within another is taken apart into its kinds, and their order makes no difference.
  // Matchers that also refuse kinds, or ask for any of them, can't be put within one.
  EXPECT_EQ(living, AllOf(Name, AllOf(Health)).NoneOf(AllOf(Dead)));
  EXPECT_EQ(living.ToString(), "AllOf(Health, Name).NoneOf(Dead)");
  EXPECT_EQ(Matcher::AnyOf(info, {Health, Fed}).ToString(), "AnyOf(Fed, Health)");
  EXPECT_THROW(AllOf(Health, living), EntityError);
  EXPECT_THROW(AllOf(Matcher::AnyOf(info, {Health})), EntityError);
}

TEST(Group, KeepsTheOrderOfEntry) {
  Farm farm;
  const EntitySet<Beast> living = farm.GetGroup(AllOf(Health).NoneOf(Dead));
  const EntitySet<Beast> noted = farm.GetGroup(Matcher::AnyOf(info, {Name, Fed}));
  for (int i = 0; i < 4; ++i) farm.Born(1);
  std::vector<Beast*> beasts = living.ToVector();
  // Beast 1 leaves the group and comes back at its end. Replacing the health of beast 2 keeps its
  // place, which gives 0 2 3 1.
  beasts[1]->isDead(true);
  EXPECT_EQ(Order(living), "0 2 3");
  beasts[1]->isDead(false);
  beasts[2]->ReplaceHealth(9);
  EXPECT_EQ(Order(living), "0 2 3 1");

  // Beast 3 enters by Fed and beast 0 by Name. Once beast 3 has a name too, losing Fed does not
  // take it out, so it keeps its place before 0.
  beasts[3]->isFed(true);
  beasts[0]->ReplaceName("Rex");
  beasts[3]->ReplaceName("Max");
  beasts[3]->isFed(false);
  EXPECT_EQ(Order(noted), "3 0");
  EXPECT_EQ(Order(farm.GetGroup(AllOf(Health))), "0 1 2 3");  // a late group takes them in order of creation

  // Single takes one entity or none: it throws for two and gives null for an empty set.
  EXPECT_THROW(noted.Single(), EntityError);
  beasts[0]->RemoveName();
  EXPECT_EQ(noted.Single(), beasts[3]);
  beasts[3]->Destroy();
  EXPECT_EQ(noted.Single(), nullptr);
}

TEST(Group, IsWalkedAsItWasWhenTheLoopBegan) {
  Farm farm;
  const EntitySet<Beast> living = farm.GetGroup(AllOf(Health));
  for (int i = 0; i < 4; ++i) farm.Born(1);
  std::string seen;
  for (Beast& beast : living) {
    seen += std::to_string(beast.CreationIndex()) + (beast.IsEnabled() ? " " : "x ");
    if (beast.CreationIndex() != 1) continue;
    // Beast 2 is destroyed before the walk reaches it and is still visited, as 2x. Beast 4, born
    // on the way, is not visited, and beast 1 is not visited twice though it enters again at the
    // end.
    Beast& next = *living.ToVector()[2];
    next.Destroy();
    beast.RemoveHealth();
    EXPECT_NE(&farm.Born(2), &next);  // a walk may still come to it
    EXPECT_EQ(Order(living), "0 3 4");
    beast.AddHealth(3);
  }
  EXPECT_EQ(seen, "0 1 2x 3 ");
  EXPECT_EQ(Order(living), "0 3 4 1");
}

TEST(Group, DoesNotGrowByWhatIsDestroyedWhileItIsWalked) {
  Farm farm;
  const EntitySet<Beast> living = farm.GetGroup(AllOf(Health));
  Beast* const first = &farm.Born(1);
  // A walk has to let go of the destroyed beast when it ends. The same memory then serves all 1000
  // rounds, and the first beast's address is still in use at the end.
  for (int i = 0; i < 1000; ++i) {
    for (Beast& beast : living) beast.Destroy();
    farm.Born(1);
  }
  EXPECT_EQ(living.First(), first);
  EXPECT_EQ(living.Count(), 1);
}

// Compares groups and indices with a plain count after many random changes.
TEST(Store, StaysRightThroughManyChanges) {
  Farm farm;
  const Matcher matchers[] = {AllOf(Health), AllOf(Health, Name).NoneOf(Dead), AllOf(Fed).AnyOf(Name, Owner),
                              Matcher::AnyOf(info, {Dead, Owner})};
  // The groups are made while the farm is empty, so that they have to follow the changes below one
  // by one.
  for (const Matcher& matcher : matchers) farm.GetGroup(matcher);
  std::uint32_t state = 1;
  // The seed is fixed, so a failure can be repeated. The multiplication wraps around at 32 bits,
  // and the low 8 bits are dropped because they repeat soonest in such a sequence.
  const auto random = [&](std::uint32_t below) {
    return ((state = state * 1664525 + 1013904223) >> 8) % below;
  };
  for (int i = 0; i < 50000; ++i) {
    // Adds a beast per round until there are 100. It also makes sure that the choice below has at
    // least one to take from, as a remainder by 0 is undefined.
    if (farm.Count() < 100) farm.CreateEntity();
    Beast& beast = *farm.GetEntities().ToVector()[random(farm.Count())];
    switch (random(9)) {
      case 0:
        beast.ReplaceHealth(i);
        break;
      case 1:
        if (beast.hasHealth()) beast.RemoveHealth();
        break;
      case 2:
        beast.isDead(random(2));
        break;
      case 3:
        beast.isFed(random(2));
        break;
      case 4:
        // Thirty characters are more than common strings keep within themselves, so the names need
        // memory of their own that has to be given back.
        beast.ReplaceName(std::string(30, 'a'));
        break;
      case 5:
        if (beast.hasName()) beast.RemoveName();
        break;
      case 6:
        beast.ReplaceOwner(random(5));
        break;
      case 7:
        if (beast.Has(Owner)) beast.RemoveOwner();
        break;
      case 8:
        if (!random(4)) beast.Destroy();
        break;
    }
    // Comparing is slow next to a change, so it is done at every 500th round, 100 times in all.
    if (i % 500) continue;
    for (const Matcher& matcher : matchers) {
      std::vector<Beast*> expected;
      for (Beast& one : farm.GetEntities())
        if (matcher.Matches(one.Kinds())) expected.push_back(&one);
      // The order is left out of the comparison, since a group goes by entry and the plain count
      // by the order of the farm.
      ASSERT_THAT(farm.GetGroup(matcher).ToVector(), testing::UnorderedElementsAreArray(expected));
    }
    // Owners are drawn from 0 to 4, so these five sets together must hold as many beasts as have
    // an owner.
    int owned = 0;
    for (int owner = 0; owner < 5; ++owner) owned += farm.WithOwner(owner).Count();
    ASSERT_EQ(owned, farm.GetGroup(AllOf(Owner)).Count());
  }
}

}  // namespace
}  // namespace engine::entities::farm
