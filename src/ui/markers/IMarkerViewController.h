#pragma once

namespace ecs {
struct MarkerInfo;
}
namespace game::interaction {
class ILinkable;
}

namespace ui::markers {

// Makes markers on the screen.
class IMarkerViewController {
 public:
  virtual ~IMarkerViewController() = default;
  virtual game::interaction::ILinkable& CreateMarker(const ecs::MarkerInfo& info) = 0;
};

}  // namespace ui::markers
