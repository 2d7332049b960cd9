/*
 * Finds the assets folder on first use and remembers it for later paths, until UseAssets sets
 * another.
 */
#include "engine/base/Assets.h"

#include <filesystem>

#include "engine/base/Errors.h"

namespace engine {
namespace {

namespace fs = std::filesystem;

std::string& Folder() {
  // Made on the first call, so that other statics can use it while they are set up.
  static std::string folder;
  return folder;
}

std::string FindFolder() {
  std::error_code ignored;
  const fs::path program = fs::read_symlink("/proc/self/exe", ignored);
  // A build outside of the source tree is started from within it.
  for (fs::path place : {program.parent_path(), fs::current_path(ignored)})
    for (;; place = place.parent_path()) {
      if (fs::is_directory(place / "assets", ignored)) return place / "assets";
      // The root has been looked at by now. It is its own parent, so the climb would not end.
      if (!place.has_relative_path()) break;
    }
  throw Error("There is no folder \"assets\", neither at " + program.parent_path().string() +
              " nor above it, nor where the program was started");
}

}  // namespace

std::string AssetPath(std::string_view name) {
  if (Folder().empty()) Folder() = FindFolder();
  return Folder() + "/" + std::string(name);
}

void UseAssets(std::string folder) {
  Folder() = std::move(folder);
}

}  // namespace engine
