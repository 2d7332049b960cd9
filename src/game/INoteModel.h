#pragma once

#include <cstdint>
#include <vector>

namespace engine::scene {
class Object;
}

namespace quests {
class INoteCreationTrigger;
}

namespace game {

// The place of a note in an oasis, and the mission that it starts.
class INoteModel {
 public:
  virtual ~INoteModel() = default;
  virtual std::int64_t MissionId() const = 0;
  virtual engine::scene::Object& Transform() const = 0;
  virtual const std::vector<quests::INoteCreationTrigger*>& CreationTriggers()
      const = 0;  // all must be satisfied
};

}  // namespace game
