/*
 * Reads the nicknames from a JSON content file and deals them out at random.
 */
#include "core/profile/NicknameService.h"

#include <filesystem>

#include "engine/base/Assets.h"
#include "engine/describe/Content.h"

namespace core::profile {

std::optional<NicknamesVo> LocalStorageNicknameDao::Load() const {
  constexpr char name[] = "Settings/Game/NicknamesList.json";
  // A file that isn't there gives no value, which Initialize turns into an empty list.
  if (!std::filesystem::exists(engine::AssetPath(name))) return {};
  return engine::describe::ReadContent<NicknamesVo>(name);
}

void NicknameService::Initialize() {
  _all = _nicknameDao.Load().value_or(NicknamesVo()).names;
  _left = _all;
}

std::string NicknameService::GetRandomNickname() {
  if (_left.empty()) _left = _all;
  if (_left.empty()) return {};
  // Range leaves out its upper bound, so with three names left the draw is 0, 1 or 2.
  const int drawn = _random.Range(0, static_cast<int>(_left.size()));
  std::string name = _left[drawn];
  _left.erase(_left.begin() + drawn);
  return name;
}

}  // namespace core::profile
