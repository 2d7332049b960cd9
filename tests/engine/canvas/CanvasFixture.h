#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Clock.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/RayCaster.h"
#include "engine/scene/World.h"

namespace engine::canvas {

struct NoImages : render::IImages {
  render::ImageId Add(const render::Image&) override { return 1; }
  void Update(render::ImageId, const render::Image&) override {}
  void UpdateRows(render::ImageId, const render::Image&, int, int) override {}
  void Remove(render::ImageId) override {}
};

// A canvas on a screen of 1920 x 1080 pixels, so that a pixel is a unit, with an input that tests feed.
struct CanvasFixture : testing::Test {
  engine::Clock Clock;
  NoImages Images;
  canvas::Canvases Canvases{Images,
                            {{"/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf"},
                             {"/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"}}};
  input::Input Input;
  canvas::Pointers Pointers{Input, Canvases};
  scene::World World;
  scene::Object& Root = MakeRoot();

  scene::Object& MakeRoot() {
    scene::Object& root = World.Create("Canvas");
    root.Add<Rectangle>();
    root.Add<Canvas>(Canvases);
    root.Add<RayCaster>();
    return root;
  }
  // An image that takes touches, in the middle of its parent.
  scene::Object& Box(std::string name, Vector2 size, Vector2 position = {}, scene::Object* parent = nullptr) {
    scene::Object& object = World.Create(std::move(name), parent ? parent : &Root);
    auto& rectangle = object.Add<Rectangle>();
    rectangle.Size = size;
    rectangle.SetAnchoredPosition(position);
    object.Add<ImageView>().Touch = true;
    return object;
  }
  Rect Area(const scene::Object& object) {  // in the world
    const Rect area = object.Get<Rectangle>()->Area();
    return {object.Position().X + area.X, object.Position().Y + area.Y, area.Width, area.Height};
  }
  void Frame() {
    Clock.Advance(engine::Clock::FixedStep);
    Pointers.Update();
    World.Update();
    World.LateUpdate();
    Canvases.Paint();
    World.EndFrame();
    Input.BeginFrame();
  }
  // Positions are seen from the middle of the screen, as those of boxes are.
  void Touch(input::PointerStep step, Vector2 at, int pointer = 0) {
    Input.MovePointer({pointer, step, at + Vector2{960, 540}});
  }
  void Click(Vector2 at) {
    Touch(input::PointerStep::Down, at);
    Touch(input::PointerStep::Up, at);
    Frame();
  }
};

}  // namespace engine::canvas
