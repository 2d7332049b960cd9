#pragma once

#include "engine/entities/Context.h"
#include "engine/entities/EntitySet.h"

namespace engine::entities {

// Gives a context the type of its entities.
template <class E>
class ContextOf : public Context {
 public:
  E& CreateEntity() { return static_cast<E&>(Create()); }

  EntitySet<E> GetEntities() { return EntitySet<E>(Entities()); }
  // The same group for equal matchers. Get it once and keep it.
  EntitySet<E> GetGroup(const Matcher& matcher) { return EntitySet<E>(GroupOf(matcher)); }

 protected:
  explicit ContextOf(const ContextInfo& info) : Context(info, &MakeBlock) {
    static_assert(sizeof(E) == sizeof(Entity), "an entity class adds no data");
  }

  // For kinds of which the context has at most one.
  E* Single(int kind) { return static_cast<E*>(GroupOfKind(kind).Single()); }
  E& Existing(int kind) { return static_cast<E&>(Context::Existing(kind)); }
  E& CreateSingle(int kind) { return static_cast<E&>(Context::CreateSingle(kind)); }

 private:
  static std::shared_ptr<void> MakeBlock(std::vector<Entity*>& made) {
    constexpr int count = 256;
    std::shared_ptr<E[]> block(new E[count]);
    for (int i = 0; i < count; ++i) made.push_back(&block[i]);
    return block;
  }
};

}  // namespace engine::entities
