#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/CraftRequest.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IContainerService.h"
#include "game/items/IReceiptService.h"
#include "ui/crafting/ICraftWindows.h"

namespace ecs {
class GameContext;
}

// What crafting tells the world and the player at the end of a frame.
namespace game::items {

// A station smokes and clatters while something is being made in it.
class AStationEffectSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 protected:
  AStationEffectSystem(ecs::SignalContext& signal, const engine::entities::Matcher& kind,
                       ecs::GameContext& game)
      : ReactiveSystem(signal, {kind.Added()}), _game(game) {}

  void ShowWork(ecs::Uid craftingSlotUid);  // of the station that has this slot

 private:
  ecs::GameContext& _game;
};

class SignalCraftingSlotProcessingStartSystem : public AStationEffectSystem {
 public:
  SignalCraftingSlotProcessingStartSystem(ecs::SignalContext& signal, ecs::GameContext& game)
      : AStationEffectSystem(signal, ecs::SignalMatcher::SignalCraftingSlotProcessingStart(), game) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalCraftingSlotProcessingStart() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;
};

class SignalCraftingSlotProcessingOverSystem : public AStationEffectSystem {
 public:
  SignalCraftingSlotProcessingOverSystem(ecs::SignalContext& signal, ecs::GameContext& game)
      : AStationEffectSystem(signal, ecs::SignalMatcher::SignalCraftingSlotProcessingOver(), game) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalCraftingSlotProcessingOver() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;
};

// Offers the player to pay for the ingredients that he lacks.
class SignalFrictionlessCraftSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalFrictionlessCraftSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                                const IReceiptService& receiptService, IContainerService& containerService,
                                const core::settings::IObjectsSettingBase& objects,
                                ui::crafting::ICraftWindows& windows)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalFrictionlessCraft().Added()}),
        _game(game),
        _receiptService(receiptService),
        _containerService(containerService),
        _objects(objects),
        _windows(windows) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalFrictionlessCraft() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;
  ecs::FrictionlessCraftRequest MakeOffer(const ecs::CraftRequest& craft);

  ecs::GameContext& _game;
  const IReceiptService& _receiptService;
  IContainerService& _containerService;
  const core::settings::IObjectsSettingBase& _objects;
  ui::crafting::ICraftWindows& _windows;
};

}  // namespace game::items
