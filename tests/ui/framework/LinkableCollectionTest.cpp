/*
 * Tests collections whose rows can be linked to game entities: one that makes and removes rows on
 * demand, and one with a fixed set of rows laid out in the panel's asset. The fixture points the
 * assets at the test folder, registers the slot script and only then creates the panel. Slots
 * count their listening and resets, so the tests can see that removing a row also unlinks it.
 */
#include "engine/base/Assets.h"
#include "ui/UiFixture.h"
#include "ui/framework/GameLinkableUiView.h"
#include "ui/framework/UiLinkableCollectionBase.h"
#include "ui/framework/UiStaticLinkableCollectionBase.h"

namespace ui {
namespace {

struct BagSlot : GameLinkableUiView {
  void Listen(ecs::GameEntity&) override { ++Listening; }
  void Unlisten(ecs::GameEntity&) override { --Listening; }
  void Reset() override { ++Resets; }
  int Resets = 0;
  // Shared by all slots, so it still counts right after a slot is destroyed. It also outlives a
  // test, which is why every test has to bring it back to zero.
  static inline int Listening = 0;
};
DESCRIBE_FIELDS(BagSlot)

struct BagView : UiView {
  explicit BagView(UiPanels& panels) : Slots(panels) {}
  UiLinkableCollectionBase<BagSlot> Slots;
  UiStaticLinkableCollectionBase<BagSlot> Belt;
};
DESCRIBE_FIELDS(BagView, Slots, Belt)

struct LinkableCollectionTest : UiFixture {
  LinkableCollectionTest() {
    engine::UseAssets("tests/ui/framework/assets");
    Scripts.Add<BagSlot>("BagSlot");
    Bag = &Scene.Get<UiPanels>().Create<BagView>(Canvas);
  }
  ~LinkableCollectionTest() override { engine::UseAssets(""); }

  ecs::GameContext Game;
  BagView* Bag = nullptr;
};

TEST_F(LinkableCollectionTest, RowsComeAtTheEndAndGoFromThere) {
  auto& slots = Bag->Slots;
  slots.Resize(3);
  const std::vector<BagSlot*> three = slots.GetItems();
  ASSERT_EQ(three.size(), 3u);
  EXPECT_TRUE(three[0]->IsShow());
  EXPECT_EQ(three[0]->Resets, 1);

  for (BagSlot* slot : three) slot->LinkTo(Game.CreateEntity());
  EXPECT_EQ(BagSlot::Listening, 3);
  // Shrinking from 3 to 2 takes the last row, unlinks it and so lowers the count, and leaves the
  // first two as the same objects.
  slots.Resize(2);
  EXPECT_EQ(BagSlot::Listening, 2);
  EXPECT_EQ(slots.GetItems(), std::vector({three[0], three[1]}));
  EXPECT_EQ(slots.Root->Children().size(), 2u);

  // Unlinking ends the listening but keeps the rows, ready to be linked again.
  slots.UnlinkAll();
  EXPECT_EQ(BagSlot::Listening, 0);
  EXPECT_EQ(slots.GetItems(), std::vector({three[0], three[1]}));
  slots.Resize(0);
  EXPECT_TRUE(slots.Root->Children().empty());
}

TEST_F(LinkableCollectionTest, FixedRowsKeepTheirNumberUntilTheyAreCleared) {
  auto& belt = Bag->Belt;
  // Configure takes over the two rows that already lie in the panel, and each is reset once.
  belt.Configure();
  ASSERT_EQ(belt.Count(), 2);
  EXPECT_EQ(belt.GetItems()[1]->Owner().Name(), "Right");
  EXPECT_EQ(belt.GetItems()[1]->Resets, 1);
  // The number of rows is given by the layout, so Resize does not add any.
  belt.Resize(5);
  EXPECT_EQ(belt.Count(), 2);

  belt.GetItems()[0]->LinkTo(Game.CreateEntity());
  belt.Clear();
  EXPECT_EQ(belt.Count(), 0);
  EXPECT_EQ(BagSlot::Listening, 0);
  EXPECT_TRUE(belt.Root->Children().empty());
}

}  // namespace
}  // namespace ui
