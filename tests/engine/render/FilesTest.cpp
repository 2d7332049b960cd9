/*
 * Checks what goes through files and the system: pictures written and read back, faults in asset
 * files told with their place, the game's own assets loaded one by one, and a window made without
 * a display.
 */
#include <gtest/gtest.h>

#include <unistd.h>

#include <cstdlib>
#include <filesystem>
#include <fstream>

#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/render/Looks.h"
#include "engine/render/Png.h"
#include "engine/render/Window.h"

namespace engine::render {
namespace {

TEST(Png, ComesBackAsItWas) {
  // The process id keeps test runs that go on at the same time from writing to the same file.
  const auto path =
      std::filesystem::temp_directory_path() / ("wickerwind-picture-" + std::to_string(getpid()) + ".png");
  // Two pixels of four bytes each. The second has four different values, so swapped channels or
  // colours multiplied by alpha would show.
  const Image image{2, 1, {255, 0, 0, 255, 1, 2, 3, 128}};
  WritePng(path, image);
  const Image read = ReadPng(path);
  EXPECT_EQ(read.Width, 2);
  EXPECT_EQ(read.Height, 1);
  EXPECT_EQ(read.Pixels, image.Pixels);

  // The temporary stream closes at the end of the statement, so the text is in the file before it
  // is read.
  std::ofstream(path) << "no picture";
  EXPECT_THROW(ReadPng(path), Error);
  std::filesystem::remove(path);
  EXPECT_THROW(ReadPng(path), Error);
  EXPECT_THROW(WritePng("/nowhere/at/all.png", image), Error);
}

TEST(Looks, TellFileLineAndPlaceOfAFault) {
  UseAssets("tests/engine/render/assets");
  Looks looks;
  try {
    looks.GetModel("Broken");
    ADD_FAILURE();
  } catch (const Error& error) {
    EXPECT_STREQ(error.what(), "Models/Broken.json:4: Parts[1]: Box needs a Size of 3 numbers above 0");
  }
  EXPECT_THROW(looks.GetModel("Missing"), Error);
  EXPECT_THROW(looks.GetMaterial("Missing"), Error);
  EXPECT_THROW(looks.GetEffect("Missing"), Error);
  UseAssets("");
}

TEST(GameLooks, AreAllWhole) {
  Looks looks;
  // The name added to each check lets one run report all the faulty assets.
  for (const std::string& name : looks.ModelNames()) EXPECT_NO_THROW(looks.GetModel(name)) << name;
  for (const std::string& name : looks.MaterialNames()) EXPECT_NO_THROW(looks.GetMaterial(name)) << name;
  for (const std::string& name : looks.EffectNames()) EXPECT_NO_THROW(looks.GetEffect(name)) << name;
  EXPECT_TRUE(looks.GetMaterial("SandSky")->Sky);
}

TEST(Window, SaysWhenThereIsNoDisplay) {
  for (const char* display : {"DISPLAY", "WAYLAND_DISPLAY", "SDL_VIDEODRIVER"}) unsetenv(display);
  std::string warning;
  // Listening has to begin before the window is made, because the warning comes while it is being
  // made.
  const Subscription listening = OnLog([&](const LogLine& line) { warning += line.Text; });
  const Window window({.Width = 40, .Height = 30});
  EXPECT_EQ(window.Shows(), Showing::Offscreen);
  EXPECT_NE(window.Handle(), nullptr);
  EXPECT_EQ(window.Width(), 40);
  EXPECT_EQ(warning, "No display was found: everything runs, but there is no window to see it in");
}

}  // namespace
}  // namespace engine::render
