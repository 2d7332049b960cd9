/*
 * Hands out entity objects and takes them back when their last hold ends. While a walk is open
 * they go to a waiting list, and the end of the last walk moves them to the free ones.
 */
#include "engine/entities/EntityPool.h"

#include <algorithm>

#include "engine/entities/Entity.h"
#include "engine/entities/EntityError.h"

namespace engine::entities {

Entity& EntityPool::Take() {
  if (_free.empty()) {
    _blocks.push_back(_makeBlock(_free));
    // Only new entities are in the list here, as it was empty. Numbers run on across blocks: after
    // a first block of 100, the next starts at 100.
    for (Entity* entity : _free) entity->_number = _count++;
    std::reverse(_free.begin(), _free.end());  // taken from the end
  }
  Entity& entity = *_free.back();
  _free.pop_back();
  return entity;
}

void EntityPool::Retain(Entity& entity, const void* owner) {
  // An entity without holds may already stand among the free ones, and a new hold would not take
  // it out.
  if (!entity._holders)
    throw EntityError("Could not retain " + entity.ToString() + "!", "It has been let go.");
  if (std::ranges::find(_owners, std::pair<const Entity*, const void*>(&entity, owner)) != _owners.end())
    throw EntityError("Could not retain " + entity.ToString() + "!", "This owner holds it already.");
  _owners.emplace_back(&entity, owner);
  Hold(entity);
}

void EntityPool::Release(Entity& entity, const void* owner) {
  if (!std::erase(_owners, std::pair<const Entity*, const void*>(&entity, owner)))
    throw EntityError("Could not release " + entity.ToString() + "!",
                      "Only an owner that holds it can do so.");
  LetGo(entity);
}

void EntityPool::Hold(Entity& entity) {
  ++entity._holders;
}

void EntityPool::LetGo(Entity& entity) {
  // The count is unsigned and must not be 0 here. Going from 2 to 1 changes nothing else; from 1
  // to 0 gives the object back.
  if (!--entity._holders) (_walks ? _waiting : _free).push_back(&entity);
}

void EntityPool::Reuse() {
  _free.insert(_free.end(), _waiting.begin(), _waiting.end());
  _waiting.clear();
}

}  // namespace engine::entities
