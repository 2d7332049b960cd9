/*
 * Builds a canvas of slots in a scene and times two questions asked of it: painting everything and
 * finding what lies under a point. The scene is made once, before the timed loop, and stays
 * unchanged between passes. Fonts come from the system's DejaVu files, while a stub takes the
 * place of the image store, so no picture reaches a graphics card.
 */
#include <benchmark/benchmark.h>

#include "engine/canvas/Canvases.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/RayCaster.h"
#include "engine/canvas/Stack.h"
#include "engine/canvas/TextView.h"
#include "engine/scene/World.h"

namespace engine::canvas {
namespace {

// Each picture gets the same id, 1, and changes to it are dropped, so only the canvas's own work
// is measured.
struct NoImages : render::IImages {
  render::ImageId Add(const render::Image&) override { return 1; }
  void Update(render::ImageId, const render::Image&) override {}
  void UpdateRows(render::ImageId, const render::Image&, int, int) override {}
  void Remove(render::ImageId) override {}
};

// A screen full of windows: slots with a picture, a number and a frame each.
struct Screen {
  // Images comes before Canvases, which is constructed with it; on destruction World goes first
  // and Images last.
  NoImages Images;
  canvas::Canvases Canvases{Images,
                            {{"/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf"},
                             {"/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"}}};
  scene::World World;

  explicit Screen(int slots) {
    scene::Object& root = World.Create("Canvas");
    root.Add<Rectangle>();
    root.Add<Canvas>(Canvases);
    root.Add<RayCaster>();
    auto& grid = root.Add<Grid>();
    grid.Columns = 16;
    grid.Cell = {112, 112};
    // With 16 columns, 40 slots fill two rows and half of a third, and 200 fill twelve and a half.
    for (int i = 0; i < slots; ++i) {
      scene::Object& slot = World.Create("slot", &root);
      slot.Add<Rectangle>();
      slot.Add<ImageView>().Touch = true;
      scene::Object& count = World.Create("count", &slot);
      count.Add<Rectangle>().Size = {80, 30};
      count.Add<TextView>(TextLook{.Text = std::to_string(i)});
      scene::Object& frame = World.Create("frame", &slot);
      frame.Add<Rectangle>().Size = {112, 112};
      frame.Add<ImageView>().Frame = 4;
    }
  }
};

void PaintSlots(benchmark::State& state) {
  Screen screen(static_cast<int>(state.range(0)));
  for (auto _ : state) benchmark::DoNotOptimize(screen.Canvases.Paint().Vertices.size());
}
BENCHMARK(PaintSlots)->Arg(40)->Arg(200)->Unit(benchmark::kMicrosecond);

void FindUnderAFinger(benchmark::State& state) {
  Screen screen(200);
  for (auto _ : state) benchmark::DoNotOptimize(screen.Canvases.Find({300, 900}).Object);
}
BENCHMARK(FindUnderAFinger)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace engine::canvas
