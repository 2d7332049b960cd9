/*
 * Shows the Seeker through one handler for each state that it can be seen in. AAiView hands a new
 * state to OnAiState, StatesManager ends the old handler and starts the new one, and the handler
 * works the view's animator, voice, colliders or active flag. Wait and Hide start tweens whose
 * callbacks use the view, so their Dispose has to kill them when the state or the view ends.
 */
#include "game/interaction/enemies/SeekerView.h"

#include "game/interaction/enemies/EnemyVoice.h"
#include "game/world/AnimatorExtensions.h"

namespace game::interaction {

using ecs::EAiState;
using ecs::GameEntity;
using engine::animation::Animator;
using engine::tween::Sequence;

namespace {

constexpr float SinkingTime = 1;  // seconds until it is completely below the sand

void SetDead(Animator& animator, bool isDead) {
  static const auto die = Animator::Id("Die");
  animator.SetFlag(die, isDead);
}

}  // namespace

class SeekerView::Appear : public AStateHandler<EAiState::Appear, SeekerView> {
 public:
  using AStateHandler::AStateHandler;
  // Activates the object first, since Hide may have switched it off.
  void Handle(GameEntity&) override {
    static const auto appear = Animator::Id("Appear");
    _view.Owner().SetActive(true);
    _view.SetSolid(true);
    _view._voice->Roar();
    _view._animator->SetTrigger(appear);
  }
};

class SeekerView::Move : public AStateHandler<EAiState::Move, SeekerView> {
 public:
  using AStateHandler::AStateHandler;
  void Handle(GameEntity&) override { _view.Slither(true); }
};

// Waits until the player comes down from his deck.
class SeekerView::Wait : public AStateHandler<EAiState::Wait, SeekerView> {
 public:
  using AStateHandler::AStateHandler;
  void Handle(GameEntity&) override {
    _view.Slither(false);
    // Drawn once for each wait, a whole number from 5 to 9, as Range leaves out its upper bound.
    // With 7 it roars after 7 seconds, after 14 and so on.
    const float pause = static_cast<float>(_view._random.Range(5, 10));
    Sequence roars;
    roars.Wait(pause).Call([this] { _view.Roar(); }).For(*_view._animator).InWorldTime().Forever();
    _roars = _view._tweens.Play(roars);
  }
  // Without this it would go on roaring after the wait, as the sequence has no end of its own.
  void Dispose() override { _roars.Kill(); }

 private:
  engine::tween::Tween _roars;
};

class SeekerView::Hide : public AStateHandler<EAiState::Hide, SeekerView> {
 public:
  using AStateHandler::AStateHandler;
  // Clears the flag that Dead sets before asking for the sinking motion. The object is switched
  // off only a second later, when it is out of sight.
  void Handle(GameEntity&) override {
    static const auto hide = Animator::Id("Hide");
    SetDead(*_view._animator, false);
    _view._voice->StopMoving();
    _view.SetSolid(false);
    _view._animator->SetTrigger(hide);
    _sinks = world::DoDelay(_view._tweens, *_view._animator, SinkingTime,
                            [this] { _view.Owner().SetActive(false); });
  }
  // If the Seeker appears again within that second, an old timer would switch it off.
  void Dispose() override { _sinks.Kill(); }

 private:
  engine::tween::Tween _sinks;
};

class SeekerView::Dead : public AStateHandler<EAiState::Dead, SeekerView> {
 public:
  using AStateHandler::AStateHandler;
  void Handle(GameEntity&) override {
    _view.SetSolid(false);
    _view.Slither(false);
    SetDead(*_view._animator, true);
  }
};

SeekerView::SeekerView(IBacklightService& backlightService, world::IRayCastProvider& rayCastProvider,
                       engine::tween::Tweens& tweens, engine::Random& random)
    : AAiView(backlightService, rayCastProvider, tweens, random) {
  _statesManager.AddHandler(std::make_unique<Appear>(*this))
      .AddHandler(std::make_unique<Move>(*this))
      .AddHandler(std::make_unique<Wait>(*this))
      .AddHandler(std::make_unique<Dead>(*this))
      .AddHandler(std::make_unique<Hide>(*this));
}

// One that is below the sand at the start has no need to sink.
void SeekerView::OnLink(GameEntity& seeker) {
  AAiView::OnLink(seeker);
  // The base has already passed Hide to its handler, which would show a second of sinking.
  if (seeker.hasAiState() && seeker.aiState().Value == EAiState::Hide) Owner().SetActive(false);
}

void SeekerView::OnDestroyed() {
  _statesManager.Dispose();
  AAiView::OnDestroyed();
}

AAiView::ParameterId SeekerView::ChooseAttack() {
  static const auto left = Animator::Id("Claw Attack Left"), right = Animator::Id("Claw Attack Right"),
                    bite = Animator::Id("Bite Attack");
  // OnAiAttack has silenced the moving sound but not cleared the motion flag, which is done here.
  Slither(false);
  return OneOf({left, right, bite});
}

void SeekerView::Slither(bool isMoving) {
  static const auto slither = Animator::Id("Slither Forward");
  _animator->SetFlag(slither, isMoving);
  if (isMoving)
    _voice->StartMoving();
  else
    _voice->StopMoving();
}

void SeekerView::Roar() {
  static const auto roar = Animator::Id("Roar");
  _voice->Roar();
  _animator->SetTrigger(roar);
}

}  // namespace game::interaction
