/*
 * Decides whether it is time for an advert. Openings of the inventory and of crafting are counted
 * in the player's stored preferences, and reaching the threshold gives a yes and starts the count
 * again. For battles, the activated conditions on rank, sessions and battles are joined into one
 * answer in the order of their Index.
 */
#include "analytics/ads/AdResolvers.h"

#include <algorithm>
#include <functional>
#include <vector>

#include "engine/base/Errors.h"

namespace analytics::ads {
namespace {

// Called from inside the checks, so a missing fact throws only if its condition is activated.
int Known(const std::optional<int>& fact, const char* error) {
  if (!fact) throw engine::ArgumentError(error);
  return *fact;
}

bool Join(core::settings::ELogicOperator logicOperator, bool before, bool holds) {
  switch (logicOperator) {
    case core::settings::ELogicOperator::And:
      return before && holds;
    case core::settings::ELogicOperator::Or:
      return before || holds;
  }
  throw engine::OutOfRangeError("logicOperator");
}

}  // namespace

bool AdGameResolver::ResolveDisplayAdWhenInventoryOpened() {
  return Count("inventoryOpenedForShowAdsCounter", _settings.ShowInterstitialWhenInventoryOpenedTimes());
}

bool AdGameResolver::ResolveDisplayAdWhenCraftOpened() {
  return Count("craftOpenedForShowAdsCounter", _settings.ShowInterstitialWhenCraftOpenedTimes());
}

bool AdGameResolver::Count(std::string_view key, int threshold) {
  // With a threshold of 3, the first two calls store 1 and 2, and the third returns true and
  // stores 0. A threshold of 1 or less is met by each call.
  const int count = _prefs.GetValue(key, 0) + 1;
  const bool isTime = count >= threshold;
  _prefs.SetValue(key, isTime ? 0 : count);
  _prefs.Save();
  return isTime;
}

bool AdBattleResolver::ResolveDisplayAd(const core::settings::IAdBattleResolveConditions& conditions,
                                        const core::BattleFacts& facts) const {
  const auto& ranks = conditions.BattleRanks();
  const auto& session = conditions.Session();
  const auto& battles = conditions.BattleCount();
  std::vector<std::pair<const core::settings::AdBattleCondition*, std::function<bool()>>> checks = {
      {&ranks, [&] { return std::ranges::count(ranks.Ranks, Known(facts.Rank, "Rank is not set")) > 0; }},
      {&session,
       [&] {
         return session.SessionCountGreaterThen < Known(facts.SessionCount, "Session count is not set");
       }},
      {&battles,
       [&] { return battles.BattleCountGreaterThen < Known(facts.BattleCount, "Battle count is not set"); }}};
  // Conditions with an equal Index keep the order above: rank, session, battle count.
  std::ranges::stable_sort(checks, {}, [](const auto& check) { return check.first->Index; });

  // True is also the answer when no condition is activated. Joining goes strictly left to right:
  // And with false, then Or with true, gives (true && false) || true, which is true. Each
  // activated check runs even when the result is already settled, so its fact must be set.
  bool isTime = true;
  for (const auto& [condition, resolve] : checks)
    if (condition->Activated) isTime = Join(condition->LogicOperator, isTime, resolve());
  return isTime;
}

}  // namespace analytics::ads
