/*
 * Filters what the base ray caster finds: Cast collects the hits and Allows decides on each.
 */
#include "ui/framework/FilteringUiRayCaster.h"

#include "engine/scene/Object.h"

namespace ui {

void FilteringUiRayCaster::SetFilter(const std::vector<int>& objectsId) {
  _filter.insert(objectsId.begin(), objectsId.end());
}

void FilteringUiRayCaster::Cast(engine::Vector2 screenPosition,
                                std::vector<engine::canvas::Hit>& hits) const {
  // A separate list, because hits may already hold entries, which must stay as they are.
  std::vector<engine::canvas::Hit> own;
  RayCaster::Cast(screenPosition, own);
  for (const engine::canvas::Hit& hit : own)
    if (Allows(*hit.Object)) hits.push_back(hit);
}

bool FilteringUiRayCaster::Allows(const engine::scene::Object& element) const {
  // Comes first, so that blocking also stops IUnfiltered panels.
  if (_blocksAll) return false;
  // With the filter {7}, object 8 passes only if GetAbove finds an IUnfiltered.
  return _filter.empty() || _filter.contains(element.Id()) || element.GetAbove<IUnfiltered>();
}

}  // namespace ui
