/*
 * Fills the container with settings and contexts before GameAccess is registered, and moves a game
 * between JSON and entities through that GameAccess.
 */
#include "persistence/state/StateFixture.h"

#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionContext.h"
#include "engine/describe/Json.h"

namespace persistence {

StateFixture::StateFixture() {
  core::settings::SteadySettings().BindTo(Services);
  Services.Instance(Game);
  Services.Instance(Match);
  Services.Instance(Uids);
  Facts.ProgramVersion = "1.2.0";
  Services.Instance<core::IAppVersionService>(Program);
  Services.Single<EntityCompletion>();
  Services.Single<GameAccess>();
}

std::string StateFixture::Read(std::string_view json) {
  return Access().ReadState(engine::describe::FromJson<GameState>(json, engine::describe::SavedGame));
}

// Starts from an empty GameState each time, so two results can be compared as text.
std::string StateFixture::Written() {
  GameState state;
  Access().WriteState(state);
  return engine::describe::ToJson(state, engine::describe::SavedGame);
}

}  // namespace persistence
