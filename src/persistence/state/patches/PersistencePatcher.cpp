#include "persistence/state/patches/PersistencePatcher.h"

#include <algorithm>

#include "core/storage/StoredJson.h"
#include "engine/base/Errors.h"

namespace persistence {

void PersistencePatcher::ApplyAllPatches() {
  std::ranges::stable_sort(_patches, {}, &IPersistencePatch::Version);
  const engine::Version last = LastApplied();
  for (IPersistencePatch* patch : _patches) {
    if (patch->Version() <= last) continue;
    patch->ApplyPatch();
    _prefs.SetValue(AppVersionPatchKey, patch->Version().ToString());
  }
  _prefs.Save();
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
