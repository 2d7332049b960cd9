#include "game/world/enemies/AiBakeNavMeshSystem.h"

#include <algorithm>
#include <utility>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/NavMeshAreaMask.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Uid.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/world/enemies/NavMeshService.h"

namespace game::world {

using M = ecs::GameMatcher;
using ecs::GameEntity;
using engine::Vector3;

namespace {

bool IsNear(const GameEntity& one, Vector3 place) {
  constexpr float RadiusSqr = AiBakeNavMeshSystem::Radius * AiBakeNavMeshSystem::Radius;
  return (one.position().Value - place).Flat().LengthSquared() < RadiusSqr;
}

Vector3 MiddleOf(std::span<GameEntity*> units) {
  Vector3 sum;
  for (const GameEntity* unit : units) sum += unit->position().Value.Flat();
  return sum / static_cast<float>(units.size());
}

void Serve(std::span<GameEntity*> units, GameEntity& baker) {
  baker.isOnGround(true);
  const int area = baker.navMeshAreaMask().Value;
  for (GameEntity* unit : units)
    if (!unit->hasNavMeshAreaMask() || unit->navMeshAreaMask().Value != area)
      unit->ReplaceNavMeshAreaMask(area);
}

}  // namespace

AiBakeNavMeshSystem::AiBakeNavMeshSystem(ecs::GameContext& game, INavMeshService& navMeshService)
    : _game(game),
      _navMeshService(navMeshService),
      _enemies(game.GetGroup(M::AllOf(M::Ai()).NoneOf(M::Dead(), M::Destroyed()))),
      _bakers(game.GetGroup(M::NavMeshBaker())) {}

void AiBakeNavMeshSystem::Execute() {
  _free = _bakers.ToVector();
  FindGroups();
  BakeAgainWhenTheDeckLands();
  std::erase_if(_groups, [this](const UnitsGroup& group) { return ReuseBaker(group); });

  _unserved.clear();
  for (const UnitsGroup& group : _groups) {
    if (GameEntity* baker = NextBaker()) {
      baker->ReplacePosition(group.Center);
      baker->isBakeNavMesh(true);
      Serve(group.Units, *baker);
    } else {
      for (const GameEntity* unit : group.Units) _unserved.push_back(unit->uid().Value);
    }
  }
  TellUnserved();
  for (GameEntity* baker : _free) baker->isOnGround(false);  // unused ones don't move with the map
}

// Ground that was made walkable while the deck hung above it still leads through the place where it stands
// now.
void AiBakeNavMeshSystem::BakeAgainWhenTheDeckLands() {
  const GameEntity* deck = _game.furnitureContainerEntity();
  const bool isOnGround = deck && deck->isOnGround();
  if (std::exchange(_isDeckOnGround, isOnGround) || !isOnGround) return;
  for (GameEntity* baker : _free)
    if (baker->isOnGround()) baker->isBakeNavMesh(true);
}

void AiBakeNavMeshSystem::FindGroups() {
  _units.clear();
  for (GameEntity& enemy : _enemies)
    // A hidden enemy is below the sand and does not walk.
    if (!enemy.hasAiState() || enemy.aiState().Value != ecs::EAiState::Hide) _units.push_back(&enemy);

  _groups.clear();
  for (auto begin = _units.begin(); begin != _units.end();) {
    auto end = begin + 1;
    UnitsGroup group{{begin, end}, MiddleOf({begin, end})};
    for (auto other = end; other != _units.end(); ++other) {
      if (!IsNear(**other, group.Center)) continue;
      std::rotate(end, other, other + 1);  // joins the group; the others keep their order
      ++end;
      group = {{begin, end}, MiddleOf({begin, end})};
    }
    _groups.push_back(group);
    begin = end;
  }
}

// Looks for a baker in use that all units of the group are still near to. Its ground stays as it is.
bool AiBakeNavMeshSystem::ReuseBaker(const UnitsGroup& group) {
  const auto baker = std::ranges::find_if(_free, [&](const GameEntity* one) {
    return one->isOnGround() && std::ranges::all_of(group.Units, [&](const GameEntity* unit) {
             return IsNear(*unit, one->position().Value);
           });
  });
  if (baker == _free.end()) return false;
  Serve(group.Units, **baker);
  _free.erase(baker);
  return true;
}

GameEntity* AiBakeNavMeshSystem::NextBaker() {
  if (_free.empty()) return _navMeshService.CreateNavMeshBaker();
  GameEntity* baker = _free.front();
  _free.erase(_free.begin());
  return baker;
}

// Logs an error when the enemies left without ground are others than before.
void AiBakeNavMeshSystem::TellUnserved() {
  if (_unserved == _toldUnserved) return;
  _toldUnserved = _unserved;
  if (!_unserved.empty())
    engine::LogError(engine::Format("[{0}] Navigation bakers limit reached. Current limit value {1}.",
                                    "NavMeshService", NavMeshService::MAX_NAVIGATION_ZONES));
}

}  // namespace game::world
