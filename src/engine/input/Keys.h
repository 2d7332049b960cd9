#pragma once

#include "engine/base/EnumNames.h"

namespace engine::input {

// Keys by their place on an English keyboard, so that W, A, S and D lie together on every other one too.
ENUM(Key, None, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z, Digit0, Digit1,
     Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9, Space, Tab, Enter, Escape, Backspace,
     Delete, Shift, Control, Alt, Left, Right, Up, Down, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
     MouseLeft, MouseRight, MouseMiddle)

}  // namespace engine::input
