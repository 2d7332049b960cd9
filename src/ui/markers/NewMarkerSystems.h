/*
 * Declares the reactive systems that run when a marker gets its owner. The shared base holds the
 * trigger and the basic filter, and the derived systems narrow that filter by link or by marker
 * type before React does the work. They do not call one another: what they share is the marker
 * entity, on which each sets a different component.
 */
#pragma once

#include "core/settings/IIconsDatabase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MarkerMatcher.h"
#include "ecs/model/common/Owner.h"
#include "engine/entities/ReactiveSystem.h"

namespace engine::canvas {
class Sprite;
}
namespace engine::canvas::panels {
class Theme;
}

// Systems that complete a new marker in its first frame.
namespace ui::markers {

class IMarkerViewController;

// Base of the systems below. They override Filter but call this one first, so the owner may be
// read in React without another check.
class NewMarkerSystem : public engine::entities::ReactiveSystem<ecs::MarkerEntity> {
 protected:
  // Owner is the trigger, so whoever makes a marker should set its other components before or
  // together with the owner.
  explicit NewMarkerSystem(ecs::MarkerContext& markers)
      : ReactiveSystem(markers, {ecs::MarkerMatcher::Owner().Added()}) {}
  // Asks about the state at the time of filtering: a marker that has lost its owner or is
  // destroyed by then is passed over.
  bool Filter(ecs::MarkerEntity& marker) override { return marker.hasOwner() && !marker.isDestroyed(); }
};

// Gives the marker its view on the screen.
class MarkerInstantiateSystem : public NewMarkerSystem {
 public:
  MarkerInstantiateSystem(ecs::MarkerContext& markers, IMarkerViewController& views)
      : NewMarkerSystem(markers), _markers(markers), _views(views) {}

 protected:
  // A marker that already has a view keeps it, even if its owner is added anew.
  bool Filter(ecs::MarkerEntity& marker) override {
    return NewMarkerSystem::Filter(marker) && !marker.hasLink();
  }
  void React(engine::entities::EntitySpan<ecs::MarkerEntity> markers) override;

 private:
  ecs::MarkerContext& _markers;
  IMarkerViewController& _views;
};

// Gives a distance marker the component for its number, beginning at 0.
class MarkerDistanceAddSystem : public NewMarkerSystem {
 public:
  explicit MarkerDistanceAddSystem(ecs::MarkerContext& markers) : NewMarkerSystem(markers) {}

 protected:
  bool Filter(ecs::MarkerEntity& marker) override;
  void React(engine::entities::EntitySpan<ecs::MarkerEntity> markers) override;
};

// The picture of a round marker: what it was given, or else that of the thing.
class MarkerSpriteSystem : public NewMarkerSystem {
 public:
  MarkerSpriteSystem(ecs::MarkerContext& markers, ecs::GameContext& game,
                     const core::settings::IIconsDatabase& icons, const engine::canvas::panels::Theme& theme)
      : NewMarkerSystem(markers), _game(game), _icons(icons), _theme(theme) {}

 protected:
  bool Filter(ecs::MarkerEntity& marker) override;
  void React(engine::entities::EntitySpan<ecs::MarkerEntity> markers) override;

 private:
  // Falls back from the marker's sprite to icons found by name in the theme.
  const engine::canvas::Sprite* ChooseSprite(const ecs::MarkerEntity& marker) const;
  std::string IconOfOwner(const ecs::MarkerEntity& marker) const;

  ecs::GameContext& _game;
  const core::settings::IIconsDatabase& _icons;
  const engine::canvas::panels::Theme& _theme;
};

}  // namespace ui::markers
