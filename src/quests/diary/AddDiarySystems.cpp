#include "quests/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/diary/CollectDiaryLevelRewardSystem.h"
#include "quests/diary/OpenDiaryNotesSystem.h"
#include "quests/diary/UnlockNextDayTasksForCoinsInDiarySystem.h"

namespace quests {

void AddDiarySystems(ecs::SystemCatalog& systems) {
  systems.Add<UnlockNextDayTasksForCoinsInDiarySystem>();
  systems.Add<CollectDiaryLevelRewardSystem>();
  systems.Add<OpenDiaryNotesSystem>();
}

}  // namespace quests
