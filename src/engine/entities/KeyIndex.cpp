/*
 * Raises the error for a key that another entity holds; PrimaryIndex calls it from Check, naming
 * both entities.
 */
#include "engine/entities/KeyIndex.h"

#include "engine/entities/Entity.h"
#include "engine/entities/EntityError.h"

namespace engine::entities {

void KeyIndex::FailTwice(const Entity& entity, const Entity& holder) {
  throw EntityError("Could not give " + entity.ToString() + " a key that must be its own!",
                    holder.ToString() + " has the same one.");
}

}  // namespace engine::entities
