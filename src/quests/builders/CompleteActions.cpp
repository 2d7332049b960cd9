/*
 * Carries out what a finished quest brings about. The next quest and the diary page are asked for
 * through new entities in the contexts concerned, while the present needs a crate to be found
 * first.
 */
#include "quests/builders/CompleteActions.h"

#include "ecs/model/mission/AddMissionRecord.h"
#include "ecs/model/quest/StartQuest.h"
#include "game/GameExtensions.h"
#include "quests/builders/PutIntoDropContainer.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

void StartOtherQuestCa::Execute() {
  _world.Quest.CreateEntity().AddStartQuest(_questId);
}

void AddItemInDropContainerCa::Execute() {
  ecs::GameContext& game = _world.Game;
  const ecs::GameEntity* const player = game.playerEntity();
  // The search starts from where the player is, so without him there is no present.
  if (!player) return;
  const engine::Vector3 here = game::GetPosition(*player);
  // With a spawn point the crate nearest to it is taken, wherever the player stands. Without one
  // his own place counts.
  ecs::GameEntity* crate =
      _item.SpawnPoint ? GetNearestDropContainerInOasis(
                             game, GetPointInOasis(game, _locationName, *_item.SpawnPoint), _locationName)
                       : GetOtherDropContainer(_world, here, _locationName);
  if (!crate) crate = GetNearestOpenDropContainer(_world, here, "");  // the oasis is away
  if (crate) PutIntoDropContainer(_world, *crate, {_item.ObjectType, _item.Amount});
}

void AddRecordToNotesDiaryCa::Execute() {
  _world.Mission.CreateEntity().AddAddMissionRecord(_missionId, _record.RecordIndex);
  // The page is added in either case. ShowDiary only decides whether the diary opens as well.
  if (_record.ShowDiary) _world.Signal.CreateEntity().isOpenDiaryNotes(true);
}

}  // namespace quests
