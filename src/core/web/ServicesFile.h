#pragma once

#include "engine/describe/Json.h"
#include "engine/files/DataFolder.h"

namespace core::web {

// Which services of other people the game may use, with their addresses and keys. That is for whoever runs
// the game to say, in "services.json" of the data folder; nothing of it stands in the game itself:
//
//   {"GeoLocation": {"Host": "https://geo.example.org"}}
class ServicesFile {
 public:
  explicit ServicesFile(engine::files::DataFolder& folder);

  // A record without any content when the file does not speak of this service.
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

// Any page that answers everybody with status 200.
struct ConnectionPage {
  std::string Page;
};
DESCRIBE(ConnectionPage, Page)

}  // namespace core::web
