#pragma once

#include <string>
#include <vector>

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/files/DataFolder.h"

namespace ecs {
class GameContext;
}

namespace persistence {

// Tells the player when the game cannot be saved for a while, each time anew, and what became of damaged
// files. The log says the same, but few players see it. It looks at each save, a few seconds after the last:
// by then that one has been written.
class SaveWarnings : public engine::compose::IInitializable {
 public:
  // Files that begin with this name hold the world, the others records beside it.
  SaveWarnings(engine::compose::SignalBus& signals, engine::files::DataFolder& folder, ecs::GameContext& game,
               engine::files::FileName world)
      : _signals(signals), _folder(folder), _game(game), _world(world) {}

  void Initialize() override;

 private:
  void Look();
  std::string Describe(const std::vector<engine::files::DataFolder::Damage>& damages) const;

  engine::compose::SignalBus& _signals;
  engine::files::DataFolder& _folder;
  ecs::GameContext& _game;
  const engine::files::FileName _world;
  int _failures = 0;  // of the last saves
  engine::Subscription _saves;
};

}  // namespace persistence
