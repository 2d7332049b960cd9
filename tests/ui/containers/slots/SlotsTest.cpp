/*
 * Checks item slots from both sides: how they show the stack they are linked to, and how they
 * answer to clicks, long presses, drags and drops. Changes to the stack's components reach a slot
 * when the event systems execute, which this fixture's Frame does after the ordinary frame.
 * Gestures go through the input at the middle of the screen, where the slot lies, except for
 * drops, which are sent directly.
 */
#include "core/settings/SteadySettings.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/MaxDurability.h"
#include "ui/UiFixture.h"
#include "ui/containers/slots/ContainerItemView.h"
#include "ui/containers/slots/EquipmentItemSlot.h"
#include "ui/containers/slots/ItemInfoViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::containers {
namespace {

using ecs::ObjectType;
using engine::input::PointerStep;

// One slot in the middle of the screen, and a stack for it.
struct SlotsTest : UiFixture {
  SlotsTest() {
    Signals.Declare<signals::SignalShowItemInfo>();
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Single<ItemIcons>();
    BindUiView<ItemInfoViewController, ItemInfoView>(Scene, Canvas)
        .As<ItemInfoViewController, engine::compose::IInitializable, engine::compose::IDisposable>();
    Scene.Single<windows::ItemInfoWindow>().As<windows::ItemInfoWindow, IWindow>();
    Scene.Start();
    Stack.AddUid(ecs::Uid(7));
    Stack.AddObjectType(ObjectType::Coal);
    Stack.AddCount(3);
  }
  template <class TSlot = LinkableItemSlot>
  TSlot& Show() {
    TSlot& slot = Scene.Get<UiPanels>().Create<TSlot>(Canvas);
    slot.Show();
    slot.Reset();
    slot.LinkTo(Stack);
    return slot;
  }
  // Hides the base method without overriding it. Run and Press still call the base one, so changes
  // to a stack are not delivered during them.
  void Frame() {
    UiFixture::Frame();
    _changes.Execute();
  }
  // Leaves the finger down, so the caller has to lift it. The loop is repeated from Run in order
  // to use the Frame above.
  void Hold(float seconds) {
    Touch(PointerStep::Down, {});
    for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
  }
  bool IsInfoOpen() { return Scene.Get<ItemInfoView>().IsShow(); }

  ecs::GameContext Game;
  ecs::GameEntity& Stack = Game.CreateEntity();

