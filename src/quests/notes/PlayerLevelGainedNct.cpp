/*
 * Compares the level that belongs to the player's experience with the required one, at the start
 * and on later changes.
 */
#include "quests/notes/PlayerLevelGainedNct.h"

#include "ecs/model/GameContext.h"

namespace quests {

void PlayerLevelGainedNct::Init() {
  ecs::GameEntity* const player = _game.playerEntity();
  if (!player) return;
  _experience = player->SubscribeExperienceListener(*this);
  // Handles experience gained before the subscription.
  OnExperience(*player, player->experience().Value);
}

void PlayerLevelGainedNct::OnExperience(ecs::GameEntity&, int value) {
  if (_playerBase.GetLevelByExperience(value) < RequiredLevel) return;
  _satisfied.SetAndTell(true);  // tells subscribers even if it was true already
  Clear();
}

}  // namespace quests
