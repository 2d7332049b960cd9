/*
 * Copies the members of a saved record from an entity or back into one, with a single list of
 * lines for both ways. CopyProperties is the way in: at compile time CountCopied runs the list
 * without copying, and the result must match the number of described members; only then is the
 * real copy compiled. Each line applies only if the record type has a member of that name. On
 * restore some checks come after values were added, so an entity can be partly filled when an
 * error is thrown.
 */
#pragma once

#include "ecs/model/common/Index.h"
#include "ecs/model/common/Instantiate.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Brought.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/EnemyCount.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "ecs/model/game/WaitTime.h"
#include "persistence/state/Checked.h"

// How each member of a saved record gets out of its entity, and back: one line for all records that have it.
// A member without a line does not compile.
namespace persistence {

// Save goes from entity to record, Restore from record to entity. Count touches neither and only
// finds out how many lines apply.
enum class Way { Save, Restore, Count };

// A component, if the entity has it. What comes out of a file is checked first.
#define VALUE(Name, component)                                \
  if constexpr (requires { state.Name; }) {                   \
    ++copied;                                                 \
    if constexpr (To == Way::Restore) {                       \
      if (state.Name) entity.Add##Name(Checked(*state.Name)); \
    } else if constexpr (To == Way::Save) {                   \
      if (entity.has##Name()) {                               \
        const auto& [value] = entity.component();             \
        state.Name = value;                                   \
      }                                                       \
    }                                                         \
  }
// Another entity, or none.
#define LINK(Name, component)                                                     \
  if constexpr (requires { state.Name; }) {                                       \
    ++copied;                                                                     \
    if constexpr (To == Way::Save) {                                              \
      state.Name = entity.has##Name() ? entity.component().Uid : ecs::Uid::Empty; \
    } else if constexpr (To == Way::Restore) {                                    \
      if (state.Name != ecs::Uid::Empty) entity.Add##Name(state.Name);            \
    }                                                                             \
  }
// Written in both ways, false included: a restored false is set on the entity too, whereas VALUE
// skips a member that holds nothing.
#define FLAG(Name)                          \
  if constexpr (requires { state.Name; }) { \
    ++copied;                               \
    if constexpr (To == Way::Save)          \
      state.Name = entity.is##Name();       \
    else if constexpr (To == Way::Restore)  \
      entity.is##Name(state.Name);          \
  }
// A member that is copied by its own rule.
#define OTHER(Name, save, restore)             \
  if constexpr (requires { state.Name; }) {    \
    ++copied;                                  \
    if constexpr (To == Way::Save) {           \
      save;                                    \
    } else if constexpr (To == Way::Restore) { \
      restore;                                 \
    }                                          \
  }

// Throws an Error when a restored value cannot be meant. Gives how many members there are lines for.
template <Way To, class Entity, class State>
constexpr int CopyEach(Entity& entity, State& state) {
  // Each line that applies adds one before it looks at the way, so the count is the same for Save,
  // Restore and Count.
  int copied = 0;

  // The check stands before AddUid, so an identifier that is negative as an int, such as -1, never
  // reaches the entity. The outer parentheses keep the commas inside one macro argument. Uid,
  // Prefab and Station are read without asking whether the entity has them, so an entity saved to
  // a record with these members must have the components.
  OTHER(Uid, state.Uid = entity.uid().Value,
        (Demand(static_cast<int>(state.Uid) >= 0, "an identifier"), entity.AddUid(state.Uid)))
  OTHER(Prefab, state.Prefab = entity.prefab().Value, entity.AddPrefab(state.Prefab))
  OTHER(Station, state.Station = entity.station().Type, entity.AddStation(state.Station))
  OTHER(Parent, if (entity.hasParent()) state.Parent = entity.parent().Uid,
        if (state.Parent && *state.Parent != ecs::Uid::Empty) entity.AddParent(*state.Parent))
  OTHER(UtcEndDateTime,
        if (entity.hasUtcEndDateTime()) state.UtcEndDateTime = entity.utcEndDateTime().Value.Ticks,
        if (state.UtcEndDateTime) entity.AddUtcEndDateTime(Checked(engine::DateTime{*state.UtcEndDateTime})))
  OTHER(ItemInHands, if (entity.hasItemInHands()) state.ItemInHands = entity.itemInHands().ItemUid,
        if (state.ItemInHands) entity.AddItemInHands(*state.ItemInHands, ecs::ObjectType::None))

  LINK(InContainer, inContainer)
  LINK(Owner, owner)

  VALUE(ObjectType, objectType)
  VALUE(Count, count)
  VALUE(Brought, brought)
  VALUE(Capacity, capacity)
  VALUE(Index, index)
  VALUE(Coins, coins)
  VALUE(Experience, experience)
  VALUE(Durability, durability)
  VALUE(Fuel, fuel)
  VALUE(Health, health)
  VALUE(Hunger, hunger)
  VALUE(Thirst, thirst)
  VALUE(Noise, noise)
  VALUE(Position, position)
  VALUE(Rotation, rotation)
  VALUE(LocalPosition, localPosition)
  VALUE(LookDirection, lookDirection)
  VALUE(Place, place)
  VALUE(Bounds, bounds)
  VALUE(EnemyType, enemyType)
  VALUE(EnemyCount, enemyCount)
  VALUE(WaitTime, waitTime)
  VALUE(AiState, aiState)
  VALUE(Target, target)

  // A huge number would use up the memory: windows have an element for each slot.
  if constexpr (To == Way::Restore) {
    // Nothing passes, since a member may be absent, and both ends belong to the range: with a most
    // of 1000, 0 and 1000 pass while -1 and 1001 fail.
    constexpr auto isWithin = [](std::optional<int> size, int most) {
      return !size || (*size >= 0 && *size <= most);
    };
    if constexpr (requires { state.Count; }) Demand(isWithin(state.Count, 1'000'000), "a count");
    if constexpr (requires { state.Capacity; }) Demand(isWithin(state.Capacity, 1000), "a capacity");
    if constexpr (requires { state.Index; }) Demand(isWithin(state.Index, 1000), "a slot");
  }

  FLAG(Instantiate)
  FLAG(OnGround)
  FLAG(Available)
  FLAG(Completed)
  FLAG(InProcessing)
  FLAG(Locked)
  FLAG(Invisible)
  FLAG(Oasis)
  FLAG(Dead)
  FLAG(AiDamaged)
  return copied;
}

#undef VALUE
#undef LINK
#undef FLAG
#undef OTHER

// Works with an entity that has no components at all, because in the way Count the branches that
// call the entity are discarded before they are instantiated.
template <class State>
consteval int CountCopied() {
  struct Nothing {
  } entity;
  // Only its type is looked at. It is never made, since clang++ can't make a std::string here.
  union Unmade {
    // Makes None the active member, so no State is constructed. The destructor is written out
    // because a union gets no usable one by itself when a member such as a record with strings has
    // a destructor of its own.
    constexpr Unmade() : None() {}
    constexpr ~Unmade() {}
    Nothing None;
    State Record;
  } state;
  return CopyEach<Way::Count>(entity, state.Record);
}

// On restore the record may be const, and State is then deduced as a const type. The const is
// removed for the count, because the record's description belongs to the plain type.
template <Way To, class State>
void CopyProperties(ecs::GameEntity& entity, State& state) {
  // A record with five described members of which four have lines gives 4 against 5, and the build
  // stops here instead of a value getting lost at run time.
  static_assert(CountCopied<std::remove_const_t<State>>() ==
                    CountMembers(engine::describe::Exactly<std::remove_const_t<State>>()),
                "A member of this record has no line in CopyEach, so it would never be saved");
  // When saving, VALUE leaves a member as it was if the entity lacks the component: without
  // Health, an old state.Health would stay. So the record to save into should be a fresh one.
  CopyEach<To>(entity, state);
}

}  // namespace persistence
