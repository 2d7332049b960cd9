#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Hands a record on to the signal bus at the end of the frame in which it was made.
//
//   using SignalSplitItemInContainerSystem = DeliverSystem<&ecs::SignalEntity::signalSplitItemInContainer>;
template <auto Read>
class DeliverSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  using Component = std::remove_cvref_t<std::invoke_result_t<decltype(Read), const ecs::SignalEntity&>>;
  using Record = decltype(Component::Value);

 protected:
  DeliverSystem(ecs::SignalContext& signal, const engine::entities::Matcher& kind,
                engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {kind.Added()}), _kind(kind), _signals(signals) {}

  virtual void Deliver(const Record& record) { _signals.Fire(record); }

 private:
  bool Filter(ecs::SignalEntity& entity) final {
    return _kind.Matches(entity.Kinds()) && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) final {
    for (ecs::SignalEntity& entity : entities) {
      entity.isDestroyed(true);
      const Record record =
          (entity.*Read)().Value;  // who hears it may begin a new game, which ends the entity
      Deliver(record);
    }
  }

  const engine::entities::Matcher _kind;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
