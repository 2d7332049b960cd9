#pragma once

#include <map>
#include <optional>

#include "content/Manifest.h"
#include "core/settings/DatabaseFile.h"
#include "core/settings/Databases.h"
#include "core/settings/ObjectSettingVo.h"
#include "engine/base/Format.h"
#include "engine/describe/Json.h"
#include "engine/scene/Template.h"

namespace content {

// A script somewhere in a template.
struct ScriptAt {
  engine::Vector3 Position;  // of its object, as seen from the template's own
  engine::describe::Value Settings;

  // Only the members that a rule reads. The rest is checked with the template itself.
  template <class T>
  T As() const try {
    return engine::describe::FromValue<T>(Settings);
  } catch (const engine::describe::JsonError&) {
    return {};
  }
};

// All that the rules look at, and the place where they tell what is wrong.
class Content {
 public:
  Content(const core::settings::Databases& settings, engine::describe::Faults& faults)
      : _settings(settings), _faults(faults), _manifest(faults) {}

  template <class Database>
  const Database& Get() const {
    return _settings.Get<Database>();
  }
  // Empty settings when the type has none, which another rule reports.
  const core::settings::ObjectSettingVo& Setting(ecs::ObjectType type) const;

  // The path leads to the place in the database's file: "ObjectSettings.Plank".
  template <class Database, class... Arguments>
  void Blame(const std::string& path, std::string_view what, const Arguments&... arguments) {
    BlameFile(core::settings::FileOf<Database>(), path, what, arguments...);
  }
  template <class... Arguments>
  void BlameFile(const std::string& file, const std::string& path, std::string_view what,
                 const Arguments&... arguments) {
    engine::describe::ContentFile(file, _faults).AddFault(path, engine::Format(what, arguments...));
  }

  // Faults of the file are reported too.
  template <class T>
  T Read(const std::string& file) {
    return engine::describe::ReadContent<T>(file, _faults);
  }
  const content::Manifest& Files() const { return _manifest; }
  engine::describe::Faults& Faults() { return _faults; }
  // Null when there is no such file.
  const engine::scene::Template* FindTemplate(const std::string& name);
  // Scripts of that name, however deep they stand and from whichever template they come.
  std::vector<ScriptAt> FindScripts(const std::string& templateName, const std::string& script);

 private:
  const core::settings::Databases& _settings;
  engine::describe::Faults& _faults;
  content::Manifest _manifest;
  std::map<std::string, std::optional<engine::scene::Template>> _templates;
};

}  // namespace content
