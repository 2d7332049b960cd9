/*
 * Passes the calls that change the placement on to the real service through Call, each with a
 * description of the operation. The descriptions are constants that all calls share.
 */
#include "game/building/placement/PlacementServiceProxy.h"

#include "core/proxies/MarksOfCalls.h"
#include "ecs/model/DescribedUid.h"

namespace game::building {
namespace {

using core::proxies::marks::ReportEvent;
using engine::describe::Operation;

const Operation BeginPlacementItemMethod{"BeginPlacementItem", {"objectType"}};
// The names in braces describe the arguments, so they have to match the parameters in number and
// order.
const Operation BeginPlacementItemByIdMethod{"BeginPlacementItemById", {"changePlaceObjectUid"}};
// Only this operation carries a mark, so only a placement is reported under the key place_object.
const Operation DoPlacementMethod{"DoPlacement", {}, {{.For = ReportEvent, .Key = "place_object"}}};
const Operation EndPlacementMethod{"EndPlacement"};

}  // namespace

void PlacementServiceProxy::BeginPlacementItem(ecs::ObjectType objectType) {
  Call(BeginPlacementItemMethod, &IPlacementService::BeginPlacementItem, objectType);
}
void PlacementServiceProxy::BeginPlacementItemById(ecs::Uid uid) {
  Call(BeginPlacementItemByIdMethod, &IPlacementService::BeginPlacementItemById, uid);
}
DoPlacementResponse PlacementServiceProxy::DoPlacement() {
  return Call(DoPlacementMethod, &IPlacementService::DoPlacement);
}
void PlacementServiceProxy::EndPlacement() {
  Call(EndPlacementMethod, &IPlacementService::EndPlacement);
}

}  // namespace game::building
