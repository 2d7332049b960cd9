#pragma once

#include <memory>

namespace ecs {
class GameEntity;
}

namespace game::items {

// The result of using something. Each handler has its own record.
struct IUseResponse {
  virtual ~IUseResponse() = default;
};

// Carries out what a part of an object does while it is switched on. It is switched off by the player, or
// when it can no longer be used. The owner is the object that the part belongs to.
class IUseHandler {
 public:
  virtual ~IUseHandler() = default;
  virtual bool CanBeUsed(ecs::GameEntity& entity, ecs::GameEntity& owner) = 0;
  // Whether a press does anything now, be it only to say what is missing.
  virtual bool Responds(ecs::GameEntity& entity, ecs::GameEntity& owner) = 0;
  virtual void PreHandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) = 0;  // also if it can't be
  virtual std::unique_ptr<IUseResponse> HandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) = 0;
  virtual void HandleUseExecute(ecs::GameEntity& entity, ecs::GameEntity& owner) = 0;  // each frame
  virtual std::unique_ptr<IUseResponse> HandleUseComplete(ecs::GameEntity& entity,
                                                          ecs::GameEntity& owner) = 0;
  virtual void Reset(ecs::GameEntity& entity) = 0;
};

}  // namespace game::items
