#include "persistence/state/GameEntitiesLoadingSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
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
  std::string leftOut;
  bool isOlder = true;  // as saves without a version are
  try {
    if (!state.Version.empty()) isOlder = engine::Version::FromString(state.Version) < _version.GetVersion();
    leftOut = _access.ReadState(state);
  } catch (const engine::Error& error) {
    throw UnusableSave(FirstLine(error));
  }
  // An error of a patch is no fault of the save. It ends the start, and the files stay as they are.
  ReserveIdentifiers(state, _uids);
  _patcher.ApplyPatches(isOlder ? engine::Version() : _patcher.LastApplied());

  GameState world;
  _access.WriteState(world);
  if (const char* gap = FindGap(world))
    throw UnusableSave(std::string("it lacks ") + gap + " or a part of it");
  return leftOut;
}

}  // namespace persistence
