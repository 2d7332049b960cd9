/*
 * Answers the rules' questions about objects and templates. A search for a script walks a
 * template's tree, goes into the templates it uses, and adds up turns and offsets on the way, so
 * each find has its position relative to the root. Templates are read when first asked for and
 * then kept.
 */
#include "content/Content.h"

#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectsSettingBase.h"
#include "engine/base/Quaternion.h"

namespace content {
namespace {

using engine::Quaternion;
using engine::Vector3;
using engine::scene::Template;

struct Search {
  Content& All;
  const std::string& Root;
  const std::string& Script;
  std::vector<ScriptAt> Found;

  void Look(const Template& form, Vector3 position, Quaternion rotation, int depth = 0) {
    // Stops a template that uses itself, directly or through others, before the recursion exhausts
    // the stack.
    if (depth > 50) throw engine::Error("Templates/" + Root + ".json: in the end it uses itself");
    // The offset is turned by the parent's rotation, so this must come before the rotation takes
    // in the form's own turn.
    position = position + rotation * form.At;
    rotation = rotation * Quaternion::Euler(form.Turn);
    if (!form.Use.empty())
      if (const Template* used = All.FindTemplate(form.Use)) Look(*used, position, rotation, depth + 1);
    if (const auto* settings = form.Scripts.Find(Script)) {
      // A script that occurs several times is a list here, and each entry becomes a find of its
      // own at the same position.
      if (const auto* several = settings->As<engine::describe::Value::List>())
        for (const auto& one : *several) Found.push_back({position, one});
      else
        Found.push_back({position, *settings});
    }
    for (const auto& [name, child] : form.Children) Look(child, position, rotation, depth + 1);
  }
};

}  // namespace

const core::settings::ObjectSettingVo& Content::Setting(ecs::ObjectType type) const {
  // Static, so that the reference returned for an unknown type stays valid; callers then see
  // default values.
  static const core::settings::ObjectSettingVo none;
  const auto* found = FindFirst(Get<core::settings::ObjectsSettingBase>().Data.ObjectSettings,
                                &core::settings::ObjectSettingVo::Type, type);
  return found ? *found : none;
}

const Template* Content::FindTemplate(const std::string& name) {
  // A missing template leaves an empty entry, so later calls return null without looking for the
  // file again.
  const auto [entry, isNew] = _templates.try_emplace(name);
  if (isNew && Manifest::IsThere("Templates/" + name))
    entry->second = Read<Template>("Templates/" + name + ".json");
  return entry->second ? &*entry->second : nullptr;
}

std::vector<ScriptAt> Content::FindScripts(const std::string& templateName, const std::string& script) {
  Search search{*this, templateName, script, {}};
  if (const Template* form = FindTemplate(templateName)) search.Look(*form, {}, {});
  return search.Found;
}

}  // namespace content
