#pragma once

#include "engine/entities/Systems.h"
#include "engine/render/CameraView.h"
#include "game/interaction/IDetectInteractableService.h"
#include "game/interaction/IDetectTargetService.h"
#include "game/world/IPlayerCameraHolder.h"

namespace game::interaction {

// In each frame looks for a thing that the player can use, and if there is none, for a target of his weapon.
class DetectInteractableObjectSystem : public engine::entities::IExecuteSystem {
 public:
  DetectInteractableObjectSystem(world::IPlayerCameraHolder& cameraHolder,
                                 IDetectInteractableService& interactables, IDetectTargetService& targets)
      : _cameraHolder(cameraHolder), _interactables(interactables), _targets(targets) {}

  void Execute() override {
    const engine::render::CameraView* camera = _cameraHolder.GetCamera();
    if (!camera) return;
    const engine::Vector3 position = camera->Owner().Position();
    const engine::Vector3 lookDirection = camera->Owner().Forward();
    if (_interactables.Detect(position, lookDirection))
      _targets.RemoveFocusing();
    else
      _targets.Detect(position, lookDirection);
  }

 private:
  world::IPlayerCameraHolder& _cameraHolder;
  IDetectInteractableService& _interactables;
  IDetectTargetService& _targets;
};

}  // namespace game::interaction
