#pragma once

#include "core/settings/FxType.h"
#include "engine/streams/Scheduler.h"
#include "game/interaction/ObjectView.h"

namespace game::interaction {

class IFxRepository;

// An effect that plays once and goes back to its pool: splinters, sparks, the streak of a shot. One with an
// entity goes back when the entity is destroyed.
class FxView : public ObjectView {
 public:
  FxView(IFxRepository& fxRepository, engine::streams::Scheduler& scheduler, float deactivateTime)
      : _fxRepository(fxRepository), _scheduler(scheduler), _deactivateTime(deactivateTime) {}

  void OnSpawn(core::settings::FxType fxType);
  core::settings::FxType ApplyFxType() const { return _applyFxType; }

 protected:
  void DestroyObject() override;

 private:
  IFxRepository& _fxRepository;
  engine::streams::Scheduler& _scheduler;
  const float _deactivateTime;  // seconds
  core::settings::FxType _applyFxType = core::settings::FxType::None;
  engine::Subscription _deactivation;
};

}  // namespace game::interaction
