#pragma once

#include <span>
#include <vector>

#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/enemies/INavMeshService.h"

namespace game::world {

// Gives enemies ground to walk on. The world is too large to be made walkable as a whole, and it moves. So
// enemies that stand together share a piece of walkable ground, and get a new one when they leave it.
class AiBakeNavMeshSystem : public ecs::IExecuteSystem {
 public:
  static constexpr float Radius = 4;

  AiBakeNavMeshSystem(ecs::GameContext& game, INavMeshService& navMeshService);
  void Execute() override;

 private:
  struct UnitsGroup {
    std::span<ecs::GameEntity*> Units;
    engine::Vector3 Center;
  };

  void BakeAgainWhenTheDeckLands();
  void FindGroups();
  bool ReuseBaker(const UnitsGroup& group);
  ecs::GameEntity* NextBaker();
  void TellUnserved();

  ecs::GameContext& _game;
  INavMeshService& _navMeshService;
  ecs::EntitySet<ecs::GameEntity> _enemies;
  ecs::EntitySet<ecs::GameEntity> _bakers;

  // Of the current run; kept so that nothing is allocated in each frame.
  std::vector<ecs::GameEntity*> _units;  // group after group
  std::vector<UnitsGroup> _groups;
  std::vector<ecs::GameEntity*> _free;
  std::vector<ecs::Uid> _unserved;

  std::vector<ecs::Uid> _toldUnserved;
  bool _isDeckOnGround = false;
};

}  // namespace game::world
