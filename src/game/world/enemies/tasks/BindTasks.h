#pragma once

namespace engine::compose {
class Container;
}

namespace game::world {

// All words that enemies' trees may use, and the factory that reads them.
void BindTasks(engine::compose::Container& game);

}  // namespace game::world
