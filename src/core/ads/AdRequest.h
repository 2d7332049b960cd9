#pragma once

#include <optional>
#include <string>

#include "core/settings/IAdEmulatorSettings.h"
#include "engine/describe/Value.h"

namespace core {

using core::settings::EAdState;
using core::settings::EAdType;

struct AdRequest;

// Is told how the requested advert ends. Unless overridden, a failure to play counts as a failure, and a
// forbidden advert as a closed one.
class IStateListener {
 public:
  virtual ~IStateListener() = default;
  virtual void OnAdPreload() {}
  virtual void OnAdFail(bool /*networkOrHttpError*/) {}
  virtual void OnAdFailToPlay(bool networkOrHttpError) { OnAdFail(networkOrHttpError); }
  virtual void OnAdLoaded() {}
  virtual void OnAdOpen() {}
  virtual void OnAdClose() {}  // before its end
  virtual void OnAdForbidden() { OnAdClose(); }
  virtual void OnAdComplete() {}
  virtual void OnAdStateChanged(EAdState /*newState*/, const AdRequest&) {}
};

// Where in the game an advert is asked for.
struct AdPlace {
  std::string Place;

  bool operator==(const AdPlace&) const = default;
  std::string ToText() const { return "Place: " + Place; }
  // As events tell it: "Hint" is a text, "Fuel.Burner" a map from Fuel to Burner. Fails for more parts.
  engine::describe::Value GetEvent() const;
};

// Around a match against others, which the game does not have.
struct AdPlaceType {
  static inline const AdPlace BattleStart{"BattleStart"};
  static inline const AdPlace BattleEnd{"BattleEnd"};
};

//   _adverts.Show(AdRequest::Create("FrictionlessCraft", this));
struct AdRequest {
  std::optional<AdPlace> Place;
  IStateListener* Listener = nullptr;  // outlives the scene's adverts

  static AdRequest Create(std::string place, IStateListener* listener) {
    return {AdPlace{std::move(place)}, listener};
  }
  std::string PlaceText() const { return Place ? Place->ToText() : ""; }
};

}  // namespace core
