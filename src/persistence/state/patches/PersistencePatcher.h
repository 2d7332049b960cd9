#pragma once

#include <vector>

#include "core/storage/IPlayerPrefsManager.h"
#include "persistence/state/patches/IPersistencePatch.h"

namespace persistence {

// Applies each patch once on a device, in the order of their versions.
class PersistencePatcher {
 public:
  static constexpr std::string_view AppVersionPatchKey = "AppVersionPatchKey";

  PersistencePatcher(core::IPlayerPrefsManager& prefs, std::vector<IPersistencePatch*> patches)
      : _prefs(prefs), _patches(std::move(patches)) {}

  void ApplyAllPatches();

 private:
  engine::Version LastApplied();

  core::IPlayerPrefsManager& _prefs;
  std::vector<IPersistencePatch*> _patches;
};

}  // namespace persistence
