/*
 * Opens a window and its OpenGL context through OpenWindow and keeps the size in pixels. With
 * Showing::Nothing there is no handle, so the methods test _window first and the size is just two
 * stored numbers.
 */
#include "engine/render/Window.h"

#include <SDL.h>

#include <chrono>
#include <cstdlib>
#include <thread>

#include "engine/render/OpenWindow.h"

namespace engine::render {

Window::Window(const WindowSettings& settings)
    : _shows(settings.Shows), _width(settings.Width), _height(settings.Height) {
  if (_shows == Showing::Nothing) return;
  const Opened opened = OpenWindow(settings);
  _window = opened.Window;
  _context = opened.Context;
  // What was opened may differ from what was asked for, so the swap interval must follow the
  // result.
  _shows = opened.Shows;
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
    // SDL takes window units here, not pixels: on a dense display 1280 may become 2560, so the
    // size is read back.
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
  // The message box blocks, so a second thread counts the time. It runs on after the box is
  // closed.
  std::thread([] {
    std::this_thread::sleep_for(std::chrono::seconds(15));
    std::_Exit(EXIT_FAILURE);
  }).detach();
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, title.c_str(), text.c_str(), nullptr);
}

}  // namespace engine::render
