#pragma once

#include "engine/scene/Object.h"

// Places that a template marks for the game: scripts that only stand there.
namespace game::interaction {

class WayPointView : public engine::scene::Script {};         // enemies walk about between these
class EnemySpawnPointView : public engine::scene::Script {};  // and come out of the sand here
class ModulePointView : public engine::scene::Script {};      // an oasis can grow by a part here

}  // namespace game::interaction
