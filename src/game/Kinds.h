#pragma once

#include "core/settings/IBalloonSettingBase.h"
#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/IEquipmentSlots.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IPlayerParameters.h"
#include "core/settings/IWeaponBase.h"
#include "ecs/model/ContainerSettings.h"

namespace ecs {
class GameEntity;
}

// What a thing has because of its kind and the settings. Its maker gives it to a new one, and the loader to
// one that comes out of a saved game, since saves do not hold it.
namespace game {

// For things with an ObjectType whose flags say already what they are: how many fit into a slot, how it is
// worn, how long it lasts, and what harm it does.
void CompleteObject(ecs::GameEntity& object, const core::settings::ObjectSettingVo& settings,
                    const core::settings::IWeaponBase& weapons);
void CompleteItem(ecs::GameEntity& item);
void CompleteResource(ecs::GameEntity& resource);
void CompleteTool(ecs::GameEntity& tool);
void CompleteConsumable(ecs::GameEntity& consumable, const core::settings::ConsumableObjectVo& effect);
void CompleteStructure(ecs::GameEntity& structure);
constexpr int SlotsOfCrate = 10;
void CompleteDropContainer(ecs::GameEntity& crate);
void GiveSlots(ecs::GameEntity& crate, int count = SlotsOfCrate);
void CompleteBalloon(ecs::GameEntity& balloon, const core::settings::IBalloonSettingBase& settings);

void CompletePlayer(ecs::GameEntity& player, const core::settings::IPlayerParameters& parameters);
void CompleteCamera(ecs::GameEntity& camera);
void CompleteFurnitureContainer(ecs::GameEntity& deck);
void CompleteInventory(ecs::GameEntity& inventory, const ecs::ContainerSettings& settings);
void CompleteEquipment(ecs::GameEntity& equipment, const core::settings::IEquipmentSlots& slots);
void CompleteGround(ecs::GameEntity& ground);
void CompleteEnvironment(ecs::GameEntity& scenery);

}  // namespace game
