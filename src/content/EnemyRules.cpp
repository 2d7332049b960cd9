/*
 * Checks the settings that fights and growth depend on: the player's levels, noises and speed, and
 * the enemies' records, behaviour trees, attack motions and health. AllEnemies drives the rules
 * that ask for something of each enemy, while TreeCheck walks the trees with the task names listed
 * in Parents and Leaves. The rules stand alone and report through Content. Where a comparison
 * lacks a record it is skipped, because the rule that demands the record reports that.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/AiBTreeSettingsBase.h"
#include "core/settings/AiContainerSettingsBase.h"
#include "core/settings/AiSettingsBase.h"
#include "core/settings/AiSettingsVo.h"
#include "core/settings/IAiBTreeSettingsBase.h"
#include "core/settings/IconsDatabase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/NoiseSettingsBase.h"
#include "core/settings/PlayerBase.h"
#include "core/settings/PrefabsBase.h"
#include "core/settings/WeaponBase.h"
#include "core/settings/WeaponVo.h"
#include "engine/animation/Motion.h"

namespace content {

using namespace core::settings;
using ecs::EEnemyType;
using ecs::EPlayerAction;

namespace {

// Written here and not read from a database, so a change of the enemies' speed has to be repeated
// here.
constexpr float EnemySpeed = 3;  // metres a second, whatever the enemy

// These must have tasks below them, and Leaves must have none. A name in neither list is reported
// as unknown, so a new task has to be entered in one of them.
constexpr std::string_view Parents[] = {"sequence", "selector",       "selector random",  "inverter",
                                        "repeater", "return success", "selector repeater"};
constexpr std::string_view Leaves[] = {"appear",
                                       "is target available",
                                       "flee",
                                       "is target in attack distance",
                                       "aiming",
                                       "look to target",
                                       "attack",
                                       "hide",
                                       "wait target available",
                                       "listen noise",
                                       "no health condition",
                                       "dead",
                                       "idle",
                                       "wander around home",
                                       "is ai state hide",
                                       "move stopped",
                                       "stay in lair zone",
                                       "stop move",
                                       "target in lair zone",
                                       "is target in look range",
                                       "has target",
                                       "find target",
                                       "chance idle",
                                       "move to end point",
                                       "remove target",
                                       "has end point",
                                       "set idle state",
                                       "is ai state idle",
                                       "remove idle state",
                                       "destroy all noise",
                                       "is damaged",
                                       "remove damaged",
                                       "set target player"};

// Walks one enemy's tree from the root down. Enemy is the path of the faults, so they lead to the
// tree, and their text names the task.
struct TreeCheck {
  Content& All;
  std::string Enemy;

  void Tell(std::string_view what, const std::string& task) {
    All.Blame<AiBTreeSettingsBase>(Enemy, what, task);
  }

  void Look(const BTreeTaskVo& task, std::string_view parent) {
    const std::size_t children = task.ChildTasks.size();
    const bool isParent = std::ranges::count(Parents, task.TaskName);
    if (!isParent && !std::ranges::count(Leaves, task.TaskName))
      Tell("there is no task \"{0}\"", task.TaskName);
    // A mismatch either way is a fault: a "sequence" with nothing below it, or an "attack" with
    // something. An unknown name counts as a leaf here, so with children it gets two faults.
    if (isParent != (children > 0))
      Tell(isParent ? "\"{0}\" needs tasks below it" : "\"{0}\" can have no tasks below it", task.TaskName);
    // Having none is already told above, so together the two checks demand exactly one.
    if ((task.TaskName == "inverter" || task.TaskName == "return success") && children > 1)
      Tell("\"{0}\" has one task below it and no more", task.TaskName);
    // The parent's name is handed down by the caller. At the root it is empty, so "remove damaged"
    // cannot be the root either.
    if (task.TaskName == "remove damaged" && parent != "sequence" && parent != "repeater")
      Tell("\"{0}\" takes two steps, so it must stand in a \"sequence\"", task.TaskName);
    for (const BTreeTaskVo& child : task.ChildTasks) Look(child, task.TaskName);
  }
};

// Written out by hand: the rules that use this list do not look at an enemy that is not in it.
std::vector<EEnemyType> AllEnemies() {
  return {EEnemyType::Seeker, EEnemyType::Beetle};
}

}  // namespace

void ThePlayerGrows(Content& all) {
  const PlayerProgress& player = all.Get<PlayerBase>().Data;
  const auto& levels = player.LevelByExperienceVos;
  if (levels.empty() || levels[0].Level != 1 || levels[0].RequiredExperience != 0)
    all.Blame<PlayerBase>("LevelByExperienceVos", "the first level must be 1, at 0 experience");
  // Both numbers must rise, but levels may be skipped: 1, 3, 7 passes if the experience grows too.
  for (std::size_t i = 1; i < levels.size(); ++i)
    if (levels[i].Level <= levels[i - 1].Level ||
        levels[i].RequiredExperience <= levels[i - 1].RequiredExperience)
      all.Blame<PlayerBase>("LevelByExperienceVos",
                            "level {0} must come after level {1} and need more experience", levels[i].Level,
                            levels[i - 1].Level);
  for (const EPlayerAction action : {EPlayerAction::Move, EPlayerAction::Collect, EPlayerAction::Harvest}) {
    if (!FindFirst(player.ExperienceByActionVos, &PlayerExperienceByAction::Action, action))
      all.Blame<PlayerBase>("ExperienceByActionVos", "{0} must stand here, if only with 0", action);
    if (!FindFirst(all.Get<NoiseSettingsBase>().Data.Noises, &NoiseVo::Action, action))
      all.Blame<NoiseSettingsBase>("Noises", "{0} must stand here, if only with 0", action);
  }
}

void EnemiesAreComplete(Content& all) {
  for (const EEnemyType enemy : AllEnemies()) {
    // The database is passed just to have its type deduced, which Blame needs to find the file.
    // Pointers given for isThere turn into false when null.
    const auto miss = [&]<class Database>(const Database&, bool isThere) {
      if (!isThere) all.Blame<Database>("", "the {0} must stand here", enemy);
    };
    const AiSettingsVo* settings = FindFirst(all.Get<AiSettingsBase>().Data, &AiSettingsVo::EnemyType, enemy);
    miss(all.Get<AiSettingsBase>(), settings);
    miss(all.Get<AiBTreeSettingsBase>(),
         FindFirst(all.Get<AiBTreeSettingsBase>().Data, &AiBTreeVo::EnemyType, enemy));
    miss(all.Get<AiContainerSettingsBase>(), all.Get<AiContainerSettingsBase>().Get(enemy));
    miss(all.Get<IconsDatabase>(), !all.Get<IconsDatabase>().GetIconObject(enemy).empty());
    miss(all.Get<PrefabsBase>(), std::ranges::count(all.Get<PrefabsBase>().Data, engine::NameOf(enemy)));
    if (settings && settings->AppearNoise <= 0)
      all.Blame<AiSettingsBase>(engine::Format("{0}.AppearNoise", enemy), "must be above 0");
  }
  const auto* seeker =
      FindFirst(all.Get<AiSettingsBase>().Data, &AiSettingsVo::EnemyType, EEnemyType::Seeker);
  const auto* harvest =
      FindFirst(all.Get<NoiseSettingsBase>().Data.Noises, &NoiseVo::Action, EPlayerAction::Harvest);
  // At a Value of 2 the 200 harvests give 400, enough for a Seeker with an AppearNoise of 400 but
  // not of 500.
  if (seeker && harvest && 200 * harvest->Value < seeker->AppearNoise)
    all.Blame<NoiseSettingsBase>(
        "Noises", "Harvest is too quiet: 200 times {0} does not wake the Seeker, who hears {1}",
        harvest->Value, seeker->AppearNoise);
}

void EnemiesKnowTheirTasks(Content& all) {
  for (const AiBTreeVo& tree : all.Get<AiBTreeSettingsBase>().Data)
    TreeCheck{all, engine::Format("{0}", tree.EnemyType)}.Look(tree.Task, "");
}

void EnemiesCanBeEscaped(Content& all) {
  // Equal speed is a fault too: at 3 m/s the player would keep the distance but not gain any.
  if (all.Get<InitialPlayerParametersBase>().Speed() <= EnemySpeed)
    all.Blame<InitialPlayerParametersBase>("Speed", "enemies run at {0} m/s, and the player must get away",
                                           EnemySpeed);
  for (const EEnemyType enemy : AllEnemies()) {
    const std::string name(engine::NameOf(enemy));
    // IsThere looks for real files and not for promises, so an enemy whose animations are still to
    // be made is passed over.
    if (!Manifest::IsThere("Animations/" + name)) continue;
    const std::string file = "Animations/" + name + ".json";
    const auto motions = all.Read<engine::animation::Motion>(file);
    // Both ways of changing the pace are shut out, the fixed Speed and SpeedBy, which leaves the
    // Length.
    for (const auto& [state, motion] : motions.States)
      if (motion.Kind == "Attack" && (motion.Speed != 1 || !motion.SpeedBy.empty()))
        all.BlameFile(file, "States." + state,
                      "a blow is reckoned at Speed 1; make it shorter or longer by its Length");
  }
}

void BeetlesCanBeKilled(Content& all) {
  float most = 0;  // damage that a weapon does before it breaks
  for (const WeaponVo& weapon : all.Get<WeaponBase>().Data) {
    const ObjectSettingVo& object = all.Setting(weapon.Type);
    // A weapon that the player cannot wear as one is no help against a Beetle.
    if (object.EquipmentType != ecs::EEquipmentType::Weapon) continue;
    // Leaves the whole rule and not just this weapon: one that never breaks can wear down any
    // amount of health.
    if (object.Durability == 0) return;  // it never breaks
    // Damage 10, Count 2 and Durability 15 make 10 * 30 = 300. If that is the best, a Beetle with
    // 300 health passes and one with 301 does not.
    most = std::max(most, weapon.Damage * static_cast<float>(weapon.Count * object.Durability));
  }
  const auto* beetle =
      FindFirst(all.Get<AiSettingsBase>().Data, &AiSettingsVo::EnemyType, EEnemyType::Beetle);
  if (beetle && beetle->MaxHealth > most)
    all.Blame<AiSettingsBase>("Beetle.MaxHealth", "no weapon does more damage than {0} before it breaks",
                              most);
}

}  // namespace content
