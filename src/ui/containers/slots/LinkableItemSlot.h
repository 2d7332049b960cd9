#pragma once

#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/SelectedItem.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/PointerTarget.h"
#include "engine/canvas/TextView.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "ui/containers/slots/IItemSlot.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::containers {

// One slot of a container. It shows its stack, and tells of presses, drags and drops on it.
class LinkableItemSlot : public GameLinkableUiView,
                         public IItemSlot,
                         public ecs::game::ICountListener,
                         public ecs::game::IFuelListener,
                         public ecs::game::IObjectTypeListener,
                         public ecs::game::ISelectedItemListener,
                         public ecs::game::ISelectedItemRemovedListener,
                         public ecs::game::IDurabilityListener {
 public:
  LinkableItemSlot(const ItemIcons& icons, engine::compose::SignalBus& signals,
                   engine::streams::Scheduler& scheduler)
      : _icons(icons), _signals(signals), _scheduler(scheduler) {}

  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextCount;
  Link<engine::scene::Object> ImageSelect;
  Link<engine::scene::Object> FuelFrame;
  Link<engine::canvas::TextView> TextFuelCount;
  Link<engine::canvas::ImageView> ImageDurability;

  ecs::Uid EntityUid() const override { return _entityUid; }
  ecs::ObjectType ObjectType() const override { return _objectType; }
  int Count() const override { return _count; }
  bool IsBound() const { return _entityUid != ecs::Uid::Empty; }

  // Whether it shows how much fuel the stack is worth, as in the window of the burner.
  void SetShowFuel(bool isShown);

  // Calls back when the player selects, drags or drops a stack here. A drop is told to the slot on which the
  // stack is dropped. A drag that began on a free slot drops nothing.
  using Call = std::function<void()>;
  engine::Subscription SubscribeSelect(Call onSelect);
  engine::Subscription SubscribeDrag(std::function<void(engine::Vector3 screenPosition)> onDrag);
  engine::Subscription SubscribeEndDrag(Call onEndDrag);
  engine::Subscription SubscribeDrop(Call onDrop);
  // Selected is also told when the count of the selected stack changes.
  const engine::streams::Subject<>& Selected() const { return _selected; }
  const engine::streams::Subject<>& Deselected() const { return _deselected; }

  void Reset() override;
  void OnCreated() override { SetShowFuel(false); }
  void OnCount(ecs::GameEntity&, int value) override;
  void OnFuel(ecs::GameEntity&, float value) override { SetFuel(value); }
  void OnObjectType(ecs::GameEntity&, ecs::ObjectType value) override { SetObjectType(value); }
  void OnSelectedItem(ecs::GameEntity&) override { SetSelect(true); }
  void OnSelectedItemRemoved(ecs::GameEntity&) override { SetSelect(false); }
  void OnDurability(ecs::GameEntity& stack, float value) override { SetDurability(stack, value); }

 protected:
  void Listen(ecs::GameEntity& stack) override;
  void Unlisten(ecs::GameEntity& stack) override;
  virtual void SetCount(int count);
  virtual void SetObjectType(ecs::ObjectType type);
  virtual void SetSelect(bool isSelected);

 private:
  void SetFuel(float fuel);
  void SetDurability(const ecs::GameEntity& stack, float durability);
  void ArmLongPress();
  engine::Subscription On(engine::canvas::Gesture gesture, Call call);

  const ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  ecs::Uid _entityUid = ecs::Uid::Empty;
  ecs::ObjectType _objectType{};
  int _count = 0;
  bool _showsFuel = false;
  bool _isFuel = false;
  engine::streams::Subject<> _selected;
  engine::streams::Subject<> _deselected;
  engine::streams::Subscriptions _changes;
  engine::Subscription _longPress;
};
DESCRIBE_FIELDS(LinkableItemSlot, ImageIcon, TextCount, ImageSelect, FuelFrame, TextFuelCount,
                ImageDurability)

// Whether a stack is dropped, and not something else that can be dragged.
bool IsStackDropped(const engine::canvas::PointerEvent& drop);

}  // namespace ui::containers
