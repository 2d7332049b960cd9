#pragma once

#include <map>
#include <vector>

#include "engine/canvas/Canvases.h"
#include "engine/canvas/PointerTarget.h"
#include "engine/input/Input.h"

namespace engine::canvas {

class Shortcut;

// Turns fingers, mouse and shortcut keys into gestures on elements. Each gesture goes to the nearest target
// that takes it, from the element under the pointer upwards.
class Pointers {
 public:
  Pointers(const input::Input& input, Canvases& canvases) : _input(input), _canvases(canvases) {}

  void Update();  // once a frame, when the input's events are there

  void Add(Shortcut& shortcut) { _shortcuts.push_back(&shortcut); }
  void Remove(Shortcut& shortcut) { std::erase(_shortcuts, &shortcut); }

 private:
  using Target = scene::Ref<scene::Object>;

  // From where it came down until it leaves.
  struct Press {
    int Pointer = 0;
    Vector2 From;
    Vector2 At;
    Vector2 Untold;  // movement since the last Drag event
    Target Pressed;
    Target Clicked;
    Target Dragged;
    bool IsDragging = false;
  };

  void Take(const input::PointerChange& change);
  void Begin(const input::PointerChange& change);
  void Move(Press& press);
  void End(Press& press, bool isLost);
  void TakeShortcuts();
  void PressKey(int pointer, Vector2 at);
  void ReleaseKey(int pointer);
  void TurnWheel();
  void Send(const Press& press, const Target& to, Gesture gesture, const Hit& under);

  const input::Input& _input;
  Canvases& _canvases;
  std::map<int, Press> _presses;
  std::vector<Shortcut*> _shortcuts;
};

}  // namespace engine::canvas
