/*
 * Declares a trigger that is also a scene script and an experience listener, so one object is
 * placed in a template, started by a resolver and called back by the player's entity.
 */
#pragma once

#include "core/settings/IPlayerBase.h"
#include "ecs/model/game/Experience.h"
#include "engine/scene/Object.h"
#include "quests/notes/INoteCreationTrigger.h"

namespace ecs {
class GameContext;
}

namespace quests {

// Satisfied when the player reaches a level. It stands on the note's place in the template, or below it.
class PlayerLevelGainedNct : public engine::scene::Script,
                             public INoteCreationTrigger,
                             public ecs::game::IExperienceListener {
 public:
  PlayerLevelGainedNct(ecs::GameContext& game, const core::settings::IPlayerBase& playerBase)
      : _game(game), _playerBase(playerBase) {}

  // Lowest level that satisfies the trigger; higher ones do too.
  int RequiredLevel = 0;

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Init() override;
  void Clear() override { _experience.End(); }

  void OnExperience(ecs::GameEntity& player, int value) override;
  void OnDestroyed() override { Clear(); }

 private:
  ecs::GameContext& _game;
  const core::settings::IPlayerBase& _playerBase;
  engine::streams::Property<bool> _satisfied;
  // Ended on success, by Clear or when the object is destroyed, so the player's entity doesn't
  // keep calling this listener.
  engine::Subscription _experience;
};
DESCRIBE_FIELDS(PlayerLevelGainedNct, RequiredLevel)

}  // namespace quests
