#pragma once

#include "engine/entities/ReactiveSystem.h"

namespace quests {

template <class>
struct ReadsRequest;
template <class E, class Record>
struct ReadsRequest<const Record& (E::*)() const> {
  using Entity = E;
  using Request = Record;
};

// Carries out one kind of request, each once and in the order in which they were made.
//
//   class StopQuestSystem : public RequestSystem<&ecs::QuestEntity::stopQuest> {
template <auto Read>
class RequestSystem : public engine::entities::ReactiveSystem<typename ReadsRequest<decltype(Read)>::Entity> {
 protected:
  using Entity = typename ReadsRequest<decltype(Read)>::Entity;
  using Request = typename ReadsRequest<decltype(Read)>::Request;

  RequestSystem(engine::entities::ContextOf<Entity>& context, const engine::entities::Matcher& kind)
      : engine::entities::ReactiveSystem<Entity>(context, {kind.Added()}), _kind(kind) {}

  virtual void CarryOut(const Request& request) = 0;

 private:
  bool Filter(Entity& entity) final { return _kind.Matches(entity.Kinds()) && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<Entity> entities) final {
    for (Entity& entity : entities) {
      entity.isDestroyed(true);
      CarryOut((entity.*Read)());
    }
  }

  const engine::entities::Matcher _kind;
};

}  // namespace quests
