#include "core/web/ServicesFile.h"

#include "engine/base/Log.h"

namespace core::web {

using engine::describe::Value;

// A faulty file is never replaced, because the player has written it by hand.
ServicesFile::ServicesFile(engine::files::DataFolder& folder) {
  if (!folder.Exists("services.json")) return;
  try {
    const Value json = engine::describe::ParseJson(folder.Read("services.json").value_or("{}"));
    if (const auto* services = json.As<Value::Map>()) _services = *services;
  } catch (const engine::describe::JsonError&) {
    engine::LogError("services.json is no JSON, so no service is used");
  }
}

void ServicesFile::Refuse(const std::string& service) {
  engine::LogError("What services.json says of " + service + " makes no sense");
}

}  // namespace core::web
