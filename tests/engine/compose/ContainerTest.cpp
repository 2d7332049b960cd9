/*
 * Checks how a container finds what a constructor needs: by class or interface, from its own
 * bindings first and then from its parent's. Most tests bind a few small classes, ask for one of
 * them and look at which objects it was given; ErrorOf catches the message where asking must fail.
 * Some of the classes record their making, injection and deletion in the shared story, which is
 * emptied before each test.
 */
#include "engine/compose/Container.h"

#include <gmock/gmock.h>

#include "engine/base/Errors.h"

namespace engine::compose {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::MatchesRegex;

std::vector<std::string> story;  // what the services below did, in order

class ContainerTest : public testing::Test {
 protected:
  void SetUp() override { story.clear(); }
  // The text of the error, or "" when there is none.
  template <class Action>
  static std::string ErrorOf(Action action) {
    // Catches the engine's own Error alone. An exception of another kind gets out and fails the
    // test.
    try {
      action();
    } catch (const Error& error) {
      return error.what();
    }
    return "";
  }

  // The parent comes first: game holds a pointer to it and is destroyed before it.
  Container process{"the process"};
  Container game{"the game scene", &process};
};

struct IWeapon {
  virtual ~IWeapon() = default;
  virtual int Damage() const = 0;
};
struct Padding {
  virtual ~Padding() = default;
  int Size = 7;
};
// The interface is not the first base, so its pointer differs from the object's.
struct Axe : Padding, IWeapon {
  explicit Axe(int damage) : _damage(damage) {}
  int Damage() const override { return _damage; }
  int _damage;
};

struct Settings {
  int Speed = 3;
};

struct IHunter {
  virtual ~IHunter() = default;
};
// Its constructor has one parameter for each kind of need: a reference, a list, a list from the
// own container alone, a service fetched later, and two plain values.
struct Hunter : IHunter {
  Hunter(const Settings& settings, IWeapon& weapon, std::vector<IWeapon*> all, Own<IWeapon> own,
         Lazy<IHunter> self, std::string name, float range)
      : Config(settings),
        Weapon(weapon),
        All(std::move(all)),
        OwnOnes(std::move(own)),
        Self(self),
        Name(std::move(name)),
        Range(range) {}
  const Settings& Config;
  IWeapon& Weapon;
  std::vector<IWeapon*> All;
  Own<IWeapon> OwnOnes;
  // Hunter asks for itself here. A plain reference would be a circle; this one is resolved when it
  // is used, after the object is complete.
  Lazy<IHunter> Self;
  std::string Name;
  float Range;
};

TEST_F(ContainerTest, MeetsEachKindOfNeed) {
  Settings settings{9};
  process.Instance(settings);
  process.Cached<Axe>(1).As<IWeapon>();
  game.Cached<Axe>(2).As<IWeapon>();
  // The name and the range are given with the binding and fill the parameters that no service can;
  // the container finds the rest.
  game.Single<Hunter>("Ann", 2.5f).As<IHunter, Hunter>();

  const Hunter& hunter = game.Get<Hunter>();

  EXPECT_EQ(&hunter.Config, &settings);
  EXPECT_EQ(hunter.Weapon.Damage(), 2) << "the nearest binding wins";
  ASSERT_EQ(hunter.All.size(), 2u);
  // The list collects from both containers, those of the parent first.
  EXPECT_EQ(hunter.All[0]->Damage(), 1);
  EXPECT_EQ(hunter.All[1]->Damage(), 2);
  // Own leaves out the axe of the parent and holds the same object as the list does.
  EXPECT_EQ(hunter.OwnOnes, std::vector<IWeapon*>{hunter.All[1]});
  EXPECT_EQ(&*hunter.Self, &hunter);
  EXPECT_EQ(hunter.Name, "Ann");
  EXPECT_EQ(hunter.Range, 2.5f);
  EXPECT_TRUE(game.List<Padding>().empty()) << "found by As alone";
}

TEST_F(ContainerTest, ScopesSayHowManyObjectsThereAre) {
  game.Single<Axe>(1);
  EXPECT_EQ(&game.Get<Axe>(), &game.Get<Axe>());
  EXPECT_THAT(ErrorOf([&] { game.Single<Axe>(2); }), HasSubstr("Axe is bound as a single twice"));

  // Bound in the parent but asked for through the child, Fresh still makes a new object for each
  // request.
  process.Fresh<Axe>(1).As<IWeapon>();
  EXPECT_NE(&game.Get<IWeapon>(), &game.Get<IWeapon>());
}

struct Holster {
  // Taking a std::unique_ptr means that the weapon belongs to the holster and not to the
  // container.
  explicit Holster(std::unique_ptr<IWeapon> weapon) : Weapon(std::move(weapon)) {}
  std::unique_ptr<IWeapon> Weapon;
};
struct CountedAxe : Axe {
  CountedAxe() : Axe(2) { story.push_back("make"); }
  ~CountedAxe() override { story.push_back("delete"); }
  void Inject() { story.push_back("inject"); }
};

TEST_F(ContainerTest, ANewObjectMayBelongToTheCaller) {
  process.Fresh<CountedAxe>().As<IWeapon>();
  EXPECT_EQ(game.Build<Holster>()->Weapon->Damage(), 2);
  // The holster is a temporary, so at the end of the line above it is deleted and its axe with it.
  EXPECT_THAT(story, ElementsAre("make", "inject", "delete"));

  // Now the nearest IWeapon is a single, which the container itself owns. Handing it over would
  // give it two owners, so this must fail.
  game.Single<Axe>(1).As<IWeapon>();
  EXPECT_THAT(ErrorOf([&] { game.Build<Holster>(); }),
              HasSubstr("Axe is there for all, and cannot be kept as std::unique_ptr, needed by "));
}

struct Duel {
  Duel(IWeapon& left, Named<"right", IWeapon> right) : Left(left), Right(*right) {}
  IWeapon& Left;
  IWeapon& Right;
};

TEST_F(ContainerTest, IdentifiersKeepBindingsApart) {
  game.Cached<Axe>(1).As<IWeapon>();
  game.Cached<Axe>(2).As<IWeapon>().Id("right");
  game.Single<Duel>();
  EXPECT_EQ(game.Get<Duel>().Left.Damage(), 1);
  EXPECT_EQ(game.Get<Duel>().Right.Damage(), 2);
  EXPECT_EQ(&game.Get<IWeapon>("right"), &game.Get<Duel>().Right);
  // A list without an identifier leaves out the bindings that have one.
  EXPECT_EQ(game.List<IWeapon>().size(), 1u);
  EXPECT_THAT(ErrorOf([&] { game.Get<IWeapon>("left"); }),
              HasSubstr("IWeapon \"left\" is not bound in the game scene"));
}

// Stands before the real weapon and takes that for itself.
struct SharpWeapon : IWeapon {
  explicit SharpWeapon(IWeapon& real) : Real(real) {}
  int Damage() const override { return Real.Damage() + 10; }
  IWeapon& Real;
};
struct Fighter {
  explicit Fighter(IWeapon& weapon) : Weapon(weapon) {}
  IWeapon& Weapon;
};

TEST_F(ContainerTest, ABindingMayBeForOneClassOnly) {
  // The plain axe is visible to SharpWeapon alone, so Fighter gets the sharp one, 1 + 10 = 11.
  // Without OnlyFor both would be bound as IWeapon in one container, and asking for one would be
  // ambiguous.
  game.Single<Axe>(1).As<IWeapon>().OnlyFor<SharpWeapon>();
  game.Single<SharpWeapon>().As<IWeapon>();
  game.Single<Fighter>();
  EXPECT_EQ(game.Get<Fighter>().Weapon.Damage(), 11);
  EXPECT_EQ(game.List<IWeapon>().size(), 1u);
}

TEST_F(ContainerTest, TakesWhatFunctionsMake) {
  Axe known(5);
  process.CachedFrom(
      [](Container& container) { return std::make_unique<Fighter>(container.Get<IWeapon>()); });
  // The function returns a reference, so the container must not delete the axe, which lives on
  // this test's stack.
  process.CachedFrom([&](Container&) -> Axe& { return known; }).As<IWeapon>();
  EXPECT_EQ(&game.Get<Fighter>().Weapon, static_cast<IWeapon*>(&known));
  // Without As these axes are found as Axe, while the known one above is found as IWeapon only.
  process.FreshFrom([](Container&) { return std::make_unique<Axe>(6); });
  EXPECT_NE(&game.Get<Axe>(), &game.Get<Axe>());
  // A function that returns an empty pointer is an error when the service is asked for, not when
  // it is bound.
  game.CachedFrom([](Container&) { return std::unique_ptr<Settings>(); });
  EXPECT_THAT(ErrorOf([&] { game.Get<Settings>(); }), HasSubstr("Settings has made nothing"));
}

TEST_F(ContainerTest, InstallersMayAskAndRebind) {
  game.Single<Axe>(1).As<IWeapon, Axe>();
  Axe& before = game.Get<Axe>();
  // Takes away the interface alone. The axe stays bound as Axe and alive, so the new weapon may
  // keep a reference to it.
  game.Unbind<IWeapon>();
  game.CachedFrom([&](Container&) { return std::make_unique<SharpWeapon>(before); }).As<IWeapon>();
  EXPECT_EQ(game.Get<IWeapon>().Damage(), 11);
  EXPECT_EQ(&game.Get<Axe>(), &before);
}

TEST_F(ContainerTest, FindsOneOfManyByItsClass) {
  const TypeInfo& wanted = TypeInfoOf<SharpWeapon>;
  game.Cached<Axe>(1).As<IWeapon>().Id("real");
  game.CachedFrom(
          [](Container& container) { return std::make_unique<SharpWeapon>(container.Get<IWeapon>("real")); })
      .As<IWeapon>();
  // Two bindings offer IWeapon, and the class picks one of them. The axe has an identifier so that
  // the function above can ask for it by name.
  EXPECT_EQ(game.Get<IWeapon>(wanted).Damage(), 11);
  EXPECT_THAT(ErrorOf([&] { game.Get<IWeapon>(TypeInfoOf<Duel>); }), HasSubstr("Duel is not bound as "));
}

// Declared ahead because the two classes refer to each other.
struct Left;
struct Right;
struct Left {
  explicit Left(Right& right) : Other(right) {}
  Right& Other;
};
struct Right {
  explicit Right(Left& left) : Other(left) {}
  Left& Other;
};
struct Camp {
  explicit Camp(Fighter& fighter) : Guard(fighter) {}
  Fighter& Guard;
};

TEST_F(ContainerTest, ErrorsNameTheWholeChain) {
  process.Single<Fighter>();
  game.Single<Camp>();
  // Camp is bound in the game, but Fighter in the process, and its needs are looked up from there.
  // So the message names the process as the place where the weapon is missing.
  EXPECT_THAT(
      ErrorOf([&] { game.Get<Camp>(); }),
      MatchesRegex(".*::IWeapon is not bound in the process, needed by .*::Fighter, needed by .*::Camp"));

  game.Single<Left>();
  game.Single<Right>();
  EXPECT_THAT(ErrorOf([&] { game.Get<Left>(); }),
              MatchesRegex(".*Left needs .*Right needs .*Left: take one.*"));

  // Two bindings in the same container leave no nearest one, so asking for a single IWeapon must
  // fail rather than pick one.
  process.Cached<Axe>(1).As<IWeapon>();
  process.Cached<Axe>(2).As<IWeapon>();
  EXPECT_THAT(ErrorOf([&] { game.Get<Camp>(); }), HasSubstr("bound more than once in the process"));
}

struct LazyLeft {
  explicit LazyLeft(Lazy<Right> right) : Other(right) {}
  Lazy<Right> Other;
};

TEST_F(ContainerTest, ErrorsOfALazyServiceNameItsOwner) {
  game.Single<LazyLeft>();
  // Succeeds although Right is not bound, because the need is looked up when the pointer is used.
  // The error that comes then must still name LazyLeft.
  const LazyLeft& left = game.Get<LazyLeft>();
  EXPECT_THAT(ErrorOf([&] { *left.Other; }),
              MatchesRegex(".*::Right is not bound in the game scene, needed by .*::LazyLeft"));
}

struct Window {
  virtual ~Window() = default;
  // The container fills these parameters as it does those of a constructor. Inject runs when the
  // whole object is constructed, so the virtual call reaches CraftWindow; from Window's
  // constructor it would meet a pure virtual function.
  void Inject(Container& container, const Settings& settings) {
    story.push_back("inject " + container.Name() + " " + std::to_string(settings.Speed));
    AddControllers();
  }
  virtual void AddControllers() = 0;
};
struct CraftWindow : Window {
  CraftWindow() { story.push_back("construct"); }
  void AddControllers() override { story.push_back("controllers"); }
};
struct Script {
  Script(IWeapon& weapon, std::unique_ptr<Settings> settings) : Weapon(weapon), Own(std::move(settings)) {}
  void Inject() { story.push_back("script"); }
  IWeapon& Weapon;
  std::unique_ptr<Settings> Own;
};

TEST_F(ContainerTest, CallsInjectOnceRightAfterConstruction) {
  game.Single<Settings>();
  game.Single<CraftWindow>();
  game.Get<CraftWindow>();
  game.Get<CraftWindow>();
  // The second Get adds nothing to the story. The injected container is the one that holds the
  // binding, and 3 is the Speed that Settings begins with.
  EXPECT_THAT(story, ElementsAre("construct", "inject the game scene 3", "controllers"));
}

TEST_F(ContainerTest, BuildsWhatIsNotBound) {
  game.Single<Axe>(4).As<IWeapon>().OnlyFor<Script>();
  // Script itself has no binding. The settings given here fill its second parameter, the container
  // supplies the weapon, and OnlyFor counts for a built class just as for a bound one.
  const std::unique_ptr<Script> script = game.Build<Script>(std::make_unique<Settings>(Settings{8}));
  EXPECT_EQ(script->Weapon.Damage(), 4);
  EXPECT_EQ(script->Own->Speed, 8);
  EXPECT_THAT(story, ElementsAre("script"));
  // Build makes just the class it is asked for without a binding; what that class needs must be
  // bound.
  EXPECT_THAT(ErrorOf([&] { game.Build<Camp>(); }),
              MatchesRegex(".*::Fighter is not bound in the game scene, needed by .*::Camp"));
}

}  // namespace
}  // namespace engine::compose
