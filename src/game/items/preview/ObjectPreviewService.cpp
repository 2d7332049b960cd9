/*
 * Places a copy of an object in the world and gives it a script that fades and destroys it. The
 * copy's life is set in seconds but counted in frames of the current length, so 0.5 seconds at
 * 0.02 a frame makes 25 frames.
 */
#include "game/items/preview/ObjectPreviewService.h"

#include <algorithm>

#include "engine/base/Maths.h"
#include "engine/physics/Collider.h"
#include "game/items/preview/LootPreviewObject.h"

namespace game::items {

void ObjectPreviewService::Show(ecs::ObjectType type, engine::Vector3 viewPosition,
                                engine::Quaternion viewRotation) {
  // A weapon lies on the sand in another way than it lies in the hand.
  const std::string& look = _lyingAbout.Contains(type) ? _lyingAbout.Get(type) : _objectBase.Get(type);
  engine::scene::Object& copy = _templates.CreateAt(look, viewPosition, viewRotation);
  // With its colliders on, the copy would still get in the way of other things while it fades.
  for (auto* collider : copy.GetBelow<engine::physics::Collider>()) collider->SetEnabled(false);

  constexpr float ShortestFrame = 0.001f;
  const float frames =
      _environmentSettings.PreviewLootDestroyDelaySec() / std::max(_timeProvider.DeltaTime(), ShortestFrame);
  // A short delay can round to 0 frames, but LootPreviewObject divides by this number, so it gets
  // at least 1.
  copy.Add<LootPreviewObject>(_looks.GetMaterial(_environmentSettings.GetPreviewLootCollectedMaterial()),
                              std::max(engine::RoundToInt(frames), 1));
}

}  // namespace game::items
