#pragma once

#include <string>
#include <string_view>

#include "engine/files/Preferences.h"

namespace engine::device {

// What reports say about the machine and the program. What a desktop lacks has a fixed text.
struct Facts {
  std::string Name;  // as its owner calls it
  std::string Model;
  std::string Platform = "Linux";
  std::string System;  // "Debian GNU/Linux 12 (bookworm), 6.1.0-18-amd64"
  std::string Processor;
  int MemoryInMegabytes = 0;
  float Battery = -1;  // 0 to 1, or -1 without one
  std::string Orientation = "Landscape";
  bool IsOnline = false;  // some network is there; whether it leads anywhere, only a request can tell

  // Set by the program, and once its window is open.
  std::string ProgramName;
  std::string ProgramId;
  std::string ProgramVersion;
  std::string Resolution;  // "1920 x 1080 @ 60Hz"
  float DotsPerInch = 96;
  std::string GraphicsVersion;
  int GraphicsMemoryInMegabytes = 0;

  static Facts Read();
};

// The player's language by its English name, such as "German"; "English" when it is none we know.
std::string SystemLanguage();

// Tells this installation from others. It is random, made at the first start and then kept: nothing of the
// machine itself can be read from it.
std::string InstallationId(files::Preferences& preferences);

// What a log may show of an id: its last four letters at most, which tell two apart and are of no other use.
std::string EndOfId(std::string_view id);

}  // namespace engine::device
