/*
 * Fuel panel that is linked to a balloon entity and listens to its components. Two independent
 * flags can hold it in view: one follows the burner, the other is set from outside through
 * KeepInSight. The panel disappears when neither is set.
 */
#pragma once

#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InProcessing.h"
#include "ecs/model/game/MaxFuel.h"
#include "engine/canvas/Group.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/GameLinkableUiView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"

namespace ui::hud {

// The fuel that is left. Visible while the burner burns.
class BalloonFuelIndicatorView : public GameLinkableUiView,
                                 public ecs::game::IFuelListener,
                                 public ecs::game::IMaxFuelListener,
                                 public ecs::game::IInProcessingListener,
                                 public ecs::game::IInProcessingRemovedListener {
 public:
  Link<engine::canvas::Group> Canvas;
  Link<HudIndicatorViewWithInfo> FuelIndicator;

  // Shows the panel although nothing burns.
  void KeepInSight(bool kept);

  // Clears the outside hold as well as the burner state, so the panel is hidden afterwards.
  void Reset() override;
  void OnFuel(ecs::GameEntity& balloon, float value) override;
  void OnMaxFuel(ecs::GameEntity& balloon, float value) override;
  void OnInProcessing(ecs::GameEntity&) override { SetBurning(true); }
  void OnInProcessingRemoved(ecs::GameEntity&) override { SetBurning(false); }

 protected:
  void Listen(ecs::GameEntity& balloon) override;
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  // Takes both numbers, because a listener call brings only the one that changed and the other is
  // read from the entity.
  void SetFuel(const ecs::GameEntity& balloon, float fuel, float maxFuel);
  void SetBurning(bool burning);

  // Remembered so that KeepInSight can work out the alpha again without the entity.
  bool _isBurning = false;
  bool _isKept = false;
  engine::streams::Subscriptions _changes;
};
DESCRIBE_FIELDS(BalloonFuelIndicatorView, Canvas, FuelIndicator)

}  // namespace ui::hud
