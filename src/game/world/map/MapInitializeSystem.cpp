/*
 * Takes the ground of a saved game or creates one at the origin, then covers the grid with tiles
 * that name the ground as their parent. The tiles are made anew in both cases.
 */
#include "game/world/map/MapInitializeSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/TilePosition.h"
#include "ecs/model/game/TileSize.h"
#include "game/Kinds.h"
#include "game/world/map/TileGrid.h"

namespace game::world {

using ecs::GameEntity;

void MapInitializeSystem::Initialize() {
  GameEntity* const saved = _game.groundEntity();
  CreateTiles(saved ? *saved : CreateGround());
}

GameEntity& MapInitializeSystem::CreateGround() {
  GameEntity& ground = _game.CreateEntity();
  // The uid has to be set before CreateTiles runs, because each tile stores it as its parent.
  ground.AddUid(_uids.Next());
  ground.AddPosition(engine::Vector3());
  CompleteGround(ground);
  return ground;
}

void MapInitializeSystem::CreateTiles(GameEntity& ground) {
  const TileGrid grid(_settings.MapSettings());
  const int size = _settings.MapSettings().GroundTileSize;
  for (int row = grid.FirstRow(); row < grid.EndRow(); ++row)
    for (int column = grid.FirstColumn(); column < grid.EndColumn(); ++column) {
      GameEntity& tile = _game.CreateEntity();
      tile.AddUid(_uids.Next());
      // Counted from the grid alone, without the ground's own position: column -2 with a size of
      // 10 gives X -20.
      tile.AddPosition(engine::Vector3{static_cast<float>(column * size), 0, static_cast<float>(row * size)});
      // OasisSpawnSystem looks tiles up by this value with a Y of 0.
      tile.AddTilePosition(engine::Vector3Int{column, 0, row});
      tile.AddPrefab("TileGround");
      tile.AddParent(ground.uid().Value);
      tile.AddTileSize(size);
      tile.isInstantiate(true);
    }
}

}  // namespace game::world
