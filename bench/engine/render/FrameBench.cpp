// What a frame costs without a graphics card. The machine may be busy: the best of several runs counts.
#include <benchmark/benchmark.h>

#include "engine/base/Random.h"
#include "engine/render/CameraView.h"
#include "engine/render/ModelView.h"
#include "engine/render/Renderer.h"
#include "engine/scene/World.h"

namespace engine::render {
namespace {

// All of them in view, all moving, on a ground of sand.
void DrawFrames(benchmark::State& state) {
  Window window({.Width = 1280, .Height = 720, .Shows = Showing::Offscreen});
  Clock clock;
  Looks looks;
  Renderer renderer(window, clock, looks);
  renderer.SetSky(looks.GetMaterial("SandSky"));
  scene::World world;
  world.Create("Ground").Add<ModelView>(renderer, ModelViewSettings{"SandGround"});
  Random random;
  std::vector<scene::Object*> objects;
  const char* kinds[] = {"Tree", "StoneBoulder", "Chest", "Axe"};
  for (int i = 0; i < state.range(0); ++i) {
    scene::Object& object = world.Create("Thing");
    const float ahead = random.Range(6.0f, 110.0f);
    object.SetPosition({random.Range(-0.9f, 0.9f) * ahead, 0, ahead});
    object.Add<ModelView>(renderer, ModelViewSettings{kinds[i % 4]});
    objects.push_back(&object);
  }
  scene::Object& eye = world.Create("Camera");
  eye.SetPose({0, 14, -10}, Quaternion::Euler(15, 0, 0));
  eye.Add<CameraView>(renderer, CameraSettings{});
  float turn = 0;
  for (auto _ : state) {
    turn += 1;
    for (scene::Object* object : objects) object->SetRotation(Quaternion::Euler(0, turn, 0));
    renderer.DrawScene();
    renderer.Present();
  }
}
BENCHMARK(DrawFrames)
    ->Arg(300)
    ->Arg(2000)
    ->Unit(benchmark::kMillisecond)
    ->MeasureProcessCPUTime()
    ->UseRealTime();

}  // namespace
}  // namespace engine::render
