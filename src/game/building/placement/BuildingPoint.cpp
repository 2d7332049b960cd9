/*
 * Finds the building point by following the sight to the height of a storey. The pitch and the
 * section choose a layer of cells, the layer gives a height in metres, and the sight is cut there
 * or at the end of the reach.
 */
#include "game/building/placement/BuildingPoint.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "game/building/PlacePositions.h"

namespace game::building {
namespace {

using core::settings::ESectionType;
using ecs::ConstructionPlace;

constexpr float Reach = 4;
constexpr float AtHisFeet = 50;  // degrees downwards
constexpr float Level = 180;     // greater angles point upwards

// How many layers of cells the looked-at one lies above the player's own.
int CountLayersUp(ESectionType section, float pitch) {
  const bool isUp = pitch > Level;
  if (!isUp && pitch < AtHisFeet) return 0;
  switch (section) {
    case ESectionType::None:
    case ESectionType::Stairs:
      return isUp ? 3 : -1;
    case ESectionType::Floor:
    case ESectionType::Wall:
      // Two layers make a storey: from layer 0, looking up gives layer 2, which lies at 4 m.
      return isUp ? 2 : -2;
    case ESectionType::Pillar:
      return isUp ? 3 : 0;
  }
  throw engine::OutOfRangeError("sectionType");
}

}  // namespace

std::optional<engine::Vector3> FindBuildingPoint(const core::settings::ConstructionSettingVo& object,
                                                 const engine::render::Ray& sight, engine::Vector3 feet,
                                                 float pitch) {
  ConstructionPlace cell = WorldToPlace(object.ConstructionType, Floor(feet)) +
                           CountLayersUp(object.SectionType, pitch) * ConstructionPlace::Up();
  cell.Y = std::max(cell.Y, 0);  // nothing can hang below the deck
  // A level sight never meets another height, and the division below would be by zero.
  if (sight.Direction.Y == 0) return {};
  const float way = (ToVector3(cell).Y - sight.Origin.Y) / sight.Direction.Y;
  // The storey lies behind the eyes, or exactly at their height.
  if (way <= 0) return {};
  // The way counts in metres only if the direction has length 1.
  return sight.Origin + sight.Direction * std::min(way, Reach);
}

}  // namespace game::building
