/*
 * Owns the running game's copy of the player's profile and answers all questions about it. The
 * profile comes in through GetPlayer, which loads it, or Save, which replaces it. Setters and
 * counters touch only that copy, so a change is lost unless StorePlayer or Save follows. Until a
 * profile is there, reading, changing or storing it throws.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "core/profile/IVoSave.h"
#include "core/profile/PlayerLevelCalculator.h"
#include "core/storage/IDao.h"

namespace core::profile {

class PlayerService final : public IPlayerService, public IVoSave<PlayerVo> {
 public:
  PlayerService(core::IDao<PlayerVo>& playerDao, const IPlayerLevelCalculator& playerLevelCalculator)
      : _playerDao(playerDao), _playerLevelCalculator(playerLevelCalculator) {}

  EMatchMode LastMatchMode() const override;
  int Experience() const override { return Player().Experience; }
  EExpLevelName ExpLevelName() const override;
  int Coins() const override { return Player().Coins; }
  // Worked out from Experience on each call, so it can't drift from the points.
  int Level() const override { return _playerLevelCalculator.CalcCurrentPlayerLevelByXp(Experience()); }
  int BattleCount() const override { return Player().BattleCount; }
  int StartAppCount() const override { return Player().StartAppCount; }
  int GasolineHintDisplayed() const override { return Player().GasolineHintDisplayed; }

  void StorePlayer() override { _playerDao.Save(Player()); }
  std::shared_ptr<PlayerVo> GetPlayer() override;
  void SetPlayerName(const std::string& name) override { Player().Name = name; }
  int AddCoins(int addCoins, EResourceItemType itemType, EResourceItemId itemId) override;
  int SetCoins(int coins) override { return Player().Coins = coins; }
  int AddExperience(int addExperience, EResourceItemType itemType, EResourceItemId itemId) override;
  void AddCoinsAndExperience(int addCoins, int addExperience, EResourceItemType itemType,
                             EResourceItemId itemId) override;
  void SetBestScore(int value) override { Player().BestScore = value; }
  void IncrementBattleCount() override { ++Player().BattleCount; }
  void IncrementStartAppCount() override { ++Player().StartAppCount; }
  // Raises the same counter that GasolineHintDisplayed reads and ResetGasolineHintDisplayed
  // clears.
  void IncrementGasolinePurchaseDisplayed() override { ++Player().GasolineHintDisplayed; }
  void ResetGasolineHintDisplayed() override { Player().GasolineHintDisplayed = 0; }

  void Save(std::shared_ptr<PlayerVo> vo) override;

  int GetInventorySlotsCount() const { return 8; }
  void IncrementInventorySlots() { ++Player().InventorySlots; }

 private:
  // Const, yet gives a profile that can be changed, since the constness doesn't reach through the
  // pointer.
  PlayerVo& Player() const;  // throws when there is none yet

  core::IDao<PlayerVo>& _playerDao;
  const IPlayerLevelCalculator& _playerLevelCalculator;
  // Shared with whoever called GetPlayer or Save, so their changes to the object show up here at
  // once.
  std::shared_ptr<PlayerVo> _cachedPlayerVo;
};

}  // namespace core::profile
