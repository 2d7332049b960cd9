/*
 * Turns gathered component changes into calls of each event's Tell, with an audience of either the
 * changed entity's listeners or those of every entity that has the list. The systems refer to
 * their events, so the table must outlive them.
 */
#include "engine/entities/EventSystem.h"

namespace engine::entities {

void Audience::Each(FunctionRef<void(Listener&)> call) const {
  if (_holder) return _holder->TellListeners(_list, call);
  for (Entity& holder : *_holders) holder.TellListeners(_list, call);
}

EventSystem::EventSystem(Context& context, const Event& event)
    : ReactiveRun(context,
                  {{Matcher::AllOf(context.Info(), {event.Kind}), !event.IsRemoved, event.IsRemoved}}),
      _event(event) {
  if (event.IsAny) _holders = &context.GroupOfKind(event.List);
}

bool EventSystem::Passes(Entity& entity) {
  // A removal passes only if the component is still missing, any other change only if it is
  // present.
  return entity.Has(_event.Kind) != _event.IsRemoved && (_event.IsAny || entity.Has(_event.List));
}

void EventSystem::Act(std::span<Entity* const> entities) {
  for (Entity* entity : entities)
    _event.Tell(_holders ? Audience(*_holders, _event.List) : Audience(*entity, _event.List), *entity);
}

EventSystems::EventSystems(std::string name, Context& context, std::span<const Event> events)
    : SystemGroup(std::move(name)) {
  // A deque grows at its end without moving elements, so references to earlier systems stay valid.
  for (const Event& event : events) Add(_systems.emplace_back(context, event));
}

}  // namespace engine::entities
