#pragma once

#include "core/signals/WindowSignals.h"
#include "engine/compose/SignalBus.h"

namespace ui::offers {

// Closes the window of an offer. When its panel is covered, the player still waits for an advert that has
// just failed: that window lies on top and is closed first.
inline void CloseOffer(engine::compose::SignalBus& signals, bool isCovered) {
  if (isCovered) signals.Fire(signals::SignalBackWindow{});
  signals.Fire(signals::SignalBackWindow{});
}

}  // namespace ui::offers
