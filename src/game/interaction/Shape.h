#pragma once

#include "engine/render/ModelView.h"

namespace game::interaction {

// The model of the object itself or else the first one below it; null without any.
inline engine::render::ModelView* MainShape(const engine::scene::Object& object) {
  const auto shapes = object.GetBelow<engine::render::ModelView>();
  return shapes.empty() ? nullptr : shapes.front();
}

// Switches all scripts of a kind on or off, on the object and on everything below it.
template <class T>
void SetAllEnabled(const engine::scene::Object& object, bool enabled) {
  for (T* script : object.GetBelow<T>()) script->SetEnabled(enabled);
}

}  // namespace game::interaction
