#pragma once

#include "engine/streams/Subject.h"
#include "ui/framework/UiView.h"
#include "ui/hud/StickView.h"

namespace ui::hud {

// The move stick, on the left of the screen.
class MoveView : public UiView {
 public:
  Link<StickView> Stick;

  engine::streams::Command<> JumpCommand;
};
DESCRIBE_FIELDS(MoveView, Stick)

}  // namespace ui::hud
