/*
 * Declares the balloon's view, which joins three roles: a piece of furniture, the owner of a
 * usable handle, and a listener to whether fuel is burning. Fuel events switch the effects through
 * the helper, while the handle works through an entity of its own that this view creates and
 * links.
 */
#pragma once

#include "ecs/model/game/InProcessing.h"
#include "game/interaction/views/BalloonHandleView.h"
#include "game/interaction/views/InteractableFurnitureView.h"
#include "game/items/IBalloonUseHandler.h"
#include "game/items/IUsableOwner.h"

namespace ecs {
class MatchContext;
class UidGenerator;
}  // namespace ecs

namespace game::interaction {

// The burner and the envelope. The flame and its light on the cloth are shown while fuel burns.
class BalloonView : public InteractableFurnitureView,
                    public items::IUsableOwner,
                    public ecs::game::IInProcessingListener,
                    public ecs::game::IInProcessingRemovedListener {
 public:
  // All three links must be set in the template, since OnCreated throws when one is empty.
  engine::scene::Link<BalloonHandleView> Handle;
  engine::scene::Link<engine::scene::Object> EffectsRoot;  // the flame, with its sparks and its roar
  engine::scene::Link<engine::scene::Object> Glow;         // on the cloth

  BalloonView(const core::settings::IConstructionsBase& constructionsBase, engine::render::Looks& looks,
              IBacklightService& backlightService, std::unique_ptr<world::IFxHelper> fxHelper,
              items::IBalloonUseHandler& useHandler, ecs::MatchContext& match, ecs::UidGenerator& uids)
      : InteractableFurnitureView(constructionsBase, looks, backlightService),
        _fxHelper(std::move(fxHelper)),
        _useHandler(useHandler),
        _match(match),
        _uids(uids) {}

  void OnCreated() override;
  // The vector only points to entities made in the given context. The owner must already have a
  // uid, which the handle stores to find it again.
  std::vector<ecs::GameEntity*> CreateUsableEntities(ecs::GameEntity& owner,
                                                     ecs::GameContext& context) override;
  // Separate from creation, so it can also take entities that exist already; it replaces their
  // components and does not need them to be new.
  void LinkUsables(const std::vector<ecs::GameEntity*>& entities) override;
  // This and the next method are called through the subscriptions made in OnLink, so they do
  // nothing for a view that was never linked.
  void OnInProcessing(ecs::GameEntity&) override { _fxHelper->SetInProcess(true); }
  void OnInProcessingRemoved(ecs::GameEntity&) override { _fxHelper->SetInProcess(false); }

 protected:
  void OnLink(ecs::GameEntity& entity) override;

 private:
  // Owned by this view alone, unlike the references below, which must outlive it.
  const std::unique_ptr<world::IFxHelper> _fxHelper;
  items::IBalloonUseHandler& _useHandler;
  ecs::MatchContext& _match;
  ecs::UidGenerator& _uids;
};
// Lists the fields by name, so a new link has to be added here as well to be described.
DESCRIBE_FIELDS(BalloonView, Handle, EffectsRoot, Glow)

}  // namespace game::interaction
