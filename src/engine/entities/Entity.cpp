/*
 * Passes what is done to an entity on to its context, or to the context's pool for holds. Only
 * texts are put together here, from the kinds that the entity has now.
 */
#include "engine/entities/Entity.h"

#include "engine/entities/Context.h"
#include "engine/entities/EntityError.h"

namespace engine::entities {

std::string Entity::ToString() const {
  std::string text = std::string(_context->Name()) + " #" + std::to_string(_creationIndex);
  if (!_isEnabled) return text + " (destroyed)";
  std::string kinds;
  // Takes the kinds out of a copy, so the entity keeps its own. A kind with an empty text adds no
  // comma.
  for (KindSet rest = _kinds; !rest.IsEmpty(); rest.Remove(rest.First()))
    if (const std::string kind = _context->TextOf(*this, rest.First()); !kind.empty())
      kinds += (kinds.empty() ? "" : ", ") + kind;
  return kinds.empty() ? text : text + " (" + kinds + ")";
}

void Entity::Destroy() {
  _context->Destroy(*this);
}
Subscription Entity::OnDestroyed(std::function<void()> tell) {
  return _context->OnDestroyed(*this, std::move(tell));
}
void Entity::Retain(const void* owner) {
  _context->_pool.Retain(*this, owner);
}
void Entity::Release(const void* owner) {
  _context->_pool.Release(*this, owner);
}
void Entity::Remove(int kind) {
  _context->Remove(*this, kind);
}

void Entity::AddRecord(int kind, const RecordType& type, void* record) {
  _context->Add(*this, kind, type, record);
}
void Entity::ReplaceRecord(int kind, const RecordType& type, void* record) {
  _context->Replace(*this, kind, type, record);
}
void Entity::ChangeFlag(int kind, bool isOn) {
  if (isOn)
    _context->AddFlag(*this, kind);
  else
    _context->Remove(*this, kind);
}

// Find calls this instead of indexing the table of a kind that the entity lacks. For a kind named
// Count the hint reads "Ask hasCount() before."
void Entity::FailRead(int kind) const {
  const std::string name(_context->Info().Kinds[kind]);
  throw EntityError("Could not read " + name + " of " + ToString() + "!", "Ask has" + name + "() before.");
}

}  // namespace engine::entities
