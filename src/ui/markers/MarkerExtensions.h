#pragma once

#include "ecs/model/Uid.h"

namespace ecs {
class MarkerContext;
class MarkerEntity;
class UidGenerator;
struct MarkerInfo;
}  // namespace ecs

namespace ui::markers {

// The offset lifts the marker over its thing, while that is in view.
ecs::MarkerEntity& CreateMarker(ecs::MarkerContext& markers, ecs::UidGenerator& uids,
                                const ecs::MarkerInfo& info, ecs::Uid owner, float offset);

}  // namespace ui::markers
