/*
 * Hands each fresh press of the interact button to a derived system. Filter asks its Concerns
 * whether the press is its own; if so, React uses the press up and passes a copy of the current
 * aim to Answer.
 */
#include "game/input/InteractPressSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/game/InteractInfo.h"

namespace game::input {

InteractPressSystem::InteractPressSystem(ecs::InputContext& input, ecs::GameContext& game)
    : ReactiveSystem(input, {ecs::InputMatcher::Interact().Added()}), _game(game) {}

bool InteractPressSystem::Filter(ecs::InputEntity& press) {
  // Concerns comes last, so it is asked only about a press that no system has used yet, and with
  // an aim that exists.
  return press.isInteract() && !press.isDestroyed() && _game.hasInteractInfo() &&
         Concerns(_game.interactInfo().Value);
}

void InteractPressSystem::React(engine::entities::EntitySpan<ecs::InputEntity> presses) {
  for (ecs::InputEntity& press : presses) {
    // Marked before Answer: Filter turns such a press down, so a system that runs later doesn't
    // answer it again.
    press.isDestroyed(true);
    const std::optional<ecs::InteractInfo> aim =
        _game.interactInfo().Value;  // a copy, since Answer may change it
    Answer(aim);
  }
}

}  // namespace game::input
