/*
 * Turns a dotted place name into an event value, dropping empty parts first, so "Fuel..Burner"
 * still becomes a map from Fuel to Burner.
 */
#include "core/ads/AdRequest.h"
#include "engine/base/Errors.h"
#include "engine/base/Text.h"

namespace core {

engine::describe::Value AdPlace::GetEvent() const {
  std::vector<std::string_view> parts = engine::Split(Place, '.');
  std::erase(parts, "");
  if (parts.size() > 2) throw engine::Error("[AdPlace] Event keys more 2! Event: " + Place);
  if (parts.size() < 2) return Place;
  return engine::describe::Value::Map{{std::string(parts[0]), parts[1]}};
}

}  // namespace core
