#pragma once

#include "engine/base/Guard.h"
#include "engine/compose/TypeInfo.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {

template <class>
struct ReadsRequest;
template <class E, class Result>
struct ReadsRequest<Result (E::*)() const> {
  using Entity = E;
  using Request = std::remove_cvref_t<Result>;
};

// Carries out one kind of request, each once and in the order in which they were made.
//
//   class StopQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::stopQuest> {
template <auto Read>
class RequestSystem : public engine::entities::ReactiveSystem<typename ReadsRequest<decltype(Read)>::Entity> {
 protected:
  using Entity = typename ReadsRequest<decltype(Read)>::Entity;
  using Request = typename ReadsRequest<decltype(Read)>::Request;

  RequestSystem(engine::entities::ContextOf<Entity>& context, const engine::entities::Matcher& kind)
      : engine::entities::ReactiveSystem<Entity>(context, {kind.Added()}), _kind(kind) {}

  virtual void CarryOut(const Request& request) = 0;
  // Marks the request that is being carried out, for those who wait for its success.
  void Succeed() { _current->isSuccess(true); }

 private:
  bool Filter(Entity& entity) final { return _kind.Matches(entity.Kinds()) && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<Entity> entities) final {
    for (Entity& entity : entities) {
      entity.isDestroyed(true);
      _current = &entity;
      // One that fails is logged, and the others are still carried out.
      engine::RunGuarded(engine::compose::TypeInfoOf<Request>.Name, [&] { CarryOut((entity.*Read)()); });
    }
  }

  const engine::entities::Matcher _kind;
  Entity* _current = nullptr;
};

}  // namespace ecs
