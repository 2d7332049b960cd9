/*
 * Registers the scripts of the hands and of what they hold, each under its own class name, by
 * which templates ask for them.
 */
#include "game/interaction/hands/AddHandsScripts.h"

#include "engine/scene/ScriptCatalog.h"
#include "game/interaction/hands/HandsView.h"
#include "game/interaction/hands/ItemInHand.h"
#include "game/interaction/hands/ItemsContainer.h"

namespace game::interaction {

void AddHandsScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<ItemInHand>("ItemInHand");
  scripts.Add<ItemsContainer>("ItemsContainer");
  scripts.Add<HandsView>("HandsView");
}

}  // namespace game::interaction
