#pragma once

#include <set>

#include "engine/canvas/RayCaster.h"
#include "engine/describe/Describe.h"
#include "ui/framework/IUiFilter.h"

namespace ui {

// The ray caster of the game's canvas, which lets touches through to chosen objects only.
class FilteringUiRayCaster : public engine::canvas::RayCaster, public IUiFilter {
 public:
  void SetFilter(const std::vector<int>& objectsId) override;
  void DropFilter() override { _filter.clear(); }
  void BlockAll(bool block) override { _blocksAll = block; }

  void Cast(engine::Vector2 screenPosition, std::vector<engine::canvas::Hit>& hits) const override;
  bool Allows(const engine::scene::Object& element) const override;

 private:
  std::set<int> _filter;
  bool _blocksAll = false;
};
DESCRIBE_FIELDS(FilteringUiRayCaster)

}  // namespace ui
