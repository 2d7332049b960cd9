/*
 * Walks the settings tables and the templates and reports names that lead nowhere. A name is held
 * either against the files, through Files().Knows, or against a list in another table, such as
 * PrefabsBase or MaterialsBase. Findings go to the shared Content by Blame and BlameFile, and the
 * walk goes on after each, so one run can report many of them. The tables come first; then
 * FollowNames descends through each template that can be found.
 */
#include "content/Oases.h"
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/EnvironmentSettingsBase.h"
#include "core/settings/FxObjectBase.h"
#include "core/settings/IFxObjectBase.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/IObjectBase.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "core/settings/IconsDatabase.h"
#include "core/settings/LootReplacementBase.h"
#include "core/settings/MapVo.h"
#include "core/settings/MapsBase.h"
#include "core/settings/MaterialsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/PrefabsBase.h"

namespace content {

using namespace core::settings;
using engine::scene::Template;

namespace {

// Both tables and templates use this text. {0} is the name as it was looked up, folder included;
// for a template that is "Templates/" and the name, without the ".json" that BlameFile gets.
constexpr std::string_view NotThere = "{0} does not exist; what is still to come stands in Manifest.json";

// Which scripts of templates name a file, by which member, and where that file is.
struct Reference {
  // The three are a key in Scripts, a key in the settings of that script, and a prefix put
  // directly before the value, hence the slash at its end.
  const char* Script;
  const char* Member;
  const char* Folder;
};
// A member that names a file is checked only if it has a row here. A ModelView whose Model is
// "Crate" is looked up as "Models/Crate".
constexpr Reference References[] = {{"ModelView", "Model", "Models/"},
                                    {"Animator", "Motion", "Animations/"},
                                    {"ParticleView", "Effect", "Effects/"},
                                    {"SoundView", "Clip", "Sound/Fx/"}};

// Calls itself for the children while file stays that of the outermost template. The path grows by
// "Children.", the name and a dot, so a fault in the child "Lid" is told at
// "Children.Lid.Scripts.ModelView.Model".
void FollowNames(Content& all, const std::string& file, const Template& form, const std::string& path) {
  const auto check = [&](const std::string& name, const std::string& at) {
    if (!all.Files().Knows(name)) all.BlameFile(file, path + at, NotThere, name);
  };
  if (!form.Use.empty()) check("Templates/" + form.Use, "Use");
  for (const Reference& reference : References) {
    // Each step may give null and the next one allows for it: no such script, settings that are no
    // map, no such member, or a value that is no string. All of these are passed over without a
    // word, as is an empty name.
    const auto* script = form.Scripts.Find(reference.Script);
    const auto* settings = script ? script->As<engine::describe::Value::Map>() : nullptr;
    const auto* value = settings ? settings->Find(reference.Member) : nullptr;
    const auto* name = value ? value->As<std::string>() : nullptr;
    if (name && !name->empty())
      check(reference.Folder + *name, std::string("Scripts.") + reference.Script + "." + reference.Member);
  }
  for (const auto& [name, child] : form.Children)
    FollowNames(all, file, child, path + "Children." + name + ".");
}

}  // namespace

void NamesLeadSomewhere(Content& all) {
  // The unnamed first parameter only lets the compiler deduce Database, so that Blame is filed
  // under the table the name came from.
  const auto known = [&]<class Database>(const Database&, const std::string& path, const std::string& name) {
    if (!all.Files().Knows(name)) all.Blame<Database>(path, NotThere, name);
  };
  // Entities that are no type of object find their template through this list.
  const auto& prefabs = all.Get<PrefabsBase>();
  // Asks the list and not the disk. The files behind the list are checked once, in the loop below,
  // so a listed name without a file is reported there and not again for each user.
  const auto listed = [&]<class Database>(const Database&, const std::string& path, const std::string& name) {
    if (!std::ranges::count(prefabs.Data, name))
      all.Blame<Database>(path, "{0} does not stand in PrefabsBase.json", name);
  };
  for (const std::string& name : prefabs.Data) known(prefabs, "", "Templates/" + name);
  for (const char* name :
       {"Player", "Camera", "NavMeshBaker", "FurnitureContainer", "SandGround", "TileGround"})
    listed(prefabs, "", name);

  const auto& objects = all.Get<ObjectBase>();
  const auto& replacements = all.Get<LootReplacementBase>();
  for (const ObjectData& object : objects.Data)
    for (const std::string& name : object.Prefabs)
      known(objects, engine::Format("{0}", object.Type), "Templates/" + name);
  for (const ObjectData& object : replacements.Data)
    for (const std::string& name : object.Prefabs)
      known(replacements, engine::Format("{0}", object.Type), "Templates/" + name);

  const auto& spawns = all.Get<ObjectSpawnSettingsBase>();
  // The list holds pointers, so the three tables are walked in one loop without being copied.
  for (const auto* chances :
       {&spawns.GetEnvironmentChances(), &spawns.GetInterestPointChances(), &spawns.GetOasisesChances()})
    for (const EnvironmentObjectChanceVo& chance : *chances) listed(spawns, "", chance.PrefabName);
  const auto& oases = all.Get<OasisBaseScriptable>();
  listed(oases, "TutorialOasis", oases.Data.TutorialOasis.Name);
  for (const OasisVo& oasis : oases.Data.Oasises) listed(oases, "Oasises." + oasis.Name, oasis.Name);
  // FindOasis also looks at the tutorial's oasis, which does not stand in Oasises.
  for (const char* name : {"OasisTutorial", "Oasis_fourth", "Oasis_module_1"})
    if (!FindOasis(all, name)) all.Blame<OasisBaseScriptable>("", "the game asks for {0} by name", name);

  const auto& materials = all.Get<MaterialsBase>();
  for (const std::string& name : materials.Data) known(materials, "", "Materials/" + name);
  for (const char* name : {"Backlight_White", "Backlight_Green"})
    if (!std::ranges::count(materials.Data, name))
      all.Blame<MaterialsBase>("", "the game asks for {0} by name", name);
  const auto& maps = all.Get<MapsBase>();
  if (!FindFirst(maps.Data, &MapVo::Name, "Default"))
    all.Blame<MapsBase>("", "the game asks for the map \"Default\"");
  for (const MapVo& map : maps.Data) {
    known(maps, map.Name + ".Scene", "Scenes/" + map.Scene);
    // The sky is sought in the list of materials, whose files were checked above. The scene has no
    // such list and is sought among the files.
    if (!std::ranges::count(materials.Data, map.Sky))
      all.Blame<MapsBase>(map.Name + ".Sky", "{0} does not stand in MaterialsBase.json", map.Sky);
  }
  const auto& constructions = all.Get<ConstructionsBase>();
  known(constructions, "PreviewSuccess", "Materials/" + constructions.PreviewSuccess());
  known(constructions, "PreviewFail", "Materials/" + constructions.PreviewFail());
  const auto& environment = all.Get<EnvironmentSettingsBase>();
  known(environment, "PreviewLootCollectedMaterial",
        "Materials/" + environment.GetPreviewLootCollectedMaterial());

  const auto& effects = all.Get<FxObjectBase>();
  for (const FxPrefab& effect : effects.Data)
    known(effects, engine::Format("{0}", effect.Type), "Effects/" + effect.Prefab);
  const auto& icons = all.Get<IconsDatabase>();
  // An entry for None may have any Sprite. Enemy icons, further down, have no such exception.
  for (const IconObject& icon : icons.Data.IconObjects)
    if (icon.ObjectType != ObjectType::None)
      known(icons, engine::Format("IconObjects.{0}", icon.ObjectType), "Models/" + icon.Sprite);
  for (const EnemyIconObject& icon : icons.Data.EnemyIconObjects)
    known(icons, engine::Format("EnemyIconObjects.{0}", icon.EnemyType), "Models/" + icon.Sprite);

  // Goes by the files in the folder and not by PrefabsBase, so a template that no table lists is
  // followed too.
  for (const std::string& name : Manifest::FilesIn("Templates"))
    if (const Template* form = all.FindTemplate(name))
      FollowNames(all, "Templates/" + name + ".json", *form, "");
}

}  // namespace content
