#pragma once

#include "core/storage/IPlayerPrefsManager.h"
#include "engine/base/Version.h"
#include "engine/device/Facts.h"

namespace core {

// Which version of the game is running: old saves are patched by it.
class IAppVersionService {
 public:
  virtual ~IAppVersionService() = default;
  virtual engine::Version GetVersion() const = 0;  // throws an ArgumentError when it is no version
};

class AppVersionService final : public IAppVersionService {
 public:
  static constexpr std::string_view AppVersionKey = "AppVersion";

  AppVersionService(IPlayerPrefsManager& prefs, const engine::device::Facts& facts)
      : _prefs(prefs), _facts(facts) {}

  engine::Version GetVersion() const override { return engine::Version::FromString(_facts.ProgramVersion); }

  // Writes the version into the settings. The game does not use it.
  void StoreVersion() {
    _prefs.SetValue(AppVersionKey, _facts.ProgramVersion);
    _prefs.Save();
  }

 private:
  IPlayerPrefsManager& _prefs;
  const engine::device::Facts& _facts;
};

}  // namespace core
