#include "ui/crafting/CraftWindows.h"

#include "core/signals/WindowSignals.h"

namespace ui::windows {
struct CraftWindow;
struct FrictionlessCraftWindow;
struct FurnitureBuildWindow;
}  // namespace ui::windows

namespace ui::crafting {

using signals::SignalOpenWindow;

void CraftWindows::Open(ecs::Uid stationUid, ecs::StationType stationType) {
  if (stationType == ecs::StationType::Regular) {
    _byHand.Open(stationUid, stationType);
    _signals.Fire(SignalOpenWindow::Build<windows::FurnitureBuildWindow>());
  } else {
    _recipes.Open(stationUid, stationType);
    _slots.Open(stationUid);
    _signals.Fire(SignalOpenWindow::Build<windows::CraftWindow>());
  }
}

void CraftWindows::OpenOffer(ecs::FrictionlessCraftRequest offer) {
  _offer.Open(std::move(offer));
  _signals.Fire(SignalOpenWindow::Build<windows::FrictionlessCraftWindow>());
}

}  // namespace ui::crafting
