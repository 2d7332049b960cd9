/*
 * Builds a small world by hand for the navigation tests, which use it as a fixture base or as a
 * local object. The helpers put objects on the sand, Surface() adds walkable ground and bakes it
 * at once, and Frame() and RunFor() let time pass. Things that shall shape the mesh must be placed
 * before it is baked.
 */
#pragma once

#include "engine/navigation/NavigationAgent.h"
#include "engine/navigation/NavigationObstacle.h"
#include "engine/navigation/NavigationSurface.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::navigation {

// Endless flat sand with 25 areas, on which tests put what they need.
struct Desert {
  Desert() {
    scene::Object& sand = World.Create("sand");
    // Surfaces are blocked by the layer Default, so the sand needs another one to be ground.
    sand.SetLayer(World.Layers().Find("Ground"));
    sand.Add<physics::PlaneCollider>(Physics);
  }

  // The order matters: Physics takes World and Navigation takes Clock, so those must be built
  // first and go last.
  engine::Clock Clock;
  scene::World World{scene::Layers({"Default", "Ground"})};
  physics::Physics Physics{World};
  navigation::Navigation Navigation{Clock, AreaNames::Numbered("Zone", 25)};

  scene::Object& Put(std::string name, Vector3 position) {
    scene::Object& object = World.Create(std::move(name));
    object.SetPosition(position);
    return object;
  }
  scene::Object& Rock(Vector3 position, Vector3 size) {
    scene::Object& rock = Put("rock", position);
    rock.Add<physics::BoxCollider>(Physics, physics::BoxColliderSettings{.Size = size});
    return rock;
  }
  NavigationSurface& Surface(Vector3 position = {}, std::string area = "Zone1", float size = 24) {
    NavigationSurfaceSettings settings;
    settings.Size = {size, 8, size};
    settings.BlockedBy = {"Default"};
    settings.Area = std::move(area);
    auto& surface = Put("surface", position).Add<NavigationSurface>(Physics, Navigation, settings);
    Bake(surface);
    return surface;
  }
  // Lets it take its new mesh while nothing else moves.
  static void Bake(NavigationSurface& surface) {
    surface.Build();
    // The clock stands still here. Only one surface gets its mesh in a frame, so a second one
    // needs a Frame() in between.
    for (int i = 0; i < NavigationSurface::FramesToBake; ++i) surface.OnUpdate();
  }
  NavigationAgent& Agent(Vector3 position) {
    return Put("beetle", position).Add<NavigationAgent>(Clock, Navigation, NavigationAgentSettings{});
  }
  void Frame() {
    Clock.Advance(1 / 30.0);
    World.Update();
    World.LateUpdate();
    World.EndFrame();
  }
  void RunFor(float seconds) {
    // Part frames are dropped: 0.05 s would be 1.5 frames and runs 1.
    for (int frames = static_cast<int>(seconds * 30); frames > 0; --frames) Frame();
  }
};

inline float LengthOf(const Path& path) {
  float length = 0;
  // Starting at 1 makes an empty path, like a single point, 0 m long.
  for (std::size_t i = 1; i < path.size(); ++i) length += Distance(path[i - 1], path[i]);
  return length;
}

}  // namespace engine::navigation
