#pragma once

#include <vector>

#include "persistence/local/IPlayerPrefsManager.h"
#include "persistence/state/patches/IPersistencePatch.h"

namespace persistence {

// Applies each patch once on a device, in the order of their versions.
class PersistencePatcher {
 public:
  static constexpr std::string_view AppVersionPatchKey = "AppVersionPatchKey";

  PersistencePatcher(IPlayerPrefsManager& prefs, std::vector<IPersistencePatch*> patches)
      : _prefs(prefs), _patches(std::move(patches)) {}

  void ApplyAllPatches();

 private:
  engine::Version LastApplied();

  IPlayerPrefsManager& _prefs;
  std::vector<IPersistencePatch*> _patches;
};

}  // namespace persistence
