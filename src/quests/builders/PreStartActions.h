#pragma once

#include "ecs/model/ItemVo.h"
#include "quests/IPreStartAction.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Puts what the player shall find into the crate nearest to him, unless he has been given it, or it lies in
// one of the oasis already.
class AbstractAddObjectInNearestDropContainerPsa : public IPreStartAction {
 public:
  void Execute(const std::string& locationName) final;

 protected:
  AbstractAddObjectInNearestDropContainerPsa(ecs::ItemVo adding, std::int64_t questId,
                                             const QuestWorld& world)
      : _adding(adding), _questId(questId), _world(world) {}

 private:
  bool IsThereAlready(const std::string& locationName) const;

  const ecs::ItemVo _adding;
  const std::int64_t _questId;
  const QuestWorld _world;
};

class AddItemInNearestDropContainerPsa : public AbstractAddObjectInNearestDropContainerPsa {
 public:
  AddItemInNearestDropContainerPsa(ecs::ItemVo item, std::int64_t questId, const QuestWorld& world)
      : AbstractAddObjectInNearestDropContainerPsa(item, questId, world) {}
};

class AddNoteInNearestDropContainerPsa : public AbstractAddObjectInNearestDropContainerPsa {
 public:
  AddNoteInNearestDropContainerPsa(std::int64_t questId, const QuestWorld& world)
      : AbstractAddObjectInNearestDropContainerPsa({ecs::ObjectType::Note, 1}, questId, world) {}
};

}  // namespace quests
