/*
 * Binds the widgets of a fuel slot to a game entity. The view is itself the listener for the
 * entity's type, count and availability, and the callbacks pass each value to a private setter.
 * The price has no listener, so it is read only when the slot is linked.
 */
#pragma once

#include "ecs/model/game/Available.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/streams/Subscriptions.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::fuel {

// Shows one slot for fuel: its content, or the price to unlock it.
class LinkableFuelSlotView : public GameLinkableUiView,
                             public ecs::game::IObjectTypeListener,
                             public ecs::game::ICountListener,
                             public ecs::game::ICountRemovedListener,
                             public ecs::game::IAvailableListener,
                             public ecs::game::IAvailableRemovedListener {
 public:
  explicit LinkableFuelSlotView(const containers::ItemIcons& icons) : _icons(icons) {}

  Link<engine::scene::Object> Plus;
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextCount;
  Link<engine::canvas::Button> ButtonUnlock;
  // The price to unlock the slot: coins, or an advert when it costs none.
  Link<engine::scene::Object> Price;
  Link<engine::canvas::TextView> TextPrice;
  Link<engine::scene::Object> Advert;

  // Empty before the first Listen and after Reset; Unlisten leaves the last id in place.
  ecs::Uid EntityUid() const { return _entityUid; }
  ecs::ObjectType ObjectType() const { return _objectType; }

  engine::Subscription SubscribeDrop(std::function<void()> onDrop);  // when a stack is dropped on it

  void Reset() override;
  void OnObjectType(ecs::GameEntity&, ecs::ObjectType value) override { SetObjectType(value); }
  void OnCount(ecs::GameEntity&, int value) override { SetCount(value); }
  // A slot without a count is taken as empty, so the type is forgotten too, though no removal of a
  // type is listened for.
  void OnCountRemoved(ecs::GameEntity&) override { ShowNothing(); }
  void OnAvailable(ecs::GameEntity&) override { SetAvailable(true); }
  void OnAvailableRemoved(ecs::GameEntity&) override { SetAvailable(false); }

 protected:
  void Listen(ecs::GameEntity& slot) override;
  // Ends the listening but leaves the widgets, the id and the type; Reset is what blanks them.
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  void SetAvailable(bool isAvailable);
  void SetObjectType(ecs::ObjectType type);
  void SetCount(int count);
  void SetPrice(int coins);
  void ShowNothing();

  const containers::ItemIcons& _icons;
  ecs::Uid _entityUid = ecs::Uid::Empty;
  ecs::ObjectType _objectType{};
  // Holds all five listener subscriptions of the linked entity, so that one Clear ends them
  // together.
  engine::streams::Subscriptions _changes;
};
DESCRIBE_FIELDS(LinkableFuelSlotView, Plus, ImageIcon, TextCount, ButtonUnlock, Price, TextPrice, Advert)

}  // namespace ui::fuel
