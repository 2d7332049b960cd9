/*
 * Joins all databases into one object at compile time, so that code can go through them without
 * naming each. Every Entry is a base class of the list, and holds one database by value together
 * with the interfaces it answers to. Read fills them from their files, Visit shows each as its own
 * class, and VisitInterfaces shows it once for each interface, so ObjectsSettingBase comes up
 * three times there. All three go in the order of the list, from BuildSetting to MissionBase. A
 * new database needs its header included here and an Entry below.
 */
#pragma once

#include "core/settings/AdBattleResolveConditionsBase.h"
#include "core/settings/AdManagerEmulatorSettings.h"
#include "core/settings/AiBTreeSettingsBase.h"
#include "core/settings/AiContainerSettingsBase.h"
#include "core/settings/AiSettingsBase.h"
#include "core/settings/BalloonSettingBase.h"
#include "core/settings/BuildSetting.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ColorsBase.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/DatabaseFile.h"
#include "core/settings/DebugSettingsBase.h"
#include "core/settings/DefaultInGameSettingsBase.h"
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/DefaultStructureBase.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/DropContainersBaseScriptable.h"
#include "core/settings/EnvironmentSettingsBase.h"
#include "core/settings/EquipmentSlots.h"
#include "core/settings/FlyingBoxesBase.h"
#include "core/settings/FxObjectBase.h"
#include "core/settings/GameLogsBaseScriptable.h"
#include "core/settings/GameNotificationsBaseScriptable.h"
#include "core/settings/GameSettingsBase.h"
#include "core/settings/IconsDatabase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/InteractingIconBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/ItemsInHandSettings.h"
#include "core/settings/LootReplacementBase.h"
#include "core/settings/MapsBase.h"
#include "core/settings/MaterialsBase.h"
#include "core/settings/MissionBase.h"
#include "core/settings/NoiseSettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/OasisSpawnEnemyBase.h"
#include "core/settings/ObjectBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/PlayerBase.h"
#include "core/settings/PlayerGameRewardVo.h"
#include "core/settings/PlayerXpProgressionVo.h"
#include "core/settings/PrefabsBase.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/ScriptableCameraBase.h"
#include "core/settings/ScriptablePopularLevels.h"
#include "core/settings/ScriptableShowAdsSettingsBase.h"
#include "core/settings/ServiceTypesBase.h"
#include "core/settings/SpinnerRewards.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "core/settings/TimeIntervalSettings.h"
#include "core/settings/ToolForHarvestBase.h"
#include "core/settings/UiPatchesBase.h"
#include "core/settings/WeaponBase.h"

// The list of all databases. It takes the compiler long to read, so include it only where all of them are
// needed at once.
namespace core::settings {

// Holds the database itself, apart from the interfaces it is listed with. Since DatabaseList
// inherits from all entries, it has many members named Database, and the bare name would be
// ambiguous there; it has to write Entries::Database to say which one is meant. Entry in turn
// writes this->Database, because a member of a base that depends on a template parameter is not
// found by its bare name.
template <class Class>
struct Holder {
  // Built with its default constructor, so it has no content from a file until Read is called. It
  // lies inside the list object itself, and Databases keeps a pointer to it for each class.
  // Copying the list would make a second set of databases that those pointers do not know.
  Class Database;
};

// A database, and the interfaces that the game finds it by.
template <class Class, class... Interfaces>
struct Entry : Holder<Class> {
  // The path comes from the name of the class without its namespaces: ColorsBase is read from
  // Settings/Game/ColorsBase.json, so renaming a class means renaming its file. ReadDatabase
  // empties Data first, which lets a second call replace the content rather than add to it. It
  // then uses the database's own Read(ContentFile&) if there is one, as in AiBTreeSettingsBase,
  // and otherwise reads Data directly in its described form.
  void Read(engine::describe::Faults& faults) { ReadDatabase(this->Database, FileOf<Class>(), faults); }
  template <class Visitor>
  void VisitInterfaces(Visitor& visit) {
    (visit(static_cast<Interfaces&>(this->Database)), ...);
  }
};

// Records are handed out by reference, so this stays where it is as long as the game runs.
template <class... Entries>
class DatabaseList : Entries... {
 public:
  // Reads every file, and adds all that is wrong in any of them to the faults.
  void Read(engine::describe::Faults& faults) { (Entries::Read(faults), ...); }

