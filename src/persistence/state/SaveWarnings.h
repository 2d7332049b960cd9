#pragma once

#include "core/signals/ShowAlert.h"
#include "engine/compose/Driven.h"
#include "engine/files/DataFolder.h"
#include "game/world/GameSignals.h"

namespace persistence {

// Tells the player when the game cannot be saved, and when a damaged file has been set aside. The log says
// the same, but few players see it. It looks at each save, a few seconds after the last: by then that one has
// been written.
class SaveWarnings : public engine::compose::IInitializable {
 public:
  SaveWarnings(engine::compose::SignalBus& signals, engine::files::DataFolder& folder)
      : _signals(signals), _folder(folder) {}

  void Initialize() override {
    _saves = _signals.On<signals::SignalGameStored>([this](const signals::SignalGameStored&) { Look(); });
  }

 private:
  void Look() {
    const bool couldSave = std::exchange(_canSave, _folder.CanSave());
    if (couldSave && !_canSave) {
      core::ShowAlert(_signals, "Your game cannot be saved.\nThe disk may be full, or the folder read-only.");
    } else if (_folder.CountSetAside() > _told) {
      _told = _folder.CountSetAside();
      core::ShowAlert(_signals,
                      "A saved file was damaged.\nAn older one is used, and the damaged one is kept.");
    }
  }

  engine::compose::SignalBus& _signals;
  engine::files::DataFolder& _folder;
  bool _canSave = true;
  int _told = 0;  // of the files that were set aside
  engine::Subscription _saves;
};

}  // namespace persistence
