#pragma once

#include <optional>

#include "core/settings/IAdBattleResolveConditions.h"

// Say whether it is time for an advert that the player has not chosen to watch. The game shows none of these
// yet.
namespace core {

// Counts how often the player opens something, also from one start to the next.
class IAdGameResolver {
 public:
  virtual ~IAdGameResolver() = default;
  virtual bool ResolveDisplayAdWhenInventoryOpened() = 0;
  virtual bool ResolveDisplayAdWhenCraftOpened() = 0;
};

// What is known of the player after a battle.
struct BattleFacts {
  std::optional<int> BattleCount, SessionCount, Rank;
};

class IAdBattleResolver {
 public:
  virtual ~IAdBattleResolver() = default;
  // Joins the answers of all activated conditions in their order. Without any condition the answer is true.
  // Fails when a fact is missing that one of them needs.
  virtual bool ResolveDisplayAd(const settings::IAdBattleResolveConditions& conditions,
                                const BattleFacts& facts) const = 0;
};

}  // namespace core
