#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Carries out one kind of request, each once and in the order in which they were made.
//
//   class SelectSlotSystem : public RequestSystem<&ecs::ActionEntity::selectSlot>;
template <auto Read>
class RequestSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 protected:
  using Request = std::remove_cvref_t<std::invoke_result_t<decltype(Read), const ecs::ActionEntity&>>;

  RequestSystem(ecs::ActionContext& action, const engine::entities::Matcher& kind)
      : ReactiveSystem(action, {kind.Added()}), _kind(kind) {}

  virtual void CarryOut(const Request& request, ecs::ActionEntity& entity) = 0;

 private:
  bool Filter(ecs::ActionEntity& entity) final {
    return _kind.Matches(entity.Kinds()) && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> entities) final {
    for (ecs::ActionEntity& entity : entities) {
      entity.isDestroyed(true);
      CarryOut((entity.*Read)(), entity);
    }
  }

  const engine::entities::Matcher _kind;
};

}  // namespace game::items