  // Calls visit(database) once for each database.
  template <class Visitor>
  void Visit(Visitor visit) {
    (visit(Entries::Database), ...);
  }

  // Calls visit(database) once for each interface, with the database seen as that.
  template <class Visitor>
  void VisitInterfaces(Visitor visit) {
    (Entries::VisitInterfaces(visit), ...);
  }
};

// clang-format off
struct AllDatabases : DatabaseList<
    Entry<BuildSetting, IBuildSetting>,
    Entry<ColorsBase, IColorsBase>,
    Entry<PrefabsBase, IPrefabsBase>,
    Entry<MaterialsBase, IMaterialsBase>,
    Entry<MapsBase, IMapsBase>,
    Entry<SpinnerRewards, ISpinnerRewards>,
    Entry<PlayerXpProgressionVo, IPlayerXpProgressionVo>,
    Entry<PlayerGameRewardVo, IPlayerGameRewardVo>,
    Entry<ScriptablePopularLevels, IPopularLevels>,
    Entry<ScriptableCameraBase, ICameraBase>,
    Entry<AiSettingsBase, IAiSettingsBase>,
    Entry<AiBTreeSettingsBase, IAiBTreeSettingsBase>,
    Entry<TimeIntervalSettings, ITimeIntervalSettings>,
    Entry<AdBattleResolveConditionsBase, IAdBattleResolveConditions>,
    Entry<GameSettingsBase, IGameSettingsBase>,
    Entry<IconsDatabase, IIconsDatabase>,
    Entry<ObjectSpawnSettingsBase, IObjectSpawnSettingsBase>,
    Entry<ObjectBase, IObjectBase>,
    Entry<LootReplacementBase, ILootReplacementBase>,
    Entry<ReceiptsBase, IReceiptsBase>,
    Entry<ObjectsSettingBase, IObjectsSettingBase, IConsumableObjectsBase, IStationsSettingBase>,
    Entry<ToolForHarvestBase, IToolForHarvestBase>,
    Entry<InteractingIconBase, IInteractingIconBase>,
    Entry<DefaultItemsBase, IDefaultItemsBase>,
    Entry<InitialPlayerParametersBase, IPlayerParameters>,
    Entry<EnvironmentSettingsBase, IEnvironmentSettings>,
    Entry<InventorySettingsBase, IInventorySettingsBase>,
    Entry<EquipmentSlots, IEquipmentSlots>,
    Entry<ConstructionsBase, IConstructionsBase>,
    Entry<BalloonSettingBase, IBalloonSettingBase>,
    Entry<DefaultStructureBase, IDefaultStructureBase>,
    Entry<ScriptableShowAdsSettingsBase, IShowAdsSettingsBase>,
    Entry<AdManagerEmulatorSettings, IAdEmulatorSettings>,
    Entry<GameLogsBaseScriptable, IGameLogsBase>,
    Entry<GameNotificationsBaseScriptable, IGameNotificationBase>,
    Entry<OasisBaseScriptable, IOasisBase>,
    Entry<DropContainersBaseScriptable, IDropContainersBase>,
    Entry<NoiseSettingsBase, INoiseSettingsBase>,
    Entry<ItemsInHandSettings, IItemsInHandSettings>,
    Entry<WeaponBase, IWeaponBase>,
    Entry<ChestsBase, IChestsBase>,
    Entry<TileLootSpawnScriptable, ITileLootSpawn>,
    Entry<UiPatchesBase, IUiPatchesBase>,
    Entry<ServiceTypesBase, IServiceTypesBase>,
    Entry<FxObjectBase, IFxObjectBase>,
    Entry<DebugSettingsBase, IDebugSettingsBase>,
    Entry<DiaryDatabase, IDiaryBase>,
    Entry<FlyingBoxesBase, IFlyingBoxesBase>,
    Entry<OasisSpawnEnemyBase, IOasisSpawnEnemyBase>,
    Entry<AiContainerSettingsBase, IAiContainerSettingsBase>,
    Entry<PlayerBase, IPlayerBase>,
    Entry<DefaultInGameSettingsBase, IDefaultInGameSettingsBase>,
    Entry<MissionBase, IMissionBase>
> {};
// clang-format on

}  // namespace core::settings
