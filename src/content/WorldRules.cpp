#include "content/Oases.h"
#include "content/Rules.h"
#include "content/Things.h"
#include "engine/physics/Collider.h"
#include "engine/render/Material.h"

namespace content {

using namespace core::settings;

namespace {

constexpr float NewFlyingBox = 125;  // metres ahead, where the next one appears

// A flat top at height 0, as far as the game puts things.
bool IsSand(const engine::physics::BoxColliderSettings& box, float height) {
  return std::abs(height + box.Center.Y + box.Size.Y / 2) < 0.001f && box.Size.X >= 280 && box.Size.Z >= 280;
}

}  // namespace

void NothingComesOrGoesInSight(Content& all) {
  const engine::Rect zone = all.Get<ObjectSpawnSettingsBase>().SpawnSettings().SpawnZone;
  const MapSettingsVo& ground = all.Get<GameSettingsBase>().MapSettings();
  if (zone.Top() <= ground.MoveEnd.Z)
    all.Blame<ObjectSpawnSettingsBase>("SpawnSettings.SpawnZone",
                                       "things leave at z = {0}, but the ground moves as far as {1}",
                                       zone.Top(), ground.MoveEnd.Z);
  const float leavingOasis =
      std::hypot(static_cast<float>(ground.GroundTileSize), zone.Top()) - LargestOasisRadius;
  const std::tuple<const char*, float> edges[] = {
      {"an oasis that leaves", leavingOasis}, {"what is new", -zone.Y}, {"a new flying box", NewFlyingBox}};
  for (const MapVo& map : all.Get<MapsBase>().Data) {
    if (!Manifest::IsThere("Materials", map.Sky)) continue;
    const std::string file = "Materials/" + map.Sky + ".json";
    const auto material = all.Read<engine::render::Material>(file);
    if (!material.Sky) {
      all.BlameFile(file, "", "{0} has it as its sky, so it needs one", map.Name);
      continue;
    }
    for (const auto& [what, distance] : edges)
      if (material.Sky->FogCloses >= distance)
        all.BlameFile(file, "Sky.FogCloses", "{0} is seen {1} m away, so the fog must close before", what,
                      distance);
  }
}

void TheGameBeginsOnFlatSand(Content& all) {
  if (all.Get<ObjectSpawnSettingsBase>().SpawnSettings().OasisObjects != 1)
    all.Blame<ObjectSpawnSettingsBase>("SpawnSettings.OasisObjects",
                                       "a game begins with one pair of oases, so it must be 1");
  for (const MapVo& map : all.Get<MapsBase>().Data)
    if (map.PlayerAngleY != 0)
      all.Blame<MapsBase>(map.Name + ".PlayerAngleY", "must be 0: the camera always begins by looking ahead");

  if (!all.FindTemplate("SandGround")) return;
  bool isFlat = false;
  for (const ScriptAt& plane : all.FindScripts("SandGround", "PlaneCollider"))
    isFlat |= plane.Position.Y == 0;
  for (const ScriptAt& box : all.FindScripts("SandGround", "BoxCollider"))
    isFlat |= IsSand(box.As<engine::physics::BoxColliderSettings>(), box.Position.Y);
  if (!isFlat)
    all.BlameFile("Templates/SandGround.json", "", "its collider must be flat, at height 0, within 140 m");
}

void NamesLeadSomewhere(Content& all) {
  const auto known = [&]<class Database>(const Database&, const std::string& path, const char* folder,
                                         const std::string& name) {
    if (!all.Files().Knows(folder, name))
      all.Blame<Database>(path, "{0}/{1} does not exist; what is still to come stands in Manifest.json",
                          folder, name);
  };
  // Entities that are no type of object find their template through this list.
  const auto& prefabs = all.Get<PrefabsBase>();
  const auto listed = [&]<class Database>(const Database&, const std::string& path, const std::string& name) {
    if (!std::ranges::count(prefabs.Data, name))
      all.Blame<Database>(path, "{0} does not stand in PrefabsBase.json", name);
  };
  for (const std::string& name : prefabs.Data) known(prefabs, "", "Templates", name);
  for (const char* name :
       {"Player", "Camera", "NavMeshBaker", "FurnitureContainer", "SandGround", "TileGround"})
    listed(prefabs, "", name);

  const auto& objects = all.Get<ObjectBase>();
  const auto& replacements = all.Get<LootReplacementBase>();
  for (const ObjectData& object : objects.Data)
    for (const std::string& name : object.Prefabs)
      known(objects, engine::Format("{0}", object.Type), "Templates", name);
  for (const ObjectData& object : replacements.Data)
    for (const std::string& name : object.Prefabs)
      known(replacements, engine::Format("{0}", object.Type), "Templates", name);

  const auto& spawns = all.Get<ObjectSpawnSettingsBase>();
  for (const auto* chances :
       {&spawns.GetEnvironmentChances(), &spawns.GetInterestPointChances(), &spawns.GetOasisesChances()})
    for (const EnvironmentObjectChanceVo& chance : *chances) listed(spawns, "", chance.PrefabName);
  const auto& oases = all.Get<OasisBaseScriptable>();
  listed(oases, "TutorialOasis", oases.Data.TutorialOasis.Name);
  for (const OasisVo& oasis : oases.Data.Oasises) listed(oases, "Oasises." + oasis.Name, oasis.Name);
  for (const char* name : {"OasisTutorial", "Oasis_fourth", "Oasis_module_1"})
    if (!FindOasis(all, name)) all.Blame<OasisBaseScriptable>("", "the game asks for {0} by name", name);

  const auto& materials = all.Get<MaterialsBase>();
  for (const std::string& name : materials.Data) known(materials, "", "Materials", name);
  for (const char* name : {"Backlight_White", "Backlight_Green"})
    if (!std::ranges::count(materials.Data, name))
      all.Blame<MaterialsBase>("", "the game asks for {0} by name", name);
  const auto& maps = all.Get<MapsBase>();
  if (!FindFirst(maps.Data, &MapVo::Name, "Default"))
    all.Blame<MapsBase>("", "the game asks for the map \"Default\"");
  for (const MapVo& map : maps.Data) {
    known(maps, map.Name + ".Scene", "Scenes", map.Scene);
    if (!std::ranges::count(materials.Data, map.Sky))
      all.Blame<MapsBase>(map.Name + ".Sky", "{0} does not stand in MaterialsBase.json", map.Sky);
  }
  const auto& constructions = all.Get<ConstructionsBase>();
  known(constructions, "PreviewSuccess", "Materials", constructions.PreviewSuccess());
  known(constructions, "PreviewFail", "Materials", constructions.PreviewFail());
  const auto& environment = all.Get<EnvironmentSettingsBase>();
  known(environment, "PreviewLootCollectedMaterial", "Materials",
        environment.GetPreviewLootCollectedMaterial());

  const auto& effects = all.Get<FxObjectBase>();
  for (const FxPrefab& effect : effects.Data)
    known(effects, engine::Format("{0}", effect.Type), "Effects", effect.Prefab);
  const auto& icons = all.Get<IconsDatabase>();
  for (const IconObject& icon : icons.Data.IconObjects)
    if (icon.ObjectType != ObjectType::None)
      known(icons, engine::Format("IconObjects.{0}", icon.ObjectType), "Models", icon.Sprite);
  for (const EnemyIconObject& icon : icons.Data.EnemyIconObjects)
    known(icons, engine::Format("EnemyIconObjects.{0}", icon.EnemyType), "Models", icon.Sprite);
}

}  // namespace content
