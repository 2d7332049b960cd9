#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/base/Subscription.h"

namespace engine::render {

// Nothing: a quiet run without any picture. Offscreen: drawn as in a window, but seen only in picture files.
ENUM(Showing, Nothing, Offscreen, Desktop)

struct WindowSettings {
  std::string Title;
  int Width = 1280;
  int Height = 720;
  Showing Shows = Showing::Desktop;
  bool IsSmall = false;  // takes the OpenGL of small machines even where there is the large one
};

// Where the player sees the picture. It opens the window and its OpenGL context; events are the input's.
class Window {
 public:
  // Throws an Error when a picture is wanted and this machine can draw none.
  explicit Window(const WindowSettings& settings);
  ~Window();
  Window(const Window&) = delete;

  // What came of the wish: without a display a desktop window becomes Offscreen, and the log says so.
  Showing Shows() const { return _shows; }

  // Pixels. The mouse's positions are counted in the same ones.
  int Width() const { return _width; }
  int Height() const { return _height; }
  void SetSize(int width, int height);

  // Whoever pumps the events calls this when one tells of a new size.
  void ReadSize();
  Subscription OnResized(std::function<void()> callback);

  // The SDL_Window, for whoever pumps the events; null when nothing is shown.
  void* Handle() const { return _window; }

  // Shows what has been drawn since the last call.
  void Swap();

 private:
  struct Listener;

  void* _window = nullptr;
  void* _context = nullptr;
  Showing _shows;
  int _width;
  int _height;
  std::vector<std::shared_ptr<Listener>> _listeners;
};

}  // namespace engine::render
