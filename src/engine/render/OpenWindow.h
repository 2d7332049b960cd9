#pragma once

#include <SDL.h>

#include "engine/render/Window.h"

namespace engine::render {

struct Opened {
  SDL_Window* Window = nullptr;
  SDL_GLContext Context = nullptr;
  Showing Shows = Showing::Desktop;
};

// Opens the window with the card, or else lets the processor draw. Throws an Error when neither can.
Opened OpenWindow(const WindowSettings& settings);

}  // namespace engine::render
