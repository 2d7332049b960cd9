/*
 * Collects entities that its triggers report and hands those that pass Filter to React as one
 * batch in the next physics step.
 */
#pragma once

#include <vector>

#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/Collector.h"
#include "engine/entities/EntitySpan.h"

namespace ecs {

// A reactive system that acts in physics steps instead of frames. The game has none yet.
template <class E>
class FixedReactiveSystem : public engine::entities::IReactiveSystem, public IFixedSystem {
 public:
  void Activate() override { _collector.Activate(); }
  void Deactivate() override { _collector.Deactivate(); }
  void Clear() override { _collector.Clear(); }
  // Left empty so that a frame does not use up what is collected for Fixed.
  void Execute() override {}

  void Fixed() override {
    if (_collector.IsEmpty()) return;
    const engine::entities::Collector::Harvest harvest(_collector);
    // A member, so that its memory is reused from step to step.
    _buffer.clear();
    for (engine::entities::Entity* entity : harvest.Entities())
      if (Filter(static_cast<E&>(*entity))) _buffer.push_back(entity);
    if (!_buffer.empty()) React(engine::entities::EntitySpan<E>(_buffer));
  }

 protected:
  // The entities of the context have to be of type E, since Fixed casts them without a check.
  FixedReactiveSystem(engine::entities::Context& context,
                      std::initializer_list<engine::entities::Trigger> triggers)
      : _collector(context, triggers) {}

  virtual bool Filter(E& entity) = 0;
  // Not called with an empty batch.
  virtual void React(engine::entities::EntitySpan<E> entities) = 0;

 private:
  engine::entities::Collector _collector;
  std::vector<engine::entities::Entity*> _buffer;
};

}  // namespace ecs
