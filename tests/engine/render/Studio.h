#pragma once

#include <epoxy/gl.h>
#include <gtest/gtest.h>

#include "engine/base/Assets.h"
#include "engine/render/CameraView.h"
#include "engine/render/ModelView.h"
#include "engine/render/Renderer.h"
#include "engine/scene/World.h"

namespace engine::render {

// A small picture of plainly coloured cubes before a green sky. The camera stands 3 metres back and sees 6
// metres there, so a metre is 10 pixels.
class Studio : public testing::Test {
 public:
  static constexpr int Size = 60;

  explicit Studio(WindowSettings settings = {"", Size, Size, Showing::Offscreen})
      : Screen((UseAssets("tests/engine/render/assets"), settings)),
        Drawing(Screen, Time, Files, 0),
        Things(scene::Layers({"Default", "Doll"})) {
    Drawing.SetSky(Files.GetMaterial("Noon"));
  }
  ~Studio() override {
    const GLenum fault = Screen.Handle() ? glGetError() : GL_NO_ERROR;
    EXPECT_EQ(fault, GLenum{GL_NO_ERROR});
    UseAssets("");
  }

  CameraView& AddCamera(CameraSettings settings = {}) {
    settings.FieldOfView = 90;
    scene::Object& object = Things.Create("Camera");
    object.SetPosition({0, 0, -3});
    return object.Add<CameraView>(Drawing, settings);
  }
  ModelView& AddModel(const char* name, Vector3 at) {
    scene::Object& object = Things.Create(name);
    object.SetPosition(at);
    return object.Add<ModelView>(Drawing, ModelViewSettings{name, ""});
  }
  Image Draw() {
    Drawing.DrawScene();
    return Drawing.TakePicture();
  }
  // "Red", "Green", "Blue" and so on at a place in metres.
  static std::string ColorAt(const Image& picture, float x, float y) {
    const int column = static_cast<int>(Size / 2 + x * 10), row = static_cast<int>(Size / 2 - y * 10);
    const std::uint8_t* pixel = &picture.Pixels[(row * picture.Width + column) * 4];
    static const char* const names[] = {"Black", "Red", "Green", "Yellow", "Blue", "Violet", "Cyan", "White"};
    return names[(pixel[0] > 127) + (pixel[1] > 127) * 2 + (pixel[2] > 127) * 4];
  }

  Clock Time;
  Window Screen;
  Looks Files;
  Renderer Drawing;
  scene::World Things;
};

}  // namespace engine::render
