#pragma once

#include <functional>

#include "engine/scene/Object.h"
#include "engine/scene/Ref.h"
#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Puts an object into the scene until the step ends: a finger on the screen, walls round the deck.
class ShowObjectStepExecutor : public IStepExecutor {
 public:
  using Maker = std::function<engine::scene::Object*()>;  // null when there is no place for it

  explicit ShowObjectStepExecutor(Maker make) : _make(std::move(make)) {}
  void Execute() override {
    Reset();
    _shown = _make();
  }
  void Reset() override {
    if (_shown) _shown->Destroy();
  }

 protected:
  engine::scene::Object* Shown() const { return _shown.Get(); }

 private:
  const Maker _make;
  engine::scene::Ref<engine::scene::Object> _shown;
};

}  // namespace tutorial
