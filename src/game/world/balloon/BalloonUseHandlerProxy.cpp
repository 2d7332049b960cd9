/*
 * Passes calls on the balloon's handle through Call, each with an Operation that names the method
 * and its arguments and with a pointer to the interface method to run. The two ToCallValue
 * functions turn entities and responses into values that can be described. Results come back to
 * the caller as Call returns them.
 */
#include "game/world/balloon/BalloonUseHandlerProxy.h"

#include "ecs/model/DescribedUid.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/common/Uid.h"

namespace ecs {

// Lies in ecs, the namespace of its argument, so that argument-dependent lookup finds it from a
// template elsewhere. An entity without an identifier gives an empty value.
static engine::describe::Value ToCallValue(const GameEntity& entity) {
  return entity.hasUid() ? engine::describe::ToValue(entity.uid().Value) : engine::describe::Value();
}

}  // namespace ecs

namespace game::items {

// Found through game::items, the namespace of the pointer's template argument. A null response, or
// one of another type, fails the cast and gives an empty value. The record view gets a bare
// pointer, and the response stays with its owner.
static engine::describe::Value ToCallValue(const std::unique_ptr<IUseResponse>& response) {
  const auto* balloon = dynamic_cast<const BalloonUseResponse*>(response.get());
  return balloon ? engine::describe::RecordView{&engine::describe::About<BalloonUseResponse>(), balloon}
                 : engine::describe::Value();
}

}  // namespace game::items

namespace game::world {
namespace {

using engine::describe::Operation;
using items::IBalloonUseHandler;

// The argument names stand in the order in which the methods below pass the arguments. A changed
// signature has to be followed here, since the compiler does not compare these texts with it.
const Operation SetFloorMethod{"SetPlayerStayOnFloorLayerEnable", {"val"}};
// Here "entity" is what BalloonUseHandler calls the handle, and "owner" is the balloon.
const Operation CanBeUsedMethod{"CanBeUsed", {"entity", "owner"}};
const Operation PreBeginMethod{"PreHandleUseBegin", {"entity", "owner"}};
const Operation BeginMethod{"HandleUseBegin", {"entity", "owner"}};
const Operation ExecuteMethod{"HandleUseExecute", {"entity", "owner"}};
const Operation CompleteMethod{"HandleUseComplete", {"entity", "owner"}};
const Operation ResetMethod{"Reset", {"entity"}};

}  // namespace

using Response = BalloonUseHandlerProxy::Response;

void BalloonUseHandlerProxy::SetPlayerStayOnFloorLayerEnable(bool val) {
  Call(SetFloorMethod, &IBalloonUseHandler::SetPlayerStayOnFloorLayerEnable, val);
}
bool BalloonUseHandlerProxy::CanBeUsed(ecs::GameEntity& entity, ecs::GameEntity& owner) {
  return Call(CanBeUsedMethod, &IBalloonUseHandler::CanBeUsed, entity, owner);
}
void BalloonUseHandlerProxy::PreHandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) {
  Call(PreBeginMethod, &IBalloonUseHandler::PreHandleUseBegin, entity, owner);
}
Response BalloonUseHandlerProxy::HandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) {
  return Call(BeginMethod, &IBalloonUseHandler::HandleUseBegin, entity, owner);
}
void BalloonUseHandlerProxy::HandleUseExecute(ecs::GameEntity& entity, ecs::GameEntity& owner) {
  Call(ExecuteMethod, &IBalloonUseHandler::HandleUseExecute, entity, owner);
}
Response BalloonUseHandlerProxy::HandleUseComplete(ecs::GameEntity& entity, ecs::GameEntity& owner) {
  return Call(CompleteMethod, &IBalloonUseHandler::HandleUseComplete, entity, owner);
}
void BalloonUseHandlerProxy::Reset(ecs::GameEntity& entity) {
  Call(ResetMethod, &IBalloonUseHandler::Reset, entity);
}

}  // namespace game::world
