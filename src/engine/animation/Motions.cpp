/*
 * Loads motions by name, keeps them for later requests, and registers the Animator as a script.
 */
#include "engine/animation/Motions.h"

#include "engine/animation/Animator.h"
#include "engine/describe/Content.h"
#include "engine/scene/ScriptCatalog.h"

namespace engine::animation {

const Motion& Motions::Get(const std::string& name) {
  if (const auto known = _motions.find(name); known != _motions.end()) return known->second;
  // The file is read before the entry is made, so a read that throws leaves no empty motion
  // behind.
  return _motions[name] = describe::ReadContent<Motion>("Animations/" + name + ".json");
}

void AddAnimationScripts(scene::ScriptCatalog& scripts) {
  scripts.Add<Animator, AnimatorSettings>("Animator");
}

}  // namespace engine::animation
