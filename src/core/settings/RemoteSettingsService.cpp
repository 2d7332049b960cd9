/*
 * Completes a JSON patch with the top-level members it lacks, so that reading it as a whole
 * database keeps the current values.
 */
#include "core/settings/RemoteSettingsService.h"

namespace core::settings {

using engine::describe::Value;

std::string RemoteSettingsService::AddMissing(const std::string& patch, const std::string& other) {
  const Value own = engine::describe::ParseJson(patch), rest = engine::describe::ParseJson(other);
  const auto *members = own.As<Value::Map>(), *others = rest.As<Value::Map>();
  if (!members || !others) return patch;
  Value::Map all = *members;
  // The patch wins: {a: 1} completed from {a: 5, b: 2} gives {a: 1, b: 2}. Nested objects are not
  // merged.
  for (const auto& [key, value] : *others)
    if (!members->Find(key)) all.Add(key, value);
  return all.size() == members->size() ? patch : engine::describe::ToJson(all);
}

}  // namespace core::settings
