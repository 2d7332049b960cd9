#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "engine/compose/SignalBus.h"
#include "ui/containers/slots/ItemNameInfoView.h"

namespace ui::containers {

// Shows the name of the selected thing above the slots of a container.
class ItemNameInfoViewHandler {
 public:
  ItemNameInfoViewHandler(engine::compose::SignalBus& signals,
                          const core::settings::IObjectsSettingBase& objects)
      : _signals(signals), _objects(objects) {}

  void Configure(ItemNameInfoView& panel);
  void SetObjectType(ecs::ObjectType type);
  void Reset();  // hides the name
  void Clear();  // also stops listening to the button
  void OpenInfo();

 private:
  engine::compose::SignalBus& _signals;
  const core::settings::IObjectsSettingBase& _objects;
  ItemNameInfoView* _panel = nullptr;
  engine::Subscription _click;
};

}  // namespace ui::containers
