/*
 * Replays drags of a finger against the camera's settings and blames the content when the view no
 * longer ends where the tables say. For things, a line of sight from the eyes is walked in small
 * steps past the template's box colliders. For building, the same line is cut with the floor and
 * the distance ahead is rounded to whole metres.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/DefaultInGameSettingsBase.h"
#include "core/settings/ScriptableCameraBase.h"
#include "engine/physics/Collider.h"

namespace content {

using namespace core::settings;
using engine::Quaternion;
using engine::Vector3;

namespace {

// How the game looks for what the player aims at, and for the cell that he builds on.
constexpr float Reach = 3.5f;
constexpr float Thickness = 0.3f;
constexpr float PlacementReach = 4;
// The feet stand this far above the floor's zero height, so things on the floor's own level have
// -FloorTop as their Y, and the eyes are eyes.Y + FloorTop above that level.
constexpr float FloorTop = 0.1f;

// The player stands there, looks ahead (z) and drags a finger so many pixels down and to the left.
struct Aim {
  const char* At;
  const char* Template;
  Vector3 Place;  // of the thing, as seen from the player's feet
  float Down = 0;
  float Left = 0;
};

constexpr Aim Aims[] = {
    {"a bonfire 1 m ahead", "Bonfire", {0, 0, 1}, 250},
    {"a chest 1 m ahead", "Chest", {0, 0, 1}, 250},
    {"a boulder 3 m ahead", "StoneBoulder", {0, 0, 3}, 250},
    {"a stone 2 m ahead", "Stone", {0, 0, 2}, 300},
    {"a crate at the right foot", "DropContainer", {0, 0, 0.3f}, 300, 175},
    {"a bonfire at one's feet", "Bonfire", {0, -FloorTop, 0}, 700},
    {"a plank on which one stands", "Plank", {0, 0, -0.2f}, 900},
    {"the burner from 1.2 m behind the middle of the deck", "Balloon", {0, -FloorTop, 1.2f}, 350},
    {"the burner from 1.6 m behind the middle of the deck", "Balloon", {0, -FloorTop, 1.6f}, 350},
    {"the balloon's handle from 1.4 m behind the middle of the deck",
     "Balloon",
     {0, -FloorTop, 1.4f},
     250,
     200},
};

// On a floor, a drag down brings the next piece of building so many metres ahead.
constexpr std::pair<float, int> Cells[] = {{400, 2}, {400 - 230, 4}};

struct Box {
  Vector3 Center;
  Vector3 Size;

  // Is 0 inside the box. Along each axis only the part beyond half the size counts: with a size of
  // 1, a point 0.8 from the centre is 0.3 outside.
  float DistanceTo(Vector3 point) const {
    const auto outside = [](float from, float size) { return std::max(0.0f, std::abs(from) - size / 2); };
    const Vector3 from = point - Center;
    return Vector3{outside(from.X, Size.X), outside(from.Y, Size.Y), outside(from.Z, Size.Z)}.Length();
  }
};

bool Meets(Vector3 eyes, Vector3 direction, const std::vector<Box>& boxes) {
  // A step is a sixth of Thickness, so the walk can't jump over a thin box that lies across the
  // line.
  for (float way = 0; way <= Reach; way += 0.05f)
    for (const Box& box : boxes)
      if (box.DistanceTo(eyes + direction * way) <= Thickness) return true;
  return false;
}

}  // namespace

void TheCrosshairMeetsWhatItShould(Content& all) {
  const CameraSettingsVo camera = all.Get<ScriptableCameraBase>().Settings();
  const Vector3 eyes = camera.BasicOffset;
  // With a CameraSensitivity of 3 a pixel turns the view by 0.1 degrees, so a drag of 250 pixels
  // looks 25 degrees down.
  const float degrees =
      all.Get<DefaultInGameSettingsBase>().Data.CameraSensitivity / 30;  // a pixel in one frame

  for (const Aim& aim : Aims) {
    std::vector<Box> boxes;
    for (const ScriptAt& collider : all.FindScripts(aim.Template, "BoxCollider")) {
      const auto box = collider.As<engine::physics::BoxColliderSettings>();
      // Triggers are left out, so a view that meets nothing but a trigger counts as a miss.
      if (!box.IsTrigger) boxes.push_back({aim.Place + collider.Position + box.Center, box.Size});
    }
    // Only the pitch is limited, by MaxAngle: a longer drag down looks no lower. Left is a
    // negative turn about Y.
    const float pitch = std::min(aim.Down * degrees, camera.MaxAngle);
    const Vector3 look = Quaternion::Euler(pitch, -aim.Left * degrees, 0) * Vector3::Forward();
    // A template that isn't there gets no blame here.
    if (all.FindTemplate(aim.Template) && !Meets(eyes, look, boxes))
      all.BlameFile(
          std::string("Templates/") + aim.Template + ".json", "",
          "a drag of {0} pixels down and {1} left no longer aims at {2}: look at its BoxCollider, the "
          "camera's BasicOffset and MaxAngle, and CameraSensitivity",
          aim.Down, aim.Left, aim.At);
  }
  for (const auto& [down, metres] : Cells) {
    const Vector3 look = Quaternion::Euler(down * degrees, 0, 0) * Vector3::Forward();
    // The way runs along the line of sight, not along the floor. With eyes 1.6 m high and a look
    // 30 degrees down it is 1.7 / 0.5 = 3.4 m, which is 2.9 m ahead and rounds to 3. A level or
    // rising look never meets the floor and takes the full PlacementReach.
    const float way = look.Y < 0 ? std::min((eyes.Y + FloorTop) / -look.Y, PlacementReach) : PlacementReach;
    if (std::lround(look.Z * way) != metres)
      all.Blame<ScriptableCameraBase>(
          "BasicOffset",
          "a drag of {0} pixels down no longer aims at the floor {1} m ahead: look at this "
          "height and at CameraSensitivity",
          down, metres);
  }
}

}  // namespace content
