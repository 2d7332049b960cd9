/*
 * Takes the collector's harvest, keeps the entities that pass the filter and hands them over in
 * one call.
 */
#include "engine/entities/ReactiveSystem.h"

namespace engine::entities {

void ReactiveRun::Execute() {
  if (_collector.IsEmpty()) return;
  const Collector::Harvest harvest(_collector);
  _passed.clear();
  for (Entity* entity : harvest.Entities())
    if (Passes(*entity)) _passed.push_back(entity);
  if (!_passed.empty()) Act(_passed);
}

}  // namespace engine::entities
