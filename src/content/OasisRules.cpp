/*
 * Checks the oases: their order in the queue, the room in their templates, their loot and their
 * enemies. The settings come from OasisBaseScriptable and OasisSpawnEnemyBase, while points and
 * radii are read from the template that bears the oasis's name. Rules that need a template pass
 * over a name that has none, so they do not rely on another rule having run before. FindOasis,
 * IsInQueue and IsModule answer questions about the same tables and report nothing.
 */
#include "content/Oases.h"
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/GameSettingsBase.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/OasisSpawnEnemyBase.h"
#include "ecs/model/LootChanceVo.h"
#include "ecs/model/SpawnPointVo.h"

namespace content {

using namespace core::settings;

namespace {

// The part of an OasisView's settings that OasesAreEnteredByLanding reads through As.
struct Area {
  float Radius = 0;
};
DESCRIBE(Area, Radius)

}  // namespace

// The result points into the table held by Content and is no copy. The tutorial's oasis is tried
// first, so it wins if one in the list has the same name.
const OasisVo* FindOasis(const Content& all, const std::string& name) {
  const OasisSettings& oases = all.Get<OasisBaseScriptable>().Data;
  if (oases.TutorialOasis.Name == name) return &oases.TutorialOasis;
  return FindFirst(oases.Oasises, &OasisVo::Name, name);
}

bool IsInQueue(const Content& all, const std::string& name) {
  return std::ranges::count(all.Get<OasisBaseScriptable>().Data.OasisSpawnQueue, name) > 0;
}

// A part of an oasis: those that come by themselves are all in the queue.
bool IsModule(const Content& all, const OasisVo& oasis) {
  // The tutorial's oasis is known by its address, so the argument must be the object in the table.
  // A copy of it would pass for a module whenever its name is not in the queue.
  return &oasis != &all.Get<OasisBaseScriptable>().Data.TutorialOasis && !IsInQueue(all, oasis.Name);
}

// The queue must be the beginning of the list: queue A, B fits a list A, B, C, but with B, A, C
// both A and B are reported. What follows in the list is not looked at.
void OasesComeInTurn(Content& all) {
  const OasisSettings& oases = all.Get<OasisBaseScriptable>().Data;
  const auto tell = [&](std::string_view what, const std::string& name = {}) {
    all.Blame<OasisBaseScriptable>("OasisSpawnQueue", what, name);
  };
  if (oases.OasisSpawnQueue.empty()) tell("no oasis would ever appear");
  for (std::size_t i = 0; i < oases.OasisSpawnQueue.size(); ++i) {
    const std::string& name = oases.OasisSpawnQueue[i];
    // find gives the first place of the name, so only the later ones are reported. In A, B, A the
    // third entry is found at 0 instead of 2.
    if (std::ranges::find(oases.OasisSpawnQueue, name) - oases.OasisSpawnQueue.begin() != static_cast<int>(i))
      tell("{0} stands here twice", name);
    // The size is asked first, since a queue longer than the list would otherwise read past its
    // end.
    if (i >= oases.Oasises.size() || oases.Oasises[i].Name != name)
      tell("the list Oasises must begin with these, in the same order; {0} is not in its place", name);
  }
}

void ModulesFindAPlace(Content& all) {
  const OasisSettings& oases = all.Get<OasisBaseScriptable>().Data;
  for (const std::string& name : oases.OasisSpawnQueue) {
    if (!all.FindTemplate(name)) continue;
    const std::string file = "Templates/" + name + ".json";
    bool left = false, right = false;
    for (const ScriptAt& point : all.FindScripts(name, "ModulePointView")) {
      // A point at exactly x = 0 counts for neither side.
      left |= point.Position.X < 0;
      right |= point.Position.X > 0;
      if (point.Position.Z > 0)
        all.BlameFile(file, "",
                      "a ModulePointView stands at z = {0}; above 0 the module would outlive its oasis",
                      point.Position.Z);
    }
    // The loop runs only when the queue has an entry, so front() exists here. Later oases may have
    // points on one side or none.
    if (name == oases.OasisSpawnQueue.front() && !(left && right))
      all.BlameFile(file, "", "the first oasis needs a ModulePointView on both sides");
  }
}

void OasesAreEnteredByLanding(Content& all) {
  for (const std::string& name : all.Get<OasisBaseScriptable>().Data.OasisSpawnQueue) {
    if (!all.FindTemplate(name)) continue;
    const auto views = all.FindScripts(name, "OasisView");
    // Only the first OasisView counts. Without one the radius is 0, which is below the lower bound
    // and is reported like a wrong number. The bounds themselves are not allowed either.
    const float metres = views.empty() ? 0 : views[0].As<Area>().Radius;
    if (metres <= SmallestOasisRadius || metres >= LargestOasisRadius)
      all.BlameFile("Templates/" + name + ".json", "",
                    "OasisView.Radius must be between {0} and {1}, found {2}", SmallestOasisRadius,
                    LargestOasisRadius, metres);
  }
}

void TheBalloonsWayIsFree(Content& all) {
  const OasisSettings& oases = all.Get<OasisBaseScriptable>().Data;
  const float toTheSide = static_cast<float>(all.Get<GameSettingsBase>().MapSettings().GroundTileSize);
  // The caller says how distance is measured and how much is enough, as the tutorial's oasis and
  // the others lie differently to the balloon.
  const auto check = [&](const OasisVo& oasis, const std::string& path, auto distance, float least) {
    for (const ecs::SpawnPointVo& point : oasis.SpawnPoints) {
      const float metres = distance(point.Position);
      if (metres < least)
        all.Blame<OasisBaseScriptable>(path,
                                       "what lies at [{0}, {1}] is {2} m from the balloon; it needs {3}",
                                       point.Position.X, point.Position.Z, metres, least);
      // A point without any chances ends with 0 as well and is reported too.
      float weights = 0;
      for (const ecs::LootChanceVo& chance : point.LootChances) weights += chance.Weight;
      if (weights <= 0)
        all.Blame<OasisBaseScriptable>(path, "nothing can come to [{0}, {1}]: its weights add up to 0",
                                       point.Position.X, point.Position.Z);
    }
  };
  // Here the balloon stands at the origin, so the distance is measured all round and not only
  // sideways.
  check(
      oases.TutorialOasis, "TutorialOasis", [](engine::Vector3 at) { return std::hypot(at.X, at.Z); }, 7);
  // An oasis stands one tile to the side of the balloon's way, on either side.
  for (const OasisVo& oasis : oases.Oasises)
    check(
        oasis, "Oasises." + oasis.Name, [&](engine::Vector3 at) { return toTheSide - std::abs(at.X); }, 5.5f);
}

void TheTutorialFindsWhatItNeeds(Content& all) {
  const OasisVo& oasis = all.Get<OasisBaseScriptable>().Data.TutorialOasis;
  const std::pair<ObjectType, int> needs[] = {{ObjectType::Plank, 1},        {ObjectType::Ore, 1},
                                              {ObjectType::Axe, 1},          {ObjectType::Rifle, 1},
                                              {ObjectType::Tree, 1},         {ObjectType::StoneBoulder, 1},
                                              {ObjectType::DropContainer, 2}};
  for (const auto& [type, count] : needs)
    if (CountCertain(oasis, type) < count)
      all.Blame<OasisBaseScriptable>("TutorialOasis.Loot",
                                     "the tutorial needs {1}, {0} x, each as the only loot of its point",
                                     count, type);
  // Height is left out: [60, 60] is about 84.9 m away and is reported, while exactly 80 m passes.
  for (const ecs::SpawnPointVo& point : oasis.SpawnPoints)
    if (std::hypot(point.Position.X, point.Position.Z) > 80)
      all.Blame<OasisBaseScriptable>("TutorialOasis.Loot", "[{0}, {1}] is more than 80 m away",
                                     point.Position.X, point.Position.Z);
}

// An unknown oasis does not end the checks of its entry; the numbers are still compared. Counts of
// 2 at the start, 4 at once and 10 in all pass, and so do equal ones, but 5, 4 and 10 do not.
void OasesReleaseTheirEnemies(Content& all) {
  for (const OasisSpawnEnemyVo& spawn : all.Get<OasisSpawnEnemyBase>().Data) {
    const auto tell = [&](std::string_view what) { all.Blame<OasisSpawnEnemyBase>(spawn.OasisName, what); };
    if (!FindOasis(all, spawn.OasisName)) tell("there is no such oasis");
    if (spawn.StartEnemyCount > spawn.MaxSpawnedEnemy || spawn.MaxSpawnedEnemy > spawn.EnemyCount)
      tell("StartEnemyCount must not be above MaxSpawnedEnemy, nor that above EnemyCount");
    if (spawn.MinSpawnDelay <= 0 || spawn.MaxSpawnDelay < spawn.MinSpawnDelay)
      tell("MinSpawnDelay must be above 0, and MaxSpawnDelay not below it");
    // The points can only be sought in a template. One of each kind is enough, whatever the number
    // of enemies.
    if (!all.FindTemplate(spawn.OasisName)) continue;
    for (const char* point : {"EnemySpawnPointView", "WayPointView"})
      if (all.FindScripts(spawn.OasisName, point).empty())
        all.BlameFile("Templates/" + spawn.OasisName + ".json", "", "enemies live here, but there is no {0}",
                      point);
  }
}

}  // namespace content
