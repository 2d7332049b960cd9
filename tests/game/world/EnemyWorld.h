#pragma once

#include <functional>
#include <memory>

#include "ecs/model/EEnemyType.h"
#include "engine/audio/Audio.h"
#include "engine/base/Assets.h"
#include "engine/navigation/Navigation.h"
#include "engine/tween/Tweens.h"
#include "game/world/PlayerWorld.h"

namespace game::world {

// A small world with enemies as the game's own files describe them, but without their models.
struct EnemyWorld : PlayerWorld {
  engine::tween::Tweens Tweens{Clock};
  engine::audio::Audio Audio{engine::AssetPath(""), engine::audio::Output::Silence};
  engine::navigation::Navigation Navigation{Clock, engine::navigation::AreaNames::Numbered("Zone", 25)};

  EnemyWorld();
  // Destroys the views while the services that they use still exist.
  ~EnemyWorld() override;

  // The player has moved before, so that enemies act.
  void Begin(engine::Vector3 at);
  ecs::GameEntity& Enemy(ecs::EEnemyType type, engine::Vector3 at);
  ecs::GameEntity& Beetle(engine::Vector3 at) { return Enemy(ecs::EEnemyType::Beetle, at); }

  // Runs frames until the condition holds, at most for the given seconds. Returns whether it holds.
  bool RunUntil(std::function<bool()> isSo, float seconds);

 private:
  struct Bodies;

  std::unique_ptr<Bodies> _bodies;
  engine::Subscription _update;
};

}  // namespace game::world
