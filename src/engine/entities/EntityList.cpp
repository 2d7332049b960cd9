/*
 * Keeps entities in order of entry and finds each by its number through a table of places. A place
 * is the slot plus 1, so 0 means absent. Whatever moves an entry must correct its place, which
 * Tidy does.
 */
#include "engine/entities/EntityList.h"

#include "engine/entities/Entity.h"
#include "engine/entities/EntityError.h"

namespace engine::entities {

bool EntityList::Contains(const Entity& entity) const {
  const std::uint32_t place = _places.Get(entity._number);
  // Another list that shares the table may have set the place, so the slot itself is compared too.
  return place && _entities.HoldsAt(place - 1, const_cast<Entity*>(&entity));
}

bool EntityList::Add(Entity& entity) {
  std::uint32_t& place = _places.At(entity._number);
  if (place) return false;
  Tidy();
  place = _entities.Add(&entity) + 1;
  return true;
}

// Takes the place for one of this list, so an entity of another list with the same table must not
// come here.
bool EntityList::Remove(Entity& entity) {
  const std::uint32_t place = _places.Get(entity._number);
  if (!place) return false;
  _entities.RemoveAt(place - 1);
  _places[entity._number] = 0;
  Tidy();
  return true;
}

Entity* EntityList::First() {
  for (Entity& entity : *this) return &entity;
  return nullptr;
}

Entity* EntityList::Single() {
  Entity* first = First();
  if (Count() > 1)
    throw EntityError("Could not choose a single entity: there are " + std::to_string(Count()) + "!",
                      "The first is " + first->ToString() + ".");
  return first;
}

// Called when an entity is added and when one is removed, since removals during a walk tidy nothing.
void EntityList::Tidy() {
  // An entity moved to slot 4 gets place 5.
  _entities.Tidy([&](const Entity* moved, std::uint32_t slot) { _places[moved->_number] = slot + 1; });
}

}  // namespace engine::entities
