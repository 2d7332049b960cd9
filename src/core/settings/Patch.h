#pragma once

#include <string>
#include <vector>

#include "core/settings/FindFirst.h"
#include "core/settings/IPatcher.h"
#include "engine/base/EnumNames.h"
#include "engine/base/Errors.h"
#include "engine/compose/TypeInfo.h"

// Settings from a server that replace those of the game's files.
namespace core::settings {

// The names under which a remote configuration holds its patches.
ENUM(RemoteConfigParameter, InventorySettings = 0, ShowAdSettings = 1, ObjectSpawn = 2, Objects = 3, Maps = 4,
     Camera = 5, DefaultItems = 6, DefaultStructures = 7, DropContainers = 8, Environment = 9, Game = 10,
     InitialPlayerParameters = 12, Oasises = 13, Receipts = 14, HarvestTools = 15, Noise = 16, Ai = 17,
     Chests = 18, TileLootSpawn = 19, DailyQuests = 20, UiPatches = 21, ServiceTypes = 22, Balloon = 23)

struct IRemoteConfigParameterGetter {
  virtual ~IRemoteConfigParameterGetter() = default;
  virtual RemoteConfigParameter GetRemoteConfigParameter() const = 0;
};

// The base of a database that can be patched. It says in Take(patch) what it takes over.
template <class Database, class Interface, RemoteConfigParameter Parameter>
class Patchable : public Interface, public IPatch, public IRemoteConfigParameterGetter {
 public:
  void ApplyPatch(const IPatch& patch) final {
    const auto* same = dynamic_cast<const Database*>(&patch);
    if (!same)
      throw engine::ArgumentError("Patch Settings should have type " +
                                  std::string(engine::compose::TypeInfoOf<Database>.Name));
    auto& own = static_cast<Database&>(*this);
    Database(own).Take(*same);  // first a copy: a patch that it refuses half-way changes nothing
    own.Take(*same);
  }
  RemoteConfigParameter GetRemoteConfigParameter() const final { return Parameter; }
};

// Puts each patched record in the place of the one with the same key. No record comes, goes or moves.
template <class Record, class Key>
void ApplyPatchToList(std::vector<Record>& subject, const std::vector<Record>& patch, Key Record::*key) {
  for (const Record& record : patch)
    if (FindFirst(patch, key, record.*key) != &record)
      throw engine::ArgumentError("An item with the same key has already been added.");
  for (Record& record : subject)
    if (const Record* patched = FindFirst(patch, key, record.*key)) record = *patched;
}

}  // namespace core::settings
