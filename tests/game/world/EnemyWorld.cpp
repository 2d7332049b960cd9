/*
 * Puts together the scene in which enemy tests run. The constructor binds the services that
 * enemies ask for, fills the catalog of scripts that templates name and sets how three prefabs are
 * dressed. An enemy from Enemy is first only an entity; when its object is spawned, the dress
 * swaps the bare object for a body built from the template of that name. All of this has to happen
 * before Begin, which composes the scene from what is bound by then.
 */
#include "game/world/EnemyWorld.h"

#include "core/services/EngineRandomProvider.h"
#include "engine/animation/Motions.h"
#include "engine/navigation/Scripts.h"
#include "engine/physics/Scripts.h"
#include "engine/render/ModelView.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"
#include "game/AddSystems.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/enemies/AddEnemyScripts.h"
#include "game/interaction/views/NavMeshAreaView.h"
#include "game/world/GameSignals.h"
#include "game/world/enemies/AiService.h"
#include "game/world/enemies/NavMeshService.h"
#include "game/world/enemies/NoiseService.h"
#include "game/world/enemies/tasks/BindTasks.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::world {

// What the templates of enemies need.
struct EnemyWorld::Bodies {
  // Registered below under the name ModelView, so templates that ask for a model get this. It
  // answers 0 for each part name and ignores moves, so nothing is loaded or drawn.
  struct Unseen : engine::scene::Script, engine::scene::IParts {
    explicit Unseen(const engine::render::ModelViewSettings&) {}
    int FindPart(std::string_view) const override { return 0; }
    void MovePart(int, engine::Vector3, engine::Quaternion, engine::Vector3) override {}
  };
  struct NoLight : interaction::IBacklightService {
    void Backlight(engine::render::ModelView*, interaction::EBacklightColor) override {}
    void RemoveBacklight(engine::render::ModelView*) override {}
  };

  // Scripts is declared above Templates and so exists when it is passed on here. It is still empty
  // then; the constructor of EnemyWorld fills it afterwards, before any body is created.
  explicit Bodies(EnemyWorld& world) : Templates(world.World, Scripts, world.Scene) {}

  NoLight Light;
  engine::animation::Motions Motions;
  engine::scene::ScriptCatalog Scripts;
  engine::scene::Templates Templates;
};

EnemyWorld::EnemyWorld() : _bodies(std::make_unique<Bodies>(*this)) {
  Signals.Declare<signals::SignalSeekerAppear>(engine::compose::Listeners::Optional);
  Scene.Instance(Tweens);
  Scene.Instance(Audio);
  Scene.Instance(Navigation);
  Scene.Instance(_bodies->Motions);
  Scene.Instance<interaction::IBacklightService>(_bodies->Light);
  Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
  Scene.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
  Scene.Single<RayCastProvider>().As<IRayCastProvider>();
  Scene.Single<AiService>().As<IAiService>();
  Scene.Single<NavMeshService>().As<INavMeshService, ecs::IResetable>();
  Scene.Single<NoiseService>().As<INoiseService>();
  BindTasks(Scene);
  AddEnemySystems(Systems);

  engine::scene::ScriptCatalog& scripts = _bodies->Scripts;
  scripts.Add<Bodies::Unseen, engine::render::ModelViewSettings>("ModelView");
  engine::animation::AddAnimationScripts(scripts);
  engine::physics::AddPhysicsScripts(scripts);
  engine::navigation::AddNavigationScripts(scripts);
  interaction::AddEnemyScripts(scripts);
  scripts.Add<interaction::NavMeshAreaView>("NavMeshAreaView");
  // The spawner has already put the bare object in its place, so its position must be read before
  // it is destroyed. Nothing else is carried over. The template has to contain a LinkableView,
  // since the result of Get is dereferenced unchecked.
  for (const char* name : {"Beetle", "Seeker", "NavMeshBaker"})
    Show(name, [this, name](engine::scene::Object& place) -> interaction::LinkableView& {
      engine::scene::Object& body = _bodies->Templates.CreateAt(name, place.Position());
      place.Destroy();
      return *body.Get<interaction::LinkableView>();
    });
  _update = Frames.On(engine::frame::Phase::Scripts, "tweens", [this] { Tweens.Update(); });
}

EnemyWorld::~EnemyWorld() {
  // This body runs before the members Navigation, Audio, Tweens and _bodies are destroyed. The
  // base destructor, which closes the scenes, comes only after them.
  Game.DestroyAllEntities();
}

// Hides the Begin of PlayerWorld and is not virtual. A test that wants enemies to wait calls
// PlayerWorld::Begin by name, which leaves the flag unset.
void EnemyWorld::Begin(engine::Vector3 at) {
  PlayerWorld::Begin(at);
  Game.isPlayerStartMove(true);
}

ecs::GameEntity& EnemyWorld::Enemy(ecs::EEnemyType type, engine::Vector3 at) {
  return game::CreateAi(Game, Uids, type, at);
}

// Asks before each frame and once more after the last one. A condition that holds at the outset
// costs no frame, and one that comes true in the final frame still counts.
bool EnemyWorld::RunUntil(std::function<bool()> isSo, float seconds) {
  for (const double end = Clock.Time() + seconds; Clock.Time() < end;) {
    if (isSo()) return true;
    RunFrame();
  }
  return isSo();
}

}  // namespace game::world
