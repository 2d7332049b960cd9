#pragma once

#include "engine/render/ModelView.h"

namespace game::interaction {

// By which a thing is known: its own, or else the first that hangs on it.
inline engine::render::ModelView* MainShape(const engine::scene::Object& object) {
  const auto shapes = object.GetBelow<engine::render::ModelView>();
  return shapes.empty() ? nullptr : shapes.front();
}

// Switches all scripts of a kind, the object's own and those of whatever hangs on it.
template <class T>
void SetAllEnabled(const engine::scene::Object& object, bool enabled) {
  for (T* script : object.GetBelow<T>()) script->SetEnabled(enabled);
}

}  // namespace game::interaction
