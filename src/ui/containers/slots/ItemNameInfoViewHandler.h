#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "engine/compose/SignalBus.h"
#include "ui/containers/slots/ItemNameInfoView.h"

namespace ui::containers {

// Fills in the line of one container. Each container has its own.
class ItemNameInfoViewHandler {
 public:
  ItemNameInfoViewHandler(engine::compose::SignalBus& signals,
                          const core::settings::IObjectsSettingBase& objects)
      : _signals(signals), _objects(objects) {}

  void Configure(ItemNameInfoView& panel);
  void SetObjectType(ecs::ObjectType type);
  void Reset();  // nothing is selected
  void Clear();  // and nobody will press the button either
  void OpenInfo();

 private:
  engine::compose::SignalBus& _signals;
  const core::settings::IObjectsSettingBase& _objects;
  ItemNameInfoView* _panel = nullptr;
  engine::Subscription _click;
};

}  // namespace ui::containers
