#include "engine/render/OpenWindow.h"

#include <X11/Xlib.h>
#include <signal.h>

#include <algorithm>
#include <cstdlib>
#include <string_view>
#include <utility>

#include "engine/base/Errors.h"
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

void StartVideo(Showing shows) {
  if (SDL_GetCurrentVideoDriver()) return;
  if (shows == Showing::Offscreen)
    SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
    throw Error("No picture can be drawn on this machine: " + std::string(SDL_GetError()));
  CloseWithTheTerminal();
}

struct Size {
  int Width, Height;
  bool FillsScreen = false;
};

// The window's size is meant for a screen of 1920x1080. On a larger one it keeps its share, so that its texts
// can still be read. On one that is too small, it fills what the desktop leaves free: otherwise its edges,
// and the buttons there, would be outside.
Size FitScreen(Size size) {
  constexpr int TitleBar = 40;
  SDL_Rect free;
  if (SDL_GetDisplayUsableBounds(0, &free) != 0) return size;
  const float share = std::max(1.0f, std::min(free.w / 1920.0f, free.h / 1080.0f));
  size.Width = static_cast<int>(size.Width * share);
  size.Height = static_cast<int>(size.Height * share);
  if (free.w >= size.Width && free.h >= size.Height + TitleBar) return size;
  return {std::min(size.Width, free.w), std::min(size.Height, free.h), true};
}

// Wayland shows a window with its first picture. One that is maximised before keeps the size that it was made
// with.
void FillScreen(SDL_Window* window) {
  SDL_GL_SwapWindow(window);
  SDL_MaximizeWindow(window);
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

// While it lives, the program goes on when an X display refuses a call. By default the library of X ends it.
class IgnoreXErrors {
 public:
  ~IgnoreXErrors() { ::XSetErrorHandler(_before); }

 private:
  XErrorHandler _before = ::XSetErrorHandler([](Display*, XErrorEvent*) { return 0; });
};

// With EGL, SDL knows the colours of the screen only after it has made a window. Without this one, the game's
// would show wrong colours on X displays of 16 or 30 bits.
void LearnColours() {
  if (SDL_GetHintBoolean(SDL_HINT_VIDEO_X11_FORCE_EGL, SDL_FALSE))
    SDL_DestroyWindow(SDL_CreateWindow("", 0, 0, 1, 1, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN));
}

// Gives no context where the card, or the way to it, doesn't offer the OpenGL that the game needs.
Opened TryToOpen(const WindowSettings& settings) {
  StartVideo(settings.Shows);
  const IgnoreXErrors ignoring;
  // Loaded once more than needed, so that it stays when the window closes: the drivers lose memory each time.
  if (SDL_GL_LoadLibrary(nullptr) != 0) return {};
  LearnColours();
  const bool hasDisplay = std::string_view(SDL_GetCurrentVideoDriver()) != "offscreen";
  Opened opened{.Shows = hasDisplay ? settings.Shows : Showing::Offscreen};
  const bool isSeen = opened.Shows == Showing::Desktop;
  Size size{settings.Width, settings.Height};
  if (isSeen) size = FitScreen(size);
  opened.Window = SDL_CreateWindow(
      settings.Title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.Width, size.Height,
      SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | (isSeen ? SDL_WINDOW_SHOWN : SDL_WINDOW_HIDDEN));
  if (opened.Window) opened.Context = MakeContext(opened.Window, settings.IsSmall);
  if (opened.Context && size.FillsScreen) FillScreen(opened.Window);
  return opened;
}

// Mesa's drivers let the processor draw when the environment asks for it while video starts. An X display may
// refuse all that goes through GLX, but it shows such pictures through EGL.
Opened OpenWithoutCard(const WindowSettings& settings) {
  constexpr char Wish[] = "LIBGL_ALWAYS_SOFTWARE";
  const bool isOurs = !std::getenv(Wish);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
  SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, "1");
  if (isOurs) ::setenv(Wish, "1", 1);
  const Opened opened = TryToOpen(settings);
  if (isOurs) ::unsetenv(Wish);  // what the game starts, such as a browser, can use the card
  return opened;
}

}  // namespace

Opened OpenWindow(const WindowSettings& settings) {
  Opened opened = TryToOpen(settings);
  if (!opened.Context) {
    opened = OpenWithoutCard(settings);
    if (!opened.Context) {
      const std::string why = SDL_GetError();
      SDL_QuitSubSystem(SDL_INIT_VIDEO);  // closes the window, too
      throw Error("No picture can be drawn on this machine: it needs OpenGL 3.3 or OpenGL ES 3.0.\n" + why);
    }
    LogWarning(
        "The graphics card can't be used with OpenGL 3.3 or OpenGL ES 3.0: the processor draws, slowly");
  }
  if (opened.Shows != settings.Shows)
    LogWarning("No display was found: everything runs, but there is no window to see it in");
  return opened;
}

}  // namespace engine::render
