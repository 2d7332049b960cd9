/*
 * Finds the builder for a task name that the tree settings use.
 */
#pragma once

#include <vector>

#include "engine/base/Errors.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"

namespace game::world {

class IAiTaskBuildersLibrary {
 public:
  virtual ~IAiTaskBuildersLibrary() = default;
  virtual ITaskBuilder& Get(std::string_view name) = 0;  // throws when there is no such task
};

class AiTaskBuildersLibrary : public IAiTaskBuildersLibrary {
 public:
  explicit AiTaskBuildersLibrary(std::vector<ITaskBuilder*> builders) : _builders(std::move(builders)) {}

  ITaskBuilder& Get(std::string_view name) override {
    // Compares whole names, with upper and lower case distinct. If two builders share a name, the
    // first in the list is used and the other is never reached.
    for (ITaskBuilder* builder : _builders)
      if (builder->Name() == name) return *builder;
    throw engine::Error("[AiTaskBuildersLibrary] No task builder with name " + std::string(name));
  }

 private:
  // Not owned: the builders must live at least as long as this library.
  const std::vector<ITaskBuilder*> _builders;
};

}  // namespace game::world
