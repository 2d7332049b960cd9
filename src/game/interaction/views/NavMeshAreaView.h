#pragma once

#include "ecs/model/game/BakeNavMesh.h"
#include "ecs/model/game/NavMeshAreaMask.h"
#include "game/interaction/ObjectView.h"

namespace engine::navigation {
class NavigationSurface;
}

namespace game::interaction {

// A piece of walkable ground for enemies, which is built where they are.
class NavMeshAreaView : public ObjectView,
                        public ecs::game::IBakeNavMeshListener,
                        public ecs::game::INavMeshAreaMaskListener {
 public:
  void OnCreated() override;
  void OnBakeNavMesh(ecs::GameEntity& entity) override;
  void OnNavMeshAreaMask(ecs::GameEntity& entity, int value) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;

 private:
  engine::navigation::NavigationSurface* _surface = nullptr;
};

}  // namespace game::interaction
