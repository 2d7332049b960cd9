#include "engine/input/EventPump.h"

#include <SDL.h>

#include <algorithm>

#include "engine/base/Bounds.h"
#include "engine/base/Text.h"

namespace engine::input {
namespace {

Key KeyOf(SDL_Scancode code) {
  const auto inRow = [](Key first, int step) { return static_cast<Key>(static_cast<int>(first) + step); };
  if (code >= SDL_SCANCODE_A && code <= SDL_SCANCODE_Z) return inRow(Key::A, code - SDL_SCANCODE_A);
  if (code >= SDL_SCANCODE_1 && code <= SDL_SCANCODE_9) return inRow(Key::Digit1, code - SDL_SCANCODE_1);
  if (code >= SDL_SCANCODE_F1 && code <= SDL_SCANCODE_F12) return inRow(Key::F1, code - SDL_SCANCODE_F1);
  switch (code) {
    case SDL_SCANCODE_0:
      return Key::Digit0;
    case SDL_SCANCODE_SPACE:
      return Key::Space;
    case SDL_SCANCODE_TAB:
      return Key::Tab;
    case SDL_SCANCODE_RETURN:
    case SDL_SCANCODE_KP_ENTER:
      return Key::Enter;
    case SDL_SCANCODE_ESCAPE:
      return Key::Escape;
    case SDL_SCANCODE_BACKSPACE:
      return Key::Backspace;
    case SDL_SCANCODE_DELETE:
      return Key::Delete;
    case SDL_SCANCODE_LSHIFT:
    case SDL_SCANCODE_RSHIFT:
      return Key::Shift;
    case SDL_SCANCODE_LCTRL:
    case SDL_SCANCODE_RCTRL:
      return Key::Control;
    case SDL_SCANCODE_LALT:
    case SDL_SCANCODE_RALT:
      return Key::Alt;
    case SDL_SCANCODE_LEFT:
      return Key::Left;
    case SDL_SCANCODE_RIGHT:
      return Key::Right;
    case SDL_SCANCODE_UP:
      return Key::Up;
    case SDL_SCANCODE_DOWN:
      return Key::Down;
    default:
      return Key::None;
  }
}

Key KeyOf(Uint8 mouseButton) {
  return mouseButton == SDL_BUTTON_LEFT     ? Key::MouseLeft
         : mouseButton == SDL_BUTTON_RIGHT  ? Key::MouseRight
         : mouseButton == SDL_BUTTON_MIDDLE ? Key::MouseMiddle
                                            : Key::None;
}

// Some desktops tell the window of the keys that lead to another one.
bool SwitchesWindows(const SDL_Keysym& key) {
  return key.scancode == SDL_SCANCODE_TAB && (key.mod & KMOD_ALT);
}

}  // namespace

EventPump::EventPump(render::Window& window, Input& input)
    : _window(window), _input(input), _hasFocus(window.Shows() != render::Showing::Desktop) {
  ReadLetters();
}

void EventPump::Pump() {
  _input.BeginFrame();
  ++_framesWithFocus;
  if (!_window.Handle()) return;
  SDL_Event event;
  while (SDL_PollEvent(&event)) Take(event);
  ObeyInput();
}

// Fingers also arrive as a mouse, and the mouse as a finger: each is taken once.
void EventPump::Take(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT:
      return _closed.Fire();
    case SDL_WINDOWEVENT:
      return TakeWindowEvent(event);
    case SDL_KEYDOWN:
      if (event.key.repeat || SwitchesWindows(event.key.keysym)) return;
      return _input.Press(KeyOf(event.key.keysym.scancode));
    case SDL_KEYUP:
      return _input.Release(KeyOf(event.key.keysym.scancode));
    case SDL_KEYMAPCHANGED:
      return ReadLetters();
    case SDL_TEXTINPUT:
      return _input.Type(event.text.text);
    case SDL_MOUSEWHEEL:
      return _input.TurnWheel(event.wheel.preciseY);
    case SDL_MOUSEMOTION:
      if (event.motion.which == SDL_TOUCH_MOUSEID) return;
      return TakeMotion(event);
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
      if (event.button.which == SDL_TOUCH_MOUSEID) return;
      if (event.type == SDL_MOUSEBUTTONDOWN && LeadsBack()) return ComeBack();
      _input.MoveMouse(FromTop(event.button.x + 0.5f, event.button.y + 0.5f), {});
      if (event.type == SDL_MOUSEBUTTONDOWN) return _input.Press(KeyOf(event.button.button));
      return _input.Release(KeyOf(event.button.button));
    case SDL_FINGERDOWN:
      return TakeFinger(event, PointerStep::Down);
    case SDL_FINGERMOTION:
      return TakeFinger(event, PointerStep::Move);
    case SDL_FINGERUP:
      return TakeFinger(event, PointerStep::Up);
    default:
      return;
  }
}

void EventPump::TakeMotion(const SDL_Event& event) {
  const Vector2 movement{static_cast<float>(event.motion.xrel), -static_cast<float>(event.motion.yrel)};
  _mouse = FromTop(event.motion.x + 0.5f, event.motion.y + 0.5f);
  if (movement != Vector2{}) {  // the game's own placing of the pointer moves nothing
    _isMouseOver = true;
    _mouseGoes = movement * 4;
  }
  if (!_hasFocus.Value()) return;
  // On its way into the window the mouse doesn't turn the view yet.
  const bool counts = _isCursorLocked == _input.IsCursorLocked();
  _input.MoveMouse(_mouse, counts ? movement : Vector2{});
}

