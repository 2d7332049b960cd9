/*
 * Follows services through the life of a container: making, initializing, disposing and deleting,
 * with failures at each of these points except deleting. Each Service writes its events into a
 * shared story, and the tests compare that story with the expected order or count its lines. The
 * remaining tests check what Start refuses, whom the frame calls and what is still allowed after
 * Start and End.
 */
#include <gmock/gmock.h>

#include <algorithm>
#include <optional>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/compose/Container.h"

namespace engine::compose {
namespace {

using testing::ElementsAre;

using Story = std::vector<std::string>;

// Tells what happens to it, and can fail at one point.
class Service : public IInitializable, public IDisposable {
 public:
  Service(Story& story, std::string name, std::string failAt = "")
      : _story(story), _name(std::move(name)), _failAt(std::move(failAt)) {
    Tell("make");
  }
  // Writes to the story directly, because Tell may throw and a destructor must not.
  ~Service() override { _story.push_back("delete " + _name); }
  void Initialize() override { Tell("init"); }
  void Dispose() override { Tell("dispose"); }

 private:
  void Tell(const std::string& event) {
    // Fails before the event is written. A service that fails at "make" thus leaves no "make"
    // line, and as its destructor doesn't run either, no "delete" line.
    if (event == _failAt) throw Error(_name + " fails");
    _story.push_back(event + " " + _name);
  }
  Story& _story;
  std::string _name;
  std::string _failAt;
};

// A class of its own, so that Asker can ask for it without meeting the other services.
struct Late : Service {
  using Service::Service;
};
struct Asker {
  explicit Asker(Late&) {}
};

class ContainerLifeTest : public testing::Test {
 protected:
  auto Bind(std::string name, std::string failAt = "") {
    // The story goes in by reference, so all services write into the one that the test reads.
    return game->Cached<Service>(std::ref(story), std::move(name), std::move(failAt))
        .As<IInitializable, IDisposable>();
  }
  // Declared before the container and so destroyed after it, since services still write here while
  // they are deleted.
  Story story;
  // Optional, so that a test can end the container's life with reset and read the story
  // afterwards.
  std::optional<Container> game{std::in_place, "the game scene"};
};

TEST_F(ContainerLifeTest, RunsFromMakingToDeletingInOrder) {
  Bind("a");
  Bind("first").Order(-1000);
  game->Single<Late>(std::ref(story), "needed").As<IInitializable, IDisposable, Late>();
  Bind("c").Order(-10);
  game->Single<Asker>().Eager();
  game->Start();
  // Objects are made in the order of their bindings and initialized by Order: -1000, -10, then the
  // two without one as they were bound.
  EXPECT_THAT(story, ElementsAre("make a", "make first", "make needed", "make c", "init first", "init c",
                                 "init a", "init needed"));
  story.clear();
  game.reset();
  // Disposing and deleting both go against the order of making, whatever Order says, and nothing
  // is deleted until all are disposed.
  EXPECT_THAT(story, ElementsAre("dispose c", "dispose needed", "dispose first", "dispose a", "delete c",
                                 "delete needed", "delete first", "delete a"));
}

TEST_F(ContainerLifeTest, AFailedStartLeavesNothingBehind) {
  for (const std::string failAt : {"make", "init"}) {
    game.emplace("the game scene");
    story.clear();
    Bind("a");
    Bind("b", failAt);
    Bind("c");
    EXPECT_THROW(game->Start(), Error);
    game.reset();
    const auto count = [&](std::string_view event) {
      return std::ranges::count_if(story, [&](const std::string& line) { return line.starts_with(event); });
    };
    // With "make" just a was made before b failed; with "init" all three were. Either way each
    // made service must be deleted once.
    EXPECT_EQ(count("make"), count("delete")) << failAt;
  }
}

TEST_F(ContainerLifeTest, AFailedDisposeDoesNotStopTheOthers) {
  Bind("a");
  Bind("b", "dispose");
  game->Start();
  const int errors = LoggedErrorCount();
  game->End();
  // Disposing goes backwards, so b fails before it is a's turn. The error is logged, and End
  // itself doesn't throw.
  EXPECT_EQ(story.back(), "dispose a");
  EXPECT_EQ(LoggedErrorCount(), errors + 1);
}

struct Saver : IInitializable, IDisposable {
  void Initialize() override {}
  void Dispose() override {}
};
struct Blinker : ITickable {
  void Tick() override {}
};

TEST_F(ContainerLifeTest, StartNamesDrivenInterfacesWithoutABinding) {
  // Saver can be initialized, but As leaves that out, so it would be forgotten silently. Both this
  // and the next binding must appear in one message.
  game->Single<Saver>().As<Saver, IDisposable>();
  game->Fresh<Blinker>().As<ITickable>();
  try {
    game->Start();
    FAIL();
  } catch (const Error& error) {
    EXPECT_THAT(error.what(),
                testing::MatchesRegex(
                    "wrong bindings in the game scene:\n"
                    ".*Saver is an .*IInitializable, but its binding does not list it\n"
                    ".*Blinker is made anew for each request, so the frame can't call its .*ITickable"));
  }
}

TEST_F(ContainerLifeTest, GivesTheFrameItsReceiversInOrder) {
  game->Cached<Blinker>().As<ITickable>();
  // Bound second but called first because of its Order. It alone is also bound as Blinker, so Get
  // finds this one without doubt.
  game->Cached<Blinker>().As<ITickable, Blinker>().Order(-1);
  game->Start();
  const auto driven = game->Driven(TypeInfoOf<ITickable>);
  ASSERT_EQ(driven.size(), 2u);
  EXPECT_EQ(driven[0]->MadeAs(TypeInfoOf<ITickable>), static_cast<ITickable*>(&game->Get<Blinker>()));
}

TEST_F(ContainerLifeTest, NothingIsBoundAfterTheStartNorMadeAfterTheEnd) {
  game->Single<Saver>();
  game->Single<Blinker>();
  game->Unbind<Saver>();
  game->Unbind<Blinker>();
  game->Single<Late>(std::ref(story), "late").As<Late, IInitializable, IDisposable>();
  // Neither eager nor asked for, so Start doesn't make it. Late is made by then and can still be
  // had after End, while Asker would have to be made and is refused.
  game->Single<Asker>();
  game->Start();
  EXPECT_THROW(game->Single<Blinker>(), Error);
  EXPECT_THROW(game->Start(), Error);
  game->End();
  EXPECT_NO_THROW(game->Get<Late>());
  EXPECT_THROW(game->Get<Asker>(), Error);
}

TEST_F(ContainerLifeTest, MakeAllFindsNeedsThatAreNotMet) {
  game->Single<Asker>();
  // Passes although Late is not bound, because nobody has asked for Asker yet. MakeAll makes it
  // and so finds the missing need.
  game->Start();
  EXPECT_THROW(game->MakeAll(), Error);
}

}  // namespace
}  // namespace engine::compose
