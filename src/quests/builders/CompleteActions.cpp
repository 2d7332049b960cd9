#include "quests/builders/CompleteActions.h"

#include "ecs/model/mission/AddMissionRecord.h"
#include "ecs/model/quest/StartQuest.h"
#include "quests/builders/PutIntoDropContainer.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

void StartOtherQuestCa::Execute() {
  _world.Quest.CreateEntity().AddStartQuest(_questId);
}

void AddItemInDropContainerCa::Execute() {
  const engine::Vector3 point = GetPointInOasis(_world.Game, _locationName, _item.SpawnPoint);
  const ecs::ItemVo item{_item.ObjectType, _item.Amount};
  const Crates crates = _item.EvenIfLocked ? Crates::All : Crates::OpenFirst;
  if (!PutIntoDropContainer(_world, point, _locationName, item, crates))
    PutIntoDropContainer(_world, point, "", item);
}

void AddRecordToNotesDiaryCa::Execute() {
  _world.Mission.CreateEntity().AddAddMissionRecord(_missionId, _record.RecordIndex);
  if (_record.ShowDiary) _world.Signal.CreateEntity().isOpenDiaryNotes(true);
}

}  // namespace quests
