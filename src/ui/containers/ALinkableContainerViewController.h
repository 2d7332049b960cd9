/*
 * Declares the base of the controllers that show a container whose stacks are linked to slots. A
 * derived class calls Open and Close as its window comes and goes, and changes single steps by
 * overriding the virtual methods. The listener methods bring in changes of the container, while
 * the slots' own events lead to requests in the action context. The selected slot is offered to
 * others through IItemSlotGetter.
 */
#pragma once

#include <memory>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/InContainer.h"
#include "engine/streams/Subscriptions.h"
#include "game/items/IDropSlotStrategies.h"
#include "ui/containers/ILinkableContainerView.h"
#include "ui/containers/slots/ItemNameInfoViewHandler.h"
#include "ui/framework/UiController.h"

namespace ui::containers {

// Shows the contents of one container while its window is open. Presses and drags become requests, and the
// slots follow the changes of the stacks.
class ALinkableContainerViewController : public UiControllerBase,
                                         public IItemSlotGetter,
                                         public ecs::game::IInContainerListener,
                                         public ecs::game::IInContainerRemovedListener,
                                         public ecs::game::ICapacityListener {
 public:
  // Null while nothing is selected, so callers have to check it.
  const IItemSlot* ItemSlot() const override { return _selectedSlot; }
  LinkableItemSlot* GetSlot(ecs::Uid uid) const;  // null when none shows it
  bool IsSlotEmpty(ecs::ObjectType objectType) const;

  void OnCapacity(ecs::GameEntity& container, int newCapacity) override;
  void OnInContainer(ecs::GameEntity& stack, ecs::Uid containerUid) override;
  void OnInContainerRemoved(ecs::GameEntity& stack) override;

 protected:
  using Call = std::function<void()>;

  ALinkableContainerViewController(ILinkableContainerView& view, ecs::GameContext& game,
                                   ecs::ActionContext& action, const game::items::IDropSlotStrategies& rules,
                                   std::unique_ptr<ItemNameInfoViewHandler> itemName)
      : UiControllerBase(view),
        Game(game),
        Action(action),
        Rules(rules),
        _view(view),
        _itemName(std::move(itemName)) {}

  // Shows nothing when there is no such container.
  void Open(ecs::Uid containerUid, Call onSelect = {}, Call onUnselect = {});
  // Does not call the onUnselect given to Open, even when a slot is selected.
  void Close();

  virtual void OnContentsChanged() {}  // a stack has come or gone since Open
  // Called by Open before the stacks are linked, and again when the capacity changes. It must
  // leave a slot for each index that is to be shown.
  virtual void Resize(ecs::GameEntity& container);
  // Called again for each slot after a change of capacity; an override can leave out slots that
  // must not take part in dragging.
  virtual void SubscribeDragAndDrop(LinkableItemSlot& slot, int index);
  virtual void SelectSlot(LinkableItemSlot& slot);
  virtual void DropSlot(int index, LinkableItemSlot& slot);

  ILinkableContainerView& View() const { return _view; }
  std::vector<LinkableItemSlot*> Slots() const { return _view.GetItems(); }

  ecs::GameContext& Game;
  ecs::ActionContext& Action;
  const game::items::IDropSlotStrategies& Rules;

 private:
  void ListenSlotSelect();
  void LinkEntityToSlot(ecs::GameEntity& stack);
  void UnlinkSlotByUid(ecs::Uid uid);
  void OnSelected(LinkableItemSlot& slot);
  void OnSelectedRemoved();
  void DragSlot(const LinkableItemSlot& slot, engine::Vector3 screenPosition);
  void EndDragSlot();

  ILinkableContainerView& _view;
  const std::unique_ptr<ItemNameInfoViewHandler> _itemName;
  ecs::Uid _containerUid = ecs::Uid::Empty;
  // Not owned: it points to a slot of the view and is reset when that slot is deselected or the
  // container is closed.
  LinkableItemSlot* _selectedSlot = nullptr;
  Call _onSelect;
  Call _onUnselect;
  // Lasts from Open to Close, unlike SlotSubscriptions, which is also renewed in between when the
  // capacity changes.
  engine::streams::Subscriptions _changes;

 protected:
  // What is subscribed for a slot belongs here, so that it ends when the slots are subscribed
  // anew.
  engine::streams::Subscriptions SlotSubscriptions;
};

}  // namespace ui::containers
