#include "game/world/survival/GameReviveService.h"

#include <array>

#include "core/signals/WindowSignals.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/UseHandle.h"
#include "ecs/model/match/GroundSpeed.h"
#include "game/GameExtensions.h"
#include "game/items/IUseHandler.h"

namespace game::world {
namespace {

using ecs::GameMatcher;
using engine::Vector3;

constexpr float Radius = 0.4f;
constexpr Vector3 Offset{0, 0.5f, 0};  // so that the landed deck, 0.1 m thick, counts as free ground
constexpr float RingDistance = 1.5f;
constexpr int MostRings = 20;
constexpr float Step = 0.7f;

const std::array<Vector3, 8> CirclePoints = {
    Vector3{0, 0, 1},  Vector3{1, 0, 1}.Normalized(),   Vector3{1, 0, 0},  Vector3{1, 0, -1}.Normalized(),
    Vector3{0, 0, -1}, Vector3{-1, 0, -1}.Normalized(), Vector3{-1, 0, 0}, Vector3{-1, 0, 1}.Normalized()};

}  // namespace

GameReviveService::GameReviveService(ecs::GameContext& game, ecs::MatchContext& match,
                                     engine::compose::SignalBus& signals, IRayCastProvider& rayCasts,
                                     INoiseService& noise, engine::physics::IPhysics& physics)
    : _game(game),
      _match(match),
      _signals(signals),
      _rayCasts(rayCasts),
      _noise(noise),
      _physics(physics),
      _usables(game.GetGroup(GameMatcher::UseHandle())),
      _enemies(game.GetGroup(GameMatcher::AiState())) {}

void GameReviveService::Revive() {
  CalmTheWorld();
  EndFlight();
  if (ecs::GameEntity* player = _game.playerEntity()) {
    RestorePlayer(*player);
    MovePlayerOnFreeSpace(*player);
  }
  _game.ReplaceGameMode(ecs::GameMode::Game);
  _signals.Fire(signals::SignalCloseAllWindows{});
}

void GameReviveService::CalmTheWorld() {
  for (ecs::GameEntity& enemy : _enemies)
    if (!enemy.isDead() && enemy.hasEnemyType() && enemy.enemyType().Value == ecs::EEnemyType::Seeker) {
      enemy.ReplaceAiState(ecs::EAiState::Hide);
      if (enemy.hasTarget()) enemy.RemoveTarget();
    }
  _noise.DestroyAllNoise();
  for (ecs::GameEntity& usable : _usables) usable.useHandle().Value->Reset(usable);
}

void GameReviveService::EndFlight() {
  _match.isPlayerFly(false);
  _match.ReplaceGroundSpeed(0.0f);
  // The handle does this too, but one frame later, and the game may be saved in between.
  if (ecs::GameEntity* balloon = _game.balloonEntity()) balloon->isInProcessing(false);
  ecs::GameEntity* deck = _game.furnitureContainerEntity();
  if (!deck) return;
  // The search for a free place below asks the colliders.
  MoveAtOnce(*deck, _rayCasts.GetMapPositionByRayCast(0, 0));
}

void GameReviveService::RestorePlayer(ecs::GameEntity& player) {
  player.ReplaceHealth(player.maxHealth().Value);
  player.ReplaceThirst(player.maxThirst().Value);
  player.ReplaceHunger(player.maxHunger().Value);
  player.isPlayerDead(false);
}

// The player looks at the balloon from the nearest place where he can also take a step ahead: right before a
// wall he would seem to be frozen. Where the deck is so full that there is none, he looks another way.
void GameReviveService::MovePlayerOnFreeSpace(ecs::GameEntity& player) {
  const auto put = [&](Vector3 place, Vector3 ahead) {
    player.ReplacePosition(place - Vector3{0, Radius, 0});  // or he would be seen falling onto the deck
    // A request to look there would be carried out one frame later.
    const auto look = engine::Quaternion::LookRotation(ahead);
    player.ReplaceRotation(look);
    if (ecs::GameEntity* camera = _game.cameraEntity()) camera->ReplaceRotation(look);
  };
  for (int ring = 1; ring <= MostRings; ++ring)
    for (const float turn : {0.0f, 45.0f, -45.0f, 90.0f, -90.0f, 135.0f, -135.0f, 180.0f})
      for (const Vector3 direction : CirclePoints) {
        const Vector3 place = direction * (RingDistance * static_cast<float>(ring)) + Offset;
        const Vector3 ahead = engine::Quaternion::AngleAxis(turn, Vector3::Up()) * -direction;
        if (IsFree(place, player) && IsFree(place + ahead * Step, player)) return put(place, ahead);
      }
  // There is no free place. On top of the nearest thing the player can at least move.
  const Vector3 first = CirclePoints[0] * RingDistance;
  put(_rayCasts.GetMapPositionByRayCast(first.X, first.Z) + Offset, -CirclePoints[0]);
}

// Ignores triggers and the player's own body.
bool GameReviveService::IsFree(Vector3 place, const ecs::GameEntity& player) const {
  std::array<engine::physics::Collider*, 1> found{};
  const engine::physics::Filter filter{.Layers = ~engine::scene::Layers::Mask{0},
                                       .Triggers = engine::physics::Triggers::Ignore,
                                       .Except = player.hasTransform() ? player.transform().Value : nullptr};
  return _physics.FindOverlaps(engine::physics::Sphere{Radius}, place, filter, found) == 0;
}

}  // namespace game::world
