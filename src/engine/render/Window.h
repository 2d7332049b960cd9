#pragma once

#include <string>

#include "engine/base/EnumNames.h"

namespace engine::render {

// Nothing: no picture is drawn. Offscreen: pictures are drawn without a window, to be saved in files.
ENUM(Showing, Nothing, Offscreen, Desktop)

struct WindowSettings {
  std::string Title;
  int Width = 1280;
  int Height = 720;
  Showing Shows = Showing::Desktop;
  bool IsSmall = false;  // uses OpenGL ES even where there is desktop OpenGL
};

// The game's window and its OpenGL context. The input reads its events.
class Window {
 public:
  // Throws an Error when this machine can't draw the picture that is wanted.
  explicit Window(const WindowSettings& settings);
  ~Window();
  Window(const Window&) = delete;

  // Without a display, a desktop window becomes Offscreen, and the log says so.
  Showing Shows() const { return _shows; }

  // Pixels. The mouse's positions are counted in the same ones.
  int Width() const { return _width; }
  int Height() const { return _height; }
  void SetSize(int width, int height);

  // The input calls this when an event tells of a new size.
  void ReadSize();

  // The SDL_Window, for the input; null when nothing is shown.
  void* Handle() const { return _window; }

  // Shows what has been drawn since the last call.
  void Swap();

  void Hide();

 private:
  void* _window = nullptr;
  void* _context = nullptr;
  Showing _shows;
  int _width;
  int _height;
};

// Tells in a small window of its own why the program ends. It returns when the player has closed that window;
// after 15 seconds it ends the program itself.
void ShowLastWords(const std::string& title, const std::string& text);

}  // namespace engine::render
