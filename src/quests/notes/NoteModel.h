#pragma once

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"
#include "game/INoteModel.h"

namespace quests {

struct NoteModelSettings {
  std::int64_t MissionId = 0;
};
DESCRIBE(NoteModelSettings, MissionId)

// Marks the place of a note in a template. The triggers on this object and below it decide when the note
// appears.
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
