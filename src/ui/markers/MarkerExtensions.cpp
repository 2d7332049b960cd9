#include "ui/markers/MarkerExtensions.h"

#include "ecs/model/MarkerContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/marker/MarkerInfo.h"
#include "ecs/model/marker/Offset.h"

namespace ui::markers {

ecs::MarkerEntity& CreateMarker(ecs::MarkerContext& markers, ecs::UidGenerator& uids,
                                const ecs::MarkerInfo& info, ecs::Uid owner, float offset) {
  ecs::MarkerEntity& marker = markers.CreateEntity();
  marker.AddUid(uids.Next());
  marker.AddMarkerInfo(info);
  marker.AddOwner(owner);
  marker.AddPosition(engine::Vector3{});
  marker.AddOffset(offset);
  return marker;
}

}  // namespace ui::markers
