/*
 * Fills the scene's container in a fixed order: the contexts, the systems of the catalog, the
 * event systems, the cleaners and at last the bootstrap that drives the loop. The order of the
 * bindings matters, because the events have to come after the systems that cause changes and
 * before the cleaners that destroy flagged entities.
 */
#include "ecs/runtime/EcsInstaller.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MarkerEventSystems.h"
#include "ecs/model/MarkerMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/MissionMatcher.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/runtime/DestroyedCleaner.h"
#include "ecs/runtime/MainBootstrap.h"

namespace ecs {
namespace {

// Context and Matcher have to belong together, because the cleaner asks the context for the group
// of that matcher's Destroyed flag.
template <class Context, class Matcher>
void BindDestroyedCleanup(engine::compose::Container& scene) {
  using Cleaner = DestroyedCleaner<Context, Matcher>;
  scene.Single<Cleaner>().template As<ISystem, Cleaner>().Eager();
}

}  // namespace

void InstallEcs(engine::compose::Container& scene, Contexts& contexts, const SystemCatalog& systems,
                std::string name) {
  using namespace engine::compose;
  // Copies the name, which is still needed for the bootstrap below.
  scene.Instance(contexts).Id(name);
  // Each context is also bound by its own type, so that a system can ask for just the one it works
  // on.
  scene.Instance(contexts.action());
  scene.Instance(contexts.game());
  scene.Instance(contexts.input());
  scene.Instance(contexts.marker());
  scene.Instance(contexts.match());
  scene.Instance(contexts.mission());
  scene.Instance(contexts.quest());
  scene.Instance(contexts.signal());
  scene.Instance(contexts.tutorial());

  systems.BindAll(scene);

  // Listeners see what the whole frame has changed, and flagged entities are still there for them.
  scene.Single<GameEventSystems>().As<ISystem, GameEventSystems>();
  scene.Single<MarkerEventSystems>().As<ISystem, MarkerEventSystems>();
  // The match and tutorial contexts get no cleaner here, so flagging an entity there does not
  // bring it into one of these groups.
  BindDestroyedCleanup<GameContext, GameMatcher>(scene);
  BindDestroyedCleanup<InputContext, InputMatcher>(scene);
  BindDestroyedCleanup<ActionContext, ActionMatcher>(scene);
  BindDestroyedCleanup<SignalContext, SignalMatcher>(scene);
  BindDestroyedCleanup<MarkerContext, MarkerMatcher>(scene);
  BindDestroyedCleanup<QuestContext, QuestMatcher>(scene);
  BindDestroyedCleanup<MissionContext, MissionMatcher>(scene);

  // A second binding of the same object, without an Id and meant for the bootstrap alone.
  scene.Instance(contexts).OnlyFor<MainBootstrap>();
  // The name is moved only here, at its last use.
  scene.Single<MainBootstrap>(std::move(name))
      .As<IBootstrap, IInitializable, IDisposable, ITickable, ILateTickable, IFixedTickable, ILateFixed,
          IGuiRenderable, IGizmoRenderable>()
      .Eager();
}

}  // namespace ecs
