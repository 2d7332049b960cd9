/*
 * Presents one type of thing at a time, with title and description from the object settings and
 * the picture from the icons. The type is all it needs, so things the player does not own can be
 * shown as well.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/containers/slots/ItemInfoView.h"
#include "ui/framework/UiController.h"

namespace ui::containers {

class ItemInfoViewController : public UiController<ItemInfoView>,
                               public engine::compose::IInitializable,
                               public engine::compose::IDisposable {
 public:
  ItemInfoViewController(ItemInfoView& view, const core::settings::IObjectsSettingBase& objects,
                         const ItemIcons& icons, engine::compose::SignalBus& signals)
      : UiController(view), _objects(objects), _icons(icons), _signals(signals) {}

  void Initialize() override;
  // Ends the signal and the clicks together.
  void Dispose() override { _heard.Clear(); }

 private:
  void Fill(ecs::ObjectType type);

  const core::settings::IObjectsSettingBase& _objects;
  const ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  // Holds four entries after Initialize, one signal and three clicks. A second Initialize without
  // Dispose would make eight, and each click would fire twice.
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::containers