void EventPump::TakeWindowEvent(const SDL_Event& event) {
  switch (event.window.event) {
    case SDL_WINDOWEVENT_SIZE_CHANGED:
      return _window.ReadSize();
    case SDL_WINDOWEVENT_LEAVE:
      _isMouseOver = false;
      return;
    case SDL_WINDOWEVENT_FOCUS_GAINED:
      _framesWithFocus = 0;
      return _hasFocus.Set(true);
    case SDL_WINDOWEVENT_FOCUS_LOST:
      _input.LoseAll();
      return _hasFocus.Set(false);
    case SDL_WINDOWEVENT_MINIMIZED:
      return _isHidden.Set(true);
    case SDL_WINDOWEVENT_RESTORED:
      return _isHidden.Set(false);
    default:
      return;
  }
}

// A press with which the player comes back from another program does nothing else: it would fire his rifle.
// The desktop may tell of the focus first, and of the press in the next frame.
bool EventPump::LeadsBack() const {
  return !_hasFocus.Value() || _framesWithFocus < 2;
}

// Where there is no window manager, the game has to take the focus itself.
void EventPump::ComeBack() {
  SDL_SetWindowInputFocus(static_cast<SDL_Window*>(_window.Handle()));
  _hasFocus.Set(true);
}

void EventPump::TakeFinger(const SDL_Event& event, PointerStep step) {
  if (event.tfinger.touchId == SDL_MOUSE_TOUCHID) return;
  if (step == PointerStep::Down && LeadsBack()) return ComeBack();
  const std::int64_t finger = event.tfinger.fingerId + 1;
  auto at = std::find(_fingers.begin(), _fingers.end(), finger);
  if (at == _fingers.end()) {
    if (step != PointerStep::Down) return;
    at = std::find(_fingers.begin(), _fingers.end(), 0);
    if (at == _fingers.end()) at = _fingers.insert(at, 0);
    *at = finger;
  }
  _input.MovePointer({static_cast<int>(at - _fingers.begin()), step,
                      FromTop(event.tfinger.x * _window.Width(), event.tfinger.y * _window.Height())});
  if (step == PointerStep::Up) *at = 0;
}

// Keyboards for other scripts have Latin letters too, mostly where an English one has them. A key that only
// prepares an accent has no character of its own.
void EventPump::ReadLetters() {
  constexpr SDL_Keycode LastLatin = 0x24F;
  std::u32string letters(EnglishLetters);
  for (char32_t& letter : letters) {
    const auto place = static_cast<SDL_Scancode>(SDL_SCANCODE_A + (letter - U'A'));
    const SDL_Keycode own = SDL_GetKeyFromScancode(place);
    if (own == SDLK_UNKNOWN || (own & SDLK_SCANCODE_MASK)) continue;
    if (own > LastLatin) return _input.SetLetters(std::u32string(EnglishLetters));
    letter = own;
  }
  _input.SetLetters(ToCharacters(ToUpper(FromCharacters(letters))));
}

void EventPump::ObeyInput() {
  if (_takesText != _input.TakesText()) {
    _takesText = _input.TakesText();
    _takesText ? SDL_StartTextInput() : SDL_StopTextInput();
  }
  LockCursor(_input.IsCursorLocked() && _hasFocus.Value());
  const bool isVisible = _input.IsCursorVisible() || !_hasFocus.Value();
  if (_isCursorVisible != isVisible) {
    _isCursorVisible = isVisible;
    SDL_ShowCursor(_isCursorVisible ? SDL_ENABLE : SDL_DISABLE);
  }
}

// GNOME with Wayland locks the cursor only if it is over the window in that moment, and doesn't tell when it
// is not. So the lock waits until the mouse moves there. Other desktops let the game fetch the cursor, which
// must not happen while the player drags the window by its title.
void EventPump::LockCursor(bool lock) {
  if (lock && !_wantsLock && !_isMouseOver && SDL_GetGlobalMouseState(nullptr, nullptr) == 0) CenterCursor();
  _wantsLock = lock;
  // The desktop locks it some frames later. A fast mouse that crosses a corner is on the frame by then.
  const Rect window{0, 0, static_cast<float>(_window.Width()), static_cast<float>(_window.Height())};
  const bool stays = _isMouseOver && window.Contains(_mouse + _mouseGoes);
  _mouseGoes = _mouseGoes * 0.8f;
  // A locked mouse doesn't leave: if it did, the desktop hasn't locked it.
  const bool locks = lock && (_isCursorLocked ? _isMouseOver : stays);
  if (locks == _isCursorLocked) return;
  _isCursorLocked = locks;
  SDL_SetRelativeMouseMode(_isCursorLocked ? SDL_TRUE : SDL_FALSE);
  // With X11 it would appear in the corner to which the player has turned.
  if (!_isCursorLocked && !_input.IsCursorLocked() && _hasFocus.Value()) CenterCursor();
}

void EventPump::CenterCursor() {
  SDL_WarpMouseInWindow(static_cast<SDL_Window*>(_window.Handle()), _window.Width() / 2,
                        _window.Height() / 2);
}

Vector2 EventPump::FromTop(float x, float y) const {
  return {x, _window.Height() - y};
}

}  // namespace engine::input
