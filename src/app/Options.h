#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

namespace app {

// What the command line asks for.
struct Options {
  bool IsHeadless = false;       // no window and no sound, each frame exactly 1/30 s, as fast as possible
  int Frames = 0;                // ends after so many; 0: runs until the player quits
  std::string Screenshot;        // a picture of the last frame
  std::string DataDir;           // where the player's files are; empty: where the desktop keeps them
  std::string Scene = "Splash";  // the first one, of those in assets/Scenes
  std::optional<std::uint64_t> Seed;
  bool IsDebug = false;         // shows developers' helpers
  bool StartsFlight = false;    // with IsDebug: the balloon takes off by itself
  bool ForcesTutorial = false;  // the tutorial also runs with IsHeadless and IsDebug
  bool ListsMissing = false;    // prints what is still to be made, and ends
  bool ShowsHelp = false;
  bool ShowsVersion = false;

  bool HasTutorial() const { return ForcesTutorial || !(IsHeadless || IsDebug); }

  // Throws an Error that tells what is wrong with the words.
  static Options Parse(const std::vector<std::string>& words);
  static std::string Help();
};

}  // namespace app
