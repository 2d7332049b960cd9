/*
 * On each late update, flattens the things under the deck's lowest floors, stretches them again
 * once they are clear, and switches the colliders of oasis walls in the same way. The rectangle
 * from FloorArea goes to the renderer and also serves IsUnderFloor as a quick test before it asks
 * about single tiles. Whether a thing is flat isn't stored but read from its vertical scale.
 */
#include "game/interaction/views/GroundPress.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Transform.h"
#include "engine/physics/Collider.h"
#include "game/building/PlacePositions.h"
#include "game/interaction/ObjectView.h"

namespace game::interaction {

using engine::Vector3;
using M = ecs::GameMatcher;

namespace {

constexpr float Flat = 0.01f;      // of the height that a thing has
constexpr float Tallest = 5;       // what stands on the ground
constexpr float Thickness = 0.4f;  // from the middle of a thing to its side

}  // namespace

GroundPress::GroundPress(ecs::GameContext& game, const building::IConstructionsService& constructions,
                         engine::render::Renderer& renderer)
    : _constructions(constructions),
      _renderer(renderer),
      _built(game.GetGroup(M::Place())),
      _things(game.GetGroup(M::AllOf(M::Transform())
                                .AnyOf(M::ObjectType(), M::Environment())
                                .NoneOf(M::Furniture(), M::Oasis(), M::Ai(), M::FlyingBox()))),
      _oases(game.GetGroup(M::AllOf(M::Oasis(), M::Transform()))) {}

void GroundPress::OnLateUpdate() {
  // Must come before the loops, since IsUnderFloor reads _area.
  _area = FloorArea();
  _renderer.SetPress({_area, Owner().Position().Y + 0.05f});
  for (const ecs::GameEntity& thing : _things) Press(*thing.transform().Value);
  for (const ecs::GameEntity& oasis : _oases) PressWalls(*oasis.transform().Value);
}

// A rectangle round all floors of the lowest storey.
engine::Rect GroundPress::FloorArea() const {
  const Vector3 deck = Owner().Position();
  // Starts as a point at the deck, so the rectangle has no size when there are no floors.
  Vector3 least = deck, most = deck;
  for (const ecs::GameEntity& piece : _built) {
    const ecs::ConstructionPlace place = piece.place().Value;
    if (place.Y != 0 || place.X % 2 != 0 || place.Z % 2 != 0) continue;
    const Vector3 middle = deck + building::ToVector3(place);
    // A floor reaches 1 to each side of its middle. Middles at x 10 and 12 give 9 to 13, a width
    // of 4.
    least = {std::min(least.X, middle.X - 1), 0, std::min(least.Z, middle.Z - 1)};
    most = {std::max(most.X, middle.X + 1), 0, std::max(most.Z, middle.Z + 1)};
  }
  return {least.X, least.Z, most.X - least.X, most.Z - least.Z};
}

bool GroundPress::IsUnderFloor(Vector3 place) const {
  const Vector3 fromDeck = place - Owner().Position();
  const engine::Vector2 middle = _area.Center();
  // With x from 9 to 13 the middle is 11 and the limit 2 + 0.4, so 13.4 is about the last x that
  // goes on to the tile test.
  if (fromDeck.Y < -Tallest || std::abs(place.X - middle.X) > _area.Width / 2 + Thickness ||
      std::abs(place.Z - middle.Y) > _area.Height / 2 + Thickness)
    return false;
  // Tries four corners around the thing, so one occupied tile under its edge is enough.
  for (const float x : {-Thickness, Thickness})
    for (const float z : {-Thickness, Thickness}) {
      const Vector3 side = fromDeck.Flat() + Vector3{x, 0, z};
      if (!_constructions.IsEmpty(building::NearestTile(core::settings::EConstructionType::Structure, side)))
        return true;
    }
  return false;
}

void GroundPress::Press(engine::scene::Object& thing) const {
  const Vector3 scale = thing.LocalScale();
  // Small things are shown larger than they are, none so much smaller.
  const bool isFlat = scale.Y < 10 * Flat;
  // Changes the scale only when the state is wrong, or it would shrink further on every update. A
  // height of 1 becomes 0.01, which is below 10 * 0.01 = 0.1 and so counts as flat; later 0.01 /
  // 0.01 gives 1 again. This needs upright heights from 0.1 to below 10.
  if (IsUnderFloor(thing.Position()) != isFlat)
    thing.SetLocalScale({scale.X, isFlat ? scale.Y / Flat : scale.Y * Flat, scale.Z});
}

// The things that lie in an oasis hang on it too, but have views of their own.
void GroundPress::PressWalls(const engine::scene::Object& oasis) const {
  // Each collider is judged by its own place, so one wall can be off while the next stays solid.
  for (const engine::scene::Object* part : oasis.Children())
    if (!part->Get<ObjectView>())
      part->Each<engine::physics::Collider>(
          [this](engine::physics::Collider& wall) { wall.SetEnabled(!IsUnderFloor(wall.Place().Position)); });
}

}  // namespace game::interaction
