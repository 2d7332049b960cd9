#pragma once

namespace tutorial {

// Whoever guides a new player through his first minutes says so here.
struct TutorialState {
  bool IsTutorial = false;
};

}  // namespace tutorial
