/*
 * Turns the settings for flying boxes and the map's size into spawn positions. It keeps no list of
 * boxes, so the caller must know which one is the last.
 */
#pragma once

#include "core/settings/IFlyingBoxesBase.h"
#include "core/settings/IGameSettingsBase.h"
#include "game/items/IObjectService.h"
#include "game/world/loot/IFlyingBoxSpawnService.h"

namespace game::world {

class FlyingBoxSpawnService : public IFlyingBoxSpawnService {
 public:
  FlyingBoxSpawnService(const core::settings::IFlyingBoxesBase& settings,
                        const core::settings::IGameSettingsBase& map, items::IObjectService& objects)
      : _settings(settings.SpawnSettings()), _map(map.MapSettings()), _objects(objects) {}

  int BoxesInLine() const override;
  void SpawnFlyingBoxes() override { SpawnLine(0); }
  void SpawnFlyingBoxesInFog() override;
  ecs::GameEntity& SpawnFlyingBoxAfterAnother(const ecs::GameEntity& flyingBox) override;

 private:
  // The boxes follow from begin towards smaller Z.
  void SpawnLine(float begin);

  // Both settings are held by reference and must outlive the service.
  const core::settings::FlyingBoxSpawnSettingsVo& _settings;
  const core::settings::MapSettingsVo& _map;
  items::IObjectService& _objects;
};

}  // namespace game::world
