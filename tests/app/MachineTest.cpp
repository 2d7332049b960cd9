/*
 * Runs a headless machine with a looping sound and checks that minimising the window silences it
 * and restoring brings it back.
 */
#include "app/Machine.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>

#include "engine/audio/Source.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

TEST(Machine, IsSilentWhileItsWindowIsMinimised) {
  const Options options{
      .IsHeadless = true, .Screenshot = "never.png", .DataDir = EmptyFolder("wickerwind-machine")};
  {
    // The machine lives in an inner block, so it is gone before its data folder is removed.
    Machine machine(options);
    engine::compose::Container project{"test"};
    machine.Bind(project);
    auto& audio = project.Get<engine::audio::Audio>();
    engine::audio::Source wind(audio);
    wind.Clip = audio.Find("Sound/Fx", "Wind");
    wind.Loop = true;
    wind.Play();
    // Sends the window change as an SDL event, gives it 30 frames to take effect, and then looks
    // for a sample above 0.001 in either direction.
    const auto isHeardAfter = [&](SDL_WindowEventID change) {
      SDL_Event event{.type = SDL_WINDOWEVENT};
      event.window.event = static_cast<Uint8>(change);
      SDL_PushEvent(&event);
      for (int frame = 0; frame < 30; ++frame) machine.Frames().RunFrame();
      return std::ranges::any_of(audio.Swallowed(), [](float sample) { return std::abs(sample) > 0.001f; });
    };
    EXPECT_TRUE(isHeardAfter(SDL_WINDOWEVENT_EXPOSED));
    EXPECT_FALSE(isHeardAfter(SDL_WINDOWEVENT_MINIMIZED));
    EXPECT_TRUE(isHeardAfter(SDL_WINDOWEVENT_RESTORED));
  }
  std::filesystem::remove_all(options.DataDir);
}

}  // namespace
}  // namespace app
