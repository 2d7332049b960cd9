#pragma once

#include "ecs/model/ItemVo.h"
#include "quests/IPreStartAction.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Puts what the player shall find into the crate nearest to him, unless it lies in one of the oasis already.
// Locked crates are filled only where there are no others.
class AbstractAddObjectInNearestDropContainerPsa : public IPreStartAction {
 public:
  void Execute(const std::string& locationName) final;

 protected:
  AbstractAddObjectInNearestDropContainerPsa(ecs::ItemVo adding, const QuestWorld& world)
      : _adding(adding), _world(world) {}

 private:
  bool IsThereAlready(const std::string& locationName) const;

  const ecs::ItemVo _adding;
  const QuestWorld _world;
};

class AddItemInNearestDropContainerPsa : public AbstractAddObjectInNearestDropContainerPsa {
 public:
  AddItemInNearestDropContainerPsa(ecs::ItemVo item, const QuestWorld& world)
      : AbstractAddObjectInNearestDropContainerPsa(item, world) {}
};

class AddNoteInNearestDropContainerPsa : public AbstractAddObjectInNearestDropContainerPsa {
 public:
  explicit AddNoteInNearestDropContainerPsa(const QuestWorld& world)
      : AbstractAddObjectInNearestDropContainerPsa({ecs::ObjectType::Note, 1}, world) {}
};

}  // namespace quests
