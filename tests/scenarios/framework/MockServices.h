/*
 * Answers what the game asks about maps, tutorials, version, time, first start, crates and loot
 * without files or a real clock. Where a scenario has something to choose, it writes a public
 * field, and the overridden methods read that field at the call, so a change also counts while the
 * game runs. Loot is the exception: its type and entity come from the two game services handed to
 * the constructor, and its place from a static field.
 */
#pragma once

#include <optional>

#include "core/services/IDateTimeService.h"
#include "core/settings/IMapsBase.h"
#include "core/storage/AppVersionService.h"
#include "core/storage/FirstStartService.h"
#include "ecs/model/ItemVo.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "game/items/IDropContainerService.h"
#include "game/items/IObjectFactory.h"
#include "game/items/IObjectService.h"
#include "game/world/loot/ILootSpawnService.h"
#include "tutorial/flow/ITutorialPersistenceManager.h"

// Services that few scenarios replace.
namespace scenarios::Mock {

// One map, whatever its name. The player stands in its middle.
struct MapsBase : core::settings::IMapsBase {
  // Get hands out a reference to this member, so the double has to outlive whoever keeps it, and a
  // change made here shows there too.
  core::settings::MapVo Map{.Scene = "Map_1", .Sky = "SandSky"};
  const core::settings::MapVo& Get(const std::string&) const override { return Map; }
};

// Takes every tutorial for done.
struct CompletedTutorialPersistenceManager : tutorial::ITutorialPersistenceManager {
  // Dropped on purpose: the answer below depends on the asked type alone, so progress saved during
  // a scenario can't alter it.
  void SaveTutorialInfo(const tutorial::TutorialInfo&) override {}
  std::optional<tutorial::TutorialInfo> LoadTutorialInfoByType(std::string_view type) const override {
    return tutorial::TutorialInfo{.Type = std::string(type), .CompletedStepIndex = 0, .Completed = true};
  }
};

struct AppVersionService : core::IAppVersionService {
  engine::Version Version = engine::Version::FromString(WICKERWIND_VERSION);
  engine::Version GetVersion() const override { return Version; }
};

// A clock that stands still until the scenario sets it.
struct DateTimeService : core::IDateTimeService {
  engine::DateTime Moment;
  // "12/18/2019 14:00:00"
  void SetUtcNow(std::string_view text) { Moment = engine::DateTime::Parse(text).value(); }
  engine::DateTime UtcNow() const override { return Moment; }
  // Derived from the same Moment as UtcNow, so one call of SetUtcNow moves both.
  engine::LocalTime Now() const override { return engine::LocalTime::At(Moment); }
};

// Every start is the first.
struct FirstStartService : core::IFirstStartService {
  std::optional<engine::DateTime> FirstStartTimeUtc;
  // Runs the action at every call and records nothing. FirstStartTimeUtc stays empty unless the
  // scenario fills it in. The test is needed because calling an empty std::function throws.
  void SaveFirstStart(const std::function<void()>& firstStartAction) override {
    if (firstStartAction) firstStartAction();
  }
  std::optional<engine::DateTime> GetFirstStartTimeUtc() override { return FirstStartTimeUtc; }
};

// The same in every crate.
struct DropContainer : game::items::IDropContainerService {
  using Content = game::items::DropContainerContent;
  core::settings::EDropContainerType Type{};
  int UnlockCoinPrice = 0;
  std::vector<ecs::ItemVo> Items;

  // The two numbers don't count here. Each item is copied with the uid of the asked crate, so two
  // crates get equal items that still belong to different containers.
  Content GenerateItemsForDropContainer(ecs::Uid container, int, int) override {
    Content content{Type, UnlockCoinPrice, {}};
    for (const ecs::ItemVo& item : Items)
      content.Items.push_back({.ObjectType = item.Type, .Count = item.Count, .ContainerUid = container});
    return content;
  }
  Content GenerateItemsForDropContainer(ecs::Uid container, const core::settings::DropContainerVo&, int,
                                        int) override {
    return GenerateItemsForDropContainer(container, 0, 0);
  }
};

// One piece of loot at a time, always at the same place. Installers bind it by class.
struct LootSpawnService : game::world::ILootSpawnService {
  // Static because the installer creates the object, which leaves the scenario no instance to set
  // it on. It outlives a scenario, so ZxIntegrationTest::TearDown puts it back to zero.
  static inline engine::Vector3 Position;

  LootSpawnService(game::items::IObjectService& chances, game::items::IObjectFactory& objects)
      : _chances(chances), _objects(objects) {}
  void InitLoot() override { SpawnLootOnMapRound(); }
  void SpawnLootOnMapRound() override {
    const ecs::ObjectType type = _chances.GetLootByChance();
    // The draw may yield nothing, and then no entity is made.
    if (type == ecs::ObjectType::None) return;
    ecs::GameEntity& loot = _objects.Create(type);
    loot.AddPosition(Position);
    loot.AddRotation(engine::Quaternion{});
    loot.isOnGround(true);
    loot.isInstantiate(true);
  }

 private:
  game::items::IObjectService& _chances;
  game::items::IObjectFactory& _objects;
};

}  // namespace scenarios::Mock
