/*
 * Holds the steps from which the loading of a scene is put together. Each calls onComplete when it
 * is done, and that lets the next step begin. A step that cannot find its scene or context throws
 * before that call, so the steps after it do not run.
 */
#include "app/loading/Processes.h"

#include "app/SceneContext.h"
#include "app/loading/LoadingWindow.h"
#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/scene/World.h"
#include "game/world/GameSignals.h"

namespace app {

void SetActiveSceneProcess::Do(std::function<void()> onComplete) {
  engine::scene::Scene* scene = _world.FindScene(_scene);
  if (!scene) throw engine::Error("[SetActiveSceneProcess] There is no open scene " + _scene);
  _world.SetActiveScene(*scene);
  onComplete();
}

void OpenLoadingWindowProcess::Do(std::function<void()> onComplete) {
  _signals.Fire(signals::SignalOpenWindow::Build<LoadingWindow>());
  onComplete();
}

void EndGameProcess::Do(std::function<void()> onComplete) {
  // GameStateService passes this on to the main loop as a pause.
  _signals.Fire(signals::SignalPauseGame{true});
  onComplete();
}

void RunContextProcess::Do(std::function<void()> onComplete) {
  SceneContext* found = nullptr;
  _world.ForEach([&](engine::scene::Object& object) {
    // The first match wins. An object with the right name but without a SceneContext leaves found
    // null, so the search goes on.
    if (!found && object.Name() == _context) found = object.Get<SceneContext>();
  });
  if (!found) throw engine::Error("[RunContextProcess] Cannot find context with name: " + _context);
  found->Run();
  onComplete();
}

void WaitFramesProcessor::Do(std::function<void()> onComplete) {
  _waiting = _scheduler.EveryFramesAtEnd(_frames, [this, onComplete = std::move(onComplete)] {
    const auto complete = onComplete;  // copied, since ending the timer destroys the original
    _waiting.End();
    complete();
  });
}

}  // namespace app
