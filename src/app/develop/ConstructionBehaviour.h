/*
 * Declares a develop service that tries out the building preview without the rest of the game's
 * controls. Initialize must come before Tick, since it creates the player and connects the arrows.
 * After that the preview service holds the turning, and this class passes on clicks and the
 * camera's place.
 */
#pragma once

#include "core/settings/IPlayerParameters.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/compose/Driven.h"
#include "game/building/IConstructionPreviewService.h"
#include "game/building/IFurnitureFactory.h"
#include "game/world/IPlayerCameraHolder.h"
#include "ui/placement/PlacementView.h"

namespace app::develop {

// Shows each frame where a floor would be built. The panel's arrows turn it.
class ConstructionBehaviour : public engine::compose::IInitializable, public engine::compose::ITickable {
 public:
  ConstructionBehaviour(ecs::GameContext& game, ecs::UidGenerator& uids,
                        const core::settings::IPlayerParameters& parameters,
                        game::building::IConstructionPreviewService& previewService,
                        game::building::IFurnitureFactory& furnitureFactory,
                        const game::world::IPlayerCameraHolder& view, ui::placement::PlacementView& panel)
      : _game(game),
        _uids(uids),
        _parameters(parameters),
        _previewService(previewService),
        _furnitureFactory(furnitureFactory),
        _view(view),
        _panel(panel) {}

  // Creates entities in the game context, so it is meant to run once for a scene. A second call
  // would create another player, container and floor.
  void Initialize() override;
  // Asks for the camera anew each time and uses it at once, so the holder must have one by the
  // first frame.
  void Tick() override;

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IPlayerParameters& _parameters;
  game::building::IConstructionPreviewService& _previewService;
  game::building::IFurnitureFactory& _furnitureFactory;
  const game::world::IPlayerCameraHolder& _view;
  ui::placement::PlacementView& _panel;
  // The type that is previewed. Nothing here changes it, and the first floor is created from the
  // same type by name, not from this field.
  ecs::ObjectType _objectType = ecs::ObjectType::WoodenFloor;
  // These keep the arrows connected. Their actions use this object, so they belong to it and go
  // when it goes.
  engine::Subscription _left;
  engine::Subscription _right;
};

}  // namespace app::develop
