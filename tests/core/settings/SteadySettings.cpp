/*
 * Reads the game's settings once and then, for each database with a file of the same name in
 * tests/settings, reads that file over them. Faults of both rounds are gathered and thrown
 * together.
 */
#include "core/settings/SteadySettings.h"

#include <filesystem>

#include "core/settings/AllDatabases.h"
#include "engine/base/Assets.h"

namespace core::settings {

Databases& SteadySettings() {
  static const std::unique_ptr<Databases> settings = [] {
    auto read = std::make_unique<Databases>();
    engine::describe::Faults faults;
    read->Read(faults);
    read->All().Visit([&]<class Database>(Database& database) {
      const std::string name = std::filesystem::path(FileOf<Database>()).filename();
      const std::string file = "../tests/settings/" + name;
      // Not each database has such a file; the others keep the game's numbers.
      if (std::filesystem::exists(engine::AssetPath(file))) ReadDatabase(database, file, faults);
    });
    faults.ThrowIfAny();
    return read;
  }();
  return *settings;
}

}  // namespace core::settings
