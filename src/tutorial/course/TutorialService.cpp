/*
 * Runs the lessons of a new player as a chain of flows and reports once when they are over. Start
 * creates the flows in their order, links them by start conditions and activates the first open
 * one; each completed flow then leads to the next through
 * TryActivateNextNotCompletedTutorialOrEnd. The flight is the exception: its completion ends
 * everything. Initialize has to be called for the service to hear of a new game, which drops all
 * flows, and of the diary window, which hides the searching tip.
 */
#include "tutorial/course/TutorialService.h"

#include <algorithm>

#include "core/signals/TutorialSignals.h"
#include "core/signals/WindowSignals.h"
#include "game/world/GameSignals.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/CompletionConditions.h"
#include "tutorial/flow/CompositeConditions.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {
namespace {

constexpr float LookSeconds = 1.5f;
constexpr char Searching[] =
    "Searching for a safety place...\n <color=#BADBAF>Take down flying boxes!</color>";

bool IsNote(const ecs::GameEntity& entity) {
  return entity.hasNote() && HasPlace(entity);
}
// A null window gives false, since a dynamic_cast of null is null.
bool IsDiary(const ui::IWindow* window) {
  return dynamic_cast<const ui::windows::DiaryWindow*>(window);
}

}  // namespace

TutorialService::TutorialService(const game::TutorialState& state, ecs::GameContext& game,
                                 TutorialWorld& world, Discoveries& discoveries, Tutorials& tutorials,
                                 ITutorialPersistenceManager& persistence,
                                 const core::IAppVersionService& appVersion, core::IPlayerPrefsManager& prefs,
                                 ScreenSteps& screen, WorldSteps& worldSteps,
                                 engine::compose::SignalBus& signals)
    : _state(state),
      _game(game),
      _world(world),
      _discoveries(discoveries),
      _tutorials(tutorials),
      _persistence(persistence),
      _appVersion(appVersion),
      _prefs(prefs),
      _signals(signals),
      _searchingTip(screen.ShowNarrativeTip(
          {.Message = [] { return std::string(Searching); }, .IsTicked = [this] { return !_isSearching; }})),
      _lookAtNote(worldSteps.FocusPlayerTemporary(AtNearestObject(IsNote, game), LookSeconds)) {}

// The old lessons refer to things of the old world. Their progress stays as it is stored.
void TutorialService::Initialize() {
  _heard.Add(_signals.On<signals::SignalNewGame>([this](const signals::SignalNewGame&) { DropLessons(); }));
  // In the open diary the text would lie over the bookmarks.
  _heard.Add(_signals.On<signals::SignalActiveWindow>([this](const signals::SignalActiveWindow& active) {
    if (IsDiary(active.Window)) SetTipShown(false);
  }));
  _heard.Add(_signals.On<signals::SignalCloseWindow>([this](const signals::SignalCloseWindow& closed) {
    if (IsDiary(closed.Window)) SetTipShown(_isSearching);
  }));
}

void TutorialService::DropLessons() {
  // The callback is forgotten first, so an End during the cleanup returns at once, and dropped
  // lessons are not reported as finished.
  _complete = nullptr;
  _landing.reset();
  _lookAtNote->Reset();
  ShowSearchingTip(false);
  for (const Flow& flow : _flows) flow->Reset();
  _flows.clear();
  _discoveries.Clear();
  _world.End();
}

// Lessons that an older version has begun are not continued, since their steps may have changed.
bool TutorialService::CanStartTutorial() {
  if (!_state.CanBeStarted) return false;
  const std::string version = _appVersion.GetVersion().ToString();
  // The first permitted call stores the version, and later calls compare with it: begun in 1.2.0,
  // the lessons go on in 1.2.0 but not in 1.3.0. Without a stored version, progress in the camera
  // lesson shows that they were begun before the key existed.
  if (_prefs.HasKey(TutorStartedInAppVersionKey))
    return _prefs.GetValue<std::string>(TutorStartedInAppVersionKey) == version;
  if (_persistence.LoadTutorialInfoByType(engine::NameOf(ETutorialType::CameraControl))) return false;
  _prefs.SetValue(TutorStartedInAppVersionKey, version);
  _prefs.Save();
  return true;
}

