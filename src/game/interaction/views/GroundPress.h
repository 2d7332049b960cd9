#pragma once

#include "ecs/model/GameContext.h"
#include "engine/render/Renderer.h"
#include "engine/scene/Object.h"
#include "game/building/IConstructionsService.h"

namespace game::interaction {

// Belongs to the deck. What stands or grows where the deck comes down lies flat under the floor until the
// deck lifts off again.
class GroundPress : public engine::scene::Script {
 public:
  GroundPress(ecs::GameContext& game, const building::IConstructionsService& constructions,
              engine::render::Renderer& renderer);

  void OnLateUpdate() override;

 private:
  engine::Rect FloorArea() const;
  bool IsUnderFloor(engine::Vector3 place) const;
  void Press(engine::scene::Object& thing) const;
  void PressWalls(const engine::scene::Object& oasis) const;

  const building::IConstructionsService& _constructions;
  engine::render::Renderer& _renderer;
  engine::Rect _area;  // of the floors, x and z
  ecs::EntitySet<ecs::GameEntity> _built;
  ecs::EntitySet<ecs::GameEntity> _things;
  ecs::EntitySet<ecs::GameEntity> _oases;
};

}  // namespace game::interaction
