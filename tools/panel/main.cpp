// Draws panels into a picture file, without a display and without the game, to look at while making them.
#include <cstdio>
#include <iostream>

#include "engine/canvas/ImageView.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/render/CameraView.h"
#include "engine/render/Looks.h"
#include "engine/render/ModelView.h"
#include "engine/render/Png.h"
#include "engine/render/Renderer.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Template.h"
#include "engine/scene/World.h"

using namespace engine;

namespace {

constexpr char Usage[] = R"(
panel NAME... PICTURE    panels of assets/Panels, the last one on top

--size 1920x1080         of the screen; try 1024x768 and 2560x1080 too
--slots 20               how many slots to put into each empty grid
--bare                   leaves out what stands in for texts and pictures that code sets
)";

// Names holds the panels from the bottom to the top; the picture's path is among them until Read
// takes it out.
struct Wishes {
  std::vector<std::string> Names;
  std::string Picture;
  int Width = 1920;
  int Height = 1080;
  int Slots = 20;
  bool Bare = false;
};

Wishes Read(int count, char** words) {
  Wishes wishes;
  for (int i = 1; i < count; ++i) {
    const std::string word = words[i];
    // After the last word this is an empty text, in which sscanf finds no number, so a missing
    // value fails the same test as a malformed one.
    const char* next = i + 1 < count ? words[i + 1] : "";
    if (word == "--bare") {
      wishes.Bare = true;
    } else if (word == "--size") {
      if (std::sscanf(next, "%dx%d", &wishes.Width, &wishes.Height) != 2) throw Error("--size 1920x1080");
      // Skips the value, which would otherwise be taken for the name of a panel.
      ++i;
    } else if (word == "--slots") {
      if (std::sscanf(next, "%d", &wishes.Slots) != 1) throw Error("--slots 20");
      ++i;
    } else if (word.starts_with("--")) {
      throw Error("There is no option " + word);
    } else {
      wishes.Names.push_back(word);
    }
  }
  // One panel and the picture make the least of two names.
  if (wishes.Names.size() < 2) throw Error("Which panels, and where should the picture go?");
  wishes.Picture = wishes.Names.back();
  wishes.Names.pop_back();
  return wishes;
}

// The game's own scripts are not here.
void LeaveOutUnknown(scene::Template& form, const scene::ScriptCatalog& scripts) {
  // Collects what may stay in a new map, so nothing is erased during the walk. The call for the
  // children below reaches scripts at any depth.
  OrderedMap<std::string, describe::Value> known;
  for (const auto& [name, settings] : form.Scripts)
    if (scripts.Find(name)) known.Add(name, settings);
  form.Scripts = std::move(known);
  for (auto& [name, child] : form.Children) LeaveOutUnknown(child, scripts);
}

// Grids come first, so that the slots created for them also get their pictures and texts from the
// two loops that follow.
void StandIn(scene::Templates& templates, scene::Object& panel, const canvas::Sprite& picture, int slots) {
  // The number of children counts as well as i: a grid that holds 3 of 20 slots gets 17 more, and
  // a full one gets none.
  for (auto* grid : panel.GetBelow<canvas::Grid>())
    for (int i = 0; i < slots && static_cast<int>(grid->Owner().Children().size()) < slots; ++i)
      templates.CreateFrom("Panels", "Slot", &grid->Owner());
  for (auto* image : panel.GetBelow<canvas::ImageView>())
    if (image->IsPicture && !image->Sprite) image->Sprite = &picture;
  // Shows the name of the object, which tells where each text stands; a Count gets a number
  // instead.
  for (auto* text : panel.GetBelow<canvas::TextView>())
    if (text->Text().empty()) text->SetText(text->Owner().Name() == "Count" ? "12" : text->Owner().Name());
}

// Each step needs the one before it: the services and scripts serve the templates, the templates
// must be taught before panels are created from them, and the panels must be there before the
// world is updated and painted.
void Draw(const Wishes& wishes) {
  Clock clock;
  render::Window window(
      {.Width = wishes.Width, .Height = wishes.Height, .Shows = render::Showing::Offscreen});
  render::Looks looks;
  render::Renderer renderer(window, clock, looks);
  canvas::panels::Theme theme(looks.Palette());
  const canvas::Sprite& picture =
      theme.Sprites().Add("stand-in", renderer.DrawIcon(looks.GetModel("Chest"), 160));
  canvas::Canvases canvases(renderer, theme.Fonts());
  // Takes the size of the window, so that the panels are laid out for exactly the picture that is
  // written.
  canvases.SetScreenSize(wishes.Width, wishes.Height);
  input::Input input;
  canvas::Pointers pointers(input, canvases);

  // Declared after the objects it is given, so it is destroyed before them.
  compose::Container services("panel");
  services.Instance(clock);
  services.Instance(canvases);
  services.Instance(theme);
  services.Instance(input);
  services.Instance(pointers);
  scene::ScriptCatalog scripts;
  // Must come before TeachPanels: LeaveOutUnknown keeps the scripts found in this catalog, and an
  // empty one would strip the templates it is given of all scripts.
  canvas::panels::AddCanvasScripts(scripts);
  scene::World world;
  scene::Templates templates(world, scripts, services);
  canvas::panels::TeachPanels(templates, theme,
                              [&](scene::Template& form) { LeaveOutUnknown(form, scripts); });

  renderer.SetSky(looks.GetMaterial("SandSky"));
  scene::Object& eye = world.Create("Camera");
  eye.SetPose({0, 1.7f, 0}, Quaternion::Euler(10, 20, 0));
  eye.Add<render::CameraView>(renderer, render::CameraSettings{});
  world.Create("Sand").Add<render::ModelView>(renderer, render::ModelViewSettings{"SandGround", ""});

  scene::Object& root = templates.CreateFrom("Panels", "Canvas", nullptr);
  // All panels become children of one canvas in the order of the command line, which puts the last
  // on top.
  for (const std::string& name : wishes.Names) {
    scene::Object& panel = templates.CreateFrom("Panels", name, &root);
    if (!wishes.Bare) StandIn(templates, panel, picture, wishes.Slots);
  }
  world.Update();
  world.LateUpdate();
  renderer.DrawScene();
  const render::Sheet& sheet = canvases.Paint();
  // Follows DrawScene so that the panels lie over the sky and sand, and comes before TakePicture
  // so that they are in the file.
  renderer.DrawSheet(sheet);
  render::WritePng(wishes.Picture, renderer.TakePicture());
  // Three indices make a triangle, so 600 indices are reported as 200.
  std::cout << sheet.Batches.size() << " draw calls, " << sheet.Indices.size() / 3 << " triangles\n";
}

}  // namespace

// The handler also catches what Read throws, so a wrong option and a failed drawing both print the
// usage and return 1.
int main(int count, char** words) try { Draw(Read(count, words)); } catch (const std::exception& error) {
  std::cerr << error.what() << "\n" << Usage;
  return 1;
}
