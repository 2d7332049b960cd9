/*
 * Keeps leaders in a vector and finds them by uid with a linear search. Add refuses a uid that is
 * already there and puts a new leader last, so the ranking holds only after another Sort.
 */
#include "core/profile/Leaderboard.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace core::profile {
namespace {

auto Is(ecs::Uid uid) {
  return [uid](const LeaderStatVo& leader) { return leader.Uid == uid; };
}

}  // namespace

bool Leaderboard::ContainsKey(ecs::Uid uid) const {
  return std::any_of(_leaders.begin(), _leaders.end(), Is(uid));
}

LeaderStatVo& Leaderboard::operator[](ecs::Uid uid) {
  const auto leader = std::find_if(_leaders.begin(), _leaders.end(), Is(uid));
  if (leader == _leaders.end())
    throw engine::Error("[Leaderboard] No leader in board uid: " + uid.ToString());
  // Refers into the vector: don't keep it across Add, Remove or Sort, which may move the leaders.
  return *leader;
}

void Leaderboard::Add(LeaderStatVo leader) {
  if (ContainsKey(leader.Uid))
    throw engine::Error("[Leaderboard] Contain leader uid: " + leader.Uid.ToString());
  _leaders.push_back(std::move(leader));
}

void Leaderboard::Remove(ecs::Uid uid) {
  if (std::erase_if(_leaders, Is(uid)) == 0) throw engine::OutOfRangeError("index");
}

void Leaderboard::Sort() {
  std::stable_sort(_leaders.begin(), _leaders.end(), [](const LeaderStatVo& a, const LeaderStatVo& b) {
    // Puts the most followers first, and equal counts keep their earlier order. The comparison
    // must stay strict, since sorting with >= is undefined.
    return a.FollowerCount > b.FollowerCount;
  });
}

}  // namespace core::profile
