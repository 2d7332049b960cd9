/*
 * Turns every accepted request for the notes into a signal on the bus. The reactive base gathers
 * the entities that gain the request, Filter drops those already marked as destroyed, and React
 * marks each one and fires.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "quests/DiarySignals.h"

namespace quests {

// Opens the diary at its notes when the player has taken one.
class OpenDiaryNotesSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  OpenDiaryNotesSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::OpenDiaryNotes().Added()}), _signals(signals) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isOpenDiaryNotes() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> requests) override {
    for (ecs::SignalEntity& request : requests) {
      // Marked before the signal goes out, so a listener that runs inside Fire already finds the
      // request spent.
      request.isDestroyed(true);
      _signals.Fire(signals::SignalOpenDiaryNotes{});
    }
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
