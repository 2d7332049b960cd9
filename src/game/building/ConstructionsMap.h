#pragma once

#include <unordered_map>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/Uid.h"

namespace game::building {

// Which object stands in which cell. What lies off the grid is always empty.
class ConstructionsMap {
 public:
  void Add(ecs::ConstructionPlace place, ecs::Uid uid) {
    std::erase_if(_objects, [uid](const auto& cell) { return cell.second == uid; });
    if (place.InRange()) _objects[place] = uid;
  }
  ecs::Uid GetAttachedObject(ecs::ConstructionPlace place) const {
    const auto found = _objects.find(place);
    return found == _objects.end() ? ecs::Uid::Empty : found->second;
  }
  void Reset() { _objects.clear(); }

 private:
  std::unordered_map<ecs::ConstructionPlace, ecs::Uid> _objects;
};

}  // namespace game::building
