#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/diary/IDiaryOpenViewController.h"

namespace quests {

// Whoever takes a note along reads it at once.
class OpenDiaryNotesSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  OpenDiaryNotesSystem(ecs::SignalContext& signal, ui::diary::IDiaryOpenViewController& diary)
      : ReactiveSystem(signal, {ecs::SignalMatcher::OpenDiaryNotes().Added()}), _diary(diary) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isOpenDiaryNotes() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> requests) override {
    for (ecs::SignalEntity& request : requests) {
      request.isDestroyed(true);
      _diary.OpenNotes();
    }
  }

 private:
  ui::diary::IDiaryOpenViewController& _diary;
};

}  // namespace quests
