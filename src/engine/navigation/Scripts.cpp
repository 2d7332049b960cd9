/*
 * Makes the navigation scripts known to a ScriptCatalog, each under its name and together with the
 * settings type that its constructor takes.
 */
#include "engine/navigation/Scripts.h"

#include "engine/navigation/NavigationAgent.h"
#include "engine/navigation/NavigationObstacle.h"
#include "engine/navigation/NavigationSurface.h"
#include "engine/scene/ScriptCatalog.h"

namespace engine::navigation {

void AddNavigationScripts(scene::ScriptCatalog& scripts) {
  scripts.Add<NavigationSurface, NavigationSurfaceSettings>("NavigationSurface");
  scripts.Add<NavigationObstacle, NavigationObstacleSettings>("NavigationObstacle");
  scripts.Add<NavigationAgent, NavigationAgentSettings>("NavigationAgent");
}

}  // namespace engine::navigation
