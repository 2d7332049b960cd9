/*
 * Panel for whatever the player aims at. It listens on two entities, the player for a change of
 * target and the target for a change of health, and keeps the uid of the target it shows. The
 * target is looked up in the game context by that uid.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Target.h"
#include "engine/canvas/TextView.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/GameLinkableUiView.h"
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"

namespace ui::hud {

// The name and health of the player's target, if it has health.
class EnemyParametersView : public GameLinkableUiView,
                            public ecs::game::ITargetListener,
                            public ecs::game::ITargetRemovedListener,
                            public ecs::game::IHealthListener {
 public:
  // Both references must outlive the view.
  EnemyParametersView(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects)
      : _game(game), _objects(objects) {}

  Link<engine::scene::Object> Root;  // inactive without a target
  Link<engine::canvas::TextView> TextEnemyName;
  Link<HudIndicatorViewWithInfo> HealthIndicator;

  void Reset() override { RemoveTarget(); }
  void OnTarget(ecs::GameEntity& player, ecs::Uid targetUid) override;
  void OnTargetRemoved(ecs::GameEntity&) override { RemoveTarget(); }
  void OnHealth(ecs::GameEntity& target, float value) override;

 protected:
  void Listen(ecs::GameEntity& player) override;
  // Concerns the player's subscriptions only. The one on the target is ended by RemoveTarget.
  void Unlisten(ecs::GameEntity&) override { _changes.Clear(); }

 private:
  void RemoveTarget();
  void SetName(const ecs::GameEntity& target);

  ecs::GameContext& _game;
  const core::settings::IObjectsSettingBase& _objects;
  // Empty while no target is shown. Set only after the target was found to have health and a
  // maximum.
  ecs::Uid _cachedTargetUid = ecs::Uid::Empty;
  engine::streams::Subscriptions _changes;
  // Kept apart from _changes, because it changes with each target while the others last as long as
  // the link to the player.
  engine::Subscription _targetHealth;
};
DESCRIBE_FIELDS(EnemyParametersView, Root, TextEnemyName, HealthIndicator)

}  // namespace ui::hud
