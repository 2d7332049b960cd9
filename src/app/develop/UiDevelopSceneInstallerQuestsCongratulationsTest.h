#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// Congratulations for three quests, and after 3 s the window with what the player needs to live.
void InstallQuestsCongratulationsTestScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
