/*
 * Drives the systems of a scene through start, frames, physics steps and restart. The constructor
 * puts each system into _feature and into at most one of the lists for further calls; the tick
 * methods then walk their own list unless _isPaused is set. Reset empties the world and runs
 * Initialize again.
 */
#include "ecs/runtime/MainBootstrap.h"

#include "ecs/model/Contexts.h"
#include "engine/base/Errors.h"
#include "engine/base/Guard.h"
#include "engine/base/Subscription.h"
#include "engine/entities/Context.h"

namespace ecs {
namespace {

// A system may have the list changed under it, so the end is looked up each time.
template <class System>
void CallEach(const std::vector<System*>& systems, void (System::*call)()) {
  for (std::size_t i = 0; i < systems.size(); ++i) (systems[i]->*call)();
}

// The cast gives null when the system is not of this kind, and the returned bool tells whether it
// was taken.
template <class Kind>
bool Take(ISystem& system, std::vector<Kind*>& list) {
  Kind* const one = dynamic_cast<Kind*>(&system);
  if (one) list.push_back(one);
  return one;
}

}  // namespace

MainBootstrap::MainBootstrap(Contexts& contexts, engine::compose::Own<ISystem> systems,
                             engine::compose::Own<IStartable> startables,
                             engine::compose::Own<IResetable> resetables, std::string name)
    : _contexts(contexts),
      _feature("Bootstrap [" + name + "]"),
      _startables(std::move(startables)),
      _resetables(std::move(resetables)) {
  for (ISystem* system : systems) {
    _feature.Add(*system);
    // The chain stops at the first list that takes the system: one that is both late and fixed
    // lands in _late only, and its Fixed is not called from here.
    Take(*system, _late) || Take(*system, _fixed) || Take(*system, _lateFixed) || Take(*system, _gui) ||
        Take(*system, _gizmo);
  }
}

void MainBootstrap::Initialize() {
  if (_isInitialized) throw engine::Error("[MainBootstrap] Bootstrap already is initialized");
  // The flag is set last, so a start that throws leaves it down and Initialize may be called
  // again.
  CallEach(_startables, &IStartable::Start);
  _feature.Initialize();
  _isInitialized = true;
}

void MainBootstrap::Tick() {
  if (!_isPaused) _feature.Execute();
}

void MainBootstrap::LateTick() {
  // A pause skips the cleanup too. Otherwise it follows the late systems, so they run before
  // anything is cleaned up.
  if (_isPaused) return;
  CallEach(_late, &ILateSystem::Late);
  _feature.Cleanup();
}

void MainBootstrap::FixedTick() {
  if (!_isPaused) CallEach(_fixed, &IFixedSystem::Fixed);
}

void MainBootstrap::LateFixed() {
  if (!_isPaused) CallEach(_lateFixed, &ILateFixedSystem::LateFixed);
}

void MainBootstrap::GuiRender() {
  if (!_isPaused) CallEach(_gui, &IGuiSystem::Gui);
}

void MainBootstrap::GizmoRender() {
  if (!_isPaused) CallEach(_gizmo, &IGizmoSystem::Gizmo);
}

void MainBootstrap::Reset() {
  // Keeps the tick methods idle while the world is rebuilt. A pause from before the reset does not
  // survive it, since the guard below clears the flag.
  _isPaused = true;
  _feature.Deactivate();
  _feature.Clear();
  EmptyContexts();
  CallEach(_resetables, &IResetable::Reset);
  _feature.Activate();
  // Without this, Initialize would throw.
  _isInitialized = false;
  // The loop goes on also when an initialiser throws, or the game would stand still until it is closed.
  const auto pause = engine::Subscription::Calling([this] { _isPaused = false; });
  Initialize();
}

// Empties the world as Reset does, but neither calls the resetables nor starts again.
void MainBootstrap::Dispose() {
  _feature.Deactivate();
  _feature.Clear();
  EmptyContexts();
}

// When emptying one context fails, the others are still emptied.
void MainBootstrap::EmptyContexts() {
  for (engine::entities::Context* context : _contexts.allContexts())
    engine::RunGuarded(context->Name(), [&] { context->Reset(); });
}

}  // namespace ecs
