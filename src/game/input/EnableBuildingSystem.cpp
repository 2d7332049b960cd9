/*
 * Enters building mode when PlacementMode is added. The component decides between moving an
 * existing object and building a new one, and the placement window opens for both.
 */
#include "game/input/EnableBuildingSystem.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/input/PlacementMode.h"

namespace game::input {

EnableBuildingSystem::EnableBuildingSystem(
    ecs::InputContext& input, ecs::GameContext& game,
    engine::compose::Lazy<building::IPlacementService> placementService, engine::compose::SignalBus& signals)
    : ReactiveSystem(input, {ecs::InputMatcher::PlacementMode().Added()}),
      _game(game),
      _placementService(placementService),
      _signals(signals) {}

void EnableBuildingSystem::React(engine::entities::EntitySpan<ecs::InputEntity> modes) {
  const auto mode = modes[0].placementMode();
  if (mode.ChangePlaceObjectUid) {
    _placementService->BeginPlacementItemById(*mode.ChangePlaceObjectUid);
    // DoPlacementSystem acts only in the Placement mode, so a different mode here keeps it from
    // building while an object is moved.
    _game.ReplaceGameMode(ecs::GameMode::EditPlacement);
  } else {
    _placementService->BeginPlacementItem(mode.PlaceObjectType);
    _game.ReplaceGameMode(ecs::GameMode::Placement);
  }
  // Comes last, so that the window opens with the object and the game mode already set.
  _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::PlacementWindow>());
}

}  // namespace game::input
