#pragma once

#include "app/ResourceSubstitute.h"
#include "ecs/runtime/SystemCatalog.h"
#include "engine/scene/ScriptCatalog.h"

// What the program is composed of, a file for each part. The order of bindings is the order in which services
// are initialised and systems run.
namespace core::settings {
class Databases;
}
namespace ecs {
class Contexts;
}

namespace app {

void AddScripts(engine::scene::ScriptCatalog& scripts);
void AddSystems(ecs::SystemCatalog& systems);
// Only the systems that need no panels.
void AddWorldSystems(ecs::SystemCatalog& systems);

void InstallProject(engine::compose::Container& project, core::settings::Databases& databases,
                    const ResourceSubstitute& substitutes);
void InstallSplash(engine::compose::Container& scene);
void InstallMenu(engine::compose::Container& scene);
void InstallGame(engine::compose::Container& scene, const ResourceSubstitute& substitutes,
                 ecs::Contexts& contexts, const ecs::SystemCatalog& systems);
// The part of InstallGame that needs no panels.
void InstallWorld(engine::compose::Container& scene, const ResourceSubstitute& substitutes);

}  // namespace app
