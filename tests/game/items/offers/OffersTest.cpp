/*
 * Checks two ways of putting a price before an action. Execute leaves a signal entity that carries
 * the message, the price and a callback. The tests then take the part of the offer window: they
 * read the signal and run its callback, and Paid records which means of payment the action was
 * told.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "game/items/offers/ExecuteActionForAdOrCoinsService.h"
#include "game/items/offers/ExecuteActionForCoinsService.h"

namespace game::items {
namespace {

using ecs::CompleteActionSourceType;
using ecs::SignalMatcher;
using testing::ElementsAre;

struct OffersTest : testing::Test {
  ecs::SignalContext Signal;
  std::vector<CompleteActionSourceType> Paid;
  // Captures the fixture and appends to Paid, so the order and the number of runs can be checked.
  IExecuteActionService::Action Note = [this](CompleteActionSourceType how) { Paid.push_back(how); };
};

TEST_F(OffersTest, AnActionRunsWhenItIsPaidAndLearnsHow) {
  ExecuteActionForAdOrCoinsService(Signal).Execute("Open it now?", 30, "Crate", Note);
  const signals::SignalVideoAdOrCoins offer =
      Signal.GetGroup(SignalMatcher::SignalExecuteActionForAdsOrCoins())
          .Single()
          ->signalExecuteActionForAdsOrCoins()
          .Value;
  EXPECT_EQ(offer.Message, "Open it now?");
  EXPECT_EQ(offer.Coins, 30);
  EXPECT_EQ(offer.AdPlace, "Crate");
  // Making the offer must not run the action; it waits for the callback.
  EXPECT_THAT(Paid, ElementsAre());

  offer.ExecuteAction(CompleteActionSourceType::Ads);
  offer.ExecuteAction(CompleteActionSourceType::Coins);
  EXPECT_THAT(Paid, ElementsAre(CompleteActionSourceType::Ads, CompleteActionSourceType::Coins));
}

TEST_F(OffersTest, WithoutAdvertsItIsAlwaysCoins) {
  ExecuteActionForCoinsService(Signal).Execute("Open it now?", 30, "Crate", Note);
  const signals::SignalActionForCoins offer = Signal.GetGroup(SignalMatcher::SignalExecuteActionForCoins())
                                                  .Single()
                                                  ->signalExecuteActionForCoins()
                                                  .Value;
  EXPECT_EQ(offer.Coins, 30);
  // Ads goes in but Coins comes out: the service passes on its own means of payment, whatever the
  // caller reports.
  offer.ExecuteAction(CompleteActionSourceType::Ads);
  EXPECT_THAT(Paid, ElementsAre(CompleteActionSourceType::Coins));
}

}  // namespace
}  // namespace game::items
