/*
 * Declares the service behind the lessons. InitTutorialSystem first asks it whether lessons can
 * start, then hands it a callback whose bool ends up in a CompleteTutorial entity. The service
 * keeps the flows it runs, two executors for tips and the subscriptions made on its behalf. It
 * sees TutorialState as const, while TutorialWorld is the one that writes it.
 */
#pragma once

#include <vector>

#include "core/storage/AppVersionService.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "tutorial/course/Discoveries.h"
#include "tutorial/course/ITutorialService.h"
#include "tutorial/course/TutorialWorld.h"
#include "tutorial/course/Tutorials.h"

namespace tutorial {

// Decides who is a new player, and which lesson follows which. With the first flight all of them end.
class TutorialService : public ITutorialService,
                        public engine::compose::IInitializable,
                        public engine::compose::IDisposable {
 public:
  static constexpr std::string_view TutorStartedInAppVersionKey = "TutorStartedInAppVersion";

  TutorialService(const game::TutorialState& state, ecs::GameContext& game, TutorialWorld& world,
                  Discoveries& discoveries, Tutorials& tutorials, ITutorialPersistenceManager& persistence,
                  const core::IAppVersionService& appVersion, core::IPlayerPrefsManager& prefs,
                  ScreenSteps& screen, WorldSteps& worldSteps, engine::compose::SignalBus& signals);

  void Initialize() override;
  bool CanStartTutorial() override;
  void Start(std::function<void(bool)> complete) override;
  // Destroying the flows also ends what they own, so this must not run inside the complete action
  // of one of them.
  void Dispose() override { _flows.clear(); }

 private:
  // A null result suits TutorialCompletedCondition, which counts it as completed, but must not be
  // dereferenced for the first parameter of ActivateAfter.
  TutorialFlow* Add(Flow flow);  // null when the player has completed it
  void ActivateAfter(TutorialFlow& flow, const std::vector<TutorialFlow*>& others);
  void TryActivateNextNotCompletedTutorialOrEnd();
  void ShowSearchingTip(bool show);
  void SetTipShown(bool show);
  void LookAtNoteAfterLanding();
  void End(bool newTutorialStarted);
  void DropLessons();

  const game::TutorialState& _state;
  ecs::GameContext& _game;
  TutorialWorld& _world;
  Discoveries& _discoveries;
  Tutorials& _tutorials;
  ITutorialPersistenceManager& _persistence;
  const core::IAppVersionService& _appVersion;
  core::IPlayerPrefsManager& _prefs;
  engine::compose::SignalBus& _signals;

  // The const fixes the pointer, not the executor: it has to be created in the constructor's
  // initializer list, yet can be executed and reset later.
  const std::unique_ptr<IStepExecutor> _searchingTip;
  const std::unique_ptr<IStepExecutor> _lookAtNote;
  std::unique_ptr<ICondition> _landing;
  bool _isSearching = false;
  bool _isTipShown = false;  // of the search; not over the open diary
  std::function<void(bool)> _complete;
  std::vector<Flow> _flows;
  // Declared last and therefore destroyed first, before the flows and the callback above.
  engine::streams::Subscriptions _heard;
};

}  // namespace tutorial
