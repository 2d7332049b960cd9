#pragma once

#include <filesystem>

#include "Model.h"

namespace components {

// Reads Types.table, Shared.table and the tables of the contexts from a folder. Throws TableError.
Model ReadTables(const std::filesystem::path& folder);

}  // namespace components
