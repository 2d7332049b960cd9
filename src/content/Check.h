#pragma once

#include <string>
#include <vector>

namespace core::settings {
class Databases;
}

namespace content {

// Reads all settings, and looks whether they fit together and to the other content. Throws an Error that
// names every fault, one a line.
void ReadSettings(core::settings::Databases& settings);

// The files that are still to be made: "Templates/Beetle".
std::vector<std::string> MissingFiles();

}  // namespace content
