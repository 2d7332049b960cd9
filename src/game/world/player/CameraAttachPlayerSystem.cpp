/*
 * Points the camera at a player entity once it has a link and isn't destroyed. It only stores the
 * target's uid and the offset; CameraTargetSystem does the following.
 */
#include "game/world/player/CameraAttachPlayerSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Target.h"

namespace game::world {

using ecs::GameMatcher;

CameraAttachPlayerSystem::CameraAttachPlayerSystem(ecs::GameContext& game,
                                                   const core::settings::ICameraBase& cameraBase)
    : ReactiveSystem(game, {GameMatcher::AllOf(GameMatcher::Player(), GameMatcher::Link())
                                .NoneOf(GameMatcher::Destroyed())
                                .Added()}),
      _game(game),
      _cameraBase(cameraBase) {}

void CameraAttachPlayerSystem::React(engine::entities::EntitySpan<ecs::GameEntity> players) {
  ecs::GameEntity* camera = _game.cameraEntity();
  // The camera entity must exist by now, as these players are not kept for a later try.
  if (!camera) return;
  for (const ecs::GameEntity& player : players) {
    camera->ReplaceTarget(player.uid().Value);
    // Set along with the target, because CameraTargetSystem reads the offset without checking for
    // it.
    camera->ReplaceOffset(_cameraBase.Settings().BasicOffset);
  }
}

}  // namespace game::world
