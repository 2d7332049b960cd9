/*
 * Hands out the list of colours as it was read, without a copy.
 */
#pragma once

#include "core/settings/IColorsBase.h"

namespace core::settings {

class ColorsBase : public IColorsBase {
 public:
  std::vector<engine::Color> Data;

  const std::vector<engine::Color>& Colors() const override { return Data; }
};

}  // namespace core::settings
