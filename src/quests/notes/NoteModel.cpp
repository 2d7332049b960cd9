#include "quests/notes/NoteModel.h"

#include "engine/render/ModelView.h"
#include "quests/notes/INoteCreationTrigger.h"

namespace quests {

void NoteModel::OnCreated() {
  _creationTriggers = Owner().GetBelow<INoteCreationTrigger>();
  // Its shape is a mark for whoever lays out the oasis.
  if (auto* shape = Owner().Get<engine::render::ModelView>()) shape->SetEnabled(false);
}

}  // namespace quests
