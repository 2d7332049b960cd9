#pragma once

#include <string>
#include <vector>

namespace core::settings {
class Databases;
}

namespace engine::render {
class Looks;
}
namespace engine::scene {
class Templates;
}

namespace content {

// Reads all settings, and looks whether they fit together and to the other content. Throws an Error that
// names every fault, one a line.
void ReadSettings(core::settings::Databases& settings);

// The same for all templates, models, materials and effects.
void CheckLooks(engine::scene::Templates& templates, engine::render::Looks& looks);

// The files that are still to be made: "Templates/Beetle".
std::vector<std::string> MissingFiles();

}  // namespace content
