#include "persistence/state/SavedVersion.h"

#include "engine/describe/Describe.h"
#include "engine/describe/Json.h"

namespace persistence {
namespace {

// The one member that saves of all versions share.
struct SavedVersion {
  std::string Version;
};
DESCRIBE(SavedVersion, Version)

engine::Version Parse(const std::string& version) {
  try {
    return engine::Version::FromString(version);
  } catch (const engine::ArgumentError& error) {
    throw engine::describe::JsonError(error.what());
  }
}

}  // namespace

void RefuseNewer(const engine::describe::Value& save, engine::Version own) {
  const std::string text = engine::describe::FromValue<SavedVersion>(save).Version;
  if (text.empty()) return;  // from before there were versions in saves
  if (const engine::Version saved = Parse(text); saved > own)
    throw engine::Error("Your game was saved by Wickerwind " + saved.ToString() +
                        ".\nThis is the older version " + own.ToString() +
                        ", which cannot go on with it. Please start the newer one.");
}

}  // namespace persistence
