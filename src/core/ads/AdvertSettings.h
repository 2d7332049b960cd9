#pragma once

#include <string>

#include "core/ads/AdSignals.h"
#include "engine/describe/Describe.h"

namespace core {

// "Adverts" in services.json: where they come from. The emulator needs no network.
struct AdvertSettings {
  ESdkType Network = ESdkType::Emulator;
};
MARKS(AdvertSettings, {.MayMiss = true})
DESCRIBE(AdvertSettings, Network)

// "Yodo1" in services.json.
struct Yodo1Settings {
  bool LogEnable = false;
  bool TagForUnderAgeOfConsent = false;
  std::string PrivacyPage;  // what the network does with the player's data; begins with https
};
MARKS(Yodo1Settings, {.MayMiss = true})
DESCRIBE(Yodo1Settings, LogEnable, TagForUnderAgeOfConsent, PrivacyPage)

}  // namespace core
