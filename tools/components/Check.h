#pragma once

#include "Model.h"

namespace components {

// Finds what no single line shows: wrong numbers, double names, events without listeners. Throws TableError.
void Check(const Context& context);

}  // namespace components
