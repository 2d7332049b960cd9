/*
 * Hands out the level table as a reference into Data, which CreatePlayerXpProgressionVo fills from
 * a server's model.
 */
#pragma once

#include "core/settings/IPlayerXpProgressionVo.h"

namespace core::settings {

class PlayerXpProgressionVo : public IPlayerXpProgressionVo {
 public:
  std::vector<PlayerLevelProgression> Data;

  const std::vector<PlayerLevelProgression>& PlayerXpProgressions() const override { return Data; }
};

}  // namespace core::settings
