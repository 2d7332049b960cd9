#include "tutorial/course/BalloonTutorialFactory.h"

#include "core/signals/TutorialSignals.h"
#include "ecs/model/game/Position.h"
#include "game/GameExtensions.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"

namespace tutorial {
namespace {

using engine::Vector3;
using signals::SignalTutorialStepComplete;

constexpr float FirstFuel = 0.04f;  // of what the burner holds: it lasts to the next oasis
constexpr Vector3 Handle{-0.5f, 0, 0};
constexpr Vector3 BesideHandle{-1, 0.2f, -1};
constexpr Vector3 HandleHeight{0, 1, 0};
constexpr float ArrowHeight = 1.5f;
constexpr float LookSeconds = 1.5f;

Place OnDeck(ecs::GameContext& game, Vector3 offset) {
  return [&game, offset]() -> std::optional<Vector3> {
    const ecs::GameEntity* deck = game.furnitureContainerEntity();
    return deck ? std::optional(deck->position().Value + offset) : std::nullopt;
  };
}

}  // namespace

Flow BalloonTutorialFactory::CreateStartFly() {
  return _flows.Create(ETutorialType::StartFly, [this](const TutorialInfo& soFar) {
    auto shown = std::make_unique<ComplexExecutor>();
    shown->AddExecutor(_world.FillBalloon(FirstFuel))
        .AddExecutor(_world.ShowPointer(OnDeck(_game, Handle), ArrowHeight))
        .AddExecutor(_world.LetHandleBeUsedFromAnywhere())
        .AddExecutor(_world.SaveGame())
        .AddExecutor(_world.SetMarked([this] { return game::GetBalloonHandle(_game); }))
        .AddExecutor(_world.FocusPlayerTemporary(OnDeck(_game, Handle + HandleHeight), LookSeconds))
        .AddExecutor(_screen.ShowNarrativeTip("Interact with handle and take off"));

    auto flies = std::make_unique<FlyCondition>(_game);
    flies->SetSuccessAction([this, type = soFar.Type] {
      _signals.Fire(SignalTutorialStepComplete{.TutorialType = type, .StepName = "Start_Fly"});
    });
    TutorialFlow::Steps steps;
    steps.push_back({"TakeOff", 0, std::move(shown), std::move(flies)});
    return steps;
  });
}

Flow BalloonTutorialFactory::CreateFly(bool showTip) {
  return _flows.Create(ETutorialType::Fly, [this, showTip](const TutorialInfo& soFar) {
    auto shown = std::make_unique<ComplexExecutor>();
    shown->AddExecutor(_world.MovePlayerToPoint(OnDeck(_game, BesideHandle)))
        .AddExecutor(_world.SaveGame())
        .AddExecutor(_world.LimitPlayerToDeck());
    if (showTip) shown->AddExecutor(_screen.ShowNarrativeTip(Searching));

    auto landed = std::make_unique<FuelBurnerFilledCondition>(_game, 0.0f);
    landed->SetSuccessAction([this, type = soFar.Type] {
      _signals.Fire(SignalTutorialStepComplete{.TutorialType = type, .StepName = "Land"});
    });
    TutorialFlow::Steps steps;
    steps.push_back({"Fly", 0, std::move(shown), std::move(landed)});
    return steps;
  });
}

}  // namespace tutorial
