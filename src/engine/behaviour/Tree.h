#pragma once

#include <memory>

#include "engine/behaviour/Node.h"

namespace engine::behaviour {

class Tree {
 public:
  explicit Tree(std::unique_ptr<Node> root) : _root(std::move(root)) {}

  // Goes on where the last tick left off. After Success or Failure the next tick begins anew.
  Status Tick() {
    const Status status = _root->Update();
    if (status != Status::Continue) _root->Reset();
    return status;
  }

 private:
  std::unique_ptr<Node> _root;
};

}  // namespace engine::behaviour
