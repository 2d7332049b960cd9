// Draws models, icons, effects and animations into picture files. Needs no display.
#include <cstdio>
#include <iostream>

#include "Pictures.h"
#include "engine/base/Errors.h"
#include "engine/render/Png.h"

using namespace engine;

namespace {

constexpr char Usage[] = R"(
look NAME... PICTURE        models side by side on the sand
look --icon NAME... PICTURE models as in the bag
look --all PICTURE          all models as in the bag
look --effects PICTURE      all effects, each at several moments
look --motion "Beetle/Stab Attack" Beetle PICTURE
                            how a model moves in a state, from beginning to end

--from YAW,PITCH[,METRES]   where to look from; 205,15 is in front and a little above
--material NAME             instead of the models' own colours
--size 1280x720
)";

enum class Subject { Models, Icons, Effects, Moments };

// Width and Height are the size of one drawn picture. For effects and moments that is one cell of
// the sheet, which is why Read gives those smaller defaults.
struct Wishes {
  look::From From;
  std::string Material;
  std::string Motion;
  std::string Picture;
  std::vector<std::string> Names;
  Subject Of = Subject::Models;
  bool All = false;
  int Width = 1280;
  int Height = 720;
};

Wishes Read(int count, char** words) {
  Wishes wishes;
  for (int i = 1; i < count; ++i) {
    const std::string word = words[i];
    // Moves i on, so the loop does not take the value for a name. The test comes before the
    // access, so a missing value throws and nothing is read past the last word.
    const auto next = [&] { return ++i < count ? words[i] : throw Error(word + " needs a value"); };
    if (word == "--icon" || word == "--all") {
      wishes.Of = Subject::Icons;
      wishes.All = word == "--all";
    } else if (word == "--effects") {
      wishes.Of = Subject::Effects;
      // Six columns of 200 make a sheet 1200 wide. Words are read in order, so a --size must come
      // after --effects or --motion to have an effect.
      wishes.Width = 200;
      wishes.Height = 140;
    } else if (word == "--motion") {
      wishes.Of = Subject::Moments;
      wishes.Motion = next();
      wishes.Width = 400;
      wishes.Height = 280;
    } else if (word == "--material") {
      wishes.Material = next();
    } else if (word == "--size") {
      // The result counts the numbers stored: 1280 alone gives 1 and is refused.
      if (std::sscanf(next(), "%dx%d", &wishes.Width, &wishes.Height) != 2) throw Error("--size 1280x720");
    } else if (word == "--from") {
      look::From& from = wishes.From;
      // Two numbers are enough. After 205,15 the distance keeps its default of 0, and the drawing
      // function chooses one.
      if (std::sscanf(next(), "%f,%f,%f", &from.Yaw, &from.Pitch, &from.Distance) < 2)
        throw Error("--from 205,15");
    } else if (word.starts_with("--")) {
      throw Error("There is no option " + word);
    } else {
      wishes.Names.push_back(word);
    }
  }
  if (wishes.Names.empty()) throw Error("Where should the picture go?");
  wishes.Picture = wishes.Names.back();
  wishes.Names.pop_back();
  // Effects and --all may go without names, since Draw then takes the full list from looks.
  if (wishes.Names.empty() && wishes.Of != Subject::Effects && !wishes.All) throw Error("A picture of what?");
  return wishes;
}

render::Image Draw(const Wishes& wishes) {
  render::Window window(
      {.Width = wishes.Width, .Height = wishes.Height, .Shows = render::Showing::Offscreen});
  Clock clock;
  render::Looks looks;
  // Declared last and so destroyed first, before the window, clock and looks it was given.
  render::Renderer renderer(window, clock, looks, 4);
  switch (wishes.Of) {
    case Subject::Icons:
      return look::Icons(renderer, wishes.All ? looks.ModelNames() : wishes.Names);
    case Subject::Effects:
      return look::Effects(renderer, clock, wishes.Names.empty() ? looks.EffectNames() : wishes.Names);
    case Subject::Moments:
      // Shows a single model, so names after the first are ignored.
      return look::Moments(renderer, clock, wishes.Motion, wishes.Names.front(), wishes.From);
    default:
      return look::Models(renderer, wishes.Names, wishes.Material, wishes.From);
  }
}

}  // namespace

// The try covers the whole body, so errors in reading, drawing and writing all end in the same
// handler. Without one, main returns 0.
int main(int count, char** words) try {
  const Wishes wishes = Read(count, words);
  render::WritePng(wishes.Picture, Draw(wishes));
} catch (const std::exception& error) {
  std::cerr << error.what() << "\n" << Usage;
  return 1;
}
