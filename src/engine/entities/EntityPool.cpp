#include "engine/entities/EntityPool.h"

#include <algorithm>

#include "engine/entities/Entity.h"
#include "engine/entities/EntityError.h"

namespace engine::entities {

Entity& EntityPool::Take() {
  if (_free.empty()) {
    _blocks.push_back(_makeBlock(_free));
    for (Entity* entity : _free) entity->_number = _count++;
    std::reverse(_free.begin(), _free.end());  // taken from the end
  }
  Entity& entity = *_free.back();
  _free.pop_back();
  return entity;
}

void EntityPool::Retain(Entity& entity, const void* owner) {
  if (!_owners.emplace(&entity, owner).second)
    throw EntityError("Could not retain " + entity.ToString() + "!", "This owner holds it already.");
  Hold(entity);
}

void EntityPool::Release(Entity& entity, const void* owner) {
  if (!_owners.erase({&entity, owner}))
    throw EntityError("Could not release " + entity.ToString() + "!",
                      "Only an owner that holds it can do so.");
  LetGo(entity);
}

void EntityPool::Hold(Entity& entity) {
  ++entity._holders;
}

void EntityPool::LetGo(Entity& entity) {
  if (!--entity._holders) (_walks ? _waiting : _free).push_back(&entity);
}

void EntityPool::Reuse() {
  _free.insert(_free.end(), _waiting.begin(), _waiting.end());
  _waiting.clear();
}

}  // namespace engine::entities
