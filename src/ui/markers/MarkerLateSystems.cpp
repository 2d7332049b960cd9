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
#include "engine/base/Maths.h"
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
  _placed.clear();
  for (ecs::MarkerEntity& marker : _markers) Place(marker);
  JoinOverlapping();
  for (ecs::MarkerEntity& marker : _markers) ecs::TellMarkerPosition(marker, marker.position().Value);
}

void MarkerPositionSystem::Place(ecs::MarkerEntity& marker) {
  const ecs::GameEntity* thing = _game.GetEntityWithUid(marker.owner().Uid);
  if (!thing) return;
  // It would lead him to his death.
  if (!IsSomewhere(*thing) || game::IsTooFarToWalk(_match, game::GetPosition(*thing)))
    return marker.isVisible(false);

  const auto [at, isFront] = _markerService.GetMarkerScreenPosition(game::GetPosition(*thing));
  const engine::canvas::Rectangle& sign = *marker.rectTransform().Value;
  const bool isInView = isFront && _markerService.IsScreenOverlayPoint(sign.Area(), at);
  Vector3 place = isInView ? Vector3{at.X, at.Y + marker.offset().Value, 0}
                           : _markerService.ClampScreenPoint(sign.Area(), {at.X, at.Y, 0});
  const auto [lowest, highest] = HeightsAt(sign, place.X);
  // In view it may lie on the buttons. It leaves them as the thing comes to the edge, and doesn't leap there.
  const float least = isInView ? engine::Lerp(place.Y, lowest, NearnessToEdge(sign.Area(), at)) : lowest;
  place.Y = std::min(std::max(place.Y, least), highest);
  marker.positionInPlace().Value = place;
  marker.isFront(isInView && place.Y > at.Y);  // else it points outwards, where the thing is hidden
  marker.isVisible(true);
  Vector2 inwards;
  if (place.X != at.X)
    inwards.X = place.X < at.X ? -1.0f : 1.0f;
  else
    inwards.Y = place.Y == highest ? -1.0f : place.Y == lowest ? 1.0f : 0.0f;
  _placed.push_back({&marker, inwards});
}

// From 0 to 1 at the edge of what counts as in view.
float MarkerPositionSystem::NearnessToEdge(engine::Rect marker, Vector2 at) const {
  constexpr float Width = 160;
  marker = {marker.X - Width, marker.Y - Width, marker.Width + 2 * Width, marker.Height + 2 * Width};
  const Vector3 inside = _markerService.ClampScreenPoint(marker, {at.X, at.Y, 0});
  return engine::Clamp01(Distance(inside, {at.X, at.Y, 0}) / Width);
}

// Two of a kind that overlap could not be read, and say hardly more than one. So the second lies exactly on
// the first. The shortest distance comes on top. Of two kinds that the same edge holds, the second goes round
// the first on the inner side, or it would hide it.
void MarkerPositionSystem::JoinOverlapping() {
  constexpr float Width = 78;  // of a sign, and a little air
  _signs.clear();
  for (const Sign& sign : _placed) {
    const ecs::EMarkerType type = sign.Marker->markerInfo().Value.Type;
    Vector3& at = sign.Marker->positionInPlace().Value;
    const auto findSame = [&] {
      return std::ranges::find_if(_signs, [&](const Sign& other) {
        return type != ecs::EMarkerType::Circle && other.Marker->markerInfo().Value.Type == type &&
               Distance(other.Marker->position().Value, at) < Width;
      });
    };
    auto same = findSame();
    if (same == _signs.end() && sign.Inwards != Vector2()) {
      for (const Sign& other : _signs) {
        const Vector3 taken = other.Marker->position().Value;
        const Vector3 way = at - taken;
        if (other.Inwards == Vector2() || other.Marker->markerInfo().Value.Type == type ||
            way.Length() >= Width)
          continue;
        if (other.Inwards.X != 0)
          at.X = taken.X + other.Inwards.X * std::sqrt(Width * Width - way.Y * way.Y);
        else
          at.Y = taken.Y + other.Inwards.Y * std::sqrt(Width * Width - way.X * way.X);
      }
      same = findSame();
    }
    if (same == _signs.end()) {
      _signs.push_back(sign);
      continue;
    }
    at = same->Marker->position().Value;
    if (type != ecs::EMarkerType::Distance) continue;
    if (sign.Marker->distance().Value < same->Marker->distance().Value) *same = sign;
    same->Marker->rectTransform().Value->Owner().MoveToFront();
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
