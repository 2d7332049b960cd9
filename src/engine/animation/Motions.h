#pragma once

#include <map>
#include <string>

#include "engine/animation/Motion.h"

namespace engine::scene {
class ScriptCatalog;
}

namespace engine::animation {

// The files below assets/Animations, each read when it is first needed.
class Motions {
 public:
  const Motion& Get(const std::string& name);  // throws an Error that names all faults of the file

 private:
  std::map<std::string, Motion> _motions;
};

void AddAnimationScripts(scene::ScriptCatalog& scripts);

}  // namespace engine::animation
