/*
 * Adds a player to the small world. The constructor dresses the Player prefab with a character
 * controller and a view and adds the systems, which must be there before Begin composes the scene.
 * Begin then starts the game and lets Arrive create the camera and the player.
 */
#include "game/world/PlayerWorld.h"

#include "core/settings/InitialPlayerParametersBase.h"
#include "engine/physics/CharacterController.h"
#include "game/AddSystems.h"
#include "game/interaction/views/PlayerView.h"

namespace game::world {

PlayerWorld::PlayerWorld() {
  Show("Player", [this](engine::scene::Object& body) -> interaction::LinkableView& {
    body.SetLayer(World.Layers().Find(core::layers::Player));
    body.Add<engine::physics::CharacterController>(
        Physics, engine::physics::CharacterControllerSettings{.SlopeLimit = 65});
    return body.Add(Scene.Build<interaction::PlayerView>());
  });
  AddPlayerSystems(Systems);
  input::AddInputSystems(Systems);
}

void PlayerWorld::Begin(engine::Vector3 at) {
  SmallWorld::Begin();
  Arrive(at);
}

// Needs a scene that has begun. The short run at the end gives the systems time to spawn the body
// and let it settle.
void PlayerWorld::Arrive(engine::Vector3 at) {
  game::CreateCamera(Game, Uids);
  game::CreatePlayer(Game, Uids, at, 0, 0, Settings().Get<core::settings::InitialPlayerParametersBase>());
  Run(0.1f);
}

}  // namespace game::world