void TutorialService::Start(std::function<void(bool)> complete) {
  using ecs::ObjectType;
  _complete = std::move(complete);
  _world.Begin();
  _discoveries.Watch();

  CollectLootTutorialFactory& loot = _tutorials.CollectLoot;
  // The order of the Add calls is the order in which the lessons are tried later. Add returns null
  // for a lesson that its factory did not make.
  std::vector<TutorialFlow*> onTheGround = {
      Add(_tutorials.CameraControl.Create()),
      Add(loot.Create(ETutorialType::CollectPlank, ObjectType::Plank, 1, false)),
      Add(loot.Create(ETutorialType::CollectOre, ObjectType::Ore, 1, false)),
      Add(loot.Create(ETutorialType::CollectAxe, ObjectType::Axe, 1, false)),
      Add(loot.Create(ETutorialType::CollectRifle, ObjectType::Rifle, 1, true))};
  TutorialFlow* const startFly = Add(_tutorials.Balloon.CreateStartFly());
  TutorialFlow* const diary = Add(_tutorials.Diary.Create());
  _tutorials.Diary.SetButtonVisible(!diary);  // its lesson shows it
  TutorialFlow* const fly = Add(_tutorials.Balloon.CreateFly());
  // Without the flight there is nothing to run. End still needs the callback stored above, and it
  // undoes the changes to the world and the diary button.
  if (!fly) return End(false);

  if (startFly) startFly->SetActivateAction([this] { _world.AllowTakeOff(); });
  if (diary)
    diary->SetCompleteAction([this, fly] {
      TryActivateNextNotCompletedTutorialOrEnd();
      if (fly->Running()) ShowSearchingTip(true);
    });
  fly->SetActivateAction([this, diary] {
    _world.LockHandleInFlight();
    if (!diary) ShowSearchingTip(true);
  });
  fly->SetCompleteAction([this] {
    ShowSearchingTip(false);
    LookAtNoteAfterLanding();
    End(true);  // also for those who have not opened their diary: they need to see their health now
  });

  // Each of these may start now, and even end.
  if (startFly) ActivateAfter(*startFly, onTheGround);
  if (diary) ActivateAfter(*diary, {startFly});
  ActivateAfter(*fly, {startFly});
  TryActivateNextNotCompletedTutorialOrEnd();
}

// The flow is owned by _flows. The returned pointer goes to the heap object, so it stays valid
// while the vector grows, until DropLessons clears it.
TutorialFlow* TutorialService::Add(Flow flow) {
  if (!flow) return nullptr;
  flow->SetCompleteAction([this] { TryActivateNextNotCompletedTutorialOrEnd(); });
  return _flows.emplace_back(std::move(flow)).get();
}

// The flow may start when it isn't complete itself and the others are. Null entries are passed on
// to TutorialCompletedCondition as they are.
void TutorialService::ActivateAfter(TutorialFlow& flow, const std::vector<TutorialFlow*>& others) {
  auto condition = std::make_unique<AndCondition>();
  condition->AddCondition(std::make_unique<TutorialDidNotCompleteCondition>(_persistence, flow));
  for (const TutorialFlow* other : others)
    condition->AddCondition(std::make_unique<TutorialCompletedCondition>(_persistence, other));
  flow.SetStartCondition(std::move(condition));
  flow.Configure();
}

void TutorialService::TryActivateNextNotCompletedTutorialOrEnd() {
  // One running flow is enough to wait, as its completion calls this again. Otherwise the first
  // open flow in the list is activated, for example the third when the first two are complete.
  if (std::ranges::any_of(_flows, &TutorialFlow::Running, &Flow::operator*)) return;
  const auto next = std::ranges::find(_flows, false, [](const Flow& flow) { return flow->Info().Completed; });
  if (next == _flows.end())
    End(true);
  else
    (*next)->ActivateTutorialFlow();
}

void TutorialService::ShowSearchingTip(bool show) {
  // _isSearching says whether the tip is wanted, _isTipShown whether it is up. Opening the diary
  // changes just the second, so closing it can restore the tip from the first. The wanted state is
  // set first because the tick reads it.
  _isSearching = show;
  SetTipShown(show);
}

void TutorialService::SetTipShown(bool show) {
  // Repeated calls with the same value stop here, so the tip isn't executed or reset twice in a
  // row.
  if (std::exchange(_isTipShown, show) == show) return;
  show ? _searchingTip->Execute() : _searchingTip->Reset();
}

// The balloon sinks for some seconds after its fuel is used up. The oasis may be behind the player then.
void TutorialService::LookAtNoteAfterLanding() {
  auto landing = std::make_unique<LandCondition>(_game);
  landing->SetSuccessAction([this] { _lookAtNote->Execute(); });
  landing->Configure();
  // The member keeps the condition alive after End, which doesn't touch it, because the landing
  // comes later than the end of the lessons.
  _landing = std::move(landing);
}

void TutorialService::End(bool newTutorialStarted) {
  // Taking the callback out makes a second or nested End return at the next line.
  const auto complete = std::exchange(_complete, nullptr);
  if (!complete) return;
  _signals.Fire(signals::SignalTutorialComplete{});
  _tutorials.Diary.SetButtonVisible(true);
  _world.End();
  _discoveries.Clear();
  // The flows are reset but not removed, since this may be running inside the complete action of
  // one of them. The callback comes last, when the world and the button are back to normal.
  for (const Flow& flow : _flows) flow->Reset();
  complete(newTutorialStarted);
}

}  // namespace tutorial
