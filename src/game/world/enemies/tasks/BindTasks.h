#pragma once

namespace engine::compose {
class Container;
}

namespace game::world {

// Binds all tasks that behaviour trees may name, and the factory that builds the trees.
void BindTasks(engine::compose::Container& game);

}  // namespace game::world
