/*
 * Checks the records of things that are carried, worn, burnt or consumed, and whether the
 * databases that speak of the same ObjectType agree. Rules go through AllTypes or a list of
 * settings and look up the partner record with FindFirst, which gives the first match or null.
 * TypesStandOnce matters to the others for that reason: a second record of a type would go unread.
 * Some rules also look into templates with FindScripts, and then blame the template's file instead
 * of a database's.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/AiSettingsBase.h"
#include "core/settings/AiSettingsVo.h"
#include "core/settings/BalloonSettingBase.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ConstructionSettingVo.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/ConsumableObjectVo.h"
#include "core/settings/EquipmentSlots.h"
#include "core/settings/IItemsInHandSettings.h"
#include "core/settings/IObjectBase.h"
#include "core/settings/IconsDatabase.h"
#include "core/settings/ItemsInHandSettings.h"
#include "core/settings/LootReplacementBase.h"
#include "core/settings/ObjectBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/StationSettingVo.h"
#include "core/settings/WeaponBase.h"
#include "core/settings/WeaponVo.h"

namespace content {

using namespace core::settings;
using ecs::EEquipmentType;

namespace {

// The records of a database that are found by a type of object.
template <class Database, class Record>
void EachOnce(Content& all, const std::vector<Record>& records, ObjectType Record::*key,
              const std::string& path) {
  // Compares addresses: a record is the first of its type when FindFirst comes back with that very
  // record. Of two Planks the second is told and the first is not.
  for (const Record& record : records)
    if (FindFirst(records, key, record.*key) != &record)
      all.Blame<Database>(path, "{0} stands here twice, and only the first one counts", record.*key);
}

}  // namespace

void TypesStandOnce(Content& all) {
  int next = 0;
  // The types must be numbered 0, 1, 2 and so on without a gap. The condition has already moved
  // next on, so the text uses next - 1: a third type numbered 5 hears that it needs 2.
  for (const ObjectType type : AllTypes())
    if (static_cast<int>(type) != next++)
      all.Blame<ObjectsSettingBase>("", "{0} has the number {1}; saved games need {2}", type,
                                    static_cast<int>(type), next - 1);
  const auto& objects = all.Get<ObjectsSettingBase>().Data;
  EachOnce<ObjectsSettingBase>(all, objects.ObjectSettings, &ObjectSettingVo::Type, "ObjectSettings");
  EachOnce<ObjectsSettingBase>(all, objects.ConsumableSettings, &ConsumableObjectVo::Type,
                               "ConsumableSettings");
  EachOnce<ObjectsSettingBase>(all, objects.StationSettings, &StationSettingVo::Type, "StationSettings");
  // The records are the whole Data here, so there is no section for the path to name.
  EachOnce<ObjectBase>(all, all.Get<ObjectBase>().Data, &ObjectData::Type, "");
  EachOnce<LootReplacementBase>(all, all.Get<LootReplacementBase>().Data, &ObjectData::Type, "");
  EachOnce<IconsDatabase>(all, all.Get<IconsDatabase>().Data.IconObjects, &IconObject::ObjectType,
                          "IconObjects");
  EachOnce<ConstructionsBase>(all, all.Get<ConstructionsBase>().Data.Constructions,
                              &ConstructionSettingVo::Type, "Constructions");
  EachOnce<WeaponBase>(all, all.Get<WeaponBase>().Data, &WeaponVo::Type, "");
  EachOnce<ItemsInHandSettings>(all, all.Get<ItemsInHandSettings>().Data, &ItemInHandSetting::ItemType, "");
  EachOnce<ChestsBase>(all, all.Get<ChestsBase>().Data, &ChestVo::Type, "");
}

void TypesAreComplete(Content& all) {
  const auto& settings = all.Get<ObjectsSettingBase>().Data.ObjectSettings;
  for (const ObjectType type : AllTypes()) {
    const ObjectSettingVo* object = FindFirst(settings, &ObjectSettingVo::Type, type);
    // None is let off the Title and the Description, but not the record, the picture and the
    // template.
    if (!object)
      all.Blame<ObjectsSettingBase>("ObjectSettings", "{0} has no settings", type);
    else if (type != ObjectType::None && (object->Title.empty() || object->Description.empty()))
      all.Blame<ObjectsSettingBase>(engine::Format("ObjectSettings.{0}", type),
                                    "the player needs a Title and a Description");
    if (all.Get<IconsDatabase>().GetIconObject(type).empty())
      all.Blame<IconsDatabase>("IconObjects", "{0} has no picture", type);
    const ObjectData* data = FindFirst(all.Get<ObjectBase>().Data, &ObjectData::Type, type);
    if (!data || data->Prefabs.empty()) all.Blame<ObjectBase>("", "{0} has no template", type);
  }
}

void TypesLookDifferent(Content& all) {
  // Maps a look, which is a text of models or the name of a sprite, to the first type that had it.
  // The three sources below share it, so a loot template is also held against the templates of
  // other types.
  std::map<std::string, ObjectType> known;
  const auto compare = [&](ObjectType type, const std::string& look, const std::string& file) {
    // emplace leaves an existing entry as it is and hands it back, so first is the earlier owner,
    // or this type itself if the look is new. One type may use the same look many times.
    const ObjectType first = known.emplace(look, type).first->second;
    if (first != type) all.BlameFile(file, "", "{0} and {1} look the same", first, type);
  };
  const auto compareShapes = [&](const std::vector<ObjectData>& objects) {
    for (const ObjectData& object : objects)
      for (const std::string& name : object.Prefabs) {
        // Strings together the settings of the ModelView scripts in the order they are found.
        // Position is left out, so the same models in other places still count as the same look.
        std::string shapes;
        for (const ScriptAt& shape : all.FindScripts(name, "ModelView"))
          shapes += engine::describe::ToJson(shape.Settings);
        // Templates without a ModelView would all share the empty text and be told as alike.
        if (!shapes.empty()) compare(object.Type, shapes, "Templates/" + name + ".json");
      }
  };
  compareShapes(all.Get<ObjectBase>().Data);
  compareShapes(all.Get<LootReplacementBase>().Data);
  for (const IconObject& icon : all.Get<IconsDatabase>().Data.IconObjects)
    compare(icon.ObjectType, icon.Sprite, core::settings::FileOf<IconsDatabase>());
}

void SlotsAndStacksFit(Content& all) {
  for (const ObjectSettingVo& object : all.Get<ObjectsSettingBase>().Data.ObjectSettings) {
    const std::string path = engine::Format("ObjectSettings.{0}", object.Type);
    if (object.EquipmentType != EEquipmentType::None && !all.Get<EquipmentSlots>().Has(object.EquipmentType))
      all.Blame<ObjectsSettingBase>(path, "the player has no slot for {0}", object.EquipmentType);
    // These do not stack. Their limit is exactly 1, and that of the rest at least 1: a Tool with 5
    // is a fault, and so is an Item with 0.
    const bool isSingle = object.ObjectGroup == ObjectGroupType::Tool ||
                          object.ObjectGroup == ObjectGroupType::Station ||
                          object.EquipmentType == EEquipmentType::Weapon;
    if (object.MaxItemCountInSlot < 1 || (isSingle && object.MaxItemCountInSlot > 1))
      all.Blame<ObjectsSettingBase>(path, "MaxItemCountInSlot must be {0}, found {1}",
                                    isSingle ? "1" : "at least 1", object.MaxItemCountInSlot);
  }
}

void StacksHoldEnough(Content& all) {
  // The least that a slot must hold: 3 for Rope is a fault, 4 or more passes.
  const std::pair<ObjectType, int> needs[] = {{ObjectType::Plank, 10},
                                              {ObjectType::Ore, 10},
                                              {ObjectType::Nail, 2},
                                              {ObjectType::Rope, 4},
                                              {ObjectType::BottleOfWater, 2}};
  for (const auto& [type, count] : needs)
    if (all.Setting(type).MaxItemCountInSlot < count)
      all.Blame<ObjectsSettingBase>(engine::Format("ObjectSettings.{0}", type),
                                    "at least {0} must fit into one slot (MaxItemCountInSlot)", count);
}

void HandsHoldWhatTheyCan(Content& all) {
  // Worked out once, since it does not depend on the type in the loop.
  const std::vector<ObjectType> loose = LooseTypes(all);
  for (const ObjectType type : AllTypes()) {
    const ObjectSettingVo& object = all.Setting(type);
    // This answer decides the rest: a held thing must stand in both ItemsInHandSettings and
    // LootReplacementBase, and another thing in neither.
    const bool isHeld =
        object.ObjectGroup == ObjectGroupType::Tool || object.EquipmentType == EEquipmentType::Weapon;
    const char* must = isHeld ? "{0} is held in the hand, so it must stand here"
                              : "{0} is neither a tool nor a worn weapon, so it cannot stand here";
    // Differing is a fault either way, a tool that is missing or a Plank that is listed, and must
    // already holds the fitting text.
    if (isHeld !=
        (FindFirst(all.Get<ItemsInHandSettings>().Data, &ItemInHandSetting::ItemType, type) != nullptr))
      all.Blame<ItemsInHandSettings>("", must, type);
    if (isHeld != all.Get<LootReplacementBase>().Contains(type))
      all.Blame<LootReplacementBase>("", must, type);

    const ObjectData* data = FindFirst(all.Get<ObjectBase>().Data, &ObjectData::Type, type);
    // Without a template there is nothing to look into, and TypesAreComplete tells of missing
    // Prefabs. Just the first of them is looked at.
    if (!data || data->Prefabs.empty() || !all.FindTemplate(data->Prefabs[0])) continue;
    const bool isAimedAt = !all.FindScripts(data->Prefabs[0], "InteractableView").empty();
    const std::string file = "Templates/" + data->Prefabs[0] + ".json";
    if (isHeld && isAimedAt)
      all.BlameFile(file, "",
                    "this is what the hand holds; the InteractableView belongs to its loot template");
    // What is neither held nor loose may have an InteractableView or do without.
    if (!isHeld && !isAimedAt && std::ranges::count(loose, type))
      all.BlameFile(file, "", "{0} lies about, so its template needs an InteractableView", type);
  }
}

void ConsumablesAndWeaponsAreWhatTheySay(Content& all) {
  const auto& consumables = all.Get<ObjectsSettingBase>().Data.ConsumableSettings;
  for (const ObjectSettingVo& object : all.Get<ObjectsSettingBase>().Data.ObjectSettings)
    if (object.ObjectGroup == ObjectGroupType::Consumable &&
        !FindFirst(consumables, &ConsumableObjectVo::Type, object.Type))
      all.Blame<ObjectsSettingBase>("ConsumableSettings", "{0} can be consumed, but does nothing",
                                    object.Type);
  // A weapon needs somebody to use it: the player, through its EquipmentType, or an enemy that
  // names it as its WeaponType.
  for (const WeaponVo& weapon : all.Get<WeaponBase>().Data)
    if (all.Setting(weapon.Type).EquipmentType != EEquipmentType::Weapon &&
        !FindFirst(all.Get<AiSettingsBase>().Data, &AiSettingsVo::WeaponType, weapon.Type))
      all.Blame<WeaponBase>(
          engine::Format("{0}", weapon.Type),
          "it can't be used to fight: its EquipmentType is not Weapon, and no enemy has it");
}

void PlanksAreThePoorestFuel(Content& all) {
  const float plank = all.Setting(ObjectType::Plank).FuelPerOne;
  // Ends the rule here, as plank is the measure for the other fuels and the divisor below.
  if (plank < 1)
    return all.Blame<ObjectsSettingBase>("ObjectSettings.Plank", "FuelPerOne must be at least 1");
  for (const ObjectSettingVo& object : all.Get<ObjectsSettingBase>().Data.ObjectSettings) {
    // A thing with 0 does not burn at all, so it is no poor fuel.
    if (object.FuelPerOne <= 0) continue;
    const std::string path = engine::Format("ObjectSettings.{0}", object.Type);
    if (object.ObjectGroup != ObjectGroupType::Item)
      all.Blame<ObjectsSettingBase>(path, "only what is an Item can burn (FuelPerOne)");
    if (object.FuelPerOne < plank)
      all.Blame<ObjectsSettingBase>(path, "burns worse than planks, the fuel that the game begins with");
  }
  // With FirstFuel at 40 and a plank at 8 this is 5 and passes; at 16 it is 2.5, which is 0.5 away
  // from a whole number. The margin of 0.001 forgives the rounding of floats.
  const float planks = FirstFuel(all) / plank;
  if (std::abs(planks - std::round(planks)) > 0.001f)
    all.Blame<BalloonSettingBase>("MaxFuelCapacity",
                                  "the first flight burns 4% of it, which must be a whole number of planks");
}

}  // namespace content
