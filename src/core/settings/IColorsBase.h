/*
 * Offers a list of colours to read, lent by reference and not copied.
 */
#pragma once

#include <vector>

#include "engine/base/Color.h"

namespace core::settings {

class IColorsBase {
 public:
  virtual ~IColorsBase() = default;
  virtual const std::vector<engine::Color>& Colors() const = 0;
};

}  // namespace core::settings
