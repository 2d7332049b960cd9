#include "game/items/changes/AddChangeSystems.h"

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
  systems.Add<ConsumeItemSystem>("ConsumeItemSystem");
  systems.Add<PlayerExperienceSystem>("PlayerExperienceSystem");
  systems.Add<ClaimRewardSystem>("ClaimRewardSystem");

  systems.Add<ChangeFuelSystem>("ChangeFuelSystem");
  systems.Add<ChangeHealthSystem>("ChangeHealthSystem");
  systems.Add<ChangeThirstSystem>("ChangeThirstSystem");
  systems.Add<ChangeHungerSystem>("ChangeHungerSystem");
  systems.Add<ChangeDurabilitySystem>("ChangeDurabilitySystem");
  systems.Add<ChangeCoinsSystem>("ChangeCoinsSystem");
  systems.Add<StoreCoinsSystem>("StoreCoinsSystem");
  systems.Add<ChangeExperienceSystem>("ChangeExperienceSystem");
  systems.Add<CountdownSystem>("CountdownSystem");
}

}  // namespace game::items
