#pragma once

#include <string>

#include "engine/base/OrderedMap.h"
#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"
#include "engine/describe/Value.h"

namespace engine::scene {

// An object as a file tells it. Scripts go by name; the same script twice has a list of settings.
//
//   { "Layer": "Interactable",
//     "Scripts": { "ModelView": { "Model": "Bonfire" }, "StationView": {} },
//     "Children": { "Smoke": { "At": [0, 1, 0], "Use": "Smoke" } } }
struct Template {
  std::string Use;  // begins as a copy of this template
  // Links from here and below lead to objects below this one only, as they do with Use.
  bool OwnNames = false;
  Vector3 At;
  Vector3 Turn;  // degrees
  Vector3 Scale = Vector3::One();
  bool Off = false;   // inactive until it is switched on
  std::string Layer;  // the parent's when left out
  std::string Tag;
  OrderedMap<std::string, describe::Value> Scripts;
  OrderedMap<std::string, Template> Children;
};
MARKS(Template, {.MayMiss = true})
DESCRIBE(Template, Use, OwnNames, At, Turn, Scale, Off, Layer, Tag, Scripts, Children)

}  // namespace engine::scene
