/*
 * Checks the two rules that decide whether an advert may be shown. The resolver for the game
 * counts openings in the player's preferences, and the one for battles joins numbered conditions
 * into one answer. The tests feed settings and figures in and compare the verdicts, including one
 * that has to throw.
 */
#include "analytics/ads/AdResolvers.h"

#include <gtest/gtest.h>

#include "core/settings/AdBattleResolveConditionsBase.h"
#include "core/settings/ScriptableShowAdsSettingsBase.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "engine/base/Errors.h"

namespace analytics::ads {
namespace {

using core::settings::ELogicOperator;

TEST(AdGameResolverTest, EveryThirdOpeningIsTimeAlsoAfterARestart) {
  core::InMemoryPlayerPrefsManager prefs;
  core::settings::ScriptableShowAdsSettingsBase settings;
  settings.Data = {.ShowInterstitialWhenInventoryOpenedTimes = 3, .ShowInterstitialWhenCraftOpenedTimes = 1};
  for (const bool isTime : {false, false, true, false, false, true}) {
    // Built anew on each pass, as after a restart, so the count can survive only in prefs. With a
    // setting of 3 the third and sixth openings are due, and with 1 all are.
    AdGameResolver resolver(prefs, settings);
    EXPECT_EQ(resolver.ResolveDisplayAdWhenInventoryOpened(), isTime);
    EXPECT_TRUE(resolver.ResolveDisplayAdWhenCraftOpened());
  }
}

TEST(AdBattleResolverTest, ConditionsJoinInTheOrderOfTheirNumbers) {
  core::settings::AdBattleResolveConditionsBase conditions;
  const AdBattleResolver resolver;
  EXPECT_TRUE(resolver.ResolveDisplayAd(conditions, {}));

  auto& [ranks, session, battles] = conditions.Data;
  // The numbers reverse the order of the binding, so a resolver that followed the order of the
  // fields would fail below.
  battles.Index = 1, session.Index = 2, ranks.Index = 3;
  battles.Activated = session.Activated = ranks.Activated = true;
  battles.BattleCountGreaterThen = 5;
  session.SessionCountGreaterThen = 2;
  session.LogicOperator = ELogicOperator::Or;
  ranks.Ranks = {1, 3};
  // Read as (battles or session) and rank: 5 is not above 5, but 3 is above 2 and rank 3 is
  // listed, so the answer is yes.
  EXPECT_TRUE(resolver.ResolveDisplayAd(conditions, {.BattleCount = 5, .SessionCount = 3, .Rank = 3}));
  EXPECT_FALSE(resolver.ResolveDisplayAd(conditions, {.BattleCount = 5, .SessionCount = 2, .Rank = 3}));
  // Both counts pass and only rank 2 fails. If "and" bound tighter than "or", battles alone would
  // give yes, so this case fixes the joining from left to right.
  EXPECT_FALSE(resolver.ResolveDisplayAd(conditions, {.BattleCount = 6, .SessionCount = 3, .Rank = 2}));
  // A condition on ranks cannot be judged without a rank, so it throws and gives no silent
  // verdict.
  EXPECT_THROW(resolver.ResolveDisplayAd(conditions, {.BattleCount = 6, .SessionCount = 3}),
               engine::ArgumentError);
}

}  // namespace
}  // namespace analytics::ads
