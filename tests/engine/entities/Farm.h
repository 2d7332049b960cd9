/*
 * Defines the world that the entity tests share: beasts with two flags and four components, and a
 * context that finds them by owner or tag. The accessors of Beast only pass a kind and a value on
 * to Entity, so the tests go through the same checks, groups and indices as any other entity. Farm
 * sets up its indices when it is made, and Born gives the tests a beast that is in the groups for
 * Health from the start.
 */
#pragma once

#include <array>
#include <string>

#include "engine/entities/ContextOf.h"
#include "engine/entities/EntityError.h"
#include "engine/entities/KeyIndex.h"

// A small world for tests, written by hand as the build writes the game's.
namespace engine::entities::farm {

// These numbers are also the places in the array of names below, so both must keep the same order.
// KindCount has to stay last, as it gives the array its size.
enum : int { Dead, Fed, Health, Name, Owner, Tag, KindCount };

struct HealthComponent {
  float Value{};
  static HealthComponent Of(float newValue) { return {newValue}; }
};
struct NameComponent {
  std::string Value;
  static NameComponent Of(std::string newValue) { return {std::move(newValue)}; }
};
struct OwnerComponent {
  int Value{};
  static OwnerComponent Of(int newValue) { return {newValue}; }
};
struct TagComponent {
  int Value{};
  static TagComponent Of(int newValue) { return {newValue}; }
};

class Beast : public Entity {
 public:
  bool isDead() const { return Has(Dead); }
  void isDead(bool value) { SetFlag(Dead, value); }
  bool isFed() const { return Has(Fed); }
  void isFed(bool value) { SetFlag(Fed, value); }

  bool hasHealth() const { return Has(Health); }
  const HealthComponent& health() const { return Read<HealthComponent>(Health); }
  // Add refuses a beast that has the component already, while Replace works with or without one.
  void AddHealth(float value) { Add<HealthComponent>(Health, value); }
  void ReplaceHealth(float value) { Replace<HealthComponent>(Health, value); }
  void RemoveHealth() { Remove(Health); }

  bool hasName() const { return Has(Name); }
  const NameComponent& name() const { return Read<NameComponent>(Name); }
  void ReplaceName(const std::string& value) { Replace<NameComponent>(Name, value); }
  void RemoveName() { Remove(Name); }

  void ReplaceOwner(int value) { Replace<OwnerComponent>(Owner, value); }
  void RemoveOwner() { Remove(Owner); }
  void AddTag(int value) { Add<TagComponent>(Tag, value); }
  void ReplaceTag(int value) { Replace<TagComponent>(Tag, value); }
};

inline constexpr std::array<std::string_view, KindCount> kinds{"Dead", "Fed",   "Health",
                                                               "Name", "Owner", "Tag"};
inline constexpr ContextInfo info{"Farm", kinds, kinds};

// Many beasts may share an owner, so that index gives a set; a tag belongs to one beast at a time,
// and a second one is refused with an EntityError.
class Farm : public ContextOf<Beast> {
  using ByOwner = SetIndex<&OwnerComponent::Value>;
  using ByTag = PrimaryIndex<&TagComponent::Value>;

 public:
  Farm() : ContextOf(info) {
    AddIndex<ByOwner>(Owner);
    AddIndex<ByTag>(Tag);
  }
  // The set follows later changes. It may be taken before any beast has this owner and fills as
  // they come.
  EntitySet<Beast> WithOwner(int owner) { return EntitySet<Beast>(GetIndex<ByOwner>(Owner).Find(owner)); }
  // Gives null when no beast has the tag. The cast holds because this context makes no other
  // entities than beasts.
  Beast* WithTag(int tag) { return static_cast<Beast*>(GetIndex<ByTag>(Tag).Find(tag)); }

  Beast& Born(float health) {
    Beast& beast = CreateEntity();
    beast.AddHealth(health);
    return beast;
  }
};

// Takes matchers as well as kinds, so that one AllOf can be put within another.
template <class... Kinds>
Matcher AllOf(Kinds... kinds) {
  return Matcher::AllOf(info, {kinds...});
}

// The creation indexes of the entities in their order, such as "0 2 1".
template <class Entities>
std::string Order(const Entities& entities) {
  std::string text;
  for (const Beast& beast : entities)
    text += (text.empty() ? "" : " ") + std::to_string(beast.CreationIndex());
  return text;
}

}  // namespace engine::entities::farm
