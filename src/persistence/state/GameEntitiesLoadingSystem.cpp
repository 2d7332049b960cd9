#include "persistence/state/GameEntitiesLoadingSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/runtime/UidInitializeSystem.h"
#include "persistence/state/Checked.h"

namespace persistence {
namespace {

template <class Context>
void Empty(Context& context) {
  for (auto& entity : context.GetEntities()) entity.Destroy();
}

// The save lacks something that the game needs, so the next older one is tried.
struct UnusableSave : engine::Error {
  using Error::Error;
};

engine::Version ParseVersion(const std::string& text) {
  try {
    return engine::Version::FromString(text);
  } catch (const engine::ArgumentError& error) {
    throw UnusableSave(error.what());
  }
}

}  // namespace

void GameEntitiesLoadingSystem::Initialize() {
  if (const auto leftOut = LoadFrom(_files))
    _files.Approve(*leftOut);
  else if (!LoadFrom(_settings))
    return;
  _game.isLoaded(true);
}

// Tries one save after the other. Gives what was left out of the one that can be played, or nothing when
// there is none.
template <class Store>
std::optional<std::string> GameEntitiesLoadingSystem::LoadFrom(Store& store) {
  while (const auto state = store.Load()) {
    try {
      return MakeWorld(*state);
    } catch (const UnusableSave& problem) {
      Empty(_game);
      Empty(_match);
      store.SetAside(problem.what());
    }
  }
  return {};
}

std::string GameEntitiesLoadingSystem::MakeWorld(const GameState& state) {
  const bool isOlder = IsFromOlderVersion(state);
  std::string leftOut;
  try {
    leftOut = _access.ReadState(state);
  } catch (const engine::Error& error) {
    throw UnusableSave(FirstLine(error));
  }
  // An error of a patch is no fault of the save. It ends the start, and the files stay as they are.
  ecs::UidInitializeSystem(_game, _uids).Initialize();
  _patcher.ApplyPatches(isOlder ? engine::Version() : _patcher.LastApplied());

  GameState world;
  _access.WriteState(world);
  if (const char* gap = FindGap(world))
    throw UnusableSave(std::string("it lacks ") + gap + " or a part of it");
  return leftOut;
}

// An older program would leave out what it does not know, and then save the rest over it. So the save of a
// newer one ends the start, and the files stay as they are.
bool GameEntitiesLoadingSystem::IsFromOlderVersion(const GameState& state) const {
  if (state.Version.empty()) return true;  // from before there were versions in saves
  const engine::Version own = _version.GetVersion(), saved = ParseVersion(state.Version);
  if (saved > own)
    throw engine::Error("Your game was saved by Wickerwind " + saved.ToString() +
                        ".\nThis is the older version " + own.ToString() +
                        ", which cannot go on with it. Please start the newer one.");
  return saved < own;
}

}  // namespace persistence
