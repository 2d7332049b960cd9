#pragma once

#include <optional>

#include "core/proxies/MarksOfCalls.h"
#include "ecs/model/Uid.h"
#include "game/building/DoPlacementResponse.h"

namespace game::building {

// What the player is about to build, or to move.
class IPlacementService {
 public:
  virtual ~IPlacementService() = default;
  virtual ecs::ObjectType PlacementObject() const = 0;               // to be built, or None
  virtual std::optional<ecs::Uid> ChangePlaceObjectUid() const = 0;  // to be moved
  virtual bool CanPlace() const = 0;                                 // at the preview

  virtual void BeginPlacementItem(ecs::ObjectType objectType) = 0;
  virtual void BeginPlacementItemById(ecs::Uid uid) = 0;
  // Takes nothing out of the bag: that is up to the caller.
  CALL_MARKS({.For = ReportEvent, .Key = "place_object"})
  virtual DoPlacementResponse DoPlacement() = 0;
  virtual void EndPlacement() = 0;
};

}  // namespace game::building
