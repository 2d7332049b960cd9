/*
 * Tells which content files exist by asking the file system, and which are merely promised by what
 * was read from Manifest.json at construction.
 */
#include "content/Manifest.h"

#include <algorithm>
#include <filesystem>

#include "engine/base/Assets.h"

namespace content {

Manifest::Manifest(engine::describe::Faults& faults)
    : _promised(engine::describe::ReadContent<decltype(_promised)>("Manifest.json", faults)) {}

bool Manifest::Knows(const std::string& name) const {
  // "Templates/Beetle" splits into "Templates" and "Beetle". Without a slash, npos + 1 wraps to 0,
  // so both halves are the whole name.
  const auto slash = name.find('/');
  const auto* promised = _promised.Find(name.substr(0, slash));
  return (promised && std::ranges::count(*promised, name.substr(slash + 1))) || IsThere(name);
}

std::vector<std::string> Manifest::Missing() const {
  std::vector<std::string> missing;
  for (const auto& [folder, names] : _promised)
    for (const std::string& name : names)
      if (!IsThere(folder + "/" + name)) missing.push_back(folder + "/" + name);
  return missing;
}

bool Manifest::IsThere(const std::string& name) {
  for (const char* ending : {".json", ".wav", ".flac"})
    if (std::filesystem::exists(engine::AssetPath(name + ending))) return true;
  return false;
}

std::vector<std::string> Manifest::FilesIn(const std::string& folder) {
  std::vector<std::string> names;
  // With an error code a missing folder gives an empty list instead of an exception.
  std::error_code isNotThere;
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath(folder), isNotThere))
    names.push_back(file.path().stem());
  // The file system promises no order.
  std::ranges::sort(names);
  return names;
}

}  // namespace content
