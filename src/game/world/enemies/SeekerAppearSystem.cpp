/*
 * Brings a Seeker into the world once the noises together are loud enough. A new noise only
 * triggers the check; the decision rests on the total from the noise service, so many quiet noises
 * count as much as a loud one. The Seeker begins hidden.
 */
#include "game/world/enemies/SeekerAppearSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/AiState.h"
#include "engine/compose/SignalBus.h"
#include "game/GameExtensions.h"
#include "game/world/GameSignals.h"

namespace game::world {

using ecs::EEnemyType;

SeekerAppearSystem::SeekerAppearSystem(ecs::GameContext& game, ecs::UidGenerator& uids,
                                       INoiseService& noiseService, IAiService& aiService,
                                       const core::settings::IAiSettingsBase& aiSettingsBase,
                                       engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {ecs::GameMatcher::Noise().Added()}),
      _game(game),
      _uids(uids),
      _noiseService(noiseService),
      _aiService(aiService),
      _aiSettingsBase(aiSettingsBase),
      _signals(signals) {}

void SeekerAppearSystem::React(engine::entities::EntitySpan<ecs::GameEntity>) {
  // Comes first, so that the noises are not added up while a Seeker is there.
  if (_aiService.HasAiWithEnemyType(EEnemyType::Seeker)) return;
  const NoiseResult noise = _noiseService.GetTotalNoise();
  // Reaching the threshold is enough: with AppearNoise at 10, noises of 4 and 6 bring the Seeker.
  // The check for an entity keeps it away when there is no noise, even if the threshold is 0.
  if (!noise.LastNoiseEntity || noise.NoiseValue < _aiSettingsBase.Get(EEnemyType::Seeker).AppearNoise)
    return;

  // Fired before the entity exists, so a listener that runs during the call cannot find the new
  // Seeker yet.
  _signals.Fire(signals::SignalSeekerAppear());
  // Starts far below the sand, until its behaviour tree brings it up.
  ecs::GameEntity& seeker = game::CreateAi(_game, _uids, EEnemyType::Seeker, {0, -100, 0});
  seeker.AddAiState(ecs::EAiState::Hide);
}

}  // namespace game::world
