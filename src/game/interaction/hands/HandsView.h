#pragma once

#include "engine/base/Clock.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace game::interaction {

class IItemHandler;
class ItemInHand;

// Moves the hands: they raise what they take, lag a little when the player turns his head, and swing with his
// steps.
//
// They hang at the eyes and are drawn much smaller and nearer than they are. From the eyes that looks the
// same, and no wall is so near that a spear would go into it.
class HandsView : public engine::scene::Script {
 public:
  float Lag = 0;   // the share of a turn by which they stay behind
  float Step = 0;  // metres to the side with each step

  HandsView(const engine::Clock& clock, const IItemHandler& itemHandler)
      : _clock(clock), _itemHandler(itemHandler) {}

  void OnStart() override;
  void OnLateUpdate() override;

 private:
  float Raise(float seconds);
  engine::Vector3 Swing(engine::Vector3 position, float seconds);

  const engine::Clock& _clock;
  const IItemHandler& _itemHandler;
  const ItemInHand* _held = nullptr;
  float _raised = 1;
  engine::Quaternion _followed;
  engine::Vector3 _lastPosition;
  float _way = 0;   // metres walked
  float _pace = 0;  // metres a second, evened out
};
DESCRIBE_FIELDS(HandsView, Lag, Step)

}  // namespace game::interaction
