#pragma once

#include <functional>

#include "core/settings/FxType.h"
#include "ecs/model/game/Interacted.h"
#include "ecs/model/game/Interacting.h"
#include "ecs/model/game/Invisible.h"
#include "ecs/model/game/NearbyPlayer.h"
#include "engine/describe/Describe.h"
#include "game/interaction/ObjectView.h"

namespace engine::render {
class ModelView;
}

namespace game::interaction {

class IBacklightService;
class IFxRepository;

// Something that the player can aim at, to take it, to fell it or to open it. It shines when he could, and
// splinters when he strikes it.
class InteractableView : public ObjectView,
                         public ecs::game::IInteractingListener,
                         public ecs::game::IInteractingRemovedListener,
                         public ecs::game::INearbyPlayerListener,
                         public ecs::game::INearbyPlayerRemovedListener,
                         public ecs::game::IInteractedListener,
                         public ecs::game::IInvisibleListener,
                         public ecs::game::IInvisibleRemovedListener {
 public:
  core::settings::FxType HitFx = core::settings::FxType::None;  // what flies off where it is struck

  InteractableView(IBacklightService& backlightService, IFxRepository& fxRepository)
      : _backlightService(backlightService), _fxRepository(fxRepository) {}

  // Puts a view back into its pool; empty for views without one.
  void SetDespawn(std::function<void(InteractableView&)> despawn) { _despawn = std::move(despawn); }

  void OnCreated() override;
  void OnInteracting(ecs::GameEntity& entity) override { ShowBacklight(entity); }
  void OnInteractingRemoved(ecs::GameEntity& entity) override { ShowBacklight(entity); }
  void OnNearbyPlayer(ecs::GameEntity& entity) override { ShowBacklight(entity); }
  void OnNearbyPlayerRemoved(ecs::GameEntity& entity) override { ShowBacklight(entity); }
  void OnInteracted(ecs::GameEntity& entity) override;
  void OnInvisible(ecs::GameEntity& entity) override { ShowShape(entity); }
  void OnInvisibleRemoved(ecs::GameEntity& entity) override { ShowShape(entity); }
  // Keeps its local position below the new parent.
  void OnParentTransform(ecs::GameEntity& entity, engine::scene::Object* value) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;
  void DestroyObject() override;

 private:
  void ShowShape(const ecs::GameEntity& entity);
  void ShowBacklight(const ecs::GameEntity& entity);

  IBacklightService& _backlightService;
  IFxRepository& _fxRepository;
  engine::render::ModelView* _renderer = nullptr;
  std::function<void(InteractableView&)> _despawn;
};
MARKS(InteractableView, {.Of = "HitFx", .MayMiss = true})
DESCRIBE_FIELDS(InteractableView, HitFx)

}  // namespace game::interaction
