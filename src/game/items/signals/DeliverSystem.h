#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace game::items {

// Hands a record on to the signal bus at the end of the frame in which it was made.
//
//   using SignalSplitItemInContainerSystem = DeliverSystem<&ecs::SignalEntity::signalSplitItemInContainer>;
template <auto Read>
class DeliverSystem : public ecs::RequestSystem<Read> {
 public:
  using Request = typename ecs::RequestSystem<Read>::Request;
  using Record = decltype(Request::Value);

 protected:
  DeliverSystem(ecs::SignalContext& signal, const engine::entities::Matcher& kind,
                engine::compose::SignalBus& signals)
      : ecs::RequestSystem<Read>(signal, kind), _signals(signals) {}

  virtual void Deliver(const Record& record) { _signals.Fire(record); }

 private:
  void CarryOut(const Request& request) final {
    const Record record = request.Value;  // a listener may destroy the request
    Deliver(record);
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
