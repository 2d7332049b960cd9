/*
 * Registers the enemies' scripts in the catalog under the names that templates use; EnemyVoice is
 * added with AudioClips, the data that its constructor takes last.
 */
#include "game/interaction/enemies/AddEnemyScripts.h"

#include "engine/scene/ScriptCatalog.h"
#include "game/interaction/enemies/BeetleView.h"
#include "game/interaction/enemies/EnemyVoice.h"
#include "game/interaction/enemies/SeekerView.h"

namespace game::interaction {

void AddEnemyScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<EnemyVoice, AudioClips>("EnemyVoice");
  scripts.Add<BeetleView>("BeetleView");
  scripts.Add<SeekerView>("SeekerView");
}

}  // namespace game::interaction
