/*
 * Declares two deciders for adverts: one keeps counts in the player's preferences and so changes
 * them with each question, the other answers from its arguments alone.
 */
#pragma once

#include "core/ads/IAdResolvers.h"
#include "core/settings/IShowAdsSettingsBase.h"
#include "core/storage/IPlayerPrefsManager.h"

namespace analytics::ads {

class AdGameResolver : public core::IAdGameResolver {
 public:
  AdGameResolver(core::IPlayerPrefsManager& prefs, const core::settings::IShowAdsSettingsBase& settings)
      : _prefs(prefs), _settings(settings) {}

  // Each call counts as one opening, so ask just once per opening.
  bool ResolveDisplayAdWhenInventoryOpened() override;
  bool ResolveDisplayAdWhenCraftOpened() override;

 private:
  bool Count(std::string_view key, int threshold);

  core::IPlayerPrefsManager& _prefs;
  const core::settings::IShowAdsSettingsBase& _settings;
};

class AdBattleResolver : public core::IAdBattleResolver {
 public:
  bool ResolveDisplayAd(const core::settings::IAdBattleResolveConditions& conditions,
                        const core::BattleFacts& facts) const override;
};

}  // namespace analytics::ads
