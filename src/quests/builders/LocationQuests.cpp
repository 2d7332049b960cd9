/*
 * Decides when two quests about an oasis are done, entering it and clearing it of enemies, and
 * finds the things to be marked for them. Each condition has two ways to an answer:
 * AlreadyCompleted looks at the world as it stands, and Listen waits for signals, so earlier deeds
 * count as well as later ones. The builders hand the location name to the conditions and use it
 * themselves to pick quest items. Players and enemies hold only the uid of their oasis, so it is
 * looked up first and then compared by name.
 */
#include "quests/builders/LocationQuests.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SpawnEnemy.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/NoteModel.h"
#include "game/GameExtensions.h"
#include "game/INoteModel.h"
#include "game/world/GameSignals.h"
#include "quests/MissionExtensions.h"
#include "quests/MissionSignals.h"
#include "quests/builders/AGameQuestCondition.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::ActionMatcher;
using ecs::GameEntity;
using ecs::GameMatcher;

namespace {

bool HasName(const GameEntity& entity, const std::string& name) {
  return entity.hasName() && entity.name().Value == name;
}

class EnterLocationCondition : public AGameQuestCondition {
 public:
  EnterLocationCondition(const QuestWorld& world, std::string locationName, std::int64_t letterOfMission)
      : AGameQuestCondition(world),
        _locationName(std::move(locationName)),
        _letterOfMission(letterOfMission) {}

 private:
  // The letter's mission is enough by itself, wherever the player is now. Otherwise his location
  // is followed from uid to name; without a player, a location or a living oasis entity the answer
  // is false, and the signals have to decide.
  bool AlreadyCompleted() const override {
    if (GetMissionById(World.Mission, _letterOfMission)) return true;
    const GameEntity* const player = World.Game.playerEntity();
    if (!player || !player->hasLocation()) return false;
    const GameEntity* const oasis = World.Game.GetEntityWithUid(player->location().Uid);
    return oasis && oasis->hasName() && IsEnoughToEnter(oasis->name().Value);
  }

  // Either event may finish the quest, so there are two subscriptions: one is returned to the
  // caller, the other stays in _reading. Both handlers capture this and must not outlive the
  // condition. Asking Completed first keeps the second event from completing it again.
  engine::Subscription Listen() override {
    _reading = World.Signals.On<signals::SignalMissionStarted>([this](const auto&) {
      // The signal's own content is ignored: at each mission start the letter's mission is simply
      // looked up.
      if (GetMissionById(World.Mission, _letterOfMission) && !Completed()) Complete();
    });
    return World.Signals.On<signals::SignalEnterLocation>(
        [this](const signals::SignalEnterLocation& entered) {
          if (IsEnoughToEnter(entered.LocationName) && !Completed()) Complete();
        });
  }
  // The base class cannot know of _reading. If it were not ended here, mission starts would still
  // reach the handler of a cleared condition.
  void Clear() override {
    AGameQuestCondition::Clear();
    _reading.End();
  }

  // Without the letter he would leave with nothing to do.
  bool IsEnoughToEnter(const std::string& place) const {
    // While a note for the mission exists, entering does not count and the quest waits for that
    // mission to start. With no such note, the name alone decides.
    return place == _locationName && !game::GetNoteByMissionId(World.Game, _letterOfMission);
  }

  const std::string _locationName;
  const std::int64_t _letterOfMission;
  engine::Subscription _reading;
};

class KillAllHostilesCondition : public AGameQuestCondition {
 public:
  KillAllHostilesCondition(const QuestWorld& world, ecs::EntitySet<GameEntity> enemies,
                           std::string locationName)
      : AGameQuestCondition(world),
        _enemies(enemies),
        _toCome(world.Action.GetGroup(
            ActionMatcher::AllOf(ActionMatcher::SpawnEnemy()).NoneOf(ActionMatcher::Destroyed()))),
        _locationName(std::move(locationName)) {}

 private:
  // True when the oasis is there and none of its enemies is alive or still to come. Those of another oasis do
  // not count, nor one that has outlived its own.
  bool AlreadyCompleted() const override {
    // An oasis that is away has no enemies to be found, so both loops would run through and the
    // quest would be completed before the player got there.
    if (!GetOasisByName(World.Game, _locationName)) return false;
    for (const GameEntity& enemy : _enemies)
      if (IsTheLocation(enemy.owner().Uid)) return false;
    // An enemy still to be spawned is only a request and is not in _enemies. With none alive and
    // two requested for this oasis, the answer is false.
    for (const ecs::ActionEntity& enemy : _toCome)
      if (IsTheLocation(enemy.spawnEnemy().OasisUid)) return false;
    return true;
  }

