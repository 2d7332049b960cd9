/*
 * Pairs each button of the bag panel with one thing to do with the selected stack. CanAct holds
 * the condition and Act the effect, while the base class receives the button and the game. No
 * handler moves or removes items itself: they create action entities, set the input mode or fire
 * signals. The button links of the view must be resolved before the handlers are built, because
 * the constructors follow them.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/InputContext.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IDropSlotStrategies.h"
#include "ui/containers/AItemContainerHandler.h"
#include "ui/containers/IEquipmentView.h"
#include "ui/containers/InventoryView.h"

// The buttons below the bag.
namespace ui::containers {

// Eats, drinks or applies one piece.
class UseItemContainerHandler : public AItemContainerHandler {
 public:
  UseItemContainerHandler(InventoryView& view, ecs::GameContext& game, ecs::ActionContext& action)
      : AItemContainerHandler(*view.ButtonUse, game), _action(action) {}

 private:
  // Looks only at the kind of thing. Whether a piece is free is asked in Act, at the press.
  bool CanAct(ecs::GameEntity& stack) const override { return stack.isConsumable(); }
  void Act(ecs::GameEntity& stack) override;

  ecs::ActionContext& _action;
};

// Closes the window and begins to place the object on deck.
class PlacementContainerHandler : public AItemContainerHandler {
 public:
  PlacementContainerHandler(InventoryView& view, ecs::GameContext& game, ecs::InputContext& input,
                            engine::compose::SignalBus& signals)
      : AItemContainerHandler(*view.ButtonPlacement, game), _input(input), _signals(signals) {}

 private:
  // Act takes the type for the placement mode from the same stack, so this is the one test that
  // keeps other things from being placed.
  bool CanAct(ecs::GameEntity& stack) const override { return stack.isFurniture(); }
  void Act(ecs::GameEntity& stack) override;

  ecs::InputContext& _input;
  // Carries the back signal that leaves the window once the mode is set.
  engine::compose::SignalBus& _signals;
};

// Puts the stack on, as dragging it to its slot of the equipment does.
class EquipContainerHandler : public AItemContainerHandler {
 public:
  EquipContainerHandler(InventoryView& view, ecs::GameContext& game, ecs::ActionContext& action,
                        const IEquipmentView& equipment, const game::items::IDropSlotStrategies& rules)
      : AItemContainerHandler(*view.ButtonPutOn, game),
        _action(action),
        _equipment(equipment),
        _rules(rules) {}

 private:
  // Act reads the equippable component without a further test and relies on this condition.
  bool CanAct(ecs::GameEntity& stack) const override { return stack.hasEquippable(); }
  void Act(ecs::GameEntity& stack) override;

  ecs::ActionContext& _action;
  // Asked at each press for the index of the slot that fits the type of the stack.
  const IEquipmentView& _equipment;
  const game::items::IDropSlotStrategies& _rules;
};

// Divides the selected stack into two within its container. The request names only stack and
// container, so the size of the parts is decided where it is carried out.
class SplitContainerHandler : public AItemContainerHandler {
 public:
  SplitContainerHandler(InventoryView& view, ecs::GameContext& game, ecs::ActionContext& action)
      : AItemContainerHandler(*view.ButtonSplit, game), _action(action) {}

 private:
  bool CanAct(ecs::GameEntity& stack) const override;
  void Act(ecs::GameEntity& stack) override;

  ecs::ActionContext& _action;
};

// Throws the whole stack away after a confirmation.
class DropContainerHandler : public AItemContainerHandler {
 public:
  DropContainerHandler(InventoryView& view, ecs::GameContext& game, ecs::ActionContext& action,
                       engine::compose::SignalBus& signals)
      : AItemContainerHandler(*view.ButtonDrop, game), _action(action), _signals(signals) {}

 private:
  // No stack is excluded. The confirmation is what stands between a press and the loss.
  bool CanAct(ecs::GameEntity&) const override { return true; }
  void Act(ecs::GameEntity& stack) override;
  // Runs when the player confirms and not at the press, which is why it is given no stack.
  void Drop();

  ecs::ActionContext& _action;
  // Used twice for each press: for the question with its callback, then for opening the window.
  engine::compose::SignalBus& _signals;
};

}  // namespace ui::containers
