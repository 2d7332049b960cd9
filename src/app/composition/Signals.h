#pragma once

#include "engine/compose/SignalBus.h"

namespace app {

// Records that travel over the bus of a running game.
void DeclareGameSignals(engine::compose::SignalBus& signals);

}  // namespace app
