/*
 * Passes the sky's name from the match to the sky service whenever a Sky component is added. Code
 * that wants another sky changes the component and needn't know the service.
 */
#pragma once

#include "ecs/model/MatchContext.h"
#include "ecs/model/MatchMatcher.h"
#include "ecs/model/match/Sky.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/match/ISkyService.h"

namespace game::world {

class SkySystem : public engine::entities::ReactiveSystem<ecs::MatchEntity> {
 public:
  SkySystem(ecs::MatchContext& match, ISkyService& skyService)
      : ReactiveSystem(match, {ecs::MatchMatcher::Sky().Added()}), _skyService(skyService) {}

 protected:
  // The component may be gone again by the time the system reacts, and React reads it without
  // asking.
  bool Filter(ecs::MatchEntity& entity) override { return entity.hasSky(); }
  void React(engine::entities::EntitySpan<ecs::MatchEntity> entities) override {
    for (ecs::MatchEntity& entity : entities) _skyService.SetSky(entity.sky().Name);
  }

 private:
  ISkyService& _skyService;
};

}  // namespace game::world
