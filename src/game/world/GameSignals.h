#pragma once

#include <cstdint>
#include <string>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/DescribedUid.h"
#include "ecs/model/EEnemyType.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/VirtualBalanceSource.h"

// The course of a game: what the player lives through, and what the program does with the game itself.
namespace signals {

struct SignalGameStart {};
DESCRIBE(SignalGameStart)

struct SignalGameEnded {};
DESCRIBE(SignalGameEnded)

struct SignalRevive {
  bool Full = false;  // otherwise the bag stays behind in a crate
};
DESCRIBE(SignalRevive, Full)

struct SignalNewGame {};
DESCRIBE(SignalNewGame)

struct SignalPauseGame {
  bool IsPaused = false;
};
DESCRIBE(SignalPauseGame, IsPaused)

struct SignalGameStored {};
DESCRIBE(SignalGameStored)

// A new oasis has come into the world.
struct SignalLocationSpawned {
  ecs::Uid LocationUid;
  std::string LocationName;
};
DESCRIBE(SignalLocationSpawned, LocationUid, LocationName)

struct SignalEnterLocation {
  ecs::Uid LocationUid;
  std::string LocationName;
  std::string LocationDescription;
};
DESCRIBE(SignalEnterLocation, LocationUid, LocationName, LocationDescription)

struct SignalExitLocation {
  std::string LocationName;
};
DESCRIBE(SignalExitLocation, LocationName)

struct SignalLocationDespawned {
  std::string LocationName;
  int Counter = 0;  // how many oases have gone so far, with this one
};
DESCRIBE(SignalLocationDespawned, LocationName, Counter)

struct SignalSeekerAppear {};
DESCRIBE(SignalSeekerAppear)

struct SignalDealDamageEnemy {
  ecs::Uid EnemyUid;
  ecs::ObjectType WeaponType{};  // None: by hand
  ecs::EEnemyType EnemyType{};
  bool EnemyKilled = false;
  float Damage = 0;
};
DESCRIBE(SignalDealDamageEnemy, EnemyUid, WeaponType, EnemyType, EnemyKilled, Damage)

struct SignalFlyingBoxDestroyed {
  ecs::ObjectType RewardType{};
  int RewardCount = 0;
};
DESCRIBE(SignalFlyingBoxDestroyed, RewardType, RewardCount)

struct SignalPlaceObject {
  ecs::ObjectType ObjectType{};
  ecs::ConstructionPlace Place;
};
DESCRIBE(SignalPlaceObject, ObjectType, Place)

// The player has filled the balloon from his bag, or tried to.
struct SignalRefillBalloon {
  bool Success = false;
};
DESCRIBE(SignalRefillBalloon, Success)

struct SignalNoFuelInBalloon {};
DESCRIBE(SignalNoFuelInBalloon)

struct SignalToolRequired {
  ecs::ObjectType ToolType{};
};
DESCRIBE(SignalToolRequired, ToolType)

struct SignalChangeVirtualCurrencyBalance {
  std::string Currency;  // "Coins"
  std::int64_t Delta = 0;
  ecs::VirtualBalanceSource Source{};
};
DESCRIBE(SignalChangeVirtualCurrencyBalance, Currency, Delta, Source)

}  // namespace signals
