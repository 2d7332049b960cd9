#pragma once

#include <string>
#include <vector>

#include "engine/base/OrderedMap.h"
#include "engine/describe/Content.h"

namespace content {

// Which content files exist, and which are promised. Manifest.json lists the promised ones by folder until
// they are made: settings may name them already, and the game starts without them.
class Manifest {
 public:
  explicit Manifest(engine::describe::Faults& faults);

  // Names are those of files without their endings, "Templates/Beetle". A promise is enough to be known.
  bool Knows(const std::string& name) const;
  std::vector<std::string> Missing() const;

  static bool IsThere(const std::string& name);
  static std::vector<std::string> FilesIn(const std::string& folder);  // without it: "Beetle"

 private:
  engine::OrderedMap<std::string, std::vector<std::string>> _promised;
};

}  // namespace content
