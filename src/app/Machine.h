#pragma once

#include <memory>

#include "app/Options.h"
#include "engine/audio/Audio.h"
#include "engine/base/Clock.h"
#include "engine/base/Random.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/DebugGui.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/panels/Theme.h"
#include "engine/compose/Container.h"
#include "engine/device/Device.h"
#include "engine/device/Facts.h"
#include "engine/files/FolderLock.h"
#include "engine/files/Preferences.h"
#include "engine/frame/FrameDriver.h"
#include "engine/input/EventPump.h"
#include "engine/physics/Physics.h"
#include "engine/render/Renderer.h"
#include "engine/scene/World.h"
#include "engine/streams/Subscriptions.h"
#include "engine/threads/Background.h"
#include "engine/tween/Tweens.h"
#include "engine/web/CurlWeb.h"

namespace app {

// The engine's parts, put together and called in their order. Of the game it knows its name and its layers.
class Machine {
 public:
  explicit Machine(const Options& options);
  ~Machine();

  // Runs frames until the player quits, or as many as the options say.
  void Run();

  // Makes the parts available to services and scripts.
  void Bind(engine::compose::Container& project);

  engine::frame::FrameDriver& Frames() { return _frames; }
  engine::scene::World& World() { return _world; }

 private:
  void JoinFrame();
  bool IsSeen() const;

  const Options _options;
  int _frame = 0;
  engine::Clock _clock;
  engine::Random _random;
  engine::streams::Scheduler _scheduler;
  engine::frame::FrameDriver _frames;

  engine::files::FolderLock _lock;  // before the folder, which writes until its end
  engine::files::DataFolder _dataFolder;
  engine::files::StoredPreferences _preferences;
  engine::threads::MainThread _mainThread;
  engine::threads::Background _background;
  engine::threads::ThreadPool _pool;
  engine::web::CurlWeb _web;
  std::unique_ptr<engine::device::IDevice> _device;
  engine::device::Facts _facts;

  engine::render::Window _window;
  engine::render::Looks _looks;
  engine::render::Renderer _renderer;
  engine::input::Input _input;
  engine::input::EventPump _events;
  engine::canvas::panels::Theme _theme;
  engine::canvas::Canvases _canvases;
  engine::canvas::Pointers _pointers;
  engine::canvas::DebugGui _debugGui;
  engine::audio::Audio _audio;

  engine::scene::World _world;
  engine::physics::Physics _physics;
  engine::tween::Tweens _tweens;
  engine::streams::Subscriptions _calls;
};

}  // namespace app
