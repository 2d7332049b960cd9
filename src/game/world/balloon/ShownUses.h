#pragma once

#include "ecs/model/DescribedUid.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/common/Uid.h"
#include "engine/describe/Members.h"
#include "game/items/IBalloonUseHandler.h"

// How the proxy of the balloon's handle shows the arguments and results of its calls.
namespace ecs {

inline engine::describe::Value ToCallValue(const GameEntity& entity) {
  return entity.hasUid() ? engine::describe::ToValue(entity.uid().Value) : engine::describe::Value();
}

}  // namespace ecs

namespace game::items {

inline engine::describe::Value ToCallValue(const std::unique_ptr<IUseResponse>& response) {
  const auto* balloon = dynamic_cast<const BalloonUseResponse*>(response.get());
  return balloon ? engine::describe::RecordView{&engine::describe::About<BalloonUseResponse>(), balloon}
                 : engine::describe::Value();
}

}  // namespace game::items
