#include "app/installers/InstallInteraction.h"

#include "game/interaction/aim/DetectInteractableService.h"
#include "game/interaction/aim/DetectTargetService.h"

namespace app {

using namespace game::interaction;

namespace {

constexpr float Reach = 3.5f;       // of the player's hands
constexpr float MeleeReach = 0.5f;  // at which he fixes on an opponent

}  // namespace

void InstallInteraction(engine::compose::Container& game) {
  game.Single<DetectInteractableService>(Reach).As<IDetectInteractableService>();
  game.Single<DetectTargetService>(MeleeReach).As<IDetectTargetService>();
}

}  // namespace app
