/*
 * Drives a pool whose hooks append an event and the item's number to one shared string, so a
 * single comparison tells which hooks ran, on which item and in what order. The fixture's counter
 * numbers the items as they are made. Pools without hooks show which returns are refused.
 */
#include "engine/compose/MemoryPool.h"

#include <gmock/gmock.h>

namespace engine::compose {
namespace {

struct Shell {
  int Number = 0;
};
struct IShellPool : IMemoryPool<Shell> {
  virtual int Calibre() const = 0;
};
class ShellPool : public MemoryPool<Shell, IShellPool> {
 public:
  ShellPool(int calibre, int startingSize, PoolHooks<Shell> hooks)
      : MemoryPool(startingSize, std::move(hooks)), _calibre(calibre) {}
  int Calibre() const override { return _calibre; }

 private:
  int _calibre;
};

class MemoryPoolTest : public testing::Test {
 protected:
  PoolHooks<Shell> Telling() {
    // The hooks keep a pointer to the fixture, so a pool that uses them must not outlive the test.
    const auto tell = [this](std::string event) {
      return [this, event](Shell& shell) { story += event + std::to_string(shell.Number) + " "; };
    };
    return {.Create = [this] { return std::make_shared<Shell>(Shell{++made}); },
            .OnCreated = tell("+"),
            .OnSpawned = tell("out"),
            .OnDespawned = tell("in"),
            .OnDestroyed = tell("-")};
  }
  int made = 0;
  std::string story;
};

TEST_F(MemoryPoolTest, ReusesGrowsAndShrinks) {
  ShellPool pool(45, 1, Telling());
  Shell& first = pool.Spawn();
  Shell& second = pool.Spawn();
  pool.Despawn(first);
  EXPECT_EQ(&pool.Spawn(), &first);
  EXPECT_EQ(story, "+1 out1 +2 out2 in1 out1 ");

  story.clear();
  pool.Despawn(second);
  pool.Resize(2);
  EXPECT_EQ(pool.InactiveCount(), 2);
  EXPECT_EQ(pool.ActiveCount(), 1);
  // Resize counts only inactive items. Asking for 2 added item 3 beside item 2; asking for 0
  // destroys 3, then 2, and leaves item 1 in use.
  pool.Resize(0);
  EXPECT_EQ(story, "in2 +3 -3 -2 ");
  EXPECT_EQ(made, 3);
}

TEST_F(MemoryPoolTest, RefusesWhatItHasNotHandedOut) {
  MemoryPool<Shell> pool;
  Shell& shell = pool.Spawn();
  pool.Despawn(shell);
  EXPECT_THROW(pool.Despawn(shell), ArgumentError);
  Shell stranger;
  EXPECT_THROW(pool.Despawn(stranger), ArgumentError);
  EXPECT_EQ(pool.InactiveCount(), 1);
}

TEST_F(MemoryPoolTest, DestroysAlsoItemsInUse) {
  { ShellPool(45, 0, Telling()).Spawn(); }
  // The pool was a temporary and ended with its statement, so item 1 is destroyed without an "in1"
  // before it.
  EXPECT_EQ(story, "+1 out1 -1 ");
}

}  // namespace
}  // namespace engine::compose
