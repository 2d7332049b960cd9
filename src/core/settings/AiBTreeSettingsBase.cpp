/*
 * Turns the task trees of the settings file into BTreeTaskVo trees, one for each enemy type.
 * Entries are read from top to bottom: one named after an enemy type goes to Data, any other
 * becomes a part that later entries can use by name.
 */
#include "core/settings/AiBTreeSettingsBase.h"

#include "core/settings/FindFirst.h"

namespace core::settings {
namespace {

using engine::describe::ContentFile;
using engine::describe::Value;

class TreeReader {
 public:
  explicit TreeReader(ContentFile& file) : _file(file) {}

  BTreeTaskVo Read(const Value& task, const std::string& path) const {
    if (const auto* name = task.As<std::string>()) {
      // A known part is copied in whole. Any other name becomes a task without children, so a part
      // that is used above its own entry is not found and raises no fault.
      const BTreeTaskVo* part = Parts.Find(*name);
      return part ? *part : BTreeTaskVo{*name, {}};
    }
    const auto* parent = task.As<Value::Map>();
    const auto* children =
        parent && parent->size() == 1 ? parent->begin()->second.As<Value::List>() : nullptr;
    // The fault is noted and an empty task returned, so the rest of the file is still read.
    if (!children) {
      _file.AddFault(path, "a task expected: its name, or {\"its name\": [tasks]}");
      return {};
    }
    const std::string& name = parent->begin()->first;
    BTreeTaskVo whole{name, {}};
    for (std::size_t i = 0; i < children->size(); ++i)
      whole.ChildTasks.push_back(Read((*children)[i], path + "." + name + "[" + std::to_string(i) + "]"));
    return whole;
  }

  engine::OrderedMap<std::string, BTreeTaskVo> Parts;

 private:
  ContentFile& _file;
};

}  // namespace

void AiBTreeSettingsBase::Read(ContentFile& file) {
  TreeReader reader(file);
  for (const auto& [name, task] : file.Read<engine::OrderedMap<std::string, Value>>()) {
    BTreeTaskVo tree = reader.Read(task, name);
    if (const auto enemy = engine::ParseEnum<ecs::EEnemyType>(name))
      Data.push_back({*enemy, std::move(tree)});
    else
      reader.Parts.Add(name, std::move(tree));
  }
}

const BTreeTaskVo& AiBTreeSettingsBase::Get(ecs::EEnemyType enemyType) const {
  return GetFirst(Data, &AiBTreeVo::EnemyType, enemyType,
                  "[AiBTreeSettingsBase] No fsm settings for enemy type {0}")
      .Task;
}

}  // namespace core::settings
