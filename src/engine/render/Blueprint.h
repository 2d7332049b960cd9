#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

// What the files in assets/Models say. How to write one stands in docs/models.md.
namespace engine::render {

ENUM(Shape, Group, Box, Plate, Cyl, Cone, Tube, Disc, Ring, Ball, Lathe, Ridge)

// A flat cut through a part.
struct Cut {
  Vector3 Side = Vector3::Up();  // where the piece falls off
  float Keep = 0.5f;             // how much stays, of the part's length in that direction
  std::string Color;             // of the new face; the part's own when empty
};
MARKS(Cut, {.MayMiss = true})
DESCRIBE(Cut, Side, Keep, Color)

// Each copy is moved, turned and scaled against the one before it by the same amounts.
struct Copies {
  int Count = 1;
  Vector3 Step;
  Vector3 Turn;
  Vector3 Scale = Vector3::One();
  Vector2 Scatter;                  // instead: anywhere between two distances, turned anyhow
  float Askew = 0;                  // degrees that each one may be off
  std::vector<std::string> Colors;  // in turn
};
MARKS(Copies, {.MayMiss = true})
DESCRIBE(Copies, Count, Step, Turn, Scale, Scatter, Askew, Colors)

// One primitive, or a group of parts. A part's origin is the middle of its underside.
struct Part {
  std::string Name;  // animations and code move the part by it
  render::Shape Shape = Shape::Group;
  std::vector<float> Size;
  std::vector<Vector2> Profile;  // a lathe's distances from the axis and heights; a ridge's way, x and z
  Vector3 At;
  std::optional<Vector3> To;  // where the top is: gives the height, which Size then leaves out
  Vector3 Turn;
  Vector3 Scale = Vector3::One();

  std::string Color;               // the group's when empty
  std::vector<std::string> Faces;  // instead: the sides in turn
  std::string Ends;                // top and bottom
  float Glow = 0;                  // 1 shines by itself

  int Sides = 8;
  Vector2 Taper = {1, 1};  // the top's width and depth, against the bottom's
  Vector2 Bend;            // degrees that the top leans, and where to: 0 is forward, 90 right
  bool Hollow = false;     // open at both ends, and seen from inside too
  std::vector<Cut> Cuts;
  std::optional<render::Copies> Copies;

  std::string Model;                           // another file's parts
  std::map<std::string, std::string> Instead;  // colours that are replaced in it
  std::vector<Part> Parts;
};
MARKS(Part, {.MayMiss = true}, {.Of = "Shape", .ByName = true})
DESCRIBE(Part, Name, Shape, Size, Profile, At, To, Turn, Scale, Color, Faces, Ends, Glow, Sides, Taper, Bend,
         Hollow, Cuts, Copies, Model, Instead, Parts)

struct Blueprint {
  bool Rubbed = true;        // the lowest tenth is darker, as if sand had rubbed it
  bool Shadows = true;       // false for what lies flat on the ground: it saves time
  std::vector<Part> Shadow;  // throws the shadow instead of Parts: a few boxes for what has many boards
  Vector3 At;                // where the thing stands when its object is at the origin
  Vector2 Icon = {25, 0};    // degrees that its icon turns it from the front, and leans it to the side
  std::vector<Part> Parts;
};
MARKS(Blueprint, {.Of = "Rubbed", .MayMiss = true}, {.Of = "Shadows", .MayMiss = true},
      {.Of = "Shadow", .MayMiss = true}, {.Of = "At", .MayMiss = true}, {.Of = "Icon", .MayMiss = true})
DESCRIBE(Blueprint, Rubbed, Shadows, Shadow, At, Icon, Parts)

}  // namespace engine::render
