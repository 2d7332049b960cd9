/*
 * Checks the data folder after each stored game and turns what it finds into alerts for the
 * player. The signal leads to Look, which counts failures in a row, and otherwise reports damaged
 * files in the words of Describe.
 */
#include "persistence/state/SaveWarnings.h"

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "game/world/GameSignals.h"

namespace persistence {

using engine::files::DataFolder;

namespace {

// In a row, which takes half a minute. A disk may fail for a moment, and work again by the time that the
// player would read of it.
constexpr int FailuresToTell = 6;

}  // namespace

void SaveWarnings::Initialize() {
  _saves = _signals.On<signals::SignalGameStored>([this](const signals::SignalGameStored&) { Look(); });
}

void SaveWarnings::Look() {
  _failures = _folder.CanSave() ? 0 : _failures + 1;
  // Equality makes the alert appear once per streak: the sixth failure tells, the seventh is
  // silent, and a success sets the count back to 0. On the sixth, damages are not taken but wait
  // for a later look.
  if (_failures == FailuresToTell)
    core::ShowAlert(_signals, "Your game cannot be saved.\nThe disk may be full, or the folder read-only.");
  else if (const auto damages = _folder.TakeDamages(); !damages.empty())
    core::ShowAlert(_signals, Describe(damages));
}

std::string SaveWarnings::Describe(const std::vector<DataFolder::Damage>& damages) const {
  bool isWorldLost = false, isWorldIncomplete = false, isRecordLost = false;
  for (const DataFolder::Damage& damage : damages) {
    const bool isWorld = damage.Name.Text().starts_with(_world.Text());
    const bool isStillUsed = damage.Original == DataFolder::Original::Stays;
    (!isWorld ? isRecordLost : isStillUsed ? isWorldIncomplete : isWorldLost) = true;
  }
  std::string text;
  // A lost world outranks an incomplete one, so at most one of these two texts is used. The text
  // about records can follow either.
  if (isWorldLost)
    text = _game.isLoaded() ? "Your last save was damaged.\nYou go on from an older one.\n"
                            : "Your saved game was damaged.\nA new one has begun.\n";
  else if (isWorldIncomplete)
    text = "Some things in your last save\ncould not be read and are missing.\n";
  if (isRecordLost) text += "One of the game's files was damaged\nand starts out empty.\n";
  return text + "What was damaged is kept.";
}

}  // namespace persistence
