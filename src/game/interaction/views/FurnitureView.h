/*
 * Declares a view that follows its entity's place, its hidden state and the editing of its
 * placement. A state that can end has two handlers, one for its start and one for its end, and
 * both of those for Hidden lead to SetHidden. A subclass that overrides OnCreated or OnLink has to
 * call the base method too, or the shape isn't found and the events here aren't heard.
 */
#pragma once

#include <memory>

#include "core/settings/IConstructionsBase.h"
#include "ecs/model/game/EditingPlacement.h"
#include "ecs/model/game/Hidden.h"
#include "ecs/model/game/Place.h"
#include "engine/render/Looks.h"
#include "game/interaction/ObjectView.h"

namespace engine::render {
class ModelView;
}

namespace game::interaction {

// A piece of furniture on the deck. It is hidden while the player moves it, since the preview is shown
// instead.
class FurnitureView : public ObjectView,
                      public ecs::game::IPlaceListener,
                      public ecs::game::IHiddenListener,
                      public ecs::game::IHiddenRemovedListener,
                      public ecs::game::IGameEditingPlacementListener,
                      public ecs::game::IGameEditingPlacementRemovedListener {
 public:
  FurnitureView(const core::settings::IConstructionsBase& constructionsBase, engine::render::Looks& looks)
      : _constructionsBase(constructionsBase), _looks(looks) {}

  void OnCreated() override;
  void OnPlace(ecs::GameEntity& entity, ecs::ConstructionPlace value) override;
  void OnHidden(ecs::GameEntity&) override { SetHidden(true); }
  void OnHiddenRemoved(ecs::GameEntity&) override { SetHidden(false); }
  void OnEditingPlacement(ecs::GameEntity& entity) override;
  void OnEditingPlacementRemoved(ecs::GameEntity& entity) override;
  void OnParentTransform(ecs::GameEntity& entity, engine::scene::Object* value) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;
  // Null until OnCreated has run, and afterwards too if MainShape finds nothing.
  engine::render::ModelView* Renderer() const { return _renderer; }

 private:
  void SetHidden(bool isHidden);

  const core::settings::IConstructionsBase& _constructionsBase;
  engine::render::Looks& _looks;
  engine::render::ModelView* _renderer = nullptr;
  // The shape's material as OnCreated found it. Sharing the ownership keeps it alive while the
  // preview material is shown.
  std::shared_ptr<const engine::render::Material> _material;
};

}  // namespace game::interaction
