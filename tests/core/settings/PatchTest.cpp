/*
 * Lays one database over another of the same class. Records are matched by key and overwritten
 * where they stand, and a patch that does not fit is refused with an ArgumentError.
 */
#include "core/settings/Patch.h"
#include "ecs/model/ContainerSettings.h"

#include <gmock/gmock.h>

#include "core/settings/ChestsBase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/NoiseSettingsBase.h"

namespace core::settings {
namespace {

using ecs::ObjectType;

ChestVo Chest(ObjectType type, int capacity) {
  return {type, {.StartCapacity = capacity}};
}

TEST(Patch, ReplacesRecordsInTheirPlaces) {
  ChestsBase chests, patch;
  chests.Data = {Chest(ObjectType::Chest, 1), Chest(ObjectType::Table, 2), Chest(ObjectType::Bed, 3)};
  // Taken before the patch and read after it: whoever holds a record sees the new 9, because the
  // record is changed and not replaced by another object.
  const ecs::ContainerSettings* known = &chests.GetSettingsByType(ObjectType::Table);
  // Stool is not among the chests and is not added, so three records remain.
  patch.Data = {Chest(ObjectType::Stool, 8), Chest(ObjectType::Table, 9)};

  chests.ApplyPatch(patch);
  std::vector<int> capacities;
  for (const ChestVo& chest : chests.Data) capacities.push_back(chest.Settings.StartCapacity);
  EXPECT_THAT(capacities, testing::ElementsAre(1, 9, 3));
  EXPECT_EQ(known->StartCapacity, 9);
}

TEST(Patch, RefusesAPatchOfAnotherClassAndTwoOfOneKey) {
  ChestsBase chests, twice;
  EXPECT_THROW(chests.ApplyPatch(NoiseSettingsBase()), engine::ArgumentError);
  twice.Data = {Chest(ObjectType::Bed, 1), Chest(ObjectType::Bed, 2)};
  EXPECT_THROW(chests.ApplyPatch(twice), engine::ArgumentError);
}

TEST(Patch, KeepsTheGravity) {
  InitialPlayerParametersBase player, patch;
  patch.Data.Speed = 9;
  // The patch asks for 1, yet the divider keeps the 4 it has by default, while Speed is taken
  // over.
  patch.Data.GravityDivider = 1;
  player.ApplyPatch(patch);
  EXPECT_EQ(player.Speed(), 9);
  EXPECT_EQ(player.GravityDivider(), 4);
}

}  // namespace
}  // namespace core::settings
