#include "game/items/destruction/DestroyFlyingBoxSystem.h"

#include "core/services/WeightUtils.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "game/items/ActionExtensions.h"
#include "game/world/GameSignals.h"

namespace game::items {

DestroyFlyingBoxSystem::DestroyFlyingBoxSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                               const core::settings::IFlyingBoxesBase& settings,
                                               core::IRandomProvider& random,
                                               engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}),
      _game(game),
      _action(action),
      _settings(settings),
      _random(random),
      _signals(signals) {}

bool DestroyFlyingBoxSystem::Filter(ecs::GameEntity& entity) {
  return entity.isFlyingBox() && entity.hasHealth() && entity.health().Value <= 0 && !entity.isDestroyed();
}

void DestroyFlyingBoxSystem::React(engine::entities::EntitySpan<ecs::GameEntity> boxes) {
  for (int i = 0; i < boxes.Count(); ++i) {
    const auto& reward = core::GetByWeight(_settings.Reward().Items, _random);
    _signals.Fire(signals::SignalFlyingBoxDestroyed{reward.ItemType, reward.Count});
    CreateAddItemInContainer(_action, {.ObjectType = reward.ItemType,
                                       .Count = reward.Count,
                                       .ContainerUid = _game.inventoryEntity()->uid().Value,
                                       .Source = ecs::ItemToContainerSource::FlyingBox});
  }
}

}  // namespace game::items
