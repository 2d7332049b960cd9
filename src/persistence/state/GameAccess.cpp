#include "persistence/state/GameAccess.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/MatchMatcher.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "persistence/state/Properties.h"

namespace persistence {

using ecs::GameEntity;
using M = ecs::GameMatcher;

std::string GameAccess::ReadState(const GameState& state) {
  _leftOut = 0;
  Read(state.Containers, &EntityCompletion::Container);
  Read(state.Items, &EntityCompletion::Item);
  Read(state.Resources, &EntityCompletion::Resource);
  Read(state.Tools, &EntityCompletion::Tool);
  Read(state.Consumables, &EntityCompletion::Consumable);
  Read(state.Structures, &EntityCompletion::Structure);
  Read(state.Stations, &EntityCompletion::Station);
  Read(state.CraftSlots, &EntityCompletion::CraftSlot);
  Read(state.Environments, &EntityCompletion::Environment);
  Read(state.DropContainers, &EntityCompletion::DropContainer);
  Read(state.Player, &EntityCompletion::Player);
  Read(state.Camera, &EntityCompletion::Camera);
  Read(state.FurnitureContainer, &EntityCompletion::FurnitureContainer);
  Read(state.Inventory, &EntityCompletion::Inventory);
  Read(state.Ground, &EntityCompletion::Ground);
  ReadMatch(state.Match);
  Read(state.FuelSlots, &EntityCompletion::FuelSlot);
  Read(state.Equipment, &EntityCompletion::Equipment);
  Read(state.Enemies, &EntityCompletion::Enemy);
  RemoveLost();
  ForgetLostHomes();
  FitCrates();
  LookIntoHands();
  return _leftOut ? "things are left out: " + std::to_string(_leftOut) + ", the first is " + _whyLeftOut : "";
}

// What hangs from a thing that is not there goes with it, as it would in the game: the trees of an oasis that
// a release no longer has would stand about the balloon. So does what hangs from that, and so on.
void GameAccess::RemoveLost() {
  const auto held = _game.GetGroup(M::AnyOf(M::Parent(), M::InContainer(), M::Invisible()));
  for (int before = -1; held.Count() != before;) {
    before = held.Count();
    for (GameEntity& entity : held)
      if (IsLost(entity)) entity.Destroy();
  }
}

// A member that a file lacks reads as 0, and says nothing.
bool GameAccess::IsLost(const GameEntity& entity) const {
  const auto isGone = [this](ecs::Uid uid) {
    return static_cast<int>(uid) > 0 && !_game.GetEntityWithUid(uid);
  };
  return (entity.hasParent() && isGone(entity.parent().Uid)) ||
         (entity.hasInContainer() && isGone(entity.inContainer().Uid)) ||
         (entity.isInvisible() && isGone(entity.owner().Uid));  // what a dead enemy has left
}

// A beetle can outlive its oasis, as one that the player has lured away. In older games its identifier then
// went to any new thing, which the beetle took for its home.
void GameAccess::ForgetLostHomes() {
  for (GameEntity& enemy : _game.GetGroup(M::AllOf(M::Ai(), M::Owner()))) {
    const GameEntity* const home = _game.GetEntityWithUid(enemy.owner().Uid);
    if (!home || !home->isOasis()) enemy.RemoveOwner();
  }
}

// How many slots a crate has is not saved. Those that hold something must be there.
void GameAccess::FitCrates() {
  for (GameEntity& crate : _game.GetGroup(M::DropContainer())) {
    int slots = crate.capacity().Value;
    for (const GameEntity& stack : _game.GetEntitiesWithInContainer(crate.uid().Value))
      if (stack.hasIndex()) slots = std::max(slots, stack.index().Value + 1);
    crate.ReplaceCapacity(slots);
  }
}

// Of what the player holds, only the identifier is saved with him.
void GameAccess::LookIntoHands() {
  GameEntity* const player = _game.playerEntity();
  if (!player || !player->hasItemInHands()) return;
  const ecs::Uid uid = player->itemInHands().ItemUid;
  const GameEntity* const held = _game.GetEntityWithUid(uid);
  if (held && held->hasObjectType())
    player->ReplaceItemInHands(uid, held->objectType().Value);
  else
    player->RemoveItemInHands();
}

template <class State>
void GameAccess::ReadOne(const State& state, Complete complete) {
  GameEntity& entity = _game.CreateEntity();
  try {
    CopyProperties<Way::Restore>(entity, state);
    (_completion.*complete)(entity);
  } catch (...) {
    entity.Destroy();
    throw;
  }
}

template <class State>
void GameAccess::Read(const std::optional<State>& state, Complete complete) {
  if (state) ReadOne(*state, complete);
}

template <class State>
void GameAccess::Read(const std::vector<State>& states, Complete complete) {
  for (const State& state : states) {
    try {
      ReadOne(state, complete);
    } catch (const engine::Error& error) {
      if (!_leftOut++) _whyLeftOut = state.Uid.ToString() + ", " + FirstLine(error);
    }
  }
}

// A match has each of its values once, however often a file names them.
void GameAccess::ReadMatch(const std::vector<MatchState>& states) {
  for (const auto& [isPlayerFly, groundSpeed, oasisSpawnIndex] : states) {
    if (isPlayerFly) _match.isPlayerFly(true);
    if (groundSpeed) _match.ReplaceGroundSpeed(Checked(*groundSpeed));
    if (oasisSpawnIndex) _match.ReplaceOasisSpawnIndex(Checked(*oasisSpawnIndex));
  }
}

void GameAccess::WriteState(GameState& state) {
  state.Version = _version.GetVersion().ToString();
  Write(M::AllOf(M::Container()).NoneOf(M::Inventory(), M::Equipment()), state.Containers);
  Write(M::Item(), state.Items);
  Write(M::Resource(), state.Resources);
  Write(M::Tool(), state.Tools);
  Write(M::Consumable(), state.Consumables);
  Write(M::AllOf(M::Furniture()).NoneOf(M::Station()), state.Structures);
  Write(M::Station(), state.Stations);
  Write(M::CraftSlot(), state.CraftSlots);
  LetGo(state.CraftSlots);
  Write(M::Environment(), state.Environments);
  Write(M::DropContainer(), state.DropContainers);
  Write(M::Player(), state.Player);
  if (state.Player) state.Player->Noise = SumOfNoise();
  Write(M::Camera(), state.Camera);
  Write(M::FurnitureContainer(), state.FurnitureContainer);
  Write(M::Inventory(), state.Inventory);
  Write(M::Ground(), state.Ground);
  WriteMatch(state.Match);
  Write(M::FuelSlot(), state.FuelSlots);
  Write(M::Equipment(), state.Equipment);
  Write(M::Ai(), state.Enemies);
}

template <class State>
void GameAccess::Write(const engine::entities::Matcher& kind, std::vector<State>& states) {
  states.clear();
  for (GameEntity& entity : _game.GetGroup(kind.NoneOf(M::Destroyed())))
    if (!IsOfHands(entity)) CopyProperties<Way::Save>(entity, states.emplace_back());
}

template <class State>
void GameAccess::Write(const engine::entities::Matcher& kind, std::optional<State>& state) {
  state.reset();
  const auto entities = _game.GetGroup(kind.NoneOf(M::Destroyed()));
  if (entities.Count() > 1) throw engine::Error("[ASingleGameAccess] Has more one entity.");
  if (GameEntity* entity = entities.First()) CopyProperties<Way::Save>(*entity, state.emplace());
}

// The player's bare hands are a station that is made anew at each start, with its slots, and is not saved. A
// product that waits there for room in the bag is.
bool GameAccess::IsOfHands(const GameEntity& entity) const {
  if (entity.hasStation()) return entity.station().Type == ecs::StationType::Regular;
  const GameEntity* const hands = _game.regularEntity();
  return hands && entity.isCraftSlot() && entity.hasInContainer() && !entity.hasObjectType() &&
         entity.inContainer().Uid == hands->uid().Value;
}

// Such a product is saved without a station. RegularStationInitializeSystem gives it to the new hands.
void GameAccess::LetGo(std::vector<CraftSlotState>& slots) const {
  const GameEntity* const hands = _game.regularEntity();
  for (CraftSlotState& slot : slots)
    if (hands && slot.InContainer == hands->uid().Value) slot.InContainer = ecs::Uid::Empty;
}

// Where each noise was made does not matter any more, so a loaded player has the sum of them himself. The
// noise of an oasis is a factor.
std::optional<float> GameAccess::SumOfNoise() const {
  float sum = 0;
  for (const GameEntity& source : _game.GetGroup(M::AllOf(M::Noise()).NoneOf(M::Oasis())))
    sum += source.noise().Value;
  return sum > 0 ? std::optional(sum) : std::nullopt;
}

void GameAccess::WriteMatch(std::vector<MatchState>& states) {
  using N = ecs::MatchMatcher;
  states.clear();
  for (const ecs::MatchEntity& entity :
       _match.GetGroup(N::AnyOf(N::PlayerFly(), N::GroundSpeed(), N::OasisSpawnIndex()))) {
    auto& [isPlayerFly, groundSpeed, oasisSpawnIndex] = states.emplace_back();  // all, or it does not compile
    isPlayerFly = entity.isPlayerFly();
    if (entity.hasGroundSpeed()) groundSpeed = entity.groundSpeed().Value;
    if (entity.hasOasisSpawnIndex()) oasisSpawnIndex = entity.oasisSpawnIndex().Value;
  }
}

}  // namespace persistence