 private:
  ecs::GameEventSystems _changes{Game};
};

TEST_F(SlotsTest, ShowsItsStackAsItChanges) {
  Stack.AddFuel(2.5f);
  Stack.AddDurability(10);
  Stack.AddMaxDurability(40);
  LinkableItemSlot& slot = Show();
  EXPECT_EQ(slot.TextCount->Text(), "3");
  // 10 of 40 is a quarter of the bar.
  EXPECT_EQ(slot.ImageDurability->Amount, 0.25f);
  // Having fuel is not enough: the frame stays hidden until the slot is told to show it.
  EXPECT_FALSE(slot.FuelFrame->IsActiveItself());
  slot.SetShowFuel(true);
  EXPECT_TRUE(slot.FuelFrame->IsActiveItself());
  // Halves round to the even number: 2.5 shows as 2, and 3.5 below as 4.
  EXPECT_EQ(slot.TextFuelCount->Text(), "2");

  Stack.ReplaceCount(12);
  Stack.ReplaceFuel(3.5f);
  Stack.isSelectedItem(true);
  // The new values show after the event systems have run.
  Frame();
  EXPECT_EQ(slot.TextCount->Text(), "12");
  EXPECT_EQ(slot.TextFuelCount->Text(), "4");
  EXPECT_TRUE(slot.ImageSelect->IsActiveItself());

  int deselected = 0;
  const auto listening = slot.Deselected().On([&] { ++deselected; });
  // This needs no frame: the slot lets go of the stack at once and tells its listeners a single
  // time.
  Stack.Destroy();
  EXPECT_EQ(deselected, 1);
  EXPECT_FALSE(slot.IsBound());
  EXPECT_FALSE(slot.ImageIcon->Owner().IsActiveItself());
  EXPECT_FALSE(slot.ImageDurability->Owner().IsActiveItself());
  EXPECT_FALSE(slot.FuelFrame->IsActiveItself());
}

TEST_F(SlotsTest, OnlyWhatWearsHasABar) {
  LinkableItemSlot& slot = Show();
  const engine::scene::Object& bar = slot.ImageDurability->Owner();
  EXPECT_FALSE(bar.IsActiveItself());
  ecs::GameEntity& rifle = Game.CreateEntity();
  rifle.AddUid(ecs::Uid(8));
  // Worn out completely, yet the bar is there: having durability counts, not how much is left.
  rifle.AddDurability(0);
  rifle.AddMaxDurability(40);
  slot.LinkTo(rifle);
  EXPECT_TRUE(bar.IsActiveItself());
  slot.LinkTo(Stack);
  EXPECT_FALSE(bar.IsActiveItself());
}

TEST_F(SlotsTest, AFreePlaceOnTheBodyShowsWhatItIsFor) {
  auto& slot = Show<EquipmentItemSlot>();
  EXPECT_FALSE(slot.EmptyIcon->IsActiveItself());
  // The stack holds 3, but an equipment slot does not show a count.
  EXPECT_FALSE(slot.TextCount->Owner().IsActiveItself());
  slot.Unlink();
  EXPECT_TRUE(slot.EmptyIcon->IsActiveItself());
}

TEST_F(SlotsTest, ALongPressShowsTheDescription) {
  const LinkableItemSlot& slot = Show();
  // Just short of a long press; six more frames bring it past the limit.
  Hold(0.7f);
  EXPECT_FALSE(IsInfoOpen());
  for (int i = 0; i < 6; ++i) Frame();
  EXPECT_TRUE(IsInfoOpen());
  EXPECT_EQ(Scene.Get<ItemInfoView>().TextItemCaption->Text(), "Coal");
  // Press uses the same pointer, so the finger has to be lifted first.
  Touch(PointerStep::Up, {});
  Press("[ItemInfo] Button - Close");
  EXPECT_FALSE(IsInfoOpen());
  EXPECT_TRUE(slot.IsBound());
}

TEST_F(SlotsTest, AClickOnAnIngredientShowsTheDescription) {
  ContainerItemView& cell = Scene.Get<UiPanels>().Create<ContainerItemView>(Canvas);
  cell.Show();
  cell.ShowAmount(ObjectType::Flint, "0/1");
  // A short click and a long hold must each open the description once. If lifting the finger after
  // the hold opened it again, closing it once would not be enough.
  for (const float seconds : {0.1f, 1.0f}) {
    Hold(seconds);
    Touch(PointerStep::Up, {});
    Frame();
    EXPECT_TRUE(IsInfoOpen());
    EXPECT_EQ(Scene.Get<ItemInfoView>().TextItemCaption->Text(), "Flint");
    Press("[ItemInfo] Button - Close");
    EXPECT_FALSE(IsInfoOpen()) << "it has opened only once";
  }
}

TEST_F(SlotsTest, ADragShowsNoDescription) {
  LinkableItemSlot& slot = Show();
  std::vector<engine::Vector3> drags;
  const auto dragging = slot.SubscribeDrag([&](engine::Vector3 at) { drags.push_back(at); });
  const auto letGo = slot.SubscribeEndDrag([] {});
  // Too short for a long press. The second that follows the move would be long enough, so it is
  // the drag that prevents the description.
  Hold(0.3f);
  Touch(PointerStep::Move, {30, 0});
  Run(1);
  EXPECT_FALSE(IsInfoOpen());
  // One move gives one drag, however many frames pass afterwards. Its position is in pixels from
  // the corner: 960 + 30 = 990.
  ASSERT_EQ(drags.size(), 1u);
  EXPECT_EQ(drags[0], engine::Vector3(990, 540, 0));
  Touch(PointerStep::Up, {30, 0});
  Frame();

  // The finished drag leaves nothing behind that would stop the next long press.
  Hold(1);
  EXPECT_TRUE(IsInfoOpen());
}

TEST_F(SlotsTest, OnlyAStackCanBeDropped) {
  LinkableItemSlot& slot = Show();
  LinkableItemSlot& free = Scene.Get<UiPanels>().Create<LinkableItemSlot>(Canvas);
  free.Reset();
  int drops = 0;
  const auto listening = free.SubscribeDrop([&] { ++drops; });
  // Returns the total so far and not the result of one drop. An empty slot and an object that is
  // no slot leave it at 0; the linked slot raises it to 1.
  const auto drop = [&](engine::scene::Object& from) {
    engine::canvas::PointerTarget::Send(free.Owner(), engine::canvas::Gesture::Drop, {.Dragged = &from});
    return drops;
  };
  EXPECT_EQ(drop(free.Owner()), 0);
  EXPECT_EQ(drop(Canvas), 0);
  EXPECT_EQ(drop(slot.Owner()), 1);
}

}  // namespace
}  // namespace ui::containers
