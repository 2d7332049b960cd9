#include "engine/render/Window.h"

#include <SDL.h>
#include <signal.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <string_view>
#include <thread>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Guard.h"
#include "engine/base/Log.h"

namespace engine::render {
namespace {

// SDL turns SIGTERM into an event that closes the window, so that the game is saved. A terminal that is
// closed sends SIGHUP instead, which has to do the same, unless the program was started to outlive its
// terminal (nohup).
void CloseWithTheTerminal() {
  struct sigaction hangUp {};
  ::sigaction(SIGHUP, nullptr, &hangUp);
  if (hangUp.sa_handler != SIG_DFL) return;
  hangUp.sa_handler = [](int) { ::raise(SIGTERM); };
  ::sigaction(SIGHUP, &hangUp, nullptr);
}

bool isOpening = false;

// When the display refuses OpenGL, as it does for a program on another machine or after an update of the
// driver, the library of X ends the program with nothing but the number of the call that failed.
void ExplainEnd() {
  if (isOpening) std::fputs("No picture can be drawn: the display refuses OpenGL\n", stderr);
}

// Opened once for the whole process and never closed, because the drivers lose memory each time.
bool StartVideo(Showing shows) {
  if (SDL_GetCurrentVideoDriver()) return true;
  std::atexit(ExplainEnd);
  if (shows == Showing::Offscreen)
    SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
  CloseWithTheTerminal();
  return SDL_GL_LoadLibrary(nullptr) == 0;
}

// The window's size is meant for a screen of 1920x1080. On a larger one it keeps its share, so that its texts
// can still be read. On one that is too small, it fills what the desktop leaves free: otherwise its edges,
// and the buttons there, would be outside.
SDL_Window* Open(const WindowSettings& settings, Showing shows) {
  constexpr int TitleBar = 40;
  int flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE |
              (shows == Showing::Desktop ? SDL_WINDOW_SHOWN : SDL_WINDOW_HIDDEN);
  int width = settings.Width, height = settings.Height;
  SDL_Rect free;
  if (shows == Showing::Desktop && SDL_GetDisplayUsableBounds(0, &free) == 0) {
    const float share = std::max(1.0f, std::min(free.w / 1920.0f, free.h / 1080.0f));
    width = static_cast<int>(width * share);
    height = static_cast<int>(height * share);
    if (free.w < width || free.h < height + TitleBar) {
      width = std::min(width, free.w);
      height = std::min(height, free.h);
      flags |= SDL_WINDOW_MAXIMIZED;
    }
  }
  return SDL_CreateWindow(settings.Title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                          height, flags);
}

// Tries desktop OpenGL first, then OpenGL ES, which is all that small machines have. Both run the same
// shaders.
SDL_GLContext MakeContext(SDL_Window* window, bool isSmall) {
  for (const auto& [profile, minor] :
       {std::pair{SDL_GL_CONTEXT_PROFILE_CORE, 3}, {SDL_GL_CONTEXT_PROFILE_ES, 0}}) {
    if (isSmall && profile == SDL_GL_CONTEXT_PROFILE_CORE) continue;
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, profile);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, minor);
    if (const SDL_GLContext context = SDL_GL_CreateContext(window)) return context;
  }
  return nullptr;
}

}  // namespace

Window::Window(const WindowSettings& settings)
    : _shows(settings.Shows), _width(settings.Width), _height(settings.Height) {
  if (_shows == Showing::Nothing) return;
  isOpening = true;
  const bool isStarted = StartVideo(_shows);
  if (isStarted && _shows == Showing::Desktop &&
      std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen") {
    _shows = Showing::Offscreen;
    LogWarning("No display was found: everything runs, but there is no window to see it in");
  }
  SDL_Window* window = isStarted ? Open(settings, _shows) : nullptr;
  _context = window ? MakeContext(window, settings.IsSmall) : nullptr;
  isOpening = false;
  if (!_context) {
    const std::string why = SDL_GetError();
    if (window) SDL_DestroyWindow(window);
    throw Error("No picture can be drawn on this machine: " + why);
  }
  _window = window;
  SDL_GL_SetSwapInterval(_shows == Showing::Desktop);
  ReadSize();
}

Window::~Window() {
  if (!_window) return;
  SDL_GL_DeleteContext(_context);
  SDL_DestroyWindow(static_cast<SDL_Window*>(_window));
}

void Window::SetSize(int width, int height) {
  if (_window) {
    SDL_SetWindowSize(static_cast<SDL_Window*>(_window), width, height);
    ReadSize();
  } else {
    _width = width;
    _height = height;
  }
}

void Window::ReadSize() {
  int width = 0, height = 0;
  if (_window) SDL_GL_GetDrawableSize(static_cast<SDL_Window*>(_window), &width, &height);
  // A minimised window has no size.
  if (width <= 0 || height <= 0 || (width == _width && height == _height)) return;
  _width = width;
  _height = height;
}

void Window::Swap() {
  if (_window) SDL_GL_SwapWindow(static_cast<SDL_Window*>(_window));
}

void Window::Hide() {
  if (_window) SDL_HideWindow(static_cast<SDL_Window*>(_window));
}

void ShowLastWords(const std::string& title, const std::string& text) {
  std::thread([] {
    std::this_thread::sleep_for(std::chrono::seconds(15));
    std::_Exit(EXIT_FAILURE);
  }).detach();
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, title.c_str(), text.c_str(), nullptr);
}

}  // namespace engine::render
