#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/Craft.h"
#include "ecs/runtime/RequestSystem.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IContainerService.h"
#include "game/items/ICraftService.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Makes something, or offers the player what he lacks for it: room in his bag, a slot or ingredients. When he
// has paid for room or a slot, the craft is tried again.
class CraftSystem : public ecs::RequestSystem<&ecs::ActionEntity::craft>, public ecs::IInitializeSystem {
 public:
  CraftSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
              ICraftService& craftService, IContainerService& containerService,
              const IReceiptService& receiptService, engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::Craft()),
        _action(action),
        _game(game),
        _signal(signal),
        _craftService(craftService),
        _containerService(containerService),
        _receiptService(receiptService),
        _signals(signals) {}

  void Initialize() override;

 private:
  void CarryOut(const Request& request) override;
  // These offer the player what is missing. False when the craft has to wait for it.
  bool PrepareBag(const ecs::CraftRequest& craft);
  bool PrepareSlot(const ecs::CraftRequest& craft);
  bool FreesSlot(const ecs::CraftRequest& craft);
  void HandOut(const CraftResponse& response);
  std::function<void()> Again(const ecs::CraftRequest& craft);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  ICraftService& _craftService;
  IContainerService& _containerService;
  const IReceiptService& _receiptService;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
