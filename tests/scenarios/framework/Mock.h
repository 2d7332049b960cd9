#pragma once

#include <memory>
#include <optional>

#include "core/settings/AdManagerEmulatorSettings.h"
#include "core/storage/IDao.h"

namespace core::settings {
class BalloonSettingBase;
class DailyQuestsBase;
class DefaultItemsBase;
class DefaultStructureBase;
class EnvironmentSettingsBase;
class InventorySettingsBase;
class OasisBaseScriptable;
class ObjectSpawnSettingsBase;
class ReceiptsBase;
class TileLootSpawnScriptable;
}  // namespace core::settings

// What scenarios put in the place of services and settings.
namespace scenarios::Mock {

// Settings are the game's own classes, whose Data a scenario fills in. It includes those that it needs.
using BalloonSettingsBase = core::settings::BalloonSettingBase;
using DailyQuestsBase = core::settings::DailyQuestsBase;
using DefaultItemBase = core::settings::DefaultItemsBase;
using DefaultStructureBase = core::settings::DefaultStructureBase;
using EnvironmentSettings = core::settings::EnvironmentSettingsBase;
using InventorySettingsBase = core::settings::InventorySettingsBase;
using OasisBase = core::settings::OasisBaseScriptable;
using ReceiptsBase = core::settings::ReceiptsBase;
using SpawnSettingsBase = core::settings::ObjectSpawnSettingsBase;
using TileLootSpawnSub = core::settings::TileLootSpawnScriptable;

// Adverts are over after 2 seconds, and the player has seen them.
struct AdEmulatorSettings : core::settings::AdManagerEmulatorSettings {
  AdEmulatorSettings() { Data = {.AdState = core::settings::EAdState::Complete, .DelayTimeS = 2}; }
};

template <class T>
struct InMemoryDao : core::IDao<T> {
  void Save(T& record) override { _kept = record; }
  std::unique_ptr<T> Load() override { return _kept ? std::make_unique<T>(*_kept) : nullptr; }
  void Remove() override { _kept.reset(); }

 private:
  std::optional<T> _kept;
};

}  // namespace scenarios::Mock
