/*
 * Turns changes of a slot entity into switches of widgets. The view is itself the listener for
 * each kind of change, and the paired callbacks for a flag that is set or removed lead to one
 * setter with true or false. The subscriptions lie in one collection, filled by Listen and emptied
 * by Unlisten and Reset, so a slot that is let go no longer reaches the widgets.
 */
#pragma once

#include "ecs/model/game/Available.h"
#include "ecs/model/game/Completed.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/InProcessing.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/streams/Subscriptions.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::crafting {

// Shows one slot of a station: its product, the time that is left, and buttons to unlock it, speed it up and
// take the product.
class LinkableCraftSlotItemView : public GameLinkableUiView,
                                  public ecs::game::IObjectTypeListener,
                                  public ecs::game::ICountListener,
                                  public ecs::game::ICountRemovedListener,
                                  public ecs::game::ICountdownListener,
                                  public ecs::game::ICountdownRemovedListener,
                                  public ecs::game::IInProcessingListener,
                                  public ecs::game::IInProcessingRemovedListener,
                                  public ecs::game::ICompletedListener,
                                  public ecs::game::ICompletedRemovedListener,
                                  public ecs::game::IAvailableListener,
                                  public ecs::game::IAvailableRemovedListener {
 public:
  // Keeps a reference, so the icons must outlive the view.
  explicit LinkableCraftSlotItemView(const containers::ItemIcons& icons) : _icons(icons) {}

  // Shown together with ButtonUnlock while the slot is not available.
  Link<engine::scene::Object> Plus;
  Link<engine::scene::Object> ImageTimerIcon;
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextCount;
  Link<engine::canvas::TextView> TextTimer;
  // The view shows and hides these three buttons but attaches no press handlers to them.
  Link<engine::canvas::Button> ButtonUnlock;
  Link<engine::canvas::Button> ButtonSpeedUp;
  Link<engine::canvas::Button> ButtonTake;

  ecs::Uid EntityUid() const { return _entityUid; }           // Uid::Empty when it shows no slot
  ecs::ObjectType ObjectType() const { return _objectType; }  // None when nothing is being made

  void Reset() override;
  void OnObjectType(ecs::GameEntity&, ecs::ObjectType value) override;
  void OnCount(ecs::GameEntity&, int value) override;
  // Without a count there is no product to show, so the icon, timer, take button and speed-up
  // button go as well, and the type returns to None. ButtonUnlock is left alone, since it follows
  // availability.
  void OnCountRemoved(ecs::GameEntity&) override { ShowNothing(); }
  void OnCountdown(ecs::GameEntity&, float seconds) override;
  // Takes away only the speed-up button; the timer is left as it is.
  void OnCountdownRemoved(ecs::GameEntity&) override;
  void OnInProcessing(ecs::GameEntity&) override { SetProcessing(true); }
  void OnInProcessingRemoved(ecs::GameEntity&) override { SetProcessing(false); }
  void OnCompleted(ecs::GameEntity&) override { SetCompleted(true); }
  // Hides ButtonTake but does not bring ButtonSpeedUp back; that takes another
  // SetProcessing(true).
  void OnCompletedRemoved(ecs::GameEntity&) override { SetCompleted(false); }
  void OnAvailable(ecs::GameEntity&) override { SetAvailable(true); }
  void OnAvailableRemoved(ecs::GameEntity&) override { SetAvailable(false); }

 protected:
  void Listen(ecs::GameEntity& slot) override;
  // Stops the updates but leaves the uid and the widgets as they stand; Reset is what blanks them.
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  void SetAvailable(bool value);
  void SetProcessing(bool value);
  void SetCompleted(bool value);
  void ShowTimer(bool value);
  void ShowNothing();

  const containers::ItemIcons& _icons;
  ecs::Uid _entityUid = ecs::Uid::Empty;
  ecs::ObjectType _objectType{};
  engine::streams::Subscriptions _changes;
};
DESCRIBE_FIELDS(LinkableCraftSlotItemView, Plus, ImageTimerIcon, ImageIcon, TextCount, TextTimer,
                ButtonUnlock, ButtonSpeedUp, ButtonTake)

}  // namespace ui::crafting
