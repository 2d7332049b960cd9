#pragma once

#include "core/storage/IDao.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/frame/FrameDriver.h"
#include "engine/streams/Subscriptions.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"

namespace persistence {

// Saves the game when its window is closed, so that the next start goes on from that moment and not from some
// seconds before. It also saves when the window is minimised, since the game may be ended from there, and
// when the game is paused, as on the way to the menu.
class SaveOnLeaving : public engine::compose::IInitializable {
 public:
  SaveOnLeaving(engine::frame::FrameDriver& frames, engine::compose::SignalBus& signals,
                IAccess<GameState>& access, core::IDao<GameState>& store)
      : _frames(frames), _signals(signals), _access(access), _store(store) {}

  void Initialize() override {
    _moments.Add(_frames.On(engine::frame::Phase::Quit, "last save", [this] { Save(); }));
    _moments.Add(_frames.IsPaused.OnChange([this](bool isPaused) {
      if (isPaused) Save();
    }));
    _moments.Add(_signals.On<signals::SignalPauseGame>([this](const signals::SignalPauseGame& signal) {
      if (signal.IsPaused) Save();
    }));
  }

 private:
  void Save() {
    GameState state;
    _access.WriteState(state);
    if (!FindGap(state)) _store.Save(state);  // else the game has not begun
  }

  engine::frame::FrameDriver& _frames;
  engine::compose::SignalBus& _signals;
  IAccess<GameState>& _access;
  core::IDao<GameState>& _store;
  engine::streams::Subscriptions _moments;
};

}  // namespace persistence
