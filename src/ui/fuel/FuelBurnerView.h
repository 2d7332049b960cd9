/*
 * Ties the elements of the burner panel to one burner entity. Listen subscribes the view to the
 * entity's fuel and maximum, both callbacks redraw through ShowFuel, and Unlisten drops the
 * subscriptions. The slot rows are resized and linked by the controller.
 */
#pragma once

#include "core/settings/IGameSettingsBase.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "ui/framework/UiLinkableCollectionBase.h"
#include "ui/fuel/LinkableFuelSlotView.h"

namespace ui::fuel {

// The panel of the burner: its slots, how much fuel it holds, and how far that carries the balloon.
class FuelBurnerView : public GameLinkableUiView,
                       public ecs::game::IFuelListener,
                       public ecs::game::IMaxFuelListener {
 public:
  FuelBurnerView(UiPanels& panels, const core::settings::IGameSettingsBase& settings)
      : FuelSlotItems(panels), _settings(settings) {}

  UiLinkableCollectionBase<LinkableFuelSlotView> FuelSlotItems;
  Link<engine::canvas::ImageView> FuelSlider;
  Link<engine::canvas::TextView> Fuel;
  Link<engine::canvas::TextView> Distance;
  Link<engine::canvas::TextView> Duration;
  Link<engine::canvas::Button> ButtonAddItemsAsFuel;

  void Reset() override { FuelSlotItems.UnlinkAll(); }
  // The value passed in is ignored, because the bar needs both fuel and maximum; ShowFuel reads
  // them from the entity.
  void OnFuel(ecs::GameEntity& burner, float) override { ShowFuel(burner); }
  void OnMaxFuel(ecs::GameEntity& burner, float) override { ShowFuel(burner); }

 protected:
  void Listen(ecs::GameEntity& burner) override;
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  // The burner must have maxFuel and secondsFromOneFuel. Only fuel may be absent, and it then
  // counts as 0.
  void ShowFuel(const ecs::GameEntity& burner);

  const core::settings::IGameSettingsBase& _settings;
  engine::streams::Subscriptions _changes;
};
DESCRIBE_FIELDS(FuelBurnerView, FuelSlotItems, FuelSlider, Fuel, Distance, Duration, ButtonAddItemsAsFuel)

}  // namespace ui::fuel
