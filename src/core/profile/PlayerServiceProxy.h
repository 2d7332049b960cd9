/*
 * Puts a layer with the same interface in front of the player service, so that callers needn't
 * know their calls are watched. Plain reads go straight to the service, while the other operations
 * pass through Call, which notifies before and after.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "core/proxies/CallProxy.h"

namespace core::profile {

// Announces every call that changes the profile. Getters are passed on silently.
class PlayerServiceProxy final : public IPlayerService, private proxies::CallProxy<IPlayerService> {
 public:
  using CallProxy::CallProxy;

  // Uses the service reference directly, so no message is built for reads that may happen often.
  EMatchMode LastMatchMode() const override { return _service.LastMatchMode(); }
  int Experience() const override { return _service.Experience(); }
  EExpLevelName ExpLevelName() const override { return _service.ExpLevelName(); }
  int Coins() const override { return _service.Coins(); }
  int Level() const override { return _service.Level(); }
  int BattleCount() const override { return _service.BattleCount(); }
  int StartAppCount() const override { return _service.StartAppCount(); }
  int GasolineHintDisplayed() const override { return _service.GasolineHintDisplayed(); }

  // An operation added here also needs its Operation in the .cpp, with the parameter names in the
  // same order.
  void StorePlayer() override;
  std::shared_ptr<PlayerVo> GetPlayer() override;
  void SetPlayerName(const std::string& name) override;
  int AddCoins(int addCoins, EResourceItemType itemType, EResourceItemId itemId) override;
  int SetCoins(int coins) override;
  int AddExperience(int addExperience, EResourceItemType itemType, EResourceItemId itemId) override;
  void AddCoinsAndExperience(int addCoins, int addExperience, EResourceItemType itemType,
                             EResourceItemId itemId) override;
  void SetBestScore(int value) override;
  void IncrementBattleCount() override;
  void IncrementStartAppCount() override;
  void IncrementGasolinePurchaseDisplayed() override;
  void ResetGasolineHintDisplayed() override;
};

}  // namespace core::profile
