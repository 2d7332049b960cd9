/*
 * Converts game and match entities into records of named values and back. Both directions run
 * through one list of components, CopyGame or CopyMatch, and whether the entity is const picks the
 * direction at compile time. A component becomes two entries: one that says it is there, and a
 * nested record with its value. Reading adds components and takes none away, and what the lists do
 * not name is not kept.
 */
#include "persistence/entities/EntityState.h"

#include "ecs/model/DescribedUid.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/MatchEntity.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Mass.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/model/game/ViewInstanceId.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/model/match/GroundSpeed.h"
#include "engine/describe/Json.h"
#include "engine/describe/Members.h"
#include "persistence/state/Checked.h"

namespace persistence {
namespace {

using engine::describe::FromValue;
using engine::describe::ToValue;
using engine::describe::Value;

// The record of a component that the state says it has; null without.
const EntityState* FindPart(const EntityState& state, const std::string& has, const std::string& name) {
  // Both entries are needed, and the first must be true. A record without it is ignored, and the
  // entity then does not get the component.
  const Value* const isThere = state.Find(has);
  const Value* const part = state.Find(name);
  return isThere && *isThere == true && part ? part->As<EntityState>() : nullptr;
}

// T is the type of the component's member, so changing that type also changes how the values of
// existing saves are read.
template <class T>
T ReadMember(const EntityState& part, const std::string& member) {
  const Value* const value = part.Find(member);
  T read = value ? FromValue<T>(*value) : T();  // defaults may be left out
  // Only types for which a Checked exists go through it, and the others are taken as they were
  // read. A default that stands in for a left-out member is checked as well.
  if constexpr (requires { Checked(read); }) read = Checked(read);
  return read;
}

// One list of the components for both ways: an entity that is const gets into the state, any other out of it.
#define VALUE(Name, name, Member)                                                                      \
  if constexpr (std::is_const_v<Entity>) {                                                             \
    if (entity.has##Name()) {                                                                          \
      state.Add("Has" #Name, true);                                                                    \
      state.Add(#Name, EntityState{{#Member, ToValue(entity.name().Member)}});                         \
    }                                                                                                  \
  } else if (const EntityState* part = FindPart(state, "Has" #Name, #Name)) {                          \
    entity.Add##Name(ReadMember<std::remove_cvref_t<decltype(entity.name().Member)>>(*part, #Member)); \
  }
// A flag has no value, so an empty record stands under its key, and reading asks for that record
// too. The keys are parameters because they do not always follow from the name: Equipped is kept
// under "HasEquip" and "equipped".
#define FLAG_AS(Name, has, key)            \
  if constexpr (std::is_const_v<Entity>) { \
    if (entity.is##Name()) {               \
      state.Add(has, true);                \
      state.Add(key, EntityState());       \
    }                                      \
  } else if (FindPart(state, has, key)) {  \
    entity.is##Name(true);                 \
  }
// The usual case: FLAG(Player) uses the keys "HasPlayer" and "Player".
#define FLAG(Name) FLAG_AS(Name, "Has" #Name, #Name)

// The names in this list are also the keys in the state. Renaming one leaves the entries of
// existing saves unread, and a new component is kept only once it has a line here. State is
// deduced as const when an entity is being filled, so that direction cannot change the record.
template <class Entity, class State>
void CopyGame(Entity& entity, State& state) {
  // A mass of 5 becomes "HasMass" with true and "Mass" with a record in which "Mass" is 5. On the
  // way back FindPart finds that pair and AddMass gets the value. The third argument is the inner
  // key, which for most components is "Value".
  VALUE(Mass, mass, Mass)
  VALUE(Velocity, velocity, Value)
  VALUE(Fuel, fuel, Value)
  FLAG(Ground)
  FLAG(OnGround)
  VALUE(Capacity, capacity, Value)
  VALUE(Coins, coins, Value)
  VALUE(Count, count, Value)
  VALUE(Countdown, countdown, CurrentTimeS)
  VALUE(Durability, durability, Value)
  VALUE(InContainer, inContainer, Uid)
  VALUE(LocalPosition, localPosition, Value)
  VALUE(Owner, owner, Uid)
  VALUE(Place, place, Value)
  VALUE(Position, position, Value)
  VALUE(Rotation, rotation, Value)
  FLAG(Available)
  FLAG(Consumable)
  FLAG(CraftSlot)
  FLAG(DropContainer)
  FLAG_AS(Equipped, "HasEquip", "equipped")
  VALUE(Equippable, equippable, Value)
  FLAG(Furniture)
  FLAG(InProcessing)
  FLAG(Instantiate)
  FLAG(Item)
  FLAG(Leader)
  FLAG(Receipt)
  FLAG(Resource)
  FLAG(Tool)
  FLAG(Balloon)
  FLAG(Camera)
  FLAG(FurnitureContainer)
  FLAG(Inventory)
  FLAG(Player)
  FLAG(Usable)
  FLAG(Used)
  VALUE(Index, index, Value)
  VALUE(LookDirection, lookDirection, Value)
  VALUE(Name, name, Value)
  VALUE(ObjectType, objectType, Value)
  VALUE(Offset, offset, Value)
  VALUE(Parent, parent, Uid)
  VALUE(Prefab, prefab, Value)
  VALUE(Speed, speed, Value)
  VALUE(Station, station, Type)
  VALUE(Uid, uid, Value)
  VALUE(ViewInstanceId, viewInstanceId, ViewInstanceID)
  VALUE(Health, health, Value)
  VALUE(Hunger, hunger, Value)
  VALUE(MaxDurability, maxDurability, Value)
  VALUE(MaxHealth, maxHealth, Value)
  VALUE(MaxHunger, maxHunger, Value)
  VALUE(MaxThirst, maxThirst, Value)
  VALUE(Thirst, thirst, Value)
}

// The same scheme for the match, of which only the flight, the time and the speed of the ground
// are kept.
template <class Entity, class State>
void CopyMatch(Entity& entity, State& state) {
  // Only a flag that is set leaves a trace. For one that is not, the state has no entry at all.
  FLAG(PlayerFly)
  VALUE(CurrentTime, currentTime, Value)
  VALUE(GroundSpeed, groundSpeed, Value)
}

#undef VALUE
#undef FLAG_AS
#undef FLAG

}  // namespace

// The const in the parameter is what makes CopyGame write into the state. Without it the same call
// would be compiled as reading.
EntityState ConvertToState(const ecs::GameEntity& entity) {
  EntityState state;
  CopyGame(entity, state);
  return state;
}
EntityState ConvertToState(const ecs::MatchEntity& entity) {
  EntityState state;
  CopyMatch(entity, state);
  return state;
}

// Here the entity can be changed, so the list runs the other way. None of its components is
// removed first, so it should come without those that the state holds.
void ConvertToEntity(ecs::GameEntity& entity, const EntityState& state) {
  CopyGame(entity, state);
}
// A flag that the state does not name stays as it is on the entity and is not set to false.
void ConvertToEntity(ecs::MatchEntity& entity, const EntityState& state) {
  CopyMatch(entity, state);
}

}  // namespace persistence
