/*
 * Announces the chosen drop container before opening its window, because the window signal itself
 * does not carry the container's uid.
 */
#include "game/items/signals/OpenContainerSystems.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"

namespace game::items {

void SignalOpenDropContainerSystem::CarryOut(const Request& request) {
  _signals.Fire(signals::SignalOpenDropContainer{request.ContainerUid});
  _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::DropContainerWindow>());
}

}  // namespace game::items
