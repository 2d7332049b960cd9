/*
 * Keeps a group's members and passes changes on to the collectors that asked for them. Entering
 * twice or leaving without being a member gathers nothing.
 */
#include "engine/entities/Group.h"

#include "engine/entities/Collector.h"

namespace engine::entities {

void Group::Enter(Entity& entity) {
  if (!_members.Add(entity)) return;
  for (Collector* collector : _onAdded) collector->Gather(entity);
}

void Group::Leave(Entity& entity) {
  if (!_members.Remove(entity)) return;
  for (Collector* collector : _onRemoved) collector->Gather(entity);
}

// Membership stays as it is. A collector that listens to both sides gathers the entity twice,
// first as removed.
void Group::Replaced(Entity& entity) {
  for (Collector* collector : _onRemoved) collector->Gather(entity);
  for (Collector* collector : _onAdded) collector->Gather(entity);
}

void Group::Tell(Collector& collector, const Trigger& trigger) {
  if (trigger.Added) _onAdded.push_back(&collector);
  if (trigger.Removed) _onRemoved.push_back(&collector);
}

void Group::Forget(const Collector& collector) {
  std::erase(_onAdded, &collector);
  std::erase(_onRemoved, &collector);
}

}  // namespace engine::entities
