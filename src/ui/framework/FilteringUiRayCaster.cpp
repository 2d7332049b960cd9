#include "ui/framework/FilteringUiRayCaster.h"

#include "engine/scene/Object.h"

namespace ui {

void FilteringUiRayCaster::SetFilter(const std::vector<int>& objectsId) {
  _filter.insert(objectsId.begin(), objectsId.end());
}

void FilteringUiRayCaster::Cast(engine::Vector2 screenPosition,
                                std::vector<engine::canvas::Hit>& hits) const {
  if (_blocksAll) return;
  std::vector<engine::canvas::Hit> own;
  RayCaster::Cast(screenPosition, own);
  for (const engine::canvas::Hit& hit : own)
    if (_filter.empty() || _filter.contains(hit.Object->Id()) || hit.Object->GetAbove<IUnfiltered>())
      hits.push_back(hit);
}

}  // namespace ui
