#pragma once

#include <vector>

#include "core/storage/AppVersionService.h"
#include "engine/compose/Driven.h"
#include "tutorial/course/Discoveries.h"
#include "tutorial/course/ITutorialService.h"
#include "tutorial/course/TutorialWorld.h"
#include "tutorial/course/Tutorials.h"

namespace tutorial {

// Decides who is a new player, and what he learns after what.
class TutorialService : public ITutorialService, public engine::compose::IDisposable {
 public:
  static constexpr std::string_view TutorStartedInAppVersionKey = "TutorStartedInAppVersion";

  TutorialService(const game::TutorialState& state, ecs::GameContext& game, TutorialWorld& world,
                  Discoveries& discoveries, Tutorials& tutorials, ITutorialPersistenceManager& persistence,
                  const core::IAppVersionService& appVersion, core::IPlayerPrefsManager& prefs,
                  ScreenSteps& screen, engine::compose::SignalBus& signals);

  bool CanStartTutorial() override;
  void Start(std::function<void(bool)> complete) override;
  // All that is shown goes with the scene. What waits for the player must not wait any longer.
  void Dispose() override { _flows.clear(); }

 private:
  TutorialFlow* Add(Flow flow);  // may be null: then he knows that
  void ActivateAfter(TutorialFlow& flow, const std::vector<TutorialFlow*>& others);
  void TryActivateNextNotCompletedTutorialOrEnd();
  void ShowSearchingTip(bool show);  // while he flies, and knows his diary
  void End(bool newTutorialStarted);

  const game::TutorialState& _state;
  ecs::GameContext& _game;
  TutorialWorld& _world;
  Discoveries& _discoveries;
  Tutorials& _tutorials;
  ITutorialPersistenceManager& _persistence;
  const core::IAppVersionService& _appVersion;
  core::IPlayerPrefsManager& _prefs;
  engine::compose::SignalBus& _signals;

  const std::unique_ptr<IStepExecutor> _searchingTip;
  bool _isSearching = false;
  std::function<void(bool)> _complete;
  std::vector<Flow> _flows;
};

}  // namespace tutorial
