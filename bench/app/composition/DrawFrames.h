#pragma once

#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include <cstdlib>

#include "app/composition/Application.h"
#include "engine/render/Png.h"
#include "engine/render/Renderer.h"

namespace app {

// Measures whole frames, each with its finished picture. With PICTURE=FILE.png in the environment it keeps
// the last.
inline void DrawFrames(benchmark::State& state, Application& game) {
  for (auto _ : state) {
    game.RunFrame();
    glFinish();
  }
  if (const char* file = std::getenv("PICTURE"))
    engine::render::WritePng(file, game.Project().Get<engine::render::Renderer>().TakePicture());
}

}  // namespace app
