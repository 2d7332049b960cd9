#pragma once

#include <functional>
#include <vector>

#include "ecs/model/Uid.h"
#include "engine/streams/Property.h"
#include "engine/streams/Subscriptions.h"

namespace quests {

class INoteCreationTrigger;

// Waits until all triggers of a note are satisfied, then says so, once. The triggers belong to the oasis, so
// it must not outlive that.
class NoteCreationTriggerResolver {
 public:
  ecs::Uid NoteOasisUid;  // where the note will lie

  void AddTrigger(INoteCreationTrigger& trigger) { _triggers.push_back(&trigger); }
  void SetComplete(std::function<void()> complete) { _complete = std::move(complete); }
  const engine::streams::Property<bool>& Satisfied() const { return _satisfied; }

  void Init();
  void Clear();

 private:
  void TrySatisfy();

  std::vector<INoteCreationTrigger*> _triggers;
  std::function<void()> _complete;
  engine::streams::Property<bool> _satisfied;
  engine::streams::Subscriptions _watches;
};

}  // namespace quests
