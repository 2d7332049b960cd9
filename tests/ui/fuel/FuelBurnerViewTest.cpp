/*
 * Checks the texts and slider of the fuel burner and the states of a fuel slot against a bare game
 * entity. Linking a view shows the entity's state at once. Later changes to its components reach
 * the view only when Change runs the event systems, so the tests change something, call Change and
 * then read.
 */
#include "ui/fuel/FuelBurnerView.h"

#include "core/settings/SteadySettings.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/SecondsFromOneFuel.h"
#include "ui/UiFixture.h"

namespace ui::fuel {
namespace {

struct FuelBurnerViewTest : UiFixture {
  FuelBurnerViewTest() {
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Single<containers::ItemIcons>();
    BindUiView<FuelBurnerView>(Scene, Canvas);
    Scene.Start();
  }

  // The context comes first, since Entity and _changes are built from it.
  ecs::GameContext Game;
  ecs::GameEntity& Entity = Game.CreateEntity();
  void Change() { _changes.Execute(); }

 private:
  ecs::GameEventSystems _changes{Game};
};

TEST_F(FuelBurnerViewTest, SaysHowFarTheFuelGoes) {
  // The text cuts 37.9 down to 37, while the slider keeps the fraction, 37.9 / 100. At 10 seconds
  // a unit it lasts 379 seconds, or 6:19, and 1895 m is 5 m for each of them.
  Entity.AddFuel(37.9f);
  Entity.AddMaxFuel(100);
  Entity.AddSecondsFromOneFuel(10);
  auto& view = Scene.Get<FuelBurnerView>();
  view.LinkTo(Entity);
  EXPECT_EQ(view.Fuel->Text(), "37/100");
  EXPECT_FLOAT_EQ(view.FuelSlider->Amount, 0.379f);
  EXPECT_EQ(view.Duration->Text(), "6:19");
  EXPECT_EQ(view.Distance->Text(), "1895 m");
  Entity.ReplaceFuel(0);
  Change();
  EXPECT_EQ(view.Fuel->Text(), "0/100");
  EXPECT_EQ(view.Duration->Text(), "0:00");
}

TEST_F(FuelBurnerViewTest, ASlotIsLockedThenFullThenEmpty) {
  Entity.AddUid(ecs::Uid(7));
  Entity.AddCoins(50);
  auto& slot = Scene.Get<UiPanels>().Create<LinkableFuelSlotView>(Canvas);
  slot.Show();
  slot.Reset();
  // Joins all visible parts into one string, so that a part which should be hidden spoils the
  // comparison too.
  const auto look = [&slot] {
    const auto isSeen = [](const auto& part) { return part.Owner().IsActive(); };
    return std::string(slot.Plus->IsActive() && isSeen(*slot.ButtonUnlock) ? "unlock for " : "") +
           (isSeen(*slot.TextPrice) ? slot.TextPrice->Text() : "") +
           (slot.Advert->IsActive() ? "advert" : "") + (isSeen(*slot.ImageIcon) ? "icon " : "") +
           (isSeen(*slot.TextCount) ? slot.TextCount->Text() : "");
  };
  EXPECT_EQ(look(), "");
  slot.LinkTo(Entity);
  EXPECT_EQ(look(), "unlock for 50");
  Entity.isAvailable(true);
  Change();
  EXPECT_EQ(look(), "");

  Entity.AddObjectType(ecs::ObjectType::Plank);
  Entity.AddCount(4);
  Change();
  EXPECT_EQ(look(), "icon 4");
  Entity.RemoveObjectType();
  Entity.RemoveCount();
  Change();
  EXPECT_EQ(look(), "");
  EXPECT_EQ(slot.EntityUid(), ecs::Uid(7));
  slot.Unlink();
  EXPECT_EQ(slot.EntityUid(), ecs::Uid::Empty);
}

}  // namespace
}  // namespace ui::fuel
