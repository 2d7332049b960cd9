#pragma once

#include "ecs/model/game/Link.h"
#include "engine/scene/Object.h"
#include "engine/streams/Subscriptions.h"
#include "game/interaction/ILinkable.h"

namespace game::interaction {

// The script that makes a scene object the picture of an entity; it stands on the root of the template. When
// the entity goes, the object goes too. A view from a pool shows one entity after the other.
//
//   void LampView::OnLink(ecs::GameEntity& lamp) {
//     ObjectView::OnLink(lamp);
//     Hear(lamp.SubscribeFuelListener(*this));
//   }
class LinkableView : public engine::scene::Script,
                     public ILinkable,
                     public ecs::game::IGameLinkRemovedListener {
 public:
  int Hash() const override { return Owner().Id(); }
  engine::scene::Object* Transform() const override { return Owner().IsAlive() ? &Owner() : nullptr; }
  int ViewInstanceId() const override { return Owner().Id(); }

  void Link(engine::entities::Entity& entity, engine::entities::Context& context) final;
  void Unlink();  // and stays in the scene
  ecs::GameEntity* LinkedEntity() const { return _entity; }

  void OnLinkRemoved(ecs::GameEntity& entity) override;
  void OnDestroyed() override;

 protected:
  // Time to listen to the entity and to look like it. Those who override it call their base's first.
  virtual void OnLink(ecs::GameEntity&) {}
  // The entity needs no view any more. Pooled ones go home instead.
  virtual void DestroyObject();

  // Until the two part.
  void Hear(engine::Subscription change) { _changes.Add(std::move(change)); }

 private:
  void Release();

  ecs::GameEntity* _entity = nullptr;
  engine::streams::Subscriptions _changes;
};

}  // namespace game::interaction
