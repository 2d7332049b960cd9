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
  // Called when the view gets an entity: subscribe to it and show its state. Overrides call their base first.
  virtual void OnLink(ecs::GameEntity&) {}
  // Called when the entity no longer needs a view. Views from a pool go back there instead of being
  // destroyed.
  virtual void DestroyObject();

  // Keeps the subscription until the view is unlinked.
  void Hear(engine::Subscription change) { _changes.Add(std::move(change)); }

 private:
  void Release();

  ecs::GameEntity* _entity = nullptr;
  engine::streams::Subscriptions _changes;
};

}  // namespace game::interaction
