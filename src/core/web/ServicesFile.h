#pragma once

#include "engine/describe/Json.h"
#include "engine/files/DataFolder.h"

namespace core::web {

// Addresses and keys of the web services that the game may use. The player names them in "services.json" of
// the data folder; the game has none of its own:
//
//   {"GeoLocation": {"Host": "https://geo.example.org"}}
class ServicesFile {
 public:
  explicit ServicesFile(engine::files::DataFolder& folder);

  // An empty record when the file does not name this service.
  template <class T>
  T Get(const std::string& service) const {
    const auto* section = _services.Find(service);
    if (!section) return {};
    try {
      return engine::describe::FromValue<T>(*section);
    } catch (const engine::describe::JsonError&) {
      Refuse(service);
      return {};
    }
  }

 private:
  static void Refuse(const std::string& service);  // without a word of its content, which may be secret

  engine::describe::Value::Map _services;
};

struct GeoLocationHost {
  std::string Host;
};
DESCRIBE(GeoLocationHost, Host)

// Any page that answers with status 200.
struct ConnectionPage {
  std::string Page;
};
DESCRIBE(ConnectionPage, Page)

}  // namespace core::web
