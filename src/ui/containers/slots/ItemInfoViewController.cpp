/*
 * Fills the description panel when the signal for a type arrives, and lets all three close buttons
 * fire the same back signal. Filling does not open the window.
 */
#include "ui/containers/slots/ItemInfoViewController.h"

#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"

namespace ui::containers {

void ItemInfoViewController::Initialize() {
  _heard.Add(_signals.On<signals::SignalShowItemInfo>([this](const auto& item) { Fill(item.ItemType); }));
  // The list holds pointers to the links, so the star yields a link and the arrow leads to its
  // button.
  for (const auto* button : {&View.ButtonCloseBack, &View.ButtonCloseUp, &View.ButtonCloseDown})
    _heard.Add((*button)->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
}

void ItemInfoViewController::Fill(ecs::ObjectType type) {
  const core::settings::ObjectSettingVo& item = _objects.GetObject(type);
  View.ImageIcon->Sprite = _icons.Get(type);
  View.TextItemCaption->SetText(item.Title);
  View.TextInfo->SetText(item.Description);
}

}  // namespace ui::containers
