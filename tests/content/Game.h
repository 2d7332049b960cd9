#pragma once

#include <gtest/gtest.h>

#include <filesystem>

#include "core/settings/Databases.h"
#include "core/settings/MissionBase.h"
#include "core/settings/MissionVo.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/ReceiptVo.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/StationSettingVo.h"

namespace content {

using namespace core::settings;
using ecs::ObjectType;

// The game's own content, to be spoilt.
struct Game {
  Game();
  ~Game();

  void Write(const std::string& folder, const std::string& file, std::string_view text);
  void Template(const std::string& name, std::string_view text) { Write("Templates", name + ".json", text); }

  template <class Database>
  auto& Of() {
    return Settings.Get<Database>().Data;
  }
  ReceiptVo& Recipe(std::string_view name);
  ObjectSettingVo& Object(ObjectType type);
  StationSettingVo& Station(ObjectType type);
  MissionQuestVo& Quest(std::int64_t id);
  OasisVo& Oasis(std::string_view name);

  // Without the folder of the settings and the numbers of lines, which change with every edit.
  std::vector<std::string> Told();

  const std::filesystem::path Folder = testing::TempDir() + "rules" + std::to_string(getpid());
  Databases Settings;
};

}  // namespace content
