/*
 * Describes three conditions that share an index, an operator and a switch, each with a list or a
 * number of its own. GetList offers them through their common base, so that a caller can go over
 * them in one loop.
 */
#pragma once

#include <vector>

#include "core/settings/MayMiss.h"

namespace core::settings {

ENUM(ELogicOperator, And = 0, Or = 1)

// What decides, one after the other, whether an advert follows a battle.
struct AdBattleCondition {
  int Index = 0;
  ELogicOperator LogicOperator{};  // with what the conditions before have said
  bool Activated = false;
};
MARKS(AdBattleCondition, {.MayMiss = true})
DESCRIBE(AdBattleCondition, Index, LogicOperator, Activated)

struct BattleRanksCondition : AdBattleCondition {
  std::vector<int> Ranks;
};
MARKS(BattleRanksCondition, {.MayMiss = true})
DESCRIBE_DERIVED(BattleRanksCondition, AdBattleCondition, Ranks)

struct SessionCondition : AdBattleCondition {
  int SessionCountGreaterThen = 0;
};
MARKS(SessionCondition, {.MayMiss = true})
DESCRIBE_DERIVED(SessionCondition, AdBattleCondition, SessionCountGreaterThen)

struct BattleCountCondition : AdBattleCondition {
  int BattleCountGreaterThen = 0;
};
MARKS(BattleCountCondition, {.MayMiss = true})
DESCRIBE_DERIVED(BattleCountCondition, AdBattleCondition, BattleCountGreaterThen)

class IAdBattleResolveConditions {
 public:
  virtual ~IAdBattleResolveConditions() = default;
  virtual const BattleRanksCondition& BattleRanks() const = 0;
  virtual const SessionCondition& Session() const = 0;
  virtual const BattleCountCondition& BattleCount() const = 0;
  std::vector<const AdBattleCondition*> GetList() const {
    // The order is the one written here; Index plays no part in it. The getters must return
    // objects that outlast the call, since the list keeps only their addresses. Through the base
    // pointer only the shared members can be seen.
    return {&BattleRanks(), &Session(), &BattleCount()};
  }
};

}  // namespace core::settings
