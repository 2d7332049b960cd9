/*
 * Builds the flows for taking off and for the flight that follows, each with a single step. Both
 * methods first load the progress of their tutorial and return null when they get none. Otherwise
 * they join the step's effects, make the condition that ends it, and pass both on with the
 * progress.
 */
#include "tutorial/course/BalloonTutorialFactory.h"

#include "game/GameExtensions.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"

namespace tutorial {
namespace {

using engine::Vector3;

constexpr float FirstFuel = 0.04f;  // of what the burner holds: it lasts to the next oasis
constexpr Vector3 Handle{-0.5f, 0, 0};
constexpr Vector3 BesideHandle{-1, 0.2f, -1};
constexpr Vector3 HandleHeight{0, 1, 0};
constexpr float HandleArrowHeight = 1.5f;
constexpr float HandleLookSeconds = 1.5f;

}  // namespace

Flow BalloonTutorialFactory::CreateStartFly() {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::StartFly);
  if (!soFar) return nullptr;

  // The handle is given as a place relative to the deck, or through a function, so no position is
  // fixed here. The view is aimed at Handle + HandleHeight, which is (-0.5, 1, 0) from the deck.
  auto shown =
      Together(_world.FillBalloon(FirstFuel), _world.ShowPointer(OnDeck(Handle, _game), HandleArrowHeight),
               _world.LetHandleBeUsedFromAnywhere(), _world.SaveGame(),
               _world.SetMarked([this] { return game::GetBalloonHandle(_game); }),
               _world.FocusPlayerTemporary(OnDeck(Handle + HandleHeight, _game), HandleLookSeconds),
               _screen.ShowNarrativeTip("Interact with handle and take off"));
  auto flies = std::make_unique<FlyCondition>(_game);
  // Must be set before the condition is moved into the step, which leaves this pointer null.
  flies->SetSuccessAction(_flows.TellStep(*soFar, "Start_Fly"));

  TutorialFlow::Steps steps;
  steps.push_back({"TakeOff", 0, std::move(shown), std::move(flies)});
  return _flows.Create(*soFar, std::move(steps));
}

Flow BalloonTutorialFactory::CreateFly() {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::Fly);
  if (!soFar) return nullptr;

  auto shown = Together(_world.MovePlayerToPoint(OnDeck(BesideHandle, _game)), _world.SaveGame(),
                        _world.LimitPlayerToDeck());
  // With a threshold of 0 the fuel must be down to 0. A burner that is empty when watching begins
  // ends the step at once.
  auto isOutOfFuel = std::make_unique<FuelBurnerFilledCondition>(_game, 0.0f);
  isOutOfFuel->SetSuccessAction(_flows.TellStep(*soFar, "Land"));

  TutorialFlow::Steps steps;
  steps.push_back({"Fly", 0, std::move(shown), std::move(isOutOfFuel)});
  return _flows.Create(*soFar, std::move(steps));
}

}  // namespace tutorial
