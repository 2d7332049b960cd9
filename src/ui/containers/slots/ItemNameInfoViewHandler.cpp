/*
 * Drives the name panel through the pointer set by Configure, which must come before
 * SetObjectType. The type is kept in the panel, where a press on the info button finds it.
 */
#include "ui/containers/slots/ItemNameInfoViewHandler.h"

#include "ui/containers/slots/ShowInfoOnLongPress.h"

namespace ui::containers {

void ItemNameInfoViewHandler::Configure(ItemNameInfoView& panel) {
  _panel = &panel;
  panel.Hide();
  _click = panel.ButtonInfo->Clicked().On([this] { OpenInfo(); });
}

void ItemNameInfoViewHandler::SetObjectType(ecs::ObjectType type) {
  _panel->Show();
  _panel->ObjectType = type;
  _panel->TextItemName->SetText(_objects.GetObject(type).Title);
}

void ItemNameInfoViewHandler::Reset() {
  // Reset and Clear may be called before a panel was configured.
  if (!_panel) return;
  _panel->ObjectType.reset();
  _panel->Hide();
}

void ItemNameInfoViewHandler::Clear() {
  Reset();
  _click.End();
}

void ItemNameInfoViewHandler::OpenInfo() {
  if (_panel->ObjectType) ShowItemInfo(_signals, *_panel->ObjectType);
}

}  // namespace ui::containers
