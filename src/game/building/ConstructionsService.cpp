/*
 * Decides whether an object may be built in a cell or taken away from it. The map gives the uid in
 * a cell and the game context gives its entity; FindObject joins the two, and the other checks go
 * through it. Both CanBuild and CanMove end in HasSupportObject, which looks for something that
 * holds a cell.
 */
#include "game/building/ConstructionsService.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Rotation.h"
#include "game/building/PlaceSupport.h"

namespace game::building {

using core::settings::ConstructionSettingVo;
using core::settings::ESectionType;
using ecs::ConstructionPlace;
using ecs::GameEntity;

bool ConstructionsService::IsFloor(const GameEntity& entity) const {
  return _constructionsBase.Get(entity.objectType().Value).SectionType == ESectionType::Floor;
}

const GameEntity* ConstructionsService::FindObject(ConstructionPlace place) const {
  const ecs::Uid uid = _map.GetAttachedObject(place);
  const GameEntity* object = uid == ecs::Uid::Empty ? nullptr : _game.GetEntityWithUid(uid);
  return object && !object->isDestroyed() ? object : nullptr;
}

ecs::Uid ConstructionsService::GetAttachedObject(ConstructionPlace place) const {
  const GameEntity* object = FindObject(place);
  return object ? object->uid().Value : ecs::Uid::Empty;
}

bool ConstructionsService::CanBuild(ecs::ObjectType objectType, ConstructionPlace place,
                                    std::optional<ecs::Uid> selfObjectUid) const {
  if (!place.InRange()) return false;
  const ecs::Uid there = GetAttachedObject(place);
  // When no uid of its own is given, any object there blocks the cell. An object being moved does
  // not block itself.
  if (there != ecs::Uid::Empty && there != selfObjectUid) return false;
  const ESectionType section = _constructionsBase.Get(objectType).SectionType;
  return IsValidPlace(section, place) && HasSupportObject(section, place, selfObjectUid);
}

// Ignores the object named by `without`, as if it were already gone.
bool ConstructionsService::HasSupportObject(ESectionType section, ConstructionPlace place,
                                            std::optional<ecs::Uid> without) const {
  return std::ranges::any_of(GetSupportPoints(section, place), [&](ConstructionPlace point) {
    const GameEntity* object = FindObject(point);
    if (!object || object->uid().Value == without) return false;
    const ConstructionSettingVo& support = _constructionsBase.Get(object->objectType().Value);
    if (!support.SupportType.Has(section)) return false;
    // Standing at a support point is not enough: turned as it is, the object must hold this very
    // cell.
    const auto held =
        GetSupportedPointsBySection(support.SectionType, point, section, object->rotation().Value);
    return std::ranges::find(held, place) != held.end();
  });
}

// True when everything in the cells it can support would stay up without it. Something held by two
// walls lets either one go; held by one, it keeps that wall in place. If nothing rests there, the
// move is allowed.
bool ConstructionsService::CanMove(ecs::ObjectType objectType, ConstructionPlace place,
                                   engine::Quaternion rotation) const {
  if (objectType == ecs::ObjectType::Balloon) return false;
  const ConstructionSettingVo& object = _constructionsBase.Get(objectType);
  const ecs::Uid self = GetAttachedObject(place);
  return std::ranges::all_of(
      GetSupportedPointsBySection(object.SectionType, place, object.SupportType, rotation),
      [&](ConstructionPlace point) {
        const GameEntity* resting = FindObject(point);
        if (!resting) return true;
        // The lowest floors hold each other. Without this one, some of them could float.
        if (point.Y == 0) return false;
        return HasSupportObject(_constructionsBase.Get(resting->objectType().Value).SectionType, point, self);
      });
}

}  // namespace game::building
