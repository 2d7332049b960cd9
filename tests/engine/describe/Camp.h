#pragma once

#include "engine/describe/Value.h"

// Records of every kind of member, for the tests of this folder.
namespace engine::describe::camp {

ENUM(Food, None, Apple = 11, Stew = 45)

struct Uid {
  int Value = -1;  // none; 0 is an entity
  bool operator==(const Uid&) const = default;
};
DESCRIBE_AS(Identifier, Uid, Value)

struct Meal {
  Food Dish{};
  int Amount = 0;
  bool operator==(const Meal&) const = default;
};
DESCRIBE(Meal, Dish, Amount)

struct IGuest {
  virtual ~IGuest() = default;
};

struct Tent {
  std::string Name;
  bool Closed = false;
  float Warmth = 0;
  std::int64_t Built = 0;
  std::vector<Meal> Meals;
  std::optional<int> Beds;
  std::shared_ptr<IGuest> Guest;
  std::function<void()> OnRain;
};
DESCRIBE(Tent, Name, Closed, Warmth, Built, Meals, Beds, Guest, OnRain)

// What a saved game holds of a thing in the world.
struct Thing {
  camp::Uid Uid;
  std::optional<Food> Dish;
  std::optional<int> Count;
  camp::Uid Owner;
  std::optional<Vector3> Position;
  std::optional<Quaternion> Rotation;
  std::optional<camp::Uid> Parent;
  bool OnGround = false;
  std::optional<Vector3Int> Place;
  Food Kind{};
  std::string Template;
  std::optional<engine::Bounds> Box;
  Vector3 Center;
  Vector3Int Cell;
  std::vector<Meal> Meals;
};
DESCRIBE(Thing, Uid, Dish, Count, Owner, Position, Rotation, Parent, OnGround, Place, Kind, Template, Box,
         Center, Cell, Meals)

}  // namespace engine::describe::camp
