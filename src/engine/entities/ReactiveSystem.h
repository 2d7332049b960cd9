#pragma once

#include "engine/entities/Collector.h"
#include "engine/entities/ContextOf.h"
#include "engine/entities/EntitySpan.h"
#include "engine/entities/Systems.h"

namespace engine::entities {

// The part of a reactive system that needs no types.
class ReactiveRun : public IReactiveSystem {
 public:
  // Does nothing when nothing has changed. What changes while it runs counts for the next run.
  void Execute() final;
  void Activate() final { _collector.Activate(); }
  void Deactivate() final { _collector.Deactivate(); }
  void Clear() final { _collector.Clear(); }

 protected:
  ReactiveRun(Context& context, std::initializer_list<Trigger> triggers) : _collector(context, triggers) {}

 private:
  virtual bool Passes(Entity& entity) = 0;
  virtual void Act(std::span<Entity* const> entities) = 0;

  Collector _collector;
  std::vector<Entity*> _passed;
};

// Acts on entities that have changed since its last run: each once, in the order of their first change, as
// they are by now. A destroyed one comes without components.
//
//   class ReviveSystem : public ReactiveSystem<ActionEntity> {
//    public:
//     explicit ReviveSystem(ActionContext& action)
//         : ReactiveSystem(action, {ActionMatcher::Revive().Added()}) {}
//
//    protected:
//     bool Filter(ActionEntity& request) override { return request.hasRevive(); }
//     void React(EntitySpan<ActionEntity> requests) override;
//   };
template <class E>
class ReactiveSystem : public ReactiveRun {
 protected:
  ReactiveSystem(ContextOf<E>& context, std::initializer_list<Trigger> triggers)
      : ReactiveRun(context, triggers) {}

  virtual bool Filter(E& entity) = 0;
  // Not called when no entity passed the filter.
  virtual void React(EntitySpan<E> entities) = 0;

 private:
  bool Passes(Entity& entity) final { return Filter(static_cast<E&>(entity)); }
  void Act(std::span<Entity* const> entities) final { React(EntitySpan<E>(entities)); }
};

}  // namespace engine::entities
