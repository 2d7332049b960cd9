/*
 * Runs the patches that are newer than the version stored in the preferences, and moves that
 * version forward after each group of patches that share one.
 */
#include "persistence/state/patches/PersistencePatcher.h"

#include "core/storage/StoredJson.h"
#include "engine/base/Errors.h"

namespace persistence {

void PersistencePatcher::ApplyAllPatches() {
  ApplyPatches(LastApplied(),
               [this](engine::Version done) { _prefs.SetValue(AppVersionPatchKey, done.ToString()); });
  _prefs.Save();
}

void PersistencePatcher::ApplyPatches(engine::Version after,
                                      const std::function<void(engine::Version)>& onVersionDone) {
  // Finds the first patch above the given version: after 1.2.0, the patches 1.1.0, 1.2.0 and 1.3.0
  // start at 1.3.0. This relies on the sorting in the constructor.
  for (auto patch = std::ranges::upper_bound(_patches, after, {}, &IPersistencePatch::Version);
       patch != _patches.end();) {
    const engine::Version version = (*patch)->Version();
    for (; patch != _patches.end() && (*patch)->Version() == version; ++patch) (*patch)->ApplyPatch();
    // Not reached when a patch of the group throws, so that version is not recorded as done.
    onVersionDone(version);
  }
}

engine::Version PersistencePatcher::LastApplied() {
  try {
    return engine::Version::FromString(_prefs.GetValue<std::string>(AppVersionPatchKey, "0.0.0"));
  } catch (const engine::ArgumentError& error) {
    core::SetAside(_prefs, AppVersionPatchKey, error.what());
    return {};
  }
}

}  // namespace persistence
