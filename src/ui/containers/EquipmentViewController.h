/*
 * Declares the controller that adds a figure of the player to the slots of the equipment. It takes
 * the linking of stacks from its base and overrides the points where the figure must change too.
 * Dragging the picture turns the figure, and the craft button raises a flag in the input context.
 */
#pragma once

#include "engine/base/Clock.h"
#include "engine/compose/Driven.h"
#include "ui/containers/ALinkableContainerViewController.h"
#include "ui/containers/CharacterEquipmentView.h"
#include "ui/containers/EquipmentView.h"

namespace ecs {
// A declaration is enough here, as the class is held by reference.
class InputContext;
}

namespace ui::containers {

// Shows what the player wears, in slots and on a picture of him, which can be turned with the finger.
class EquipmentViewController : public ALinkableContainerViewController,
                                public engine::compose::IInitializable {
 public:
  EquipmentViewController(EquipmentView& view, CharacterEquipmentView& character, ecs::GameContext& game,
                          ecs::ActionContext& action, ecs::InputContext& input,
                          const game::items::IDropSlotStrategies& rules,
                          std::unique_ptr<ItemNameInfoViewHandler> itemName, const engine::Clock& clock)
      : ALinkableContainerViewController(view, game, action, rules, std::move(itemName)),
        _view(view),
        _character(character),
        _input(input),
        _clock(clock) {}

  void Initialize() override;
  void OnInContainer(ecs::GameEntity& stack, ecs::Uid containerUid) override;
  // Also reached from the base's OnInContainer, when a stack turns up in another container.
  void OnInContainerRemoved(ecs::GameEntity& stack) override;

 protected:
  void OnShow() override;
  void OnHide() override;
  void DropSlot(int index, LinkableItemSlot& slot) override;

 private:
  void CharacterItemShow(ecs::ObjectType type, bool isShown);
  void CharacterItemsShow(const std::vector<ecs::ObjectType>& types);
  void Turn(float pixels);

  EquipmentView& _view;
  CharacterEquipmentView& _character;
  ecs::InputContext& _input;
  const engine::Clock& _clock;
  // Made in Initialize and not ended in OnHide, so it serves each showing of the window.
  engine::Subscription _turning;
  engine::Subscription _crafting;
};

}  // namespace ui::containers
