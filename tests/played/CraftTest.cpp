/*
 * Plays crafting through the game's windows: by hand, at a workbench and at a bonfire, with
 * payment, waiting slots, breaks and restarts. A test gives the items, opens the window by key,
 * picks a recipe with Choose and presses Make, which acts on the recipe chosen last. Needs and
 * SlotText turn a view into one short string, so that a single comparison covers its texts and
 * visible buttons. Tests of a station call Build first, which also turns the player towards it.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/Craft.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "engine/render/ParticleView.h"
#include "engine/render/Scenery.h"
#include "game/building/IFurnitureFactory.h"
#include "game/items/IContainerService.h"
#include "game/world/SoundView.h"
#include "played/PlayedWindows.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/framework/IWindowsController.h"

namespace app {
namespace {

using namespace ui::crafting;

struct CraftTest : PlayedWindows {
  // The start button has this name both in the window for work by hand and at the stations, so one
  // constant serves for both.
  static constexpr std::string_view Make = "[CraftStartView] - ButtonStart";

  // The front of the list is the window in use. With the others closed that is "Gameplay", so the
  // list is not expected to be empty.
  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  // View is FurnitureCraftContainerView for work by hand and CraftContainerView at a station. The
  // throw stops a test at once where it would otherwise go on with the recipe chosen before.
  template <class View>
  void Choose(ObjectType product) {
    for (const ui::containers::ContainerItemView* cell : Get<View>().Items.GetItems())
      if (cell->ObjectType == product) return Click(cell->Owner());
    throw engine::Error("There is no such recipe");
  }
  // "Wood 3/1" for each ingredient.
  std::string Needs(const CraftStartView& view) {
    // The count keeps its markup, so two logs in the bag where one is needed read "Wood
    // <size=20>2</size>/1 ", with a space after each ingredient.
    std::string text;
    for (const ui::containers::ContainerItemView* cell : view.Ingredients.GetItems())
      text += std::string(engine::NameOf(cell->ObjectType)) + " " + cell->TextCount->Text() + " ";
    return text;
  }
  // As the colour of the button says.
  static bool OpensOffer(const CraftStartView& view) {
    return view.ButtonStart->Owner().Get<engine::canvas::ImageView>()->Color == view.OfferColor;
  }
  // A station before the player's feet, which he opens as he would any other.
  void Build(ObjectType station) {
    Get<game::building::IFurnitureFactory>().Create(station, {2, 1, -2}, {});
    Wait(0.2f);
    // The look goes from the camera to a point 0.6 above the station's origin. At finds the
    // station by its name, so it has to stand in the world already, hence the wait before this.
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(engine::Quaternion::LookRotation(
        At(engine::NameOf(station)) + engine::Vector3{0, 0.6f, 0} - At("Camera")));
    Wait(0.2f);
  }
  // Looks the slot up anew at each call, so it also holds after Start has begun the game again.
  // The index is not checked.
  const LinkableCraftSlotItemView& Slot(int index) {
    return *Get<CraftSlotsView>().CollectionCraftSlotItems.GetItems()[index];
  }
  // What a slot shows: its thing, the time, and the buttons below it.
  std::string SlotText(int index) {
    const LinkableCraftSlotItemView& slot = Slot(index);
    // Hidden parts add nothing. A free slot gives "", a locked one "unlock", a working one "Rope:1
    // 09 hurry" and a finished one "Rope:1 take".
    std::string text;
    if (slot.ImageIcon->Owner().IsActive())
      text += std::string(engine::NameOf(slot.ObjectType())) + ":" + slot.TextCount->Text() + " ";
    if (slot.TextTimer->Owner().IsActive()) text += slot.TextTimer->Text() + " ";
    if (slot.ButtonUnlock->Owner().IsActive()) text += "unlock";
    if (slot.ButtonSpeedUp->Owner().IsActive()) text += "hurry";
    if (slot.ButtonTake->Owner().IsActive()) text += "take";
    return text;
  }
};

TEST_F(CraftTest, PlanksAreMadeByHandAtOnce) {
  Give(ObjectType::Wood, 2);
  Tap(Key::C);
  ASSERT_EQ(Window(), "FurnitureBuild");
  EXPECT_EQ(Needs(Get<FurnitureCraftStartView>()), "Wood <size=20>2</size>/1 ");
  Click(Make);
  // One log makes two planks, and the other log stays in the bag.
  EXPECT_EQ(InBag(ObjectType::Plank), 2);
  EXPECT_EQ(Needs(Get<FurnitureCraftStartView>()), "Wood <size=20>1</size>/1 ");
  EXPECT_FALSE(OpensOffer(Get<FurnitureCraftStartView>()));
  Tap(Key::C);  // closes what it has opened
  EXPECT_EQ(Window(), "Gameplay");
  Tap(Key::C);

  // A spear is put on, since the player has none.
  Give(ObjectType::Fiber, 2);
  Choose<FurnitureCraftContainerView>(ObjectType::WoodenSpear);
  Click(Make);
  EXPECT_EQ(InBag(ObjectType::WoodenSpear), 0);
  // Both planks from above went into the spear, which shows that it was made although the bag
  // holds none.
  EXPECT_EQ(InBag(ObjectType::Plank), 0);

  Click("[CraftStartView] Button - Cancel");
  EXPECT_FALSE(IsSeen(Make));
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "Gameplay");
}

// The planks reach the bag in the frame after the log has left it.
TEST_F(CraftTest, APowerCutTakesNothingThatIsMadeWithAFullBag) {
  Give(ObjectType::Wood, 1);
  // The pickaxes leave no spare place, so the planks depend on the one that the log gives up.
  for (int i = 0; i < 7; ++i) Give(ObjectType::Pickaxe, 1);
  const ecs::Uid hands = Get<ecs::GameContext>().regularEntity()->uid().Value;
  // Asks for the craft without a window, so that no click or opening panel lies between the
  // request and the frames in which the power is cut.
  Get<ecs::ActionContext>().CreateEntity().AddCraft(ecs::CraftRequest{hands, ObjectType::Plank, {}});
  // Whichever frame the cut falls in, the log must be gone and both planks must arrive. A save
  // made between these two steps therefore has to know of the planks still on their way.
  CutPowerInEachFrame([this] {
    Wait(0.1f);
    EXPECT_EQ(InBag(ObjectType::Wood), 0);
    EXPECT_EQ(InBag(ObjectType::Plank), 2);
  });
}

TEST_F(CraftTest, MissingIngredientsCanBePaid) {
  Give(ObjectType::Wood, 3);
  Give(ObjectType::Stone, 1);
  Tap(Key::C);
  Choose<FurnitureCraftContainerView>(ObjectType::Bonfire);
  Player().ReplaceCoins(2);
  EXPECT_TRUE(OpensOffer(Get<FurnitureCraftStartView>()));
  Click(Make);
  ASSERT_EQ(Window(), "FrictionlessCraft");
  const auto& offer = Get<FrictionlessCraftView>();
  // The three logs are enough, so stone alone is lacking: one in the bag where four are needed.
  ASSERT_EQ(offer.LackingItems.Count(), 1);
  EXPECT_EQ(offer.LackingItems.GetItems()[0]->TextCount->Text(),
            "<size=25><color=#FF0000>1</color></size>/4");
  EXPECT_EQ(offer.TextCoinsCount->Text(), "3");
  EXPECT_EQ(offer.TextItemCountForCoins->Text(), "1 piece");
  EXPECT_FALSE(offer.ButtonAddResourcesForCoins->Interactable);
  // Presses the disabled button on purpose: with 2 coins against a price of 3 the window has to
  // stay open.
  Click("[FrictionlessCraftView] Button - AddResourcesForCoins");
  EXPECT_EQ(Window(), "FrictionlessCraft") << "he is a coin short";
  Tap(Key::Escape);

  Player().ReplaceCoins(5);
  Click(Make);
  Click("[FrictionlessCraftView] Button - AddResourcesForCoins");
  EXPECT_EQ(Window(), "FurnitureBuild");
  // 5 coins less the price of 3. Paying also makes the thing, so the bonfire is in the bag without
  // another press on Make.
  EXPECT_EQ(Player().coins().Value, 2);
  EXPECT_EQ(InBag(ObjectType::Bonfire), 1);
  EXPECT_EQ(InBag(ObjectType::Wood), 0);
}

TEST_F(CraftTest, AWorkbenchGoesOnAfterARestart) {
  Build(ObjectType::Workbench);
  Give(ObjectType::Fiber, 12);
  Player().ReplaceCoins(20);
  Tap(Key::E);
  ASSERT_EQ(Window(), "Craft");
  EXPECT_EQ(SlotText(0), "");
  EXPECT_EQ(SlotText(1), "unlock");
  Choose<CraftContainerView>(ObjectType::Bed);
  const auto& start = Get<CraftStartView>();
  ASSERT_EQ(start.Ingredients.Count(), 4);
  // Gives the world X of a point on the element, where 0 is its left edge and 1 its right. Each
  // Area is in the element's own coordinates, so two elements can be compared only after ToWorld.
  const auto edge = [](const engine::scene::Object& element, float fromTheLeft) {
    const engine::Rect area = element.Get<engine::canvas::Rectangle>()->Area();
    return element.ToWorld({area.X + fromTheLeft * area.Width, 0, 0}).X;
  };
  EXPECT_LT(edge(start.ItemResult->Owner(), 1), edge(start.ButtonCancel->Owner(), 0))
      << "the cross lies on the bed";
  Choose<CraftContainerView>(ObjectType::Rope);
  EXPECT_EQ(Get<CraftStartView>().TextRemainingTime->Text(), "10");
  Click(Make);
  EXPECT_EQ(SlotText(0), "Rope:1 09 hurry");

  // The first slot is busy and the second still locked, so this press leads to an offer. Paying it
  // opens the slot and starts the second rope in it.
  Click(Make);
  Click("[ActionForCoins] Button - Take for coins");
  EXPECT_EQ(SlotText(1), "Rope:1 09 hurry");
  Click(Slot(0).ButtonSpeedUp->Owner());
  Click("[ActionForCoins] Button - Take for coins");
  EXPECT_EQ(SlotText(0), "Rope:1 take");
  // The two payments come to 13 coins, which leaves 7. Taking the rope out costs nothing.
  EXPECT_EQ(Player().coins().Value, 20 - 10 - 3);
  Click(Slot(0).ButtonTake->Owner());
  EXPECT_EQ(SlotText(0), "");
  EXPECT_EQ(InBag(ObjectType::Rope), 1);

  // The save is only a request in the action context, so frames have to pass before Start ends
  // this game.
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.1f);
  Start(false);
  Tap(Key::E);
  ASSERT_EQ(Window(), "Craft");
  // The seconds are left open, since it is not fixed how many of them the restart takes.
  EXPECT_TRUE(SlotText(1).ends_with("hurry")) << SlotText(1);
  Wait(15);  // this clock runs ahead of the calendar
  EXPECT_EQ(SlotText(1), "Rope:1 take");
  // The slot that was paid for is still open after the restart, and the next one is now the locked
  // one.
  EXPECT_EQ(SlotText(2), "unlock");
}

TEST_F(CraftTest, CraftsAndBreaksGoOnWhileTheWindowIsMinimised) {
  Build(ObjectType::Workbench);
  Give(ObjectType::Fiber, 4);
  // Without coins the second slot can't be bought, so the break has to open it.
  Player().ReplaceCoins(0);
  Tap(Key::E);
  Choose<CraftContainerView>(ObjectType::Rope);
  Click(Make);
  Click(Slot(1).ButtonUnlock->Owner());
  Click("[VideoAdOrCoinsView] Button - ShowAd");
  ASSERT_EQ(Window(), "LoadAd");
  // The window is minimised for a while, and is back before the break is over.
  Get<engine::frame::FrameDriver>().RunFrame(14);
  // That single frame lasted 14 seconds, longer than the 10 a rope takes, yet not the whole break.
  // The next 1.1 seconds end it, so both clocks must have taken the long frame in full.
  EXPECT_EQ(Window(), "LoadAd");
  Wait(1.1f);
  EXPECT_EQ(Window(), "Craft");
  EXPECT_EQ(SlotText(0), "Rope:1 take");
  EXPECT_EQ(SlotText(1), "") << "the break has opened it";
}

TEST_F(CraftTest, ABonfireBurnsWhileItWorks) {
  Build(ObjectType::Bonfire);
  // Names those of the three signs that are on, in a fixed order. The bonfire is looked up at each
  // call, because Start builds a new world.
  const auto signs = [this] {
    const engine::scene::Object& bonfire = *Game->World().Find("Bonfire");
    return std::string(IsSeen("Fire") ? "fire " : "") +
           (bonfire.GetBelow<engine::render::ParticleView>().front()->IsPlaying() ? "smoke " : "") +
           (bonfire.GetBelow<game::world::SoundView>().front()->IsPlaying() ? "sound" : "");
  };
  Give(ObjectType::Plank, 3);
  EXPECT_EQ(signs(), "");
  Tap(Key::E);
  const ui::containers::ContainerItemView& coal = *Get<CraftContainerView>().Items.GetItems().front();
  ASSERT_EQ(coal.ObjectType, ObjectType::Coal);
  EXPECT_EQ(coal.ImageIcon->Color.A, 1);
  Click(Make);
  // All three planks went into the first piece, so the icon of the recipe fades to show that it
  // can't be made again.
  EXPECT_LT(coal.ImageIcon->Color.A, 1) << "there are no planks for more of it";
  EXPECT_EQ(Needs(Get<CraftStartView>()), "Plank <size=20>0</size>/3 ");
  EXPECT_EQ(signs(), "fire smoke sound");
  Tap(Key::Escape);
  Wait(3);
  // The smoke is drawn into a Scenery of the test's own, so that the place of each puff can be
  // measured without a picture.
  engine::render::Scenery smoke;
  Game->World().Find("Bonfire")->GetBelow<engine::render::ParticleView>().front()->Show(smoke);
  EXPECT_GT(smoke.All().size(), 5u);
  for (const engine::render::Instance& puff : smoke.All()) {
    const engine::Vector3 fromFire = puff.Center - At("Bonfire");
    // Flat leaves the height out: sideways a puff stays within 0.5 of the fire, while the next
    // check wants it more than 0.5 above.
    EXPECT_LT(fromFire.Flat().Length(), 0.5f) << "it flies into the face of who cooks";
    EXPECT_GT(fromFire.Y, 0.5f);
  }
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.1f);
  Start(false);
  EXPECT_EQ(signs(), "fire smoke sound");
  // Long enough for the work to end after the restart, and all three signs must end with it.
  Wait(25);
  EXPECT_EQ(signs(), "");
}

}  // namespace
}  // namespace app
