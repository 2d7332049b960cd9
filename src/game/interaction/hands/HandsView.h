#pragma once

#include "engine/base/Clock.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace game::interaction {

// Lets the hands live: they come a little late when he turns his head, and swing with his steps.
//
// They hang at the eyes and are drawn much smaller and nearer than they are. From the eyes that looks the
// same, and no wall is so near that a spear would go into it.
class HandsView : public engine::scene::Script {
 public:
  float Lag = 0;   // the share of a turn by which they stay behind
  float Step = 0;  // metres to the side with each step

  explicit HandsView(const engine::Clock& clock) : _clock(clock) {}

  void OnStart() override;
  void OnUpdate() override;

 private:
  engine::Vector3 Swing(engine::Vector3 position, float seconds);

  const engine::Clock& _clock;
  engine::Quaternion _followed;
  engine::Vector3 _lastPosition;
  float _way = 0;   // metres walked
  float _pace = 0;  // metres a second, evened out
};
DESCRIBE_FIELDS(HandsView, Lag, Step)

}  // namespace game::interaction
