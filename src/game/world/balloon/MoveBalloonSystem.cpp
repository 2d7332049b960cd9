/*
 * Works out the deck's height in each fixed step: from the rising curve while the player flies,
 * otherwise from the falling curve until the deck meets the ground. X and Z stay as they are.
 */
#include "game/world/balloon/MoveBalloonSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/Position.h"

namespace game::world {

void MoveBalloonSystem::Fixed() {
  ecs::GameEntity* platform = _game.furnitureContainerEntity();
  if (!platform || !platform->hasLink() || !_game.balloonEntity()) return;

  engine::Vector3 position = platform->position().Value;
  if (_match.isPlayerFly()) {
    platform->isOnGround(false);
    position.Y = _balloonSetting.UpForceCurve().At(position.Y);
  } else if (!platform->isOnGround()) {
    position.Y = Sink(*platform, position);
  }
  platform->positionInPlace().Value = position;
  // Told separately, because a write in place raises no event.
  ecs::TellGamePosition(*platform, position);
}

// Returns the new height. Over ground below the level of the open sand, the deck lands slightly earlier.
float MoveBalloonSystem::Sink(ecs::GameEntity& platform, engine::Vector3 from) {
  const float height = _balloonSetting.DownForceCurve().At(from.Y);
  const float ground = _rayCastProvider.GetMapPositionByRayCast(from.X, from.Z).Y;
  // With ground at -1 the deck lands from -0.9 down, but with ground at 0 only from 0 down. It is
  // then set to the exact ground height.
  const float margin = ground < 0 ? 0.1f : 0;
  if (height - ground > margin) return height;
  platform.isOnGround(true);
  return ground;
}

}  // namespace game::world
