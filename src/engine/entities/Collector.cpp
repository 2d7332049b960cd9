#include "engine/entities/Collector.h"

#include <algorithm>

#include "engine/entities/Context.h"
#include "engine/entities/GroupTable.h"

namespace engine::entities {

Collector::Collector(Context& context, std::initializer_list<Trigger> triggers) : _context(&context) {
  for (const Trigger& trigger : triggers) context.Connect(*this, trigger);
  context._collectors.push_back(this);
}

Collector::~Collector() {
  if (!_context) return;
  Clear();
  _context->_groups->Forget(*this);
  std::erase(_context->_collectors, this);
}

void Collector::ContextEnds() {
  _context = nullptr;
  _isActive = false;
  _gathered.clear();
}

void Collector::Gather(Entity& entity) {
  if (!_isActive) return;
  const std::uint32_t word = entity._number / 64;
  const std::uint64_t bit = std::uint64_t(1) << entity._number % 64;
  if (word >= _isGathered.size()) [[unlikely]]
    _isGathered.resize(word + 1);
  if (_isGathered[word] & bit) return;
  _isGathered[word] |= bit;
  ++entity._holders;
  _gathered.push_back(&entity);
}

void Collector::Clear() {
  std::ranges::fill(_isGathered, 0);
  LetGo(_gathered);
}

void Collector::LetGo(std::vector<Entity*>& entities) {
  if (_context)
    for (Entity* entity : entities) _context->_pool.LetGo(*entity);
  entities.clear();
}

Collector::Harvest::Harvest(Collector& collector) : _collector(collector) {
  for (const Entity* entity : collector._gathered) collector._isGathered[entity->_number / 64] = 0;
  _entities.swap(collector._gathered);
  collector._gathered.swap(collector._spare);
}

Collector::Harvest::~Harvest() {
  _collector.LetGo(_entities);
  _entities.swap(_collector._spare);
}

}  // namespace engine::entities
