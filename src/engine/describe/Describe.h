#pragma once

#include "engine/describe/Checks.h"
#include "engine/describe/EachOf.h"
#include "engine/describe/TypeOf.h"

// A record names its members once, straight after its declaration and in its own namespace. Files, logs,
// analytics and templates then read and write it by name.
//
//   struct Receipt {
//     ObjectType Result{};
//     float Seconds = 0;
//     std::vector<Ingredient> Ingredients;
//   };
//   DESCRIBE(Receipt, Result, Seconds, Ingredients)
//
// A forgotten, misspelt or swapped member does not compile. A record without members: DESCRIBE(GameStored).
#define DESCRIBE(Record_, ...)                                                                 \
  inline const ::engine::describe::Record& AboutRecord(::engine::describe::Exactly<Record_>) { \
    __VA_OPT__([[maybe_unused]] constexpr auto complete = [](const Record_& record) {          \
      [[maybe_unused]] const auto& [__VA_ARGS__] = record;                                     \
    };)                                                                                        \
    DESCRIBE_TABLE(Record_, nullptr, nullptr, __VA_ARGS__)                                     \
  }

// For a record with one base, which is described: only its own members.
//   DESCRIBE_DERIVED(DryFood, Food, Salt)
#define DESCRIBE_DERIVED(Record_, Base_, ...)                                                          \
  inline const ::engine::describe::Record& AboutRecord(::engine::describe::Exactly<Record_>) {         \
    /* It cannot be taken apart. But it can be made of its base and these members, and of no more. */  \
    constexpr auto takesMore = []<class Same_>(::engine::describe::Exactly<Same_>) {                   \
      return requires {                                                                                \
        Same_{{}, DESCRIBE_EACH(DESCRIBE_BLANK, Record_, __VA_ARGS__){}};                              \
      };                                                                                               \
    };                                                                                                 \
    static_assert(!std::is_aggregate_v<Record_> || !takesMore(::engine::describe::Exactly<Record_>{}), \
                  #Record_ ": a member is missing");                                                   \
    static_assert(std::is_base_of_v<Base_, Record_>);                                                  \
    DESCRIBE_TABLE(Record_, &::engine::describe::About<Base_>,                                         \
                   (&::engine::describe::ToBase<Record_, Base_>), __VA_ARGS__)                         \
  }

// For a record that is one value to files: Identifier (an entity's number), Vector (numbers that belong
// together) or Cell (a place on a grid).
//   DESCRIBE_AS(Cell, ConstructionPlace, X, Y, Z)
#define DESCRIBE_AS(Kind_, Record_, ...)                                            \
  constexpr ::engine::describe::Kind KindOf(::engine::describe::Exactly<Record_>) { \
    return ::engine::describe::Kind::Kind_;                                         \
  }                                                                                 \
  DESCRIBE(Record_, __VA_ARGS__)

// For a class with behaviour: the public fields that templates fill. Nothing checks that all are named.
//   DESCRIBE_FIELDS(Door, Speed, Sound)
#define DESCRIBE_FIELDS(Record_, ...)                                                          \
  inline const ::engine::describe::Record& AboutRecord(::engine::describe::Exactly<Record_>) { \
    DESCRIBE_TABLE(Record_, nullptr, nullptr, __VA_ARGS__)                                     \
  }

// Goes before DESCRIBE, for the few members that differ in files or carry a note for a service.
//   MARKS(SignalCraft, {.Of = "Item", .Key = "item_id", .ByName = true})
#define MARKS(Record_, ...)                                        \
  constexpr auto MarksOf(::engine::describe::Exactly<Record_>) {   \
    return std::to_array<::engine::describe::Mark>({__VA_ARGS__}); \
  }

#define DESCRIBE_MEMBER(Record_, Name) \
  {#Name, offsetof(Record_, Name), &::engine::describe::TypeOf<decltype(Record_::Name)>},
#define DESCRIBE_BLANK(Record_, Name) {},

// The lists end with an empty entry, so that a record may have no member.
#define DESCRIBE_TABLE(Record_, Base_, ToBase_, ...)                                                   \
  static constexpr ::engine::describe::Member members[] = {                                            \
      DESCRIBE_EACH(DESCRIBE_MEMBER, Record_, __VA_ARGS__){}};                                         \
  using ::engine::describe::MarksOf;                                                                   \
  static constexpr auto marks = MarksOf(::engine::describe::Exactly<Record_>{});                       \
  static constexpr ::engine::describe::Record table{                                                   \
      #Record_, members, std::end(members) - 1, marks.data(), marks.size(), Base_, ToBase_};           \
  static_assert(::engine::describe::InOrder(table),                                                    \
                #Record_ ": members are not in the order of their declaration");                       \
  static_assert(::engine::describe::MarksNameMembers(table), #Record_ ": a mark names no member");     \
  static_assert(::engine::describe::MarksDiffer(table), #Record_ ": two marks for one member or key"); \
  return table;

#include "engine/describe/BaseTypes.h"
