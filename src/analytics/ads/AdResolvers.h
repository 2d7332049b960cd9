#pragma once

#include <optional>

#include "core/settings/IAdBattleResolveConditions.h"
#include "core/settings/IShowAdsSettingsBase.h"
#include "core/storage/IPlayerPrefsManager.h"

// Decides whether it is time for an advert that the player has not chosen to watch. The game shows none of
// these yet.
namespace analytics::ads {

// Counts how often the player opens something, also from one start to the next.
class AdGameResolver {
 public:
  AdGameResolver(core::IPlayerPrefsManager& prefs, const core::settings::IShowAdsSettingsBase& settings)
      : _prefs(prefs), _settings(settings) {}

  bool ResolveDisplayAdWhenInventoryOpened();
  bool ResolveDisplayAdWhenCraftOpened();

 private:
  bool Count(std::string_view key, int threshold);

  core::IPlayerPrefsManager& _prefs;
  const core::settings::IShowAdsSettingsBase& _settings;
};

// What is known of the player after a battle.
struct BattleFacts {
  std::optional<int> BattleCount, SessionCount, Rank;
};

// Each condition that is activated joins what those before it have said; without any it is time. Fails when a
// fact is missing that one of them needs.
bool ResolveDisplayAd(const core::settings::IAdBattleResolveConditions& conditions, const BattleFacts& facts);

}  // namespace analytics::ads
