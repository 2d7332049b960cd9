#include "ui/markers/MarkerLateSystems.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/MarkerMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/marker/Direction.h"
#include "ecs/model/marker/Distance.h"
#include "ecs/model/marker/MarkerInfo.h"
#include "ecs/model/marker/Offset.h"
#include "ecs/model/marker/Position.h"
#include "ecs/model/marker/RectTransform.h"
#include "engine/canvas/Rectangle.h"
#include "game/GameExtensions.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/markers/IMarkerService.h"
#include "ui/markers/MarkersGiveWay.h"

namespace ui::markers {

using ecs::MarkerMatcher;
using engine::Vector2;
using engine::Vector3;

namespace {

constexpr Vector2 Down = {0, -1};

bool IsSomewhere(const ecs::GameEntity& thing) {
  return thing.hasPosition() || thing.hasTransform();
}

}  // namespace

MarkerDistanceSystem::MarkerDistanceSystem(ecs::GameContext& game, ecs::MarkerContext& markers)
    : _game(game),
      _markers(markers.GetGroup(
          MarkerMatcher::AllOf(MarkerMatcher::Distance(), MarkerMatcher::Owner(), MarkerMatcher::Link())
              .NoneOf(MarkerMatcher::Destroyed()))) {}

void MarkerDistanceSystem::Late() {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return;
  const Vector3 from = player->position().Value;
  for (ecs::MarkerEntity& marker : _markers) {
    const ecs::GameEntity* thing = _game.GetEntityWithUid(marker.owner().Uid);
    if (thing && IsSomewhere(*thing)) marker.ReplaceDistance(Distance(from, game::GetPosition(*thing)));
  }
}

MarkerPositionSystem::MarkerPositionSystem(ecs::GameContext& game, ecs::MarkerContext& markers,
                                           ecs::MatchContext& match, IMarkerService& markerService)
    : _game(game),
      _match(match),
      _markerService(markerService),
      _markers(markers.GetGroup(MarkerMatcher::AllOf(MarkerMatcher::Owner(), MarkerMatcher::Link())
                                    .NoneOf(MarkerMatcher::Destroyed()))) {}

void MarkerPositionSystem::Late() {
  for (ecs::MarkerEntity& marker : _markers) Place(marker);
  JoinOverlapping();
  for (ecs::MarkerEntity& marker : _markers) ecs::TellMarkerPosition(marker, marker.position().Value);
}

void MarkerPositionSystem::Place(ecs::MarkerEntity& marker) {
  const ecs::GameEntity* thing = _game.GetEntityWithUid(marker.owner().Uid);
  if (!thing) return;
  if (!IsSomewhere(*thing) || IsTooFarToWalk(game::GetPosition(*thing))) return marker.isVisible(false);

  const auto [at, isFront] = _markerService.GetMarkerScreenPosition(game::GetPosition(*thing));
  const engine::canvas::Rectangle& sign = *marker.rectTransform().Value;
  const bool isInView = isFront && _markerService.IsScreenOverlayPoint(sign.Area(), at);
  Vector3 place = isInView ? Vector3{at.X, at.Y + marker.offset().Value, 0}
                           : _markerService.ClampScreenPoint(sign.Area(), {at.X, at.Y, 0});
  place.Y = std::min(place.Y, HighestPlace(sign, place.X));
  marker.positionInPlace().Value = place;
  marker.isFront(isInView && place.Y > at.Y);  // else it points outwards, where the thing is hidden
  marker.isVisible(true);
}

// While he flies, he may land beside it. From the ground a marker would lead him to his death.
bool MarkerPositionSystem::IsTooFarToWalk(Vector3 place) const {
  return !_match.isPlayerFly() &&
         place.Length() > game::GetWalkingDistance(_match);  // the balloon stands at the world's origin
}

// Two of a kind that overlap could not be read, and say hardly more than one. So the second lies exactly on
// the first. The shortest distance comes on top. Of two kinds that the same edge holds at one height, the
// second stands a row further in, or it would hide the first.
void MarkerPositionSystem::JoinOverlapping() {
  constexpr float Width = 76;
  _signs.clear();
  for (ecs::MarkerEntity& marker : _markers) {
    const ecs::EMarkerType type = marker.markerInfo().Value.Type;
    if (!marker.isVisible()) continue;
    Vector3& at = marker.positionInPlace().Value;
    for (const ecs::MarkerEntity* sign : _signs) {
      const Vector3 taken = sign->position().Value;
      const bool isHidden = taken.Y == at.Y && std::abs(taken.X - at.X) < Width;
      if (isHidden && sign->markerInfo().Value.Type != type) at.Y -= std::copysign(Width, at.Y);
    }
    const auto other = std::ranges::find_if(_signs, [&](const ecs::MarkerEntity* sign) {
      return type != ecs::EMarkerType::Circle && sign->markerInfo().Value.Type == type &&
             Distance(sign->position().Value, at) < Width;
    });
    if (other == _signs.end()) {
      _signs.push_back(&marker);
      continue;
    }
    at = (*other)->position().Value;
    if (type != ecs::EMarkerType::Distance) continue;
    if (marker.distance().Value < (*other)->distance().Value) *other = &marker;
    (*other)->rectTransform().Value->Owner().MoveToFront();
  }
}

MarkerDirectionSystem::MarkerDirectionSystem(ecs::MarkerContext& markers, const ICanvasHolder& canvas)
    : _canvas(canvas),
      _markers(markers.GetGroup(MarkerMatcher::AllOf(MarkerMatcher::Owner(), MarkerMatcher::Link())
                                    .NoneOf(MarkerMatcher::Destroyed()))) {}

void MarkerDirectionSystem::Late() {
  const Vector2 middle = _canvas.GetRect().Center();
  for (ecs::MarkerEntity& marker : _markers) {
    if (!marker.isVisible() || !marker.hasPosition()) continue;
    const Vector3 at = marker.position().Value;
    marker.ReplaceDirection(marker.isFront() ? Down : (Vector2{at.X, at.Y} - middle).Normalized());
  }
}

}  // namespace ui::markers
