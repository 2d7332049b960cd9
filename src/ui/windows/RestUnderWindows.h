#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "engine/base/Clock.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/frame/FrameDriver.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/IWindowsController.h"

namespace ui::windows {

// The game stands still while a window covers it, and while the player is in another program: nothing moves,
// burns or strikes, and he grows no hungrier. The screen goes on, and so do crafts. In flight the burner's
// window is an exception, since the player watches his fuel there.
class RestUnderWindows : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  RestUnderWindows(IWindowsController& windows, engine::compose::SignalBus& signals, ecs::GameContext& game,
                   ecs::MatchContext& match, engine::Clock& clock, engine::frame::FrameDriver& frames)
      : _windows(windows), _signals(signals), _game(game), _match(match), _clock(clock), _frames(frames) {}

  void Initialize() override;
  void Dispose() override;

 private:
  void LookWhatIsOnTop();

  IWindowsController& _windows;
  engine::compose::SignalBus& _signals;
  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  engine::Clock& _clock;
  engine::frame::FrameDriver& _frames;
  engine::streams::Subscriptions _changes;
};

}  // namespace ui::windows
