/*
 * Keeps track of which entity belongs to which view id. Each Entry listens to its entity and
 * deletes itself from the map when the link or the entity goes, so callers need not do so.
 */
#include "game/interaction/binding/LinkedEntityRepository.h"

#include <string>

#include "ecs/model/game/Link.h"
#include "engine/base/Errors.h"

namespace game::interaction {

// Removes itself from the repository when its entity is destroyed or loses its view.
class LinkedEntityRepository::Entry : public ecs::game::IGameLinkRemovedListener {
 public:
  Entry(LinkedEntityRepository& all, int id, ecs::GameEntity& entity)
      : Entity(entity),
        _all(all),
        _id(id),
        _unlinked(entity.SubscribeGameLinkRemovedListener(*this)),
        _destroyed(entity.OnDestroyed([this] { _all.Delete(_id); })) {}

  // Delete destroys this entry, so nothing here may use its members afterwards. The id is passed
  // by value and outlives it.
  void OnLinkRemoved(ecs::GameEntity&) override { _all.Delete(_id); }

  ecs::GameEntity& Entity;

 private:
  // These two stand before the subscriptions so that they are set before a callback can need them.
  LinkedEntityRepository& _all;
  const int _id;
  engine::Subscription _unlinked;
  engine::Subscription _destroyed;
};

// Both are defined here because the map's destruction needs the complete Entry type.
LinkedEntityRepository::LinkedEntityRepository() = default;
LinkedEntityRepository::~LinkedEntityRepository() = default;

// An unknown id is ignored.
void LinkedEntityRepository::Delete(int id) {
  _entries.erase(id);
}

std::vector<ecs::GameEntity*> LinkedEntityRepository::GetAllItems() const {
  std::vector<ecs::GameEntity*> entities;
  for (const auto& [id, entry] : _entries) entities.push_back(&entry->Entity);
  return entities;
}

void LinkedEntityRepository::Add(int id, ecs::GameEntity& entity) {
  if (HasItem(id))
    throw engine::ArgumentError("An item with the same key has already been added. Key: " +
                                std::to_string(id));
  _entries.emplace(id, std::make_unique<Entry>(*this, id, entity));
}

ecs::GameEntity& LinkedEntityRepository::Get(int id) const {
  const auto entry = _entries.find(id);
  if (entry == _entries.end()) throw engine::Error("No entity has the view " + std::to_string(id));
  return entry->second->Entity;
}

// Also works for an id that is not in use yet, as Delete then does nothing.
void LinkedEntityRepository::Update(int id, ecs::GameEntity& entity) {
  Delete(id);
  Add(id, entity);
}

}  // namespace game::interaction
