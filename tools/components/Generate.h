#pragma once

#include <filesystem>

namespace components {

// Turns the tables of a folder into typed classes in another. Throws TableError before it writes anything.
void Generate(const std::filesystem::path& tables, const std::filesystem::path& classes);

}  // namespace components
