#pragma once

#include <span>
#include <vector>

#include "engine/entities/Matcher.h"

namespace engine::entities {

class Context;
class Entity;

// Gathers the entities that changed since it was last emptied: each once, in the order of their first change.
// Until then they stay valid, destroyed ones without components.
class Collector {
 public:
  Collector(Context& context, std::initializer_list<Trigger> triggers);
  ~Collector();
  Collector(const Collector&) = delete;
  Collector& operator=(const Collector&) = delete;

  void Activate() { _isActive = true; }
  void Deactivate() { _isActive = false; }  // what was gathered stays
  void Clear();

  bool IsEmpty() const { return _gathered.empty(); }
  void Gather(Entity& entity);

  // Empties the collector; the entities stay valid as long as this lives.
  class Harvest {
   public:
    explicit Harvest(Collector& collector);
    ~Harvest();
    Harvest(const Harvest&) = delete;
    Harvest& operator=(const Harvest&) = delete;
    std::span<Entity* const> Entities() const { return _entities; }

   private:
    Collector& _collector;
    std::vector<Entity*> _entities;
  };

 private:
  friend class Context;
  void ContextEnds();
  void LetGo(std::vector<Entity*>& entities);

  Context* _context;  // null once the context is gone
  std::vector<Entity*> _gathered;
  std::vector<Entity*> _spare;             // memory for the next harvest
  std::vector<std::uint64_t> _isGathered;  // a bit for each entity number
  bool _isActive = true;
};

}  // namespace engine::entities
