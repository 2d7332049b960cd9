/*
 * Turns the use of a station, an unlocked crate or a note into signals, and for a note also into a
 * new mission.
 */
#include "game/interaction/interacted/OpenInteractedSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/mission/CreateMission.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/INoteModel.h"

namespace game::interaction {

using Things = engine::entities::EntitySpan<ecs::GameEntity>;

void StationInteractedSystem::React(Things stations) {
  // Takes the last entry, index 2 of 3, so the span must not be empty.
  const ecs::GameEntity& station = stations[stations.Count() - 1];
  _signal.CreateEntity().AddSignalOpenStation(station.uid().Value, station.station().Type);
}

void OpenDropContainerInteractedSystem::React(Things containers) {
  _signal.CreateEntity().AddSignalOpenDropContainer(containers[containers.Count() - 1].uid().Value);
}

void NoteInteractedSystem::React(Things notes) {
  ecs::GameEntity& note = notes[notes.Count() - 1];
  // Only this note is used up; others in the same frame remain. Filter rejects destroyed things,
  // so it cannot start its mission twice.
  note.isDestroyed(true);
  _mission.CreateEntity().AddCreateMission(note.noteModel().Value->MissionId());
  _signal.CreateEntity().isOpenDiaryNotes(true);
}

}  // namespace game::interaction
