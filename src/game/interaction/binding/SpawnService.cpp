/*
 * Finds or makes the view for an entity. Spawn prefers the object type to the prefab, and for a
 * type it prefers the pool to a template. The caller has to link the view that it gets, and must
 * be ready for null.
 */
#include "game/interaction/binding/SpawnService.h"

#include <filesystem>

#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "game/interaction/InteractableView.h"

namespace game::interaction {
namespace {

using ecs::GameEntity;

engine::Vector3 PositionOf(const GameEntity& entity) {
  return entity.hasPosition() ? entity.position().Value : engine::Vector3();
}

}  // namespace

ILinkable* SpawnService::Spawn(GameEntity& entity) {
  if (entity.hasObjectType()) {
    const ecs::ObjectType type = entity.objectType().Value;
    return _itemRepository.HasItem(type) ? TakeFromPool(entity) : Instantiate(_objectBase.Get(type), entity);
  }
  if (entity.hasPrefab()) return Instantiate(_prefabsBase.Get(entity.prefab().Value), entity);
  // With neither component there is nothing to choose a view by.
  throw engine::Error("[SpawnService] Can't instantiate entity with uid: " + entity.ToString());
}

ILinkable* SpawnService::TakeFromPool(GameEntity& entity) {
  const ecs::ObjectType type = entity.objectType().Value;
  try {
    InteractableView& view = _itemRepository.GetItem(type);
    view.Owner().SetPose(PositionOf(entity),
                         entity.hasRotation() ? entity.rotation().Value : engine::Quaternion());
    // The pool's view is placed here but not yet linked to the entity.
    return &view;
  } catch (const engine::Error& error) {
    // A failure of the pool is logged and becomes null, which InstantiateSystem skips.
    engine::LogError("[SpawnService] Can't instantiate entity for type " + std::string(engine::NameOf(type)) +
                     "\n" + error.what());
    return nullptr;
  }
}

ILinkable* SpawnService::Instantiate(const std::string& name, const GameEntity& entity) {
  // The game can be played while some of its things are still to be made.
  if (!std::filesystem::exists(engine::AssetPath("Templates/" + name + ".json"))) {
    // The insert succeeds only the first time for a name, so ten entities with the same missing
    // template give one warning.
    if (_missing.insert(name).second)
      engine::LogWarning("[SpawnService] There is no template " + name + " yet");
    return nullptr;
  }
  engine::scene::Object& object = _templates.CreateAt(name, PositionOf(entity));
  if (ILinkable* view = object.Get<ILinkable>()) return view;
  // Without a view nothing could link the new object to its entity, so it is destroyed before the
  // error leaves this method.
  object.Destroy();
  throw engine::Error("[SpawnService] The template " + name + " has no view for its entity");
}

}  // namespace game::interaction
