/*
 * Builds databases out of models fetched from a server. A factory names the key, the model type
 * and the database type, and CreateFrom fetches the model and assigns it to the new database's
 * Data. Where the server's form differs from that of Data, a Simple struct takes the JSON and its
 * conversion operator bridges the two.
 */
#pragma once

#include "core/settings/AdBattleResolveConditionsBase.h"
#include "core/settings/ColorsBase.h"
#include "core/settings/PlayerGameRewardVo.h"
#include "core/settings/PlayerXpProgressionVo.h"
#include "core/settings/RemoteSettingsService.h"
#include "core/settings/ScriptablePopularLevels.h"
#include "core/settings/SpinnerRewards.h"

// Settings that a server can replace as a whole. Null when it has not.
namespace core::settings {

// The members are named as servers have them.
struct SimpleColorsBase {
  std::vector<engine::Color> _colors;
  // Must stay implicit, as the assignment to Data in CreateFrom relies on it.
  operator std::vector<engine::Color>() const { return _colors; }
};
DESCRIBE(SimpleColorsBase, _colors)

struct SimplePlayerXpProgressionVo {
  std::vector<PlayerLevelProgression> playerXpProgressions;
  operator std::vector<PlayerLevelProgression>() const { return playerXpProgressions; }
  // GetModel detects this function by its name at compile time, so renaming it would drop the
  // validation without an error.
  void Check() const;
};
DESCRIBE(SimplePlayerXpProgressionVo, playerXpProgressions)

struct SimplePopularLevels {
  float _basicSpeed = 0;
  float _playerSpeedCoeff = 0;
  std::vector<PopularLevel> _popularLevels;
  // Filled by position, so the order of the three values matters.
  operator Popularity() const { return {_basicSpeed, _playerSpeedCoeff, _popularLevels}; }
};
DESCRIBE(SimplePopularLevels, _basicSpeed, _playerSpeedCoeff, _popularLevels)

struct SimpleSpinnerRewards {
  std::vector<ecs::RewardVo> _allRewards;
  operator std::vector<ecs::RewardVo>() const { return _allRewards; }
  void Check() const;
};
DESCRIBE(SimpleSpinnerRewards, _allRewards)

template <class Database, class Model>
std::unique_ptr<Database> CreateFrom(const RemoteSettingsService& remote, std::string_view key) {
  // Empty when no server sets the key, or when the values set were invalid. A model with a Check
  // has passed it by now.
  const std::optional<Model> model = remote.GetModel<Model>(key);
  if (!model) return nullptr;
  auto database = std::make_unique<Database>();
  // Converts through the model's operator if it has one; PlayerGameReward is already the type of
  // Data and is simply copied.
  database->Data = *model;
  // The caller owns the database. It holds a copy of the model, so later changes on the server do
  // not reach it.
  return database;
}

// For the menu.
inline auto CreatePlayerXpProgressionVo(const RemoteSettingsService& remote) {
  return CreateFrom<PlayerXpProgressionVo, SimplePlayerXpProgressionVo>(remote, "playerXpProgression");
}
inline auto CreateSpinnerRewards(const RemoteSettingsService& remote) {
  return CreateFrom<SpinnerRewards, SimpleSpinnerRewards>(remote, "spinnerRewards");
}

// For matches against others, which the game does not have.
inline auto CreateAdBattleResolveConditions(const RemoteSettingsService& remote) {
  return CreateFrom<AdBattleResolveConditionsBase, AdBattleConditions>(remote, "adBattleConditions");
}
inline auto CreateColorsBase(const RemoteSettingsService& remote) {
  return CreateFrom<ColorsBase, SimpleColorsBase>(remote, "avatarColors");
}
inline auto CreatePlayerGameRewardVo(const RemoteSettingsService& remote) {
  return CreateFrom<PlayerGameRewardVo, PlayerGameReward>(remote, "playerGameRewards");
}
inline auto CreatePopularLevels(const RemoteSettingsService& remote) {
  return CreateFrom<ScriptablePopularLevels, SimplePopularLevels>(remote, "popularLevels");
}

}  // namespace core::settings
