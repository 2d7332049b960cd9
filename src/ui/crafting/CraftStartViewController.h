/*
 * Declares the controller of the panel that shows one recipe and starts it. Its station is set
 * apart from its recipe, and both must be in place before the start button is pressed.
 * Subscriptions last from Initialize to Dispose, not just while the panel is shown, so the
 * handlers rely on the optional product to tell whether there is anything to do.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/ItemVo.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "game/items/IContainerService.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/crafting/ICraftStartViewController.h"
#include "ui/framework/UiController.h"

namespace ui::crafting {

// Shows what the chosen thing needs, and begins to make it.
class CraftStartViewController : public UiController<CraftStartView>,
                                 public ICraftStartViewController,
                                 public engine::compose::IInitializable,
                                 public engine::compose::IDisposable {
 public:
  CraftStartViewController(CraftStartView& view, ecs::GameContext& game, ecs::ActionContext& action,
                           game::items::IContainerService& containerService,
                           engine::compose::SignalBus& signals)
      : UiController(view),
        _game(game),
        _action(action),
        _containerService(containerService),
        _signals(signals) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  // Only stores the uid for the next craft request; nothing is redrawn. Open does not take a
  // station, so this comes first when the station changes.
  void SetStation(ecs::Uid uid) { _station = uid; }
  void Open(std::vector<ecs::ItemVo> incomeItems, ecs::ItemVo outcomeItem, int craftingTimeS);
  void Close();
  // Compares the held count of each item's type with its required count; one shortfall makes it
  // false, and an empty list gives true.
  bool HasAll(const std::vector<ecs::ItemVo>& items) const;  // in the player's bag

  // Read by StartCraft at the press, but the button's colour follows only at the next UpdateView.
  void SetInstantCraftOnly(bool val) override { _isInstant = val; }
  void UpdateView() override;

 private:
  // The image lies on the same object as the start button, so tinting it tints the button.
  engine::canvas::ImageView& StartImage() const;
  int CountInBag(ecs::ObjectType type) const;
  void ShowIngredient(const ecs::ItemVo& needed);
  void StartCraft();

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  game::items::IContainerService& _containerService;
  engine::compose::SignalBus& _signals;

  // Close leaves this as it is, so another recipe of the same station can be opened without
  // setting it again.
  ecs::Uid _station = ecs::Uid::Empty;
  // Filled and emptied together with the product below.
  std::vector<ecs::ItemVo> _income;
  std::optional<ecs::ItemVo> _outcome;  // none while the panel is closed
  bool _isInstant = false;
  // The button's colour as Initialize found it, used whenever nothing is missing.
  engine::Color _startColor;
  engine::streams::Subscriptions _heard;
};

// The same logic under a type of its own, so that the panel for crafts by hand keeps its own
// recipe, station and instant setting.
class FurnitureCraftStartViewController : public CraftStartViewController {
 public:
  FurnitureCraftStartViewController(FurnitureCraftStartView& view, ecs::GameContext& game,
                                    ecs::ActionContext& action,
                                    game::items::IContainerService& containerService,
                                    engine::compose::SignalBus& signals)
      : CraftStartViewController(view, game, action, containerService, signals) {}
};

}  // namespace ui::crafting
