#pragma once

#include <vector>

#include "engine/entities/EntityList.h"
#include "engine/entities/Matcher.h"

namespace engine::entities {

class Collector;

// The entities that match, current at every moment. Collectors hear of every change that matters to it.
class Group {
 public:
  Group(const Matcher& matcher, EntityPool& pool) : _matcher(matcher), _members(pool, _places) {}

  const Matcher& Asks() const { return _matcher; }
  EntityList& Members() { return _members; }

  void Enter(Entity& entity);
  void Leave(Entity& entity);
  void Replaced(Entity& entity);

  void Tell(Collector& collector, const Trigger& trigger);
  void Forget(const Collector& collector);

 private:
  Matcher _matcher;
  EntityList::Places _places;
  EntityList _members;
  std::vector<Collector*> _onAdded;
  std::vector<Collector*> _onRemoved;
};

}  // namespace engine::entities
