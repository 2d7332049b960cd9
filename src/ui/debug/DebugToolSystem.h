#pragma once

#include "core/settings/IOasisBase.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/ObjectType.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"
#include "engine/canvas/DebugGui.h"
#include "engine/entities/EntitySet.h"
#include "game/world/IOasisSpawnService.h"

namespace ecs {
class ActionContext;
class GameContext;
class MatchContext;
}  // namespace ecs

namespace ui::debug {

// A panel for developers: it speeds up time, kills the player, calls the Seeker, makes the oasis with the
// most enemies come next, and puts any item into the bag.
class DebugToolSystem : public ecs::IGuiSystem {
 public:
  DebugToolSystem(engine::canvas::DebugGui& gui, engine::Clock& clock, ecs::GameContext& game,
                  ecs::ActionContext& action, ecs::MatchContext& match,
                  const core::settings::IOasisBase& settings, game::world::IOasisSpawnService& oases);

  void Gui() override;

 private:
  void ShowTimeScale(float right);
  void ShowItems(float right);
  void KillPlayer();
  void CallOasis();
  void AddItem(ecs::ObjectType type);
  void AddModule();

  engine::canvas::DebugGui& _gui;
  engine::Clock& _clock;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::MatchContext& _match;
  const core::settings::IOasisBase& _settings;
  game::world::IOasisSpawnService& _oasisService;
  engine::entities::EntitySet<ecs::GameEntity> _oases;
  float _timeScale = 1;
  int _item = 1;  // its place among all types
};

}  // namespace ui::debug
