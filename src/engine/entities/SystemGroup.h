#pragma once

#include <string>
#include <vector>

#include "engine/entities/Systems.h"

namespace engine::entities {

// Runs systems in the order in which they were added. A group is a system itself, and acts as one member of
// the group that it stands in.
class SystemGroup : public IInitializeSystem, public ICleanupSystem, public IReactiveSystem {
 public:
  explicit SystemGroup(std::string name) : _name(std::move(name)) {}

  const std::string& Name() const { return _name; }
  void Add(ISystem& system);

  void Initialize() override;
  void Execute() override;
  void Cleanup() override;

  // For all reactive systems, also those of groups within.
  void Activate() override;
  void Deactivate() override;
  void Clear() override;

 private:
  std::string _name;
  std::vector<IInitializeSystem*> _initialize;
  std::vector<IExecuteSystem*> _execute;
  std::vector<ICleanupSystem*> _cleanup;
  std::vector<IReactiveSystem*> _reactive;
};

}  // namespace engine::entities
