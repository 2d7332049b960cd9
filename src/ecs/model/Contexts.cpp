/*
 * Creates the nine contexts together and resets them together. The full context types are included
 * here, so that the header can do with forward declarations.
 */
#include "ecs/model/Contexts.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/TutorialContext.h"

namespace ecs {

Contexts::Contexts()
    : _action(std::make_unique<ActionContext>()),
      _game(std::make_unique<GameContext>()),
      _input(std::make_unique<InputContext>()),
      _marker(std::make_unique<MarkerContext>()),
      _match(std::make_unique<MatchContext>()),
      _mission(std::make_unique<MissionContext>()),
      _quest(std::make_unique<QuestContext>()),
      _signal(std::make_unique<SignalContext>()),
      _tutorial(std::make_unique<TutorialContext>()) {}

// Defaulted here and not in the header, because destroying the unique pointers needs the complete
// types.
Contexts::~Contexts() = default;

// The conversion to the common base also needs the complete types. A new context must be added
// here, or Reset will pass it by.
std::array<engine::entities::Context*, 9> Contexts::allContexts() {
  return {_action.get(),  _game.get(),  _input.get(),  _marker.get(),  _match.get(),
          _mission.get(), _quest.get(), _signal.get(), _tutorial.get()};
}

void Contexts::Reset() {
  for (engine::entities::Context* context : allContexts()) context->Reset();
}

}  // namespace ecs
