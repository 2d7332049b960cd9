/*
 * Runs the game's main loop in miniature over a scene, physics and the entity contexts. The
 * constructor binds the shared services and hooks physics, scripts, late scripts and the end of
 * the frame to their phases. Begin installs the systems and starts the container, so bindings and
 * systems have to be added before it. Entities that are to be seen get their objects from Stage,
 * which picks the dress by the name of the prefab.
 */
#include "game/world/SmallWorld.h"

#include <map>

#include "core/services/EngineTimeProvider.h"
#include "core/settings/DefaultInGameSettingsBase.h"
#include "core/settings/InGameSettingsVo.h"
#include "core/storage/IInGameSettingsService.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/runtime/EcsInstaller.h"
#include "engine/frame/ServiceCalls.h"
#include "engine/physics/Collider.h"
#include "game/HudSignals.h"
#include "game/interaction/ISpawnService.h"
#include "game/interaction/ObjectView.h"
#include "game/interaction/binding/InstantiateSystem.h"
#include "game/interaction/binding/LinkedEntityRepository.h"

namespace game::world {

struct SmallWorld::Stage : interaction::ISpawnService {
  explicit Stage(engine::scene::World& world) : World(world) {}
  // The position is set before the dress runs, because a dress may read it, as the one in
  // EnemyWorld does. A prefab without a dress gets a plain ObjectView.
  interaction::ILinkable* Spawn(ecs::GameEntity& entity) override {
    const std::string prefab = entity.hasPrefab() ? entity.prefab().Value : "";
    engine::scene::Object& object = World.Create(prefab);
    if (entity.hasPosition()) object.SetPosition(entity.position().Value);
    const auto dress = Dresses.find(prefab);
    return dress == Dresses.end() ? &object.Add<interaction::ObjectView>() : &dress->second(object);
  }
  engine::scene::World& World;
  std::map<std::string, Dress> Dresses;
};

struct SmallWorld::Wishes : core::IInGameSettingsService {
  void SaveSettings(const core::settings::InGameSettingsVo& settings) override { Live = settings; }
  core::settings::InGameSettingsVo& Settings() override { return Live; }
  // Starts from the default settings. Saving overwrites this value in place, so a reference
  // obtained earlier from Settings shows the new values too, and nothing outlives the test.
  core::settings::InGameSettingsVo Live =
      SmallWorld::Settings().Get<core::settings::DefaultInGameSettingsBase>().GetDefaultSettings();
};

SmallWorld::SmallWorld() : _stage(std::make_unique<Stage>(World)), _wishes(std::make_unique<Wishes>()) {
  DeclareNews<signals::SignalPlayerHealth, signals::SignalPlayerHurt, signals::SignalNoiseLevel,
              signals::SignalLeaveArea, signals::SignalPlayerShoots, signals::SignalPlayerHits>();
  Scene.Instance(Clock);
  Scene.Instance(Random);
  Scene.Instance(Scheduler);
  Scene.Instance(World);
  Scene.Instance<engine::physics::IPhysics>(Physics);
  Scene.Instance(Signals);
  Scene.Instance(Uids);
  Scene.Instance<interaction::ISpawnService>(*_stage);
  Scene.Single<interaction::LinkedEntityRepository>().As<interaction::ILinkedEntityRepository>();
  Scene.Instance<core::IInGameSettingsService>(*_wishes);
  Settings().BindTo(Scene);
  Systems.Add<core::EngineTimeProvider, core::ITimeProvider>();
  Systems.Add<interaction::InstantiateSystem>();

  using engine::frame::Phase;
  _frame.Add(Frames.On(Phase::Physics, "physics", [this] { Physics.Step(); }));
  _frame.Add(Frames.On(Phase::Scripts, "scripts", [this] { World.Update(); }));
  _frame.Add(Frames.On(Phase::LateUpdate, "late scripts", [this] { World.LateUpdate(); }));
  _frame.Add(Frames.On(Phase::EndOfFrame, "world", [this] { World.EndFrame(); }));
}

// The scenes close first, while the container and its services still exist. _calls was built over
// Scene and therefore goes before the container ends. If Begin was never called, it is null and
// the reset does nothing.
SmallWorld::~SmallWorld() {
  World.CloseAllScenes();
  _calls.reset();
  Scene.End();
}

void SmallWorld::Begin() {
  ecs::InstallEcs(Scene, Contexts, Systems, "Ecs");
  Scene.Start();
  // Comes last, as it is built from a container that has already started.
  _calls = std::make_unique<engine::frame::ServiceCalls>(Frames, Scene);
}

void SmallWorld::Run(float seconds) {
  // The margin of 0.001 absorbs rounding in the summed frame times. For 0.1 seconds the loop stops
  // once 0.099 have passed, so a clock that stands at 0.0999 does not cost an extra frame.
  for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) RunFrame();
}

void SmallWorld::Show(std::string prefab, Dress dress) {
  // A second call for the same prefab replaces the first dress. Objects that were already spawned
  // keep theirs.
  _stage->Dresses[std::move(prefab)] = std::move(dress);
}

engine::scene::Object& SmallWorld::Box(engine::Vector3 middle, engine::Vector3 size, std::string_view layer) {
  engine::scene::Object& box = World.Create("Box");
  box.SetPosition(middle);
  box.SetLayer(World.Layers().Find(layer));
  box.Add<engine::physics::BoxCollider>(Physics, engine::physics::BoxColliderSettings{.Size = size});
  return box;
}

engine::scene::Object& SmallWorld::Sand() {
  // The box is 2 high with its middle at -1, so its top lies at -1 + 1 = 0. It reaches 100 to each
  // side.
  engine::scene::Object& sand = Box({0, -1, 0}, {200, 2, 200}, core::layers::Ground);
  sand.SetTag("Sand");
  return sand;
}

}  // namespace game::world
