#pragma once

#include <memory>
#include <optional>

#include "core/settings/DatabaseFile.h"
#include "core/settings/Patch.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/describe/Json.h"

namespace core::settings {

// A server that can change settings while the game is out with its players. An analytics client may be one.
class IRemoteConfig {
 public:
  virtual ~IRemoteConfig() = default;
  virtual std::optional<std::string> GetJson(std::string_view key) const = 0;  // nothing when it sets none
};

// Reads settings from a server. Invalid ones are logged and count as not set. A model or a database may have
// a function Check, which throws an Error when its values are invalid.
class RemoteSettingsService {
 public:
  explicit RemoteSettingsService(std::vector<IRemoteConfig*> servers) : _servers(std::move(servers)) {}

  template <class Model>
  std::optional<Model> GetModel(std::string_view key) const {
    return Read<Model>(key, [](const std::string& json) {
      auto model = engine::describe::FromJson<Model>(json);
      if constexpr (requires { model.Check(); }) model.Check();
      return std::optional(std::move(model));
    });
  }
  template <class Model, class Key>
    requires std::is_enum_v<Key>
  std::optional<Model> GetModel(Key key) const {
    return GetModel<Model>(engine::NameOf(key));
  }
  // Applies the server's patch to a database in use, if there is one. It has the form of the database's own
  // file. Whole lists and values that it leaves out stay as they are. An invalid patch changes nothing.
  template <class Database>
  void ApplyPatch(Database& database) const {
    const std::string_view key = engine::NameOf(database.GetRemoteConfigParameter());
    Read<Database>(key, [key, &database](const std::string& json) {
      auto patch = ReadPatch<Database>(key, Completed(json, database));
      database.ApplyPatch(*patch);
      return patch;
    });
  }

 private:
  // Adds to the patch what it leaves out. One with a form of its own, such as the oases', must be whole.
  template <class Database>
  static std::string Completed(const std::string& patch, Database& database) {
    if constexpr (requires(engine::describe::ContentFile& file) { database.Read(file); })
      return patch;
    else
      return AddMissing(patch, engine::describe::ToJson(database.Data));
  }
  static std::string AddMissing(const std::string& patch, const std::string& other);
  template <class Database>
  static std::unique_ptr<Database> ReadPatch(std::string_view key, const std::string& json) {
    engine::describe::Faults faults;
    engine::describe::ContentFile content(std::string(key), json, faults);
    auto patch = std::make_unique<Database>();
    ReadDatabase(*patch, content);
    faults.ThrowIfAny();
    if constexpr (requires { patch->Check(); }) patch->Check();
    return patch;
  }
  template <class T, class Reader>
  std::invoke_result_t<Reader, std::string> Read(std::string_view key, Reader read) const {
    const std::string_view type = engine::compose::TypeInfoOf<T>.Name;
    for (const IRemoteConfig* server : _servers)
      if (const std::optional<std::string> json = server->GetJson(key)) try {
          auto value = read(*json);
          engine::LogInfo("model: \n" + *json);
          return value;
        } catch (const engine::Error& error) {
          engine::LogError(
              engine::Format("[RemoteSettingsService] key + {0} has wrong value, cannot convert to {1}\n{2}",
                             key, type, error.what()));
          engine::LogInfo("model: \n");
        }
    return {};
  }

  const std::vector<IRemoteConfig*> _servers;
};

}  // namespace core::settings
