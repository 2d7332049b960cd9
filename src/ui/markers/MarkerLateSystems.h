#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Bounds.h"

namespace ui {
class ICanvasHolder;
}

// Each frame, once the camera stands where it will be drawn from, markers follow their things.
namespace ui::markers {

class IMarkerService;

class MarkerDistanceSystem : public ecs::ILateSystem {
 public:
  MarkerDistanceSystem(ecs::GameContext& game, ecs::MarkerContext& markers);
  void Late() override;

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::MarkerEntity> _markers;
};

// Over the thing while that is in view, and else at the edge of the screen. The views hear of it at once, not
// with the changes of the next frame.
class MarkerPositionSystem : public ecs::ILateSystem {
 public:
  MarkerPositionSystem(ecs::GameContext& game, ecs::MarkerContext& markers, ecs::MatchContext& match,
                       IMarkerService& markerService);
  void Late() override;

 private:
  struct Sign {
    ecs::MarkerEntity* Marker;
    engine::Vector2 Inwards;  // from the edge that holds it; zero when none does
  };

  void Place(ecs::MarkerEntity& marker);
  float NearnessToEdge(engine::Rect marker, engine::Vector2 at) const;
  void JoinOverlapping();

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  IMarkerService& _markerService;
  ecs::EntitySet<ecs::MarkerEntity> _markers;
  std::vector<Sign> _placed;  // in this frame
  std::vector<Sign> _signs;   // those of them that lie on no other
};

// Turns the pointer: down to a thing in view, or outwards to one that is not.
class MarkerDirectionSystem : public ecs::ILateSystem {
 public:
  MarkerDirectionSystem(ecs::MarkerContext& markers, const ICanvasHolder& canvas);
  void Late() override;

 private:
  const ICanvasHolder& _canvas;
  ecs::EntitySet<ecs::MarkerEntity> _markers;
};

}  // namespace ui::markers
