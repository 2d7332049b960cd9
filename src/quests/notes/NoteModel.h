#pragma once

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"
#include "game/INoteModel.h"

namespace quests {

struct NoteModelSettings {
  std::int64_t MissionId = 0;
};
DESCRIBE(NoteModelSettings, MissionId)

// Stands where a note will lie. The triggers on this object, and on those below it, say when.
class NoteModel : public engine::scene::Script, public game::INoteModel {
 public:
  explicit NoteModel(const NoteModelSettings& settings) : _settings(settings) {}

  std::int64_t MissionId() const override { return _settings.MissionId; }
  engine::scene::Object& Transform() const override { return Owner(); }
  const std::vector<INoteCreationTrigger*>& CreationTriggers() const override { return _creationTriggers; }

  void OnCreated() override;

 private:
  const NoteModelSettings _settings;
  std::vector<INoteCreationTrigger*> _creationTriggers;
};

}  // namespace quests
