#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/OrderedMap.h"
#include "engine/describe/Content.h"

namespace content {

// Which files there are, and which are still to come. Those are listed in Manifest.json, by folder, until
// somebody has made them: data may name them already, and the game starts without them.
class Manifest {
 public:
  explicit Manifest(engine::describe::Faults& faults);

  // A file, or the promise of one: Knows("Templates", "Beetle").
  bool Knows(const std::string& folder, const std::string& name) const;
  static bool IsThere(const std::string& folder, const std::string& name);

  std::vector<std::string> Missing() const;  // "Templates/Beetle"

 private:
  engine::OrderedMap<std::string, std::vector<std::string>> _promised;
};

}  // namespace content
