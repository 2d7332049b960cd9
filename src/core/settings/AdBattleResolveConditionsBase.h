/*
 * Answers the questions of IAdBattleResolveConditions straight from Data, with no checks or
 * defaults of its own.
 */
#pragma once

#include "core/settings/IAdBattleResolveConditions.h"

namespace core::settings {

struct AdBattleConditions {
  BattleRanksCondition BattleRanks;
  SessionCondition Session;
  BattleCountCondition BattleCount;
};
DESCRIBE(AdBattleConditions, BattleRanks, Session, BattleCount)

class AdBattleResolveConditionsBase : public IAdBattleResolveConditions {
 public:
  // The getters return references into this, so they show new values once Data is filled again.
  AdBattleConditions Data;

  const BattleRanksCondition& BattleRanks() const override { return Data.BattleRanks; }
  const SessionCondition& Session() const override { return Data.Session; }
  const BattleCountCondition& BattleCount() const override { return Data.BattleCount; }
};

}  // namespace core::settings
