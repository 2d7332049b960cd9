#pragma once

#include <algorithm>
#include <functional>
#include <vector>

#include "core/storage/IPlayerPrefsManager.h"
#include "persistence/state/patches/IPersistencePatch.h"

namespace persistence {

// Applies the patches in the order of their versions.
class PersistencePatcher {
 public:
  static constexpr std::string_view AppVersionPatchKey = "AppVersionPatchKey";

  PersistencePatcher(core::IPlayerPrefsManager& prefs, std::vector<IPersistencePatch*> patches)
      : _prefs(prefs), _patches(std::move(patches)) {
    std::ranges::stable_sort(_patches, {}, &IPersistencePatch::Version);
  }

  // Those that this device has not seen yet. A version is stored when all of its patches have run.
  void ApplyAllPatches();
  engine::Version LastApplied();

  // Those after this version, without storing anything.
  void ApplyPatches(engine::Version after) {
    ApplyPatches(after, [](engine::Version) {});
  }

 private:
  void ApplyPatches(engine::Version after, const std::function<void(engine::Version)>& onVersionDone);

  core::IPlayerPrefsManager& _prefs;
  std::vector<IPersistencePatch*> _patches;
};

}  // namespace persistence
