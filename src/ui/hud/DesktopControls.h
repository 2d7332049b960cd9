#pragma once

#include "engine/compose/Driven.h"
#include "engine/frame/FrameDriver.h"
#include "engine/input/Input.h"
#include "ui/hud/IDesktopControls.h"
#include "ui/hud/MoveViewController.h"
#include "ui/hud/TouchpadView.h"

namespace ui::hud {

// Keys and mouse for the hands of a desktop's player: W, A, S and D hold the stick, the mouse turns the view,
// Space jumps. While he plays, the pointer is out of the way; Alt gives it back to him, as every window does.
// So does Control: some desktops take a click with Alt for themselves.
//
// All else is done by the buttons of the panels, which have keys of their own.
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
