/*
 * Adds one system each for GameLog and GameNotifications to the catalog, both built on
 * ConfigureLaterSystem. The two types have a Configure method in common, with which they begin to
 * listen.
 */
#include "ui/AddSystems.h"

#include "ecs/runtime/ConfigureLaterSystem.h"
#include "ecs/runtime/SystemCatalog.h"
#include "ui/log/GameLog.h"
#include "ui/log/GameNotifications.h"

namespace ui::log {
namespace {

struct GameLogInitializeSystem : ecs::ConfigureLaterSystem<GameLog> {
  using ConfigureLaterSystem::ConfigureLaterSystem;
};

struct GameNotificationInitializeSystem : ecs::ConfigureLaterSystem<GameNotifications> {
  using ConfigureLaterSystem::ConfigureLaterSystem;
};

}  // namespace

void AddLogSystems(ecs::SystemCatalog& systems) {
  systems.Add<GameLogInitializeSystem>();
  systems.Add<GameNotificationInitializeSystem>();
}

}  // namespace ui::log
