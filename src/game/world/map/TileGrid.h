#pragma once

#include "core/settings/MapSettingsVo.h"

namespace game::world {

// The cells of the ground. Their numbers run on both sides of 0; an even count has one more below it.
class TileGrid {
 public:
  explicit TileGrid(const core::settings::MapSettingsVo& map)
      : _columns(map.GroundTileXCount), _rows(map.GroundTileZCount) {}

  int FirstColumn() const { return -(_columns / 2); }
  int FirstRow() const { return -(_rows / 2); }  // the farthest ahead
  int EndColumn() const { return FirstColumn() + _columns; }
  int EndRow() const { return FirstRow() + _rows; }
  bool HasColumn(int column) const { return column >= FirstColumn() && column < EndColumn(); }

 private:
  int _columns;
  int _rows;
};

}  // namespace game::world
