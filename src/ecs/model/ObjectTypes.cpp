/*
 * Builds the table of object type names and numbers from the settings file, then checks it against
 * the constants in the code. Faults are gathered, so one failed start reports as many of them as
 * it can.
 */
#include "ecs/model/ObjectTypes.h"

#include "engine/base/Format.h"
#include "engine/describe/Content.h"

namespace ecs {

using engine::describe::Value;

ObjectTypes::ObjectTypes(const std::string& file) {
  engine::describe::Faults faults;
  engine::describe::ContentFile content(file, faults);
  _file = content.Read<Value::Map>();
  faults.ThrowIfAny();

  const Value* settings = _file.Find("ObjectSettings");
  const auto* objects = settings ? settings->As<Value::Map>() : nullptr;
  if (!objects) throw engine::Error(file + ": ObjectSettings are missing");
  for (const auto& [name, setting] : *objects) {
    const auto* members = setting.As<Value::Map>();
    const Value* number = members ? members->Find("Number") : nullptr;
    if (number && number->Whole())
      _entries.push_back({name, static_cast<int>(*number->Whole())});
    else
      content.AddFault("ObjectSettings." + name, "a Number is missing, which saved games use for it");
  }
  // Taken only after the last push_back, which may move the entries. ValueOf needs both pointers
  // for the check below.
  _info.Begin = _entries.data();
  _info.End = _entries.data() + _entries.size();

  for (const engine::EnumEntry& constant : ConstantsOf(ObjectType{}))
    if (_info.ValueOf(constant.Name) != constant.Value)
      content.AddFault("ObjectSettings",
                       engine::Format("{0} must be there with the Number {1}, as in ObjectType.h",
                                      constant.Name, constant.Value));
  faults.ThrowIfAny();
}

// The file is read at the first call and kept for the rest of the program. If the constructor
// throws, the next call tries again.
const engine::EnumInfo& EnumInfoOf(ObjectType) {
  static const ObjectTypes types("Settings/Game/ObjectsSettingBase.json");
  return types.Info();
}

}  // namespace ecs
