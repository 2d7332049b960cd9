#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <functional>
#include <memory>

#include "core/services/LayerMasks.h"
#include "core/settings/SteadySettings.h"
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
#include "ecs/runtime/SystemCatalog.h"
#include "engine/base/Random.h"
#include "engine/compose/Container.h"
#include "engine/compose/SignalBus.h"
#include "engine/frame/FrameDriver.h"
#include "engine/frame/ServiceCalls.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"
#include "game/GameExtensions.h"
#include "game/interaction/ObjectView.h"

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

  static core::settings::Databases& Settings() { return core::settings::SteadySettings(); }

  SmallWorld();
  ~SmallWorld() override;

  // For what the game tells its screens, which are not here.
  template <class... News>
  void DeclareNews() {
    (Signals.Declare<News>(engine::compose::Listeners::Optional), ...);
  }

  // Composes the scene and begins the game. Add the systems and bind what they need before.
  void Begin();
  void RunFrame() { Frames.RunFrame(); }
  void Run(float seconds);

  // What entities of a template look like here. Without a word from the test they are objects without a
  // shape.
  using Dress = std::function<interaction::LinkableView&(engine::scene::Object&)>;
  void Show(std::string prefab, Dress dress);

  // Something solid, seen from its middle.
  engine::scene::Object& Box(engine::Vector3 middle, engine::Vector3 size,
                             std::string_view layer = core::layers::Default);
  // The open sand, at height 0.
  engine::scene::Object& Sand();

 private:
  struct Stage;
  struct Wishes;

  std::unique_ptr<Stage> _stage;
  std::unique_ptr<Wishes> _wishes;
  std::unique_ptr<engine::frame::ServiceCalls> _calls;
  engine::streams::Subscriptions _frame;
};

}  // namespace game::world
