#pragma once

#include <set>

#include "core/settings/IObjectBase.h"
#include "core/settings/IPrefabsBase.h"
#include "engine/scene/Templates.h"
#include "game/interaction/IItemRepository.h"
#include "game/interaction/ISpawnService.h"

namespace game::interaction {

// Shows an entity with the template of its type or of its Prefab component, or with a view from the pool of
// its type.
class SpawnService : public ISpawnService {
 public:
  SpawnService(engine::scene::Templates& templates, const core::settings::IPrefabsBase& prefabsBase,
               const core::settings::IObjectBase& objectBase, IItemRepository& itemRepository)
      : _templates(templates),
        _prefabsBase(prefabsBase),
        _objectBase(objectBase),
        _itemRepository(itemRepository) {}

  // Throws when nothing says what the entity looks like.
  ILinkable* Spawn(ecs::GameEntity& entity) override;

 private:
  ILinkable* TakeFromPool(ecs::GameEntity& entity);
  ILinkable* Instantiate(const std::string& name, const ecs::GameEntity& entity);

  engine::scene::Templates& _templates;
  const core::settings::IPrefabsBase& _prefabsBase;
  const core::settings::IObjectBase& _objectBase;
  IItemRepository& _itemRepository;
  std::set<std::string> _missing;  // templates that the log has named already
};

}  // namespace game::interaction
