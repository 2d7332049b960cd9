#pragma once

namespace ecs {
struct MarkerInfo;
}

namespace game::interaction {

class ILinkable;

// Makes markers on the screen.
class IMarkerViewController {
 public:
  virtual ~IMarkerViewController() = default;
  virtual ILinkable& CreateMarker(const ecs::MarkerInfo& info) = 0;
};

}  // namespace game::interaction
