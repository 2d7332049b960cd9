#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/compose/Container.h"
#include "engine/describe/Content.h"
#include "engine/scene/Object.h"

namespace engine::scene {

struct NoSettings {};
DESCRIBE(NoSettings)

// The scripts that files may name. A script takes its services in its constructor, like a service, and its
// settings from the file: either as the last value of the constructor, or into its own described fields.
//
//   scripts.Add<BoxCollider, BoxSettings>("BoxCollider");
//   scripts.Add<InteractView>("InteractView");
class ScriptCatalog {
 public:
  // Puts a script on an object. What is wrong with its settings is told to the file.
  using Maker = std::function<void(Object& on, compose::Container& services, describe::ContentFile& file,
                                   const describe::Value& settings, std::string_view path)>;

  struct Entry {
    const describe::Type* Settings = nullptr;  // null when only the maker knows them
    Maker Make;
  };

  template <class T>
  void Add(std::string name) {
    using Settings = std::conditional_t<describe::Described<T>, T, NoSettings>;
    Add(std::move(name), &describe::TypeOf<Settings>,
        [](Object& on, compose::Container& services, describe::ContentFile& file,
           const describe::Value& settings, std::string_view path) {
          auto script = services.Build<T>();
          if constexpr (describe::Described<T>) {
            file.Read(describe::TypeOf<T>, script.get(), settings, path);
          } else {
            NoSettings none;
            file.Read(describe::TypeOf<NoSettings>, &none, settings, path);
          }
          on.Add<T>(std::move(script));
        });
  }
  template <class T, class Settings>
  void Add(std::string name) {
    Add(std::move(name), &describe::TypeOf<Settings>,
        [](Object& on, compose::Container& services, describe::ContentFile& file,
           const describe::Value& settings, std::string_view path) {
          Settings read;
          file.Read(describe::TypeOf<Settings>, &read, settings, path);
          on.Add<T>(services.Build<T>(std::move(read)));
        });
  }
  void Add(std::string name, const describe::Type* settings, Maker maker);

  const Entry* Find(std::string_view name) const;

 private:
  std::unordered_map<std::string, Entry> _scripts;
};

}  // namespace engine::scene
