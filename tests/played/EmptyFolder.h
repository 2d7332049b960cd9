#pragma once

#include <unistd.h>

#include <filesystem>
#include <string>

namespace app {

// For the player's files. A game would go on with what an earlier run, or another one at the same time, has
// left there.
inline std::string EmptyFolder(const std::string& name) {
  const std::filesystem::path folder =
      std::filesystem::temp_directory_path() / (name + "-" + std::to_string(::getpid()));
  std::filesystem::remove_all(folder);
  return folder;
}

}  // namespace app
