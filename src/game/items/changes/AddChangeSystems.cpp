/*
 * Registers the systems that deal with consumed items, rewards, coins, experience and the player's
 * vital values. It only adds them to the catalog and runs none of them.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/changes/ChangeCoinsSystem.h"
#include "game/items/changes/ChangeExperienceSystem.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/changes/ClaimRewardSystem.h"
#include "game/items/changes/ConsumeItemSystem.h"
#include "game/items/changes/CountdownSystem.h"
#include "game/items/changes/PlayerExperienceSystem.h"
#include "game/items/changes/StoreCoinsSystem.h"

namespace game::items {

void AddChangeSystems(ecs::SystemCatalog& systems) {
  // These three come before the systems that apply changes. A request whose system has already run
  // waits for the next frame, so moving a line can delay its effect.
  systems.Add<ConsumeItemSystem>();
  systems.Add<PlayerExperienceSystem>();
  systems.Add<ClaimRewardSystem>();

  systems.Add<ChangeFuelSystem>();
  systems.Add<ChangeHealthSystem>();
  systems.Add<ChangeThirstSystem>();
  systems.Add<ChangeHungerSystem>();
  systems.Add<ChangeDurabilitySystem>();
  systems.Add<ChangeCoinsSystem>();
  systems.Add<StoreCoinsSystem>();
  systems.Add<ChangeExperienceSystem>();
  systems.Add<CountdownSystem>();
}

}  // namespace game::items
