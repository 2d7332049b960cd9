#pragma once

#include <string>
#include <string_view>

// Disks and copies can change a single letter of a save, which may then still be read, as a game with other
// things in it. So a save ends with a member that tells the sum over all the rest.
namespace persistence {

// Adds it to a JSON object, which must have other members.
std::string Sealed(std::string object);

// Saves of older versions have none, and count as unchanged.
bool IsUnchanged(std::string_view save);

}  // namespace persistence
