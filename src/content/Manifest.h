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

  // Names are those of files without their endings, "Templates/Beetle". A promise is enough to be known.
  bool Knows(const std::string& name) const;
  std::vector<std::string> Missing() const;

  static bool IsThere(const std::string& name);
  static std::vector<std::string> FilesIn(const std::string& folder);  // without it: "Beetle"

 private:
  engine::OrderedMap<std::string, std::vector<std::string>> _promised;
};

}  // namespace content
