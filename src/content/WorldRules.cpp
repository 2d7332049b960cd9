/*
 * Checks two things about the world: that fog hides the places where things appear and vanish, and
 * that a game starts on level ground with the view straight ahead. The first rule turns the spawn
 * zone and the ground's settings into distances and holds each map's sky against them. Ahead is
 * towards negative z, so new things come in at the zone's low edge and leave at its top.
 */
#include <cmath>

#include "content/Oases.h"
#include "content/Rules.h"
#include "core/settings/GameSettingsBase.h"
#include "core/settings/MapSettingsVo.h"
#include "core/settings/MapVo.h"
#include "core/settings/MapsBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "engine/physics/Collider.h"
#include "engine/render/Material.h"

namespace content {

using namespace core::settings;

namespace {

constexpr float NewFlyingBox = 125;  // metres ahead, where the next one appears

// A flat top at height 0, as far as the game puts things.
bool IsSand(const engine::physics::BoxColliderSettings& box, float height) {
  // Height, centre and half the thickness add up to the top: a box 1 thick at height -0.5 with its
  // centre at 0 has its top at 0. The tolerance takes up rounding, and 280 is twice the 140 m
  // named in the message below.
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
  // The distance to the far corner of one tile sideways and the zone's top, less the radius, since
  // the oasis's edge is nearer than its middle. A tile of 120 and a top of 50 give 130, and a
  // radius of 30 leaves 100.
  const float leavingOasis =
      std::hypot(static_cast<float>(ground.GroundTileSize), zone.Top()) - LargestOasisRadius;
  const std::tuple<const char*, float> edges[] = {
      {"an oasis that leaves", leavingOasis}, {"what is new", -zone.Y}, {"a new flying box", NewFlyingBox}};
  for (const MapVo& map : all.Get<MapsBase>().Data) {
    if (!Manifest::IsThere("Materials/" + map.Sky)) continue;
    const std::string file = "Materials/" + map.Sky + ".json";
    const auto material = all.Read<engine::render::Material>(file);
    // Without a sky there is no fog to compare, so the map is done once this is blamed.
    if (!material.Sky) {
      all.BlameFile(file, "", "{0} has it as its sky, so it needs one", map.Name);
      continue;
    }
    // Fog must close strictly nearer than each edge: for the flying box 125 is blamed and 124
    // passes.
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
  // One suitable collider is enough, be it a plane at height 0 or a large box.
  bool isFlat = false;
  for (const ScriptAt& plane : all.FindScripts("SandGround", "PlaneCollider"))
    isFlat |= plane.Position.Y == 0;
  for (const ScriptAt& box : all.FindScripts("SandGround", "BoxCollider"))
    isFlat |= IsSand(box.As<engine::physics::BoxColliderSettings>(), box.Position.Y);
  if (!isFlat)
    all.BlameFile("Templates/SandGround.json", "", "its collider must be flat, at height 0, within 140 m");
}

}  // namespace content