  engine::Subscription Listen() override {
    return World.Signals.On<signals::SignalDealDamageEnemy>(
        [this](const signals::SignalDealDamageEnemy& hit) {
          if (hit.EnemyKilled && !Completed() && WasTheLast(World.Game.GetEntityWithUid(hit.EnemyUid)))
            Complete();
        });
  }

  // The name is checked once, for the home of the killed one; the others are compared by uid. The
  // killed enemy must have left _enemies, as Dead or Destroyed, before the signal comes, or it
  // would be taken for a survivor here.
  bool WasTheLast(const GameEntity* killed) const {
    if (!killed || !killed->hasOwner()) return false;
    const ecs::Uid home = killed->owner().Uid;
    if (!IsTheLocation(home)) return false;
    for (const GameEntity& enemy : _enemies)
      if (enemy.owner().Uid == home) return false;
    return true;
  }

  bool IsTheLocation(ecs::Uid home) const {
    const GameEntity* const oasis = World.Game.GetEntityWithUid(home);
    return oasis && HasName(*oasis, _locationName);
  }

  const ecs::EntitySet<GameEntity> _enemies;
  const ecs::EntitySet<ecs::ActionEntity> _toCome;
  const std::string _locationName;
};

}  // namespace

std::shared_ptr<IGameQuestCondition> EnterLocationQb::BuildCompleteCondition() {
  return std::make_shared<EnterLocationCondition>(World, LocationName(), Quest.LetterOfMission);
}

// One set for both kinds of target, the oasis and the letter; VerifyQuestItem sorts out which of
// them belong to this quest.
ecs::EntitySet<GameEntity> EnterLocationQb::GetGroupForQuestItems() {
  return World.Game.GetGroup(GameMatcher::AllOf(GameMatcher::Link())
                                 .AnyOf(GameMatcher::Oasis(), GameMatcher::Note())
                                 .NoneOf(GameMatcher::Destroyed()));
}

bool EnterLocationQb::VerifyQuestItem(const GameEntity& entity) {
  // A note is judged by its mission alone and never falls through to the comparison of names.
  if (entity.hasNote()) return entity.noteModel().Value->MissionId() == Quest.LetterOfMission;
  return HasName(entity, LocationName());
}

std::vector<GameEntity*> EnterLocationQb::GetAllQuestItems() {
  // The letter goes before the oasis, in step with IsEnoughToEnter, which does not accept entering
  // while there is one. At most one thing is returned.
  if (GameEntity* const letter = game::GetNoteByMissionId(World.Game, Quest.LetterOfMission)) return {letter};
  for (GameEntity& entity : GetGroupForQuestItems())
    if (VerifyQuestItem(entity)) return {&entity};
  return {};
}

std::shared_ptr<IGameQuestCondition> KillAllHostilesInLocationQb::BuildCompleteCondition() {
  return std::make_shared<KillAllHostilesCondition>(World, GetGroupForQuestItems(), LocationName());
}

// The condition walks this same set, so a change to the matcher changes what has to be killed as
// well as what is marked. Owner is required because the loops and VerifyQuestItem read it without
// asking whether it is there.
ecs::EntitySet<GameEntity> KillAllHostilesInLocationQb::GetGroupForQuestItems() {
  return World.Game.GetGroup(GameMatcher::AllOf(GameMatcher::Ai(), GameMatcher::Owner())
                                 .NoneOf(GameMatcher::Dead(), GameMatcher::Destroyed()));
}

bool KillAllHostilesInLocationQb::VerifyQuestItem(const GameEntity& enemy) {
  if (enemy.hasEnemyType() && enemy.enemyType().Value == ecs::EEnemyType::Seeker) return false;
  const GameEntity* const oasis = World.Game.GetEntityWithUid(enemy.owner().Uid);
  return oasis && HasName(*oasis, LocationName());
}

std::vector<GameEntity*> KillAllHostilesInLocationQb::GetAllQuestItems() {
  std::vector<GameEntity*> enemies;
  for (GameEntity& enemy : GetGroupForQuestItems())
    if (VerifyQuestItem(enemy)) enemies.push_back(&enemy);
  return enemies;
}

}  // namespace quests
