#pragma once

#include <memory>

#include "ecs/model/game/Interacting.h"
#include "ecs/model/game/Used.h"
#include "engine/scene/Link.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/LinkableView.h"
#include "game/world/IFxHelper.h"

namespace engine::render {
class ModelView;
}

namespace game::interaction {

// A part of another object that the player can switch on and off, such as the handle.
class UsableView : public LinkableView,
                   public ecs::game::IUsedListener,
                   public ecs::game::IUsedRemovedListener,
                   public ecs::game::IInteractingListener,
                   public ecs::game::IInteractingRemovedListener {
 public:
  engine::scene::Link<engine::scene::Object> EffectsRoot;  // what shows that it is in use; or all below it

  UsableView(IBacklightService& backlightService, std::unique_ptr<world::IFxHelper> fxHelper)
      : _backlightService(backlightService), _fxHelper(std::move(fxHelper)) {}

  void OnCreated() override;
  void OnUsed(ecs::GameEntity&) override { _fxHelper->SetInProcess(true); }
  void OnUsedRemoved(ecs::GameEntity&) override { _fxHelper->SetInProcess(false); }
  void OnInteracting(ecs::GameEntity&) override {
    _backlightService.Backlight(_renderer, EBacklightColor::White);
  }
  void OnInteractingRemoved(ecs::GameEntity&) override { _backlightService.RemoveBacklight(_renderer); }

 protected:
  void OnLink(ecs::GameEntity& entity) override;
  void DestroyObject() override {}  // destroyed together with the object that it is a part of

 private:
  IBacklightService& _backlightService;
  const std::unique_ptr<world::IFxHelper> _fxHelper;
  engine::render::ModelView* _renderer = nullptr;
};
MARKS(UsableView, {.Of = "EffectsRoot", .MayMiss = true})
DESCRIBE_FIELDS(UsableView, EffectsRoot)

}  // namespace game::interaction
