/*
 * Builds the engine's parts, registers the work that they do in each phase of a frame, and offers
 * them to a container. The constructor ends with JoinFrame, whose callbacks are kept in _calls;
 * Run then lets the frame driver call them until something asks it to quit. _frame, counted up in
 * the Present phase, decides together with the options whether a frame is drawn. After the loop
 * Run writes the screenshot, and the destructor drops the callbacks before the parts that they use
 * go away.
 */
#include "app/Machine.h"

#include <algorithm>
#include <chrono>

#include "core/services/LayerMasks.h"
#include "engine/base/Assets.h"
#include "engine/base/Log.h"
#include "engine/frame/RealTimePace.h"
#include "engine/render/Png.h"

namespace app {
namespace {

using engine::frame::Phase;

// Wall-clock time since the Unix epoch. It marks the start of the run, and is the seed when a run
// with a window is given none.
std::int64_t UnixMilliseconds() {
  using namespace std::chrono;
  return duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
}

engine::render::WindowSettings WindowFor(const Options& options) {
  using engine::render::Showing;
  engine::render::WindowSettings settings{.Title = "Wickerwind"};
  // A headless run needs a surface only for a picture: with --headless alone this is Nothing, with
  // --screenshot as well it is Offscreen. Otherwise the default of WindowSettings stays.
  if (options.IsHeadless) settings.Shows = options.Screenshot.empty() ? Showing::Nothing : Showing::Offscreen;
  return settings;
}

std::filesystem::path DataFolderFor(const Options& options) {
  return options.DataDir.empty() ? engine::files::DesktopDataFolder("wickerwind")
                                 : std::filesystem::path(options.DataDir);
}

engine::device::Facts ReadFacts() {
  engine::device::Facts facts = engine::device::Facts::Read();
  facts.ProgramName = "Wickerwind";
  facts.ProgramId = "wickerwind";
  facts.ProgramVersion = WICKERWIND_VERSION;
  return facts;
}

}  // namespace

// Members are made in the order in which the header declares them, whatever the order here, so a
// part may only use those declared above it, as _renderer uses _window and _looks. A headless run
// without a seed takes 1, so its random numbers begin alike each time.
Machine::Machine(const Options& options)
    : _options(options),
      _random(options.Seed.value_or(options.IsHeadless ? 1 : static_cast<std::uint64_t>(UnixMilliseconds()))),
      _scheduler(_clock),
      _frames(_clock, _scheduler),
      _lock(DataFolderFor(options), "Wickerwind is already running."),
      _dataFolder(DataFolderFor(options)),
      _preferences(_dataFolder, "preferences.json"),
      _web(_mainThread),
      _device(options.IsHeadless ? std::unique_ptr<engine::device::IDevice>(new engine::device::QuietDevice)
                                 : std::make_unique<engine::device::Desktop>()),
      _facts(ReadFacts()),
      _window(WindowFor(options)),
      _renderer(_window, _clock, _looks),
      _events(_window, _input),
      _theme(_looks.Palette()),
      _canvases(_renderer, _theme.Fonts()),
      _pointers(_input, _canvases),
      _debugGui(_canvases, _input),
      _audio(engine::AssetPath(""),
             options.IsHeadless ? engine::audio::Output::Silence : engine::audio::Output::Speakers,
             &_background),
      _world(core::GameLayers()),
      _physics(_world),
      _tweens(_clock) {
  _clock.SetStartOfRun(UnixMilliseconds());
  _facts.Resolution = std::to_string(_window.Width()) + " x " + std::to_string(_window.Height());
  engine::LogInfo("device ID = " + engine::device::EndOfId(engine::device::InstallationId(_preferences)));
  _debugGui.IsShown = _options.IsDebug;
  JoinFrame();
}

Machine::~Machine() {
  // The callbacks capture this and reach into the parts, so they go first. The web and the pool
  // are then ended while the other members still exist.
  _calls.Clear();
  _web.Close();
  _pool.Finish(2);
}

// Registers the parts' calls of each frame. Within a phase they run in the order of these lines.
void Machine::JoinFrame() {
  const auto join = [this](Phase phase, std::string_view name, std::function<void()> call) {
    _calls.Add(_frames.On(phase, name, std::move(call)));
  };
  join(Phase::Input, "input", [this] { _events.Pump(); });
  // Comes after the pump in the same phase, so that the pointers see the input of this frame and
  // not of the one before.
  join(Phase::Input, "pointers", [this] { _pointers.Update(); });
  join(Phase::Physics, "physics", [this] { _physics.Step(); });
  join(Phase::Scripts, "scripts", [this] { _world.Update(); });
  join(Phase::Scripts, "tweens", [this] { _tweens.Update(); });
  join(Phase::Timers, "answers from other threads", [this] { _mainThread.Poll(); });
  join(Phase::Timers, "background work", [this] { _background.Poll(); });
  join(Phase::LateUpdate, "late scripts", [this] { _world.LateUpdate(); });
  join(Phase::Draw, "scene", [this] {
    if (IsSeen()) _renderer.DrawScene();
  });
  join(Phase::Draw, "canvas", [this] {
    // The size is set before each painting, since the window may have changed. The canvases are
    // painted even in a frame that is not seen; only drawing the sheet is left out.
    _canvases.SetScreenSize(_window.Width(), _window.Height());
    const engine::render::Sheet& sheet = _canvases.Paint();
    if (IsSeen()) _renderer.DrawSheet(sheet);
  });
  join(Phase::Present, "picture", [this] {
    if (IsSeen()) {
      _renderer.DrawSheet(_debugGui.Finish());
      _renderer.Present();
    }
    // Also cleared in frames that are not seen, where Finish is not called, so that nothing piles
    // up until one that is.
    _debugGui.Clear();
    ++_frame;
  });
  join(Phase::EndOfFrame, "sound", [this] {
    _audio.LetWorldRest(_clock.IsWorldResting());
    // After a long stall the sound is told of a step of LongestFrame at most.
    _audio.Poll(std::min(_clock.RealDeltaTime(), engine::Clock::LongestFrame));
  });
  join(Phase::EndOfFrame, "world", [this] { _world.EndFrame(); });

  _calls.Add(_events.Closed().On([this] { _frames.Quit(); }));
  _calls.Add(_events.HasFocus().On([this](bool has) { _frames.HasFocus.Set(has); }));
  // One callback serves both ways: true pauses the frames and mutes the sound, false undoes both.
  _calls.Add(_events.IsHidden().On([this](bool is) {
    _frames.IsPaused.Set(is);
    _audio.Mute(is);
  }));
  // With 0 nothing is scheduled, and the run lasts until something else quits it.
  if (_options.Frames > 0) _calls.Add(_scheduler.AfterFrames(_options.Frames, [this] { _frames.Quit(); }));
}

// Without a window only the last frame is drawn, for the screenshot.
bool Machine::IsSeen() const {
  // With --headless --frames 10 this turns true when _frame is 8, so drawing begins shortly before
  // the end. With 0, 1 or 2 frames asked for, it is true from the start.
  return !_options.IsHeadless || _frame + 2 >= _options.Frames;
}

void Machine::Run() {
  engine::frame::SteppedPace stepped;
  engine::frame::RealTimePace real;
  // Casting one side is enough to make the whole expression an IPace&; without it the two classes
  // would have no common type.
  engine::frame::IPace& pace = _options.IsHeadless ? static_cast<engine::frame::IPace&>(stepped) : real;
  _frames.Run(pace);

  // Taken after the loop, so it shows what was drawn last. This is why IsSeen lets the end of a
  // headless run be drawn.
  if (!_options.Screenshot.empty()) engine::render::WritePng(_options.Screenshot, _renderer.TakePicture());
  _window.Hide();  // a slow server or sound device can make the end last some seconds
  // The wait has a limit. Work that is still left then is logged, and the program goes on to its
  // end.
  if (!_background.Finish(10)) engine::LogError("Some of the last work could not be finished in time.");
}

// Where a type is given, the part is registered under that interface, so those who ask for IWeb
// need not know CurlWeb. The lock and the event pump are not offered, and stay the machine's own.
void Machine::Bind(engine::compose::Container& project) {
  project.Instance(_clock);
  project.Instance(_random);
  project.Instance(_scheduler);
  project.Instance(_frames);
  project.Instance(_dataFolder);
  project.Instance<engine::files::Preferences>(_preferences);
  project.Instance(_mainThread);
  project.Instance(_background);
  project.Instance(_pool);
  project.Instance<engine::web::IWeb>(_web);
  project.Instance<engine::device::IDevice>(*_device);
  project.Instance(_facts);
  project.Instance(_window);
  project.Instance(_looks);
  project.Instance(_renderer);
  project.Instance(_input);
  project.Instance(_theme);
  project.Instance(_canvases);
  project.Instance(_pointers);
  project.Instance(_debugGui);
  project.Instance(_audio);
  project.Instance(_world);
  project.Instance<engine::physics::IPhysics>(_physics);
  project.Instance(_tweens);
}

}  // namespace app
