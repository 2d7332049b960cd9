/*
 * Declares the service that remembers what is being built or moved, while the preview service
 * knows where. Beginning only stores the choice, and nothing is placed before DoPlacement.
 * CanPlace repeats the answer of the last preview.
 */
#pragma once

#include "game/building/IConstructionPreviewService.h"
#include "game/building/IFurnitureFactory.h"
#include "game/building/IPlacementService.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::building {

// Builds or moves the object at the place of its preview.
class PlacementService : public IPlacementService {
 public:
  PlacementService(ecs::GameContext& game, ecs::SignalContext& signal,
                   const IConstructionPreviewService& previewService, IFurnitureFactory& furnitureFactory)
      : _game(game), _signal(signal), _previewService(previewService), _furnitureFactory(furnitureFactory) {}

  ecs::ObjectType PlacementObject() const override { return _placementObject; }
  std::optional<ecs::Uid> ChangePlaceObjectUid() const override { return _changePlaceObjectUid; }
  bool CanPlace() const override { return _previewService.IsValidPlacement(); }

  void BeginPlacementItem(ecs::ObjectType objectType) override { _placementObject = objectType; }
  void BeginPlacementItemById(ecs::Uid uid) override;
  DoPlacementResponse DoPlacement() override;
  void EndPlacement() override;

 private:
  void Move(ecs::GameEntity& object);

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  const IConstructionPreviewService& _previewService;
  IFurnitureFactory& _furnitureFactory;
  ecs::ObjectType _placementObject = ecs::ObjectType::None;
  // When set, DoPlacement moves this object and ignores _placementObject. BeginPlacementItem
  // doesn't clear it, so EndPlacement must come between a move and building something new.
  std::optional<ecs::Uid> _changePlaceObjectUid;
};

}  // namespace game::building
