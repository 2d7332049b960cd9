#include "game/items/drops/ReviveDropContainerService.h"

#include <algorithm>

#include "core/settings/MapVo.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Quaternion.h"

namespace game::items {
namespace {

constexpr float ShareOfSafeArea = 0.9f;
constexpr int MostTries = 30;

}  // namespace

DropContainerContent ReviveDropContainerService::GetDropContainerContent() {
  DropContainerContent content;
  for (const ecs::GameEntity* owned : {_game.inventoryEntity(), _game.equipmentEntity()})
    if (owned)
      for (const ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(owned->uid().Value))
        AddStack(stack, content);
  return content;
}

// A stack from a crate may be larger than its type allows elsewhere. It is divided into parts of the usual
// size, since each part gets a slot of its own.
void ReviveDropContainerService::AddStack(const ecs::GameEntity& stack, DropContainerContent& content) const {
  const ecs::ObjectType type = stack.objectType().Value;
  const int most = std::max(_objects.GetObject(type).MaxItemCountInSlot, 1);
  for (int left = stack.count().Value; left > 0; left -= most)
    content.Items.push_back({.ObjectType = type, .Count = std::min(left, most)});
}

// Tries other directions until the crate stands on the ground and not inside a rock.
engine::Vector3 ReviveDropContainerService::CalculatePosition() {
  const engine::Vector3 from =
      _game.furnitureContainerEntity()->position().Value +
      engine::Vector3::Forward() * (ShareOfSafeArea * _match.MapSettings->SafeAreaRadius);
  world::MapPlace place;
  for (int i = 0; i < MostTries && !place.IsGroundLayer; ++i) {
    const auto angle = static_cast<float>(_random.Range(0, 360));
    const engine::Vector3 at = engine::Quaternion::AngleAxis(angle, engine::Vector3::Up()) * from;
    place = _rayCasts.GetMapPositionByLayerAndTag(at.X, at.Z);
  }
  return place.Position;
}

}  // namespace game::items
