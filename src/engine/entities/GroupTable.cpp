/*
 * Keeps the groups filed under the kinds that their matchers name, so that a change of one kind
 * reaches only the groups it can concern. Gained and Lost test the entity's new kinds and move it
 * in or out; Replaced reaches only watched groups.
 */
#include "engine/entities/GroupTable.h"

#include <algorithm>

#include "engine/entities/Entity.h"

namespace engine::entities {

GroupTable::Interest::Interest(Group& group, int kind) : Who(&group) {
  KindSet others = group.Asks().All();
  // When the kind is lost, the entity no longer has it. Left in Needs, it would make MayMatch
  // fail, and the group would keep the entity.
  others.Remove(kind);
  for (int i = 0; i < KindSet::WordCount; ++i) {
    // Keeps the word with the most needed kinds, the earlier one on a tie. With 1 needed kind in
    // word 0 and 3 in word 1, word 1 is chosen. With none, Needs stays 0 and MayMatch is true.
    if (std::popcount(others.Word(i)) <= std::popcount(Needs)) continue;
    Needs = others.Word(i);
    Word = i;
  }
}

Group* GroupTable::Find(const Matcher& matcher) const {
  const auto found = _groups.find(matcher);
  return found == _groups.end() ? nullptr : found->second.get();
}

// Call only after Find gave null: a second group for the same matcher would destroy the first,
// whose address the lists still hold. The new group starts empty.
Group& GroupTable::Make(const Matcher& matcher) {
  Group& group = *(_groups[matcher] = std::make_unique<Group>(matcher, _pool));
  Add(&Concerned::Asking, group);
  for (int kind = 0; kind < static_cast<int>(_concerned.size()); ++kind)
    if (matcher.None().Has(kind)) _concerned[kind].Refusing.push_back(&group);
  return group;
}

void GroupTable::Watch(Group& group) {
  Add(&Concerned::Watched, group);
}

void GroupTable::Forget(const Collector& collector) {
  for (auto& [matcher, group] : _groups) group->Forget(collector);
}

void GroupTable::Add(std::vector<Interest> Concerned::*list, Group& group) {
  for (int kind = 0; kind < static_cast<int>(_concerned.size()); ++kind) {
    if (!group.Asks().All().Has(kind) && !group.Asks().Any().Has(kind)) continue;
    std::vector<Interest>& interests = _concerned[kind].*list;
    // Watching a group again adds no second entry, which would report each replacement twice.
    if (std::ranges::find(interests, &group, &Interest::Who) == interests.end())
      interests.emplace_back(group, kind);
  }
}

void GroupTable::Gained(Entity& entity, int kind) {
  const KindSet& kinds = entity.Kinds();
  for (const Interest& interest : _concerned[kind].Asking)
    if (interest.MayMatch(kinds) && interest.Who->Asks().Matches(kinds)) interest.Who->Enter(entity);
  for (Group* group : _concerned[kind].Refusing) group->Leave(entity);
}

void GroupTable::Lost(Entity& entity, int kind) {
  const KindSet& kinds = entity.Kinds();
  // If MayMatch fails, another required kind is missing, so the entity was no member before
  // either. A group that accepts any of two kinds keeps an entity that still has one.
  for (const Interest& interest : _concerned[kind].Asking)
    if (interest.MayMatch(kinds) && !interest.Who->Asks().Matches(kinds)) interest.Who->Leave(entity);
  // An entity that is being destroyed loses its kinds one by one and comes into no group by that.
  if (!entity.IsEnabled()) return;
  // The lost kind may not have been the only obstacle, so the whole matcher is tested.
  for (Group* group : _concerned[kind].Refusing)
    if (group->Asks().Matches(kinds)) group->Enter(entity);
}

void GroupTable::Replaced(Entity& entity, int kind) {
  const KindSet& kinds = entity.Kinds();
  for (const Interest& interest : _concerned[kind].Watched)
    if (interest.MayMatch(kinds) && interest.Who->Asks().Matches(kinds)) interest.Who->Replaced(entity);
}

}  // namespace engine::entities
