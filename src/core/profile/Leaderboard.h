#pragma once

#include <optional>
#include <string>
#include <vector>

#include "ecs/model/DescribedUid.h"
#include "engine/describe/Describe.h"

namespace core::profile {

struct Elimination {
  float Time = 0;
  std::optional<ecs::Uid> Attacker;
  std::optional<ecs::Uid> Target;

  bool operator==(const Elimination&) const = default;
};
DESCRIBE(Elimination, Time, Attacker, Target)

struct LeaderStatVo {
  int FollowerCount = 0;
  bool IsPlayer = false;
  std::string Name;
  ecs::Uid Uid;
  engine::Color Color;
  int PopularLevelSizeUpCount = 0;
  int PopularLevelSizeDownCount = 0;
  bool IsDead = false;
  std::vector<Elimination> Eliminations;
};
DESCRIBE(LeaderStatVo, FollowerCount, IsPlayer, Name, Uid, Color, PopularLevelSizeUpCount,
         PopularLevelSizeDownCount, IsDead, Eliminations)

// How the leaders of a match stand.
class Leaderboard {
 public:
  int Count() const { return static_cast<int>(_leaders.size()); }
  bool ContainsKey(ecs::Uid uid) const;
  LeaderStatVo& operator[](ecs::Uid uid);  // throws when there is none
  void Add(LeaderStatVo leader);           // throws when there is one already
  void Remove(ecs::Uid uid);               // throws when there is none
  void Sort();                             // most followers first

  const std::vector<LeaderStatVo>& ToList() const { return _leaders; }

 private:
  std::vector<LeaderStatVo> _leaders;
};

}  // namespace core::profile
