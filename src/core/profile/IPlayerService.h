#pragma once

#include <memory>

#include "core/profile/PlayerVo.h"
#include "core/proxies/MarksOfCalls.h"

namespace core::profile {

ENUM(EExpLevelName, Newbie = 0, Member = 1, Profi = 2, Expert = 3, Hero = 4, Legend = 5, Immortal = 6)

// Where coins and experience come from, for reports.
ENUM(EResourceItemType, Reward = 0)
ENUM(EResourceItemId, SpinnerFree = 2, SpinnerVideoAds = 3)

// The player's profile. Changes stay in memory until StorePlayer.
class IPlayerService {
 public:
  virtual ~IPlayerService() = default;

  virtual EMatchMode LastMatchMode() const = 0;
  virtual int Experience() const = 0;
  virtual EExpLevelName ExpLevelName() const = 0;
  virtual int Coins() const = 0;
  virtual int Level() const = 0;
  virtual int BattleCount() const = 0;
  virtual int StartAppCount() const = 0;
  virtual int GasolineHintDisplayed() const = 0;

  virtual void StorePlayer() = 0;
  virtual std::shared_ptr<PlayerVo> GetPlayer() = 0;  // null before the very first start has made one
  CALL_MARKS({.For = UpdateUsername}, {.Of = Operation::Result, .For = Publisher, .Key = "updatePlayerName"})
  virtual void SetPlayerName(const std::string& name) = 0;
  // These return the new amount, which may be below 0.
  virtual int AddCoins(int addCoins, EResourceItemType itemType, EResourceItemId itemId) = 0;
  CALL_MARKS({.For = SetUserProperty, .Key = "Coins"})
  virtual int SetCoins(int coins) = 0;
  CALL_MARKS({.For = SetUserProperty, .Key = "Experience"})
  virtual int AddExperience(int addExperience, EResourceItemType itemType, EResourceItemId itemId) = 0;
  virtual void AddCoinsAndExperience(int addCoins, int addExperience, EResourceItemType itemType,
                                     EResourceItemId itemId) = 0;
  virtual void SetBestScore(int value) = 0;
  virtual void IncrementBattleCount() = 0;
  virtual void IncrementStartAppCount() = 0;
  virtual void IncrementGasolinePurchaseDisplayed() = 0;
  virtual void ResetGasolineHintDisplayed() = 0;
};

}  // namespace core::profile
