#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/frame/FrameDriver.h"
#include "engine/streams/Subscriptions.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameSaver.h"

namespace persistence {

// Saves the game when its window is closed, so that the next start goes on from that moment and not from some
// seconds before. It also saves when the window is minimised, since the game may be ended from there, and
// when the game is paused, as on the way to the menu.
class SaveOnLeaving : public engine::compose::IInitializable {
 public:
  SaveOnLeaving(engine::frame::FrameDriver& frames, engine::compose::SignalBus& signals, GameSaver& saver)
      : _frames(frames), _signals(signals), _saver(saver) {}

  void Initialize() override {
    _moments.Add(_frames.On(engine::frame::Phase::Quit, "last save", [this] { _saver.Save(); }));
    _moments.Add(_frames.IsPaused.OnChange([this](bool isPaused) {
      if (isPaused) _saver.Save();
    }));
    _moments.Add(_signals.On<signals::SignalPauseGame>([this](const signals::SignalPauseGame& signal) {
      if (signal.IsPaused) _saver.Save();
    }));
  }

 private:
  engine::frame::FrameDriver& _frames;
  engine::compose::SignalBus& _signals;
  GameSaver& _saver;
  engine::streams::Subscriptions _moments;
};

}  // namespace persistence
