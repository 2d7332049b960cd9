#pragma once

namespace engine::compose {
class Container;
}

namespace app {

// What the player can hold, and the services that show it in his hand.
void InstallHands(engine::compose::Container& game);

}  // namespace app
