#pragma once

#include <cstdint>
#include <vector>

#include "engine/input/Input.h"
#include "engine/render/Window.h"
#include "engine/streams/Property.h"

union SDL_Event;

namespace engine::input {

// Takes the window's events since the last frame and hands them to Input and to listeners.
class EventPump {
 public:
  EventPump(render::Window& window, Input& input);

  void Pump();  // first thing in each frame

  const streams::Subject<>& Closed() const { return _closed; }  // the player wants to leave
  // Whether the player is in this window, and not in that of another program. A window on the desktop tells
  // when it gets the focus; without one the player is always there.
  const streams::Property<bool>& HasFocus() const { return _hasFocus; }
  const streams::Property<bool>& IsHidden() const { return _isHidden; }  // minimised, or in the background

 private:
  void Take(const SDL_Event& event);
  void TakeMotion(const SDL_Event& event);
  void TakeWindowEvent(const SDL_Event& event);
  bool LeadsBack() const;
  void ComeBack();
  void TakeFinger(const SDL_Event& event, PointerStep step);
  void ReadLetters();
  void ObeyInput();
  void LockCursor(bool lock);
  void CenterCursor();
  Vector2 FromTop(float x, float y) const;

  render::Window& _window;
  Input& _input;
  std::vector<std::int64_t> _fingers;  // by their pointer's number; 0 is free
  bool _isMouseOver = false;           // over the window, and not beside it or on its frame
  Vector2 _mouse;
  Vector2 _mouseGoes;  // how far it will probably go within the next frames
  bool _wantsLock = false;
  bool _isCursorLocked = false;
  bool _isCursorVisible = true;
  bool _takesText = true;  // as SDL begins
  streams::Subject<> _closed;
  streams::Property<bool> _hasFocus;
  int _framesWithFocus = 2;
  streams::Property<bool> _isHidden{false};
};

}  // namespace engine::input
