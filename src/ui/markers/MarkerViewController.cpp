/*
 * Finds a view for a new marker. The marker's type picks the collection, and a free view there is
 * taken before a new one is created.
 */
#include "ui/markers/MarkerViewController.h"

#include <algorithm>

#include "ecs/model/MarkerInfo.h"
#include "engine/base/Errors.h"

namespace ui::markers {
namespace {

// The first free view in the collection's order wins: of busy, free, free it returns the second.
// Nothing is reserved here, so the caller must link the view before it asks for the next one.
template <class TView>
TView& FreeOrNew(UiTemplateCollection<TView>& markers) {
  const auto& all = markers.GetItems();
  const auto free = std::ranges::find_if(all, &TView::IsFree);
  return free == all.end() ? markers.Create() : **free;
}

}  // namespace

game::interaction::ILinkable& MarkerViewController::CreateMarker(const ecs::MarkerInfo& info) {
  switch (info.Type) {
    case ecs::EMarkerType::Circle:
      return FreeOrNew(View.CircleMarkerCollection);
    case ecs::EMarkerType::Distance:
      return FreeOrNew(View.DistanceMarkerCollection);
    case ecs::EMarkerType::Exclamation:
      return FreeOrNew(View.ExclamationMarkerCollection);
  }
  // Reached by a value that has no case above.
  throw engine::OutOfRangeError("Type");
}

}  // namespace ui::markers
