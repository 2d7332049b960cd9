#pragma once

#include "engine/base/EnumNames.h"

namespace engine::frame {

// What happens in a frame, in this order. The three physics phases run as often as game time asks for, which
// may be never in one frame and several times in the next.
ENUM(Phase, Input, BeforePhysics, Physics, AfterPhysics, Scripts, Timers, Services, LateUpdate, Draw, Gizmos,
     Gui, Present, EndOfFrame)

}  // namespace engine::frame
