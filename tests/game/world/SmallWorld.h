#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <functional>
#include <map>

#include "core/services/EngineTimeProvider.h"
#include "core/services/LayerMasks.h"
#include "core/settings/Databases.h"
#include "core/settings/DefaultInGameSettingsBase.h"
#include "core/settings/InGameSettingsVo.h"
#include "core/storage/IInGameSettingsService.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/runtime/EcsInstaller.h"
#include "engine/base/Random.h"
#include "engine/compose/SignalBus.h"
#include "engine/frame/ServiceCalls.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"
#include "game/GameExtensions.h"
#include "game/HudSignals.h"
#include "game/interaction/ISpawnService.h"
#include "game/interaction/ObjectView.h"
#include "game/interaction/binding/InstantiateSystem.h"
#include "game/interaction/binding/LinkedEntityRepository.h"

namespace game::world {

// A piece of the game's world: its colliders, its settings and its main loop, with those systems that a test
// adds. There is no window, no sound, and nothing lies about that the test has not put there.
//
//   AddPlayerSystems(Systems);
//   Begin();
//   Box({0, 0.5f, 3}, {2, 1, 2});
//   Run(1.5f);
struct SmallWorld : testing::Test {
  engine::Clock Clock;
  engine::Random Random{1};
  engine::streams::Scheduler Scheduler{Clock};
  engine::frame::FrameDriver Frames{Clock, Scheduler};
  engine::scene::World World{core::GameLayers()};
  engine::physics::Physics Physics{World};
  engine::compose::SignalBus Signals;
  ecs::Contexts Contexts;
  ecs::UidGenerator Uids;
  ecs::SystemCatalog Systems;
  engine::compose::Container Scene{"a small world"};

  ecs::GameContext& Game = Contexts.game();
  ecs::ActionContext& Action = Contexts.action();
  ecs::InputContext& Input = Contexts.input();
  ecs::MatchContext& Match = Contexts.match();
  ecs::SignalContext& Signal = Contexts.signal();

  // The game's own. Read once for all tests.
  static core::settings::Databases& Settings() {
    static const std::unique_ptr<core::settings::Databases> settings = [] {
      auto read = std::make_unique<core::settings::Databases>();
      engine::describe::Faults faults;
      read->Read(faults);
      faults.ThrowIfAny();
      return read;
    }();
    return *settings;
  }

  SmallWorld() {
    DeclareNews<signals::SignalPlayerHealth, signals::SignalPlayerHurt, signals::SignalNoiseLevel,
                signals::SignalLeaveArea, signals::SignalPlayerShoots, signals::SignalPlayerHits>();
    Scene.Instance(Clock);
    Scene.Instance(Random);
    Scene.Instance(Scheduler);
    Scene.Instance(World);
    Scene.Instance<engine::physics::IPhysics>(Physics);
    Scene.Instance(Signals);
    Scene.Instance(Uids);
    Scene.Instance<interaction::ISpawnService>(_stage);
    Scene.Single<interaction::LinkedEntityRepository>().As<interaction::ILinkedEntityRepository>();
    Scene.Instance<core::IInGameSettingsService>(_wishes);
    Settings().BindTo(Scene);
    Systems.Add<core::EngineTimeProvider, core::ITimeProvider>();
    Systems.Add<interaction::InstantiateSystem>();

    using engine::frame::Phase;
    _frame.Add(Frames.On(Phase::Physics, "physics", [this] { Physics.Step(); }));
    _frame.Add(Frames.On(Phase::Scripts, "scripts", [this] { World.Update(); }));
    _frame.Add(Frames.On(Phase::LateUpdate, "late scripts", [this] { World.LateUpdate(); }));
    _frame.Add(Frames.On(Phase::EndOfFrame, "world", [this] { World.EndFrame(); }));
  }
  ~SmallWorld() override {
    World.CloseAllScenes();
    _calls.reset();
    Scene.End();
  }

  // For what the game tells its screens, which are not here.
  template <class... News>
  void DeclareNews() {
    (Signals.Declare<News>(engine::compose::Listeners::Optional), ...);
  }

  // Composes the scene and begins the game. Add the systems and bind what they need before.
  void Begin() {
    ecs::InstallEcs(Scene, Contexts, Systems, "Ecs");
    Scene.Start();
    _calls = std::make_unique<engine::frame::ServiceCalls>(Frames, Scene);
  }
  void RunFrame() { Frames.RunFrame(); }
  void Run(float seconds) {
    for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) RunFrame();
  }

  // What entities of a template look like here. Without a word from the test they are objects without a
  // shape.
  using Dress = std::function<interaction::LinkableView&(engine::scene::Object&)>;
  void Show(std::string prefab, Dress dress) { _stage.Dresses[std::move(prefab)] = std::move(dress); }

  // Something solid, seen from its middle.
  engine::scene::Object& Box(engine::Vector3 middle, engine::Vector3 size,
                             std::string_view layer = core::layers::Default) {
    engine::scene::Object& box = World.Create("Box");
    box.SetPosition(middle);
    box.SetLayer(World.Layers().Find(layer));
    box.Add<engine::physics::BoxCollider>(Physics, engine::physics::BoxColliderSettings{.Size = size});
    return box;
  }
  // The open sand, at height 0.
  engine::scene::Object& Sand() {
    engine::scene::Object& sand = Box({0, -1, 0}, {200, 2, 200}, core::layers::Ground);
    sand.SetTag("Sand");
    return sand;
  }

 private:
  struct Stage : interaction::ISpawnService {
    explicit Stage(engine::scene::World& world) : World(world) {}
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
  struct Wishes : core::IInGameSettingsService {
    void SaveSettings(const core::settings::InGameSettingsVo& settings) override { Live = settings; }
    core::settings::InGameSettingsVo& Settings() override { return Live; }
    core::settings::InGameSettingsVo Live =
        SmallWorld::Settings().Get<core::settings::DefaultInGameSettingsBase>().GetDefaultSettings();
  };

  Stage _stage{World};
  Wishes _wishes;
  std::unique_ptr<engine::frame::ServiceCalls> _calls;
  engine::streams::Subscriptions _frame;
};

}  // namespace game::world
