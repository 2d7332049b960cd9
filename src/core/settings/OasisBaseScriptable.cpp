#include "core/settings/OasisBaseScriptable.h"

#include "engine/base/OrderedMap.h"

namespace core::settings {
namespace {

using engine::describe::ContentFile;

// What lies there, and at which points (x, z). It is a type of object or the name of a loot group.
using LootPoints = engine::OrderedMap<std::string, std::vector<engine::Vector2>>;
using LootGroups = engine::OrderedMap<std::string, std::vector<ecs::LootChanceVo>>;

struct OasisPlan {
  std::string Name;
  std::string Description;
  float NoiseCoeff = 0;
  LootPoints Loot;
};
DESCRIBE(OasisPlan, Name, Description, NoiseCoeff, Loot)

struct OasisPlans {
  settings::LootGroups LootGroups;
  std::vector<std::string> OasisSpawnQueue;
  OasisPlan TutorialOasis;
  std::vector<OasisPlan> Oasises;
};
DESCRIBE(OasisPlans, LootGroups, OasisSpawnQueue, TutorialOasis, Oasises)

std::vector<ecs::LootChanceVo> ChancesOf(const std::string& what, const LootGroups& groups) {
  if (const auto* group = groups.Find(what)) return *group;
  const auto type = engine::ParseEnum<ecs::ObjectType>(what);
  return type ? std::vector{ecs::LootChanceVo{*type, 1}} : std::vector<ecs::LootChanceVo>();
}

// Turns each point by an angle of its own, so that things do not lie in rows. The angle is the same in every
// game.
ecs::SpawnPointVo At(engine::Vector2 point, const std::vector<ecs::LootChanceVo>& chances) {
  return {{point.X, 0, point.Y}, engine::Quaternion::Euler(0, 37 * point.X + 53 * point.Y, 0), chances};
}

OasisVo Furnish(const OasisPlan& plan, const LootGroups& groups, const std::string& path, ContentFile& file) {
  OasisVo oasis{plan.Name, plan.Description, {}, plan.NoiseCoeff};
  for (const auto& [what, points] : plan.Loot) {
    const auto chances = ChancesOf(what, groups);
    if (chances.empty()) file.AddFault(path + ".Loot." + what, "neither an ObjectType nor a group with loot");
    for (const engine::Vector2 point : points) oasis.SpawnPoints.push_back(At(point, chances));
  }
  return oasis;
}

}  // namespace

void OasisBaseScriptable::Read(ContentFile& file) {
  const auto plans = file.Read<OasisPlans>();
  Data.OasisSpawnQueue = plans.OasisSpawnQueue;
  Data.TutorialOasis = Furnish(plans.TutorialOasis, plans.LootGroups, "TutorialOasis", file);
  for (const OasisPlan& plan : plans.Oasises)
    Data.Oasises.push_back(Furnish(plan, plans.LootGroups, "Oasises." + plan.Name, file));
}

const OasisVo& OasisBaseScriptable::GetOasisByName(const std::string& name) const {
  if (const OasisVo* oasis = FindFirst(Data.Oasises, &OasisVo::Name, name)) return *oasis;
  if (Data.TutorialOasis.Name == name) return Data.TutorialOasis;
  throw engine::ArgumentError("[OasisSpawnBaseScriptable] No oasis with index " + name);
}

}  // namespace core::settings
