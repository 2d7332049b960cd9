// Plays the game without a window and takes pictures of it: docs/pictures.json says which.
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <iostream>
#include <span>

#include "Photographer.h"
#include "engine/base/Assets.h"
#include "engine/describe/Content.h"
#include "engine/render/Png.h"

namespace fs = std::filesystem;

int main(int count, char** words) try {
  const std::vector<std::string> wanted(words + 1, words + count);
  if (!wanted.empty() && wanted[0].starts_with("-")) {
    std::cout << "pictures [LIST.json] [NAME...]    all of the list, or those named; beside the list\n";
    return 0;
  }
  const bool hasList = !wanted.empty() && wanted[0].ends_with(".json");
  // hasList counts as 1 or 0 here: "some.json Camp" leaves Camp as a name, and "Camp" alone is
  // kept from the start.
  const std::span names = std::span(wanted).subspan(hasList);
  const fs::path list =
      fs::absolute(hasList ? fs::path(wanted[0]) : fs::path(engine::AssetPath("../docs/pictures.json")));
  const fs::path folder = list.parent_path();
  // The process id keeps runs at the same time out of each other's data.
  const fs::path data = fs::temp_directory_path() / ("wickerwind-pictures-" + std::to_string(getpid()));

  const auto shots = engine::describe::ReadContent<engine::OrderedMap<std::string, pictures::Shot>>(
      fs::relative(list, engine::AssetPath("")).string());
  // All names are checked before the first game starts, so a mistyped one doesn't show up only
  // after other pictures are made.
  for (const std::string& name : names)
    if (!shots.Find(name)) throw engine::Error(list.filename().string() + " has no picture " + name);
  for (const auto& [name, shot] : shots) {
    if (!names.empty() && !std::ranges::count(names, name)) continue;
    // Each shot starts with an empty data folder, so nothing that the game before it stored can
    // change the picture.
    fs::remove_all(data);
    engine::render::WritePng(folder / (name + ".png"), pictures::Photographer(data).Take(shot));
    std::cout << name << std::endl;
  }
  fs::remove_all(data);
  return 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << "\n";
  return 1;
}
