#include "content/Manifest.h"

#include <algorithm>
#include <filesystem>

#include "engine/base/Assets.h"

namespace content {

Manifest::Manifest(engine::describe::Faults& faults)
    : _promised(engine::describe::ReadContent<decltype(_promised)>("Manifest.json", faults)) {}

bool Manifest::Knows(const std::string& folder, const std::string& name) const {
  const auto* promised = _promised.Find(folder);
  return (promised && std::ranges::count(*promised, name)) || IsThere(folder, name);
}

bool Manifest::IsThere(const std::string& folder, const std::string& name) {
  return std::ranges::any_of(std::initializer_list{".json", ".wav", ".flac"}, [&](const char* ending) {
    return std::filesystem::exists(engine::AssetPath(folder + "/" + name + ending));
  });
}

std::vector<std::string> Manifest::Missing() const {
  std::vector<std::string> missing;
  for (const auto& [folder, names] : _promised)
    for (const std::string& name : names)
      if (!IsThere(folder, name)) missing.push_back(folder + "/" + name);
  return missing;
}

}  // namespace content
