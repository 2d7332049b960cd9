#pragma once

#include <optional>

#include "core/storage/IPlayerPrefsManager.h"
#include "core/storage/PlayerPrefsKeys.h"

namespace core {

// One of the player's switches. It is read once; from then on only changes reach the store.
class StoredSwitch {
 public:
  StoredSwitch(IPlayerPrefsManager& prefs, PlayerPrefsKeys key) : _prefs(prefs), _key(Value(key)) {}

  bool IsOn() const {
    if (!_isOn) _isOn = _prefs.GetValue(_key, true);
    return *_isOn;
  }
  void Set(bool isOn) {
    _isOn = isOn;
    if (_prefs.GetValue(_key, !isOn) == isOn) return;
    _prefs.SetValue(_key, isOn);
    _prefs.Save();
  }

 private:
  IPlayerPrefsManager& _prefs;
  const std::string _key;
  mutable std::optional<bool> _isOn;
};

}  // namespace core
