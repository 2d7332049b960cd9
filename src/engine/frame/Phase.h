#pragma once

#include "engine/base/EnumNames.h"

namespace engine::frame {

// What happens in a frame, in this order. The three physics phases run as often as game time asks for: not at
// all in one frame, several times in another. End of frame is for what must see the frame complete, and Quit
// comes once, after the last one.
ENUM(Phase, Input, BeforePhysics, Physics, AfterPhysics, Scripts, Timers, Services, LateUpdate, Draw, Gizmos,
     Gui, Present, EndOfFrame, Quit)

}  // namespace engine::frame
