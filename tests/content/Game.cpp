/*
 * Gives a test its own copy of the game's content that it can spoil, and collects what the rules
 * say about it. The folder begins as a set of links to the real assets, and a part is copied only
 * when something is written into it. Settings are read once at the start and then changed in
 * memory through the finders.
 */
#include "content/Game.h"

#include <algorithm>
#include <fstream>

#include "content/Rules.h"
#include "engine/base/Assets.h"

namespace content {

Game::Game() {
  std::filesystem::create_directories(Folder);
  // Asked for before UseAssets, which makes the new folder the answer.
  const std::string assets = engine::AssetPath("");
  for (const auto& part : std::filesystem::directory_iterator(assets))
    std::filesystem::create_symlink(part.path(), Folder / part.path().filename());
  engine::UseAssets(Folder);
  engine::describe::Faults faults;
  Settings.Read(faults);
  faults.ThrowIfAny();
}

Game::~Game() {
  engine::UseAssets("");
  // Removes the links but not what they point to.
  std::filesystem::remove_all(Folder);
}

void Game::Write(const std::string& folder, const std::string& file, std::string_view text) {
  // A file written through the link would change the real assets, so the link gives way to a full
  // copy. A second write finds a real folder and keeps the earlier changes.
  if (std::filesystem::is_symlink(Folder / folder)) {
    const auto original = std::filesystem::read_symlink(Folder / folder);
    std::filesystem::remove(Folder / folder);
    std::filesystem::copy(original, Folder / folder, std::filesystem::copy_options::recursive);
  }
  std::filesystem::create_directories(Folder / folder);
  std::ofstream(Folder / folder / file) << text;
}

ReceiptVo& Game::Recipe(std::string_view name) {
  return *std::ranges::find(Of<ReceiptsBase>(), name, &ReceiptVo::Name);
}

ObjectSettingVo& Game::Object(ObjectType type) {
  return *std::ranges::find(Of<ObjectsSettingBase>().ObjectSettings, type, &ObjectSettingVo::Type);
}

StationSettingVo& Game::Station(ObjectType type) {
  return *std::ranges::find(Of<ObjectsSettingBase>().StationSettings, type, &StationSettingVo::Type);
}

MissionQuestVo& Game::Quest(std::int64_t id) {
  for (MissionVo& mission : Of<MissionBase>())
    for (MissionQuestVo& quest : mission.Quests)
      if (quest.Id == id) return quest;
  throw engine::ArgumentError("no such quest");
}

OasisVo& Game::Oasis(std::string_view name) {
  return *std::ranges::find(Of<OasisBaseScriptable>().Oasises, name, &OasisVo::Name);
}

std::vector<std::string> Game::Told() {
  engine::describe::Faults faults;
  Content all(Settings, faults);
  for (const Rule& rule : Rules()) rule.Check(all);
  std::vector<std::string> told;
  for (std::string line : faults.Lines()) {
    if (line.starts_with("Settings/Game/")) line.erase(0, 14);
    // Points at the colon behind "json". In "A.json:12: text" a digit follows, so ":12" is cut out
    // and "A.json: text" remains; "A.json: text" stays as it is.
    const std::size_t number = line.find(".json:") + 5;
    if (std::isdigit(line[number + 1])) line.erase(number, line.find(':', number + 1) - number);
    told.push_back(line);
  }
  return told;
}

}  // namespace content
