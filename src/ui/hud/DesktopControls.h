#pragma once

#include "engine/compose/Driven.h"
#include "engine/frame/FrameDriver.h"
#include "engine/input/Input.h"
#include "ui/hud/IDesktopControls.h"
#include "ui/hud/MoveViewController.h"
#include "ui/hud/TouchpadView.h"

namespace ui::hud {

// Keys and mouse: W, A, S and D move the stick, the mouse turns the view, Space jumps. The cursor is locked
// during play; holding Alt frees it, and so does every open window. Control frees it too, because some
// desktops use clicks with Alt for themselves.
//
// All other keys belong to buttons of panels.
class DesktopControls : public IDesktopControls, public engine::compose::IInitializable {
 public:
  DesktopControls(engine::frame::FrameDriver& frames, const engine::Clock& clock, engine::input::Input& input,
                  const MoveViewController& moveController, MoveView& moveView, TouchpadView& touchpadView)
      : _frames(frames),
        _clock(clock),
        _input(input),
        _moveController(moveController),
        _moveView(moveView),
        _touchpadView(touchpadView) {}

  void Initialize() override;

 private:
  void Update();
  void Look(engine::Vector2 movement);
  engine::Vector2 Direction() const;

  engine::frame::FrameDriver& _frames;
  const engine::Clock& _clock;
  engine::input::Input& _input;
  const MoveViewController& _moveController;
  MoveView& _moveView;
  TouchpadView& _touchpadView;
  engine::Subscription _frame;
};

}  // namespace ui::hud
