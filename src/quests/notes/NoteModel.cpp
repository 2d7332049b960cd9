#include "quests/notes/NoteModel.h"

#include "engine/render/ModelView.h"
#include "quests/notes/INoteCreationTrigger.h"

namespace quests {

void NoteModel::OnCreated() {
  _creationTriggers = Owner().GetBelow<INoteCreationTrigger>();
  // The model only shows the place to those who edit the template.
  if (auto* shape = Owner().Get<engine::render::ModelView>()) shape->SetEnabled(false);
}

}  // namespace quests
