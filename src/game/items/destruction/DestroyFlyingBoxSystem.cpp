/*
 * Rewards the player for each flying box whose health has run out. A reward is drawn by weight
 * from the settings, announced by a signal, and then asked for with a request to add it to the
 * bag. The bag is looked at before the draw, so that a reward without room is not drawn while
 * another one fits.
 */
#include "game/items/destruction/DestroyFlyingBoxSystem.h"

#include <algorithm>
#include <iterator>
#include <vector>

#include "core/services/WeightUtils.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "game/items/ActionExtensions.h"
#include "game/items/containers/Stacks.h"
#include "game/world/GameSignals.h"

namespace game::items {

using core::settings::ItemCountAndChanceInFlyingBox;

DestroyFlyingBoxSystem::DestroyFlyingBoxSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                               const core::settings::IFlyingBoxesBase& settings,
                                               const core::settings::IObjectsSettingBase& objects,
                                               core::IRandomProvider& random,
                                               engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}),
      _game(game),
      _action(action),
      _settings(settings),
      _objects(objects),
      _random(random),
      _signals(signals) {}

bool DestroyFlyingBoxSystem::Filter(ecs::GameEntity& entity) {
  // Health may go below 0 with the last hit, so 0 and less both count. A box that is already
  // destroyed gives no reward.
  return entity.isFlyingBox() && entity.hasHealth() && entity.health().Value <= 0 && !entity.isDestroyed();
}

void DestroyFlyingBoxSystem::React(engine::entities::EntitySpan<ecs::GameEntity> boxes) {
  // Only the number of boxes matters, as the rewards come from common settings. Each box gets a
  // draw of its own.
  for (int i = 0; i < boxes.Count(); ++i) {
    const ItemCountAndChanceInFlyingBox reward = DrawReward();
    // Tells which reward was drawn, whether or not the request below then finds room for it.
    _signals.Fire(signals::SignalFlyingBoxDestroyed{reward.ItemType, reward.Count});
    CreateAddItemInContainer(_action, {.ObjectType = reward.ItemType,
                                       .Count = reward.Count,
                                       .ContainerUid = _game.inventoryEntity()->uid().Value,
                                       .Source = ecs::ItemToContainerSource::FlyingBox});
  }
}

// Draws among what the bag has room for. The player can't reach the box to fetch the rest.
ItemCountAndChanceInFlyingBox DestroyFlyingBoxSystem::DrawReward() const {
  const std::vector<ItemCountAndChanceInFlyingBox>& all = _settings.Reward().Items;
  std::vector<ItemCountAndChanceInFlyingBox> fitting;
  // If two of three rewards fit, the draw is between those two, by their own weights. Room is
  // asked for the full count of a reward, not for one piece.
  std::ranges::copy_if(all, std::back_inserter(fitting), [this](const ItemCountAndChanceInFlyingBox& one) {
    return HasRoomInBag(_game, _objects, {one.ItemType, one.Count});
  });
  // When nothing fits, the request fails, and so tells the player that his bag is full.
  return core::GetByWeight(fitting.empty() ? all : fitting, _random);
}

}  // namespace game::items
