#pragma once

#include <memory>
#include <unordered_map>
#include <vector>

#include "engine/entities/Group.h"

namespace engine::entities {

// The groups of a context, one for each distinct matcher. For each kind it knows those that ask for it.
class GroupTable {
 public:
  GroupTable(EntityPool& pool, int kindCount) : _pool(pool), _concerned(kindCount) {}

  Group* Find(const Matcher& matcher) const;
  Group& Make(const Matcher& matcher);
  // A group hears of replacements only from here on.
  void Watch(Group& group);
  void Forget(const Collector& collector);

  // Call these when the entity's kinds have changed already.
  void Gained(Entity& entity, int kind);
  void Lost(Entity& entity, int kind);
  void Replaced(Entity& entity, int kind);

 private:
  // Most groups that ask for a kind ask for others too. The word in which they ask for most others stands
  // here beside their address, so that a change passes over them without touching their memory.
  struct Interest {
    Interest(Group& group, int kind);
    bool MayMatch(const KindSet& kinds) const { return (kinds.Word(Word) & Needs) == Needs; }
    Group* Who;
    std::uint64_t Needs = 0;
    int Word = 0;
  };
  struct Concerned {
    std::vector<Interest> Asking;
    std::vector<Interest> Watched;  // those of them that collectors listen to
    std::vector<Group*> Refusing;
  };
  void Add(std::vector<Interest> Concerned::*list, Group& group);
  struct MatcherHash {
    std::size_t operator()(const Matcher& matcher) const { return matcher.Hash(); }
  };

  EntityPool& _pool;
  std::vector<Concerned> _concerned;
  std::unordered_map<Matcher, std::unique_ptr<Group>, MatcherHash> _groups;
};

}  // namespace engine::entities
