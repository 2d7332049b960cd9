#pragma once

#include <deque>

#include "engine/entities/ListenerList.h"
#include "engine/entities/ReactiveSystem.h"
#include "engine/entities/SystemGroup.h"

namespace engine::entities {

// The listeners that are told of a change.
class Audience {
 public:
  // Those that are registered on this entity.
  Audience(Entity& holder, int list) : _holder(&holder), _list(list) {}
  // Those that are registered on any of these.
  Audience(EntityList& holders, int list) : _holders(&holders), _list(list) {}

  // Calls them one after another, each list as it stands when its turn comes.
  void Each(FunctionRef<void(Listener&)> call) const;

 private:
  Entity* _holder = nullptr;
  EntityList* _holders = nullptr;
  int _list;
};

// A change of one kind of component that listeners can hear of. The generated tables are made of these.
struct Event {
  std::string_view Name;
  int Kind;
  int List;        // the kind that holds its listeners
  bool IsAny;      // told to the listeners of every entity, not only to those of the changed one
  bool IsRemoved;  // told when the component has gone, not when it has come or was replaced
  void (*Tell)(const Audience& audience, Entity& changed);
};

// Tells once a frame what has changed, with the values of that moment.
class EventSystem final : public ReactiveRun {
 public:
  EventSystem(Context& context, const Event& event);

 private:
  bool Passes(Entity& entity) override;
  void Act(std::span<Entity* const> entities) override;

  const Event& _event;
  EntityList* _holders = nullptr;
};

// All events of a context, in the order of their table.
class EventSystems : public SystemGroup {
 public:
  EventSystems(std::string name, Context& context, std::span<const Event> events);

 private:
  std::deque<EventSystem> _systems;
};

}  // namespace engine::entities
