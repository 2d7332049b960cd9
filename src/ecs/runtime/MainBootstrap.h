#pragma once

#include <string>
#include <vector>

#include "ecs/runtime/IBootstrap.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/compose/Driven.h"
#include "engine/compose/Own.h"
#include "engine/entities/SystemGroup.h"

namespace ecs {

class Contexts;

// The main loop: calls every system of the scene, in binding order, at its places in the frame.
class MainBootstrap : public IBootstrap,
                      public engine::compose::IInitializable,
                      public engine::compose::IDisposable,
                      public engine::compose::ITickable,
                      public engine::compose::ILateTickable,
                      public engine::compose::IFixedTickable,
                      public engine::compose::ILateFixed,
                      public engine::compose::IGuiRenderable,
                      public engine::compose::IGizmoRenderable {
 public:
  // The scene's own systems only: those of the whole process are not for its loop.
  MainBootstrap(Contexts& contexts, engine::compose::Own<ISystem> systems,
                engine::compose::Own<IStartable> startables, engine::compose::Own<IResetable> resetables,
                std::string name);

  void Pause(bool isPaused) override { _isPaused = isPaused; }
  void Reset() override;

  void Initialize() override;  // throws when nothing has reset it since the last time
  void Dispose() override;
  void Tick() override;
  void LateTick() override;
  void FixedTick() override;
  void LateFixed() override;
  void GuiRender() override;
  void GizmoRender() override;

 private:
  void EmptyContexts();

  Contexts& _contexts;
  engine::entities::SystemGroup _feature;
  std::vector<IStartable*> _startables;
  std::vector<IResetable*> _resetables;
  std::vector<ILateSystem*> _late;
  std::vector<IFixedSystem*> _fixed;
  std::vector<ILateFixedSystem*> _lateFixed;
  std::vector<IGuiSystem*> _gui;
  std::vector<IGizmoSystem*> _gizmo;
  bool _isInitialized = false;
  bool _isPaused = false;
};

}  // namespace ecs
