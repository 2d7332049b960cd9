// Draws things of the game into picture files, without a display: whoever makes a thing looks at it.
#include <cmath>
#include <iostream>
#include <string>
#include <vector>

#include "engine/base/Maths.h"
#include "engine/render/CameraView.h"
#include "engine/render/ModelView.h"
#include "engine/render/Png.h"
#include "engine/scene/World.h"

using namespace engine;

namespace {

constexpr char Usage[] =
    "look NAME... PICTURE         models side by side on the sand\n"
    "look --icon NAME PICTURE     as in the bag\n"
    "look --all PICTURE           every model's icon, in alphabetical order\n"
    "options: --size 1280x720, --from YAW,PITCH[,DISTANCE] in degrees and metres, --material NAME\n";

struct Wishes {
  std::vector<std::string> Names;
  std::string Picture;
  std::string Material;
  bool IsIcon = false;
  bool IsAll = false;
  int Width = 1280, Height = 720;
  float Yaw = 205, Pitch = 15, Distance = 0;
};

Wishes Read(int count, char** words) {
  Wishes wishes;
  for (int i = 1; i < count; ++i) {
    const std::string word = words[i];
    const auto next = [&] { return i + 1 < count ? words[++i] : throw Error(word + " needs a value"); };
    if (word == "--icon")
      wishes.IsIcon = true;
    else if (word == "--all")
      wishes.IsAll = true;
    else if (word == "--material")
      wishes.Material = next();
    else if (word == "--size") {
      if (std::sscanf(next(), "%dx%d", &wishes.Width, &wishes.Height) != 2) throw Error("--size 1280x720");
    } else if (word == "--from") {
      if (std::sscanf(next(), "%f,%f,%f", &wishes.Yaw, &wishes.Pitch, &wishes.Distance) < 2)
        throw Error("--from 205,15");
    } else if (word.starts_with("--"))
      throw Error("There is no option " + word);
    else
      wishes.Names.push_back(word);
  }
  if (wishes.Names.empty()) throw Error("Where should the picture go?");
  wishes.Picture = wishes.Names.back();
  wishes.Names.pop_back();
  return wishes;
}

// One after the other, from left to right.
render::Image Collect(const std::vector<render::Image>& pictures, int columns, int size) {
  const int rows = (static_cast<int>(pictures.size()) + columns - 1) / columns;
  render::Image sheet{columns * size, rows * size, {}};
  for (int i = 0; i < sheet.Width * sheet.Height; ++i)
    for (int part : {0xF5, 0xE8, 0xCF, 0xFF}) sheet.Pixels.push_back(part);
  for (std::size_t i = 0; i < pictures.size(); ++i)
    for (int y = 0; y < size; ++y)
      for (int x = 0; x < size; ++x) {
        const std::uint8_t* from = &pictures[i].Pixels[(y * size + x) * 4];
        const int column = i % columns * size + x, row = static_cast<int>(i) / columns * size + y;
        std::uint8_t* to = &sheet.Pixels[(row * sheet.Width + column) * 4];
        for (int k = 0; k < 3; ++k) to[k] = (from[k] * from[3] + to[k] * (255 - from[3])) / 255;
      }
  return sheet;
}

render::Image DrawIcons(render::Renderer& renderer, const std::vector<std::string>& names) {
  constexpr int Size = 160, Columns = 10;
  std::vector<render::Image> icons;
  for (const std::string& name : names) {
    icons.push_back(renderer.DrawIcon(renderer.Looks().GetModel(name), Size));
    std::cout << name << (icons.size() % Columns ? ", " : "\n");
  }
  std::cout << std::endl;
  return Collect(icons, std::min<int>(Columns, static_cast<int>(icons.size())), Size);
}

render::Image DrawScene(render::Renderer& renderer, const Wishes& wishes) {
  scene::World world;
  renderer.SetSky(renderer.Looks().GetMaterial("SandSky"));
  Bounds all;
  float right = 0;
  for (const std::string& name : wishes.Names) {
    scene::Object& object = world.Create(name);
    auto& view = object.Add<render::ModelView>(renderer, render::ModelViewSettings{name, wishes.Material});
    Bounds bounds = view.LocalBounds();
    object.SetPosition({-right - bounds.Max().X, 0, 0});  // seen from the front, left is where x grows
    bounds.Center += object.Position();
    if (right == 0)
      all = bounds;
    else
      all.Encapsulate(bounds);
    right = -bounds.Min().X + bounds.Size.X * 0.15f;
    const render::Model& model = view.Model();
    std::cout << name << ": " << model.Triangles << " triangles, " << bounds.Size.X << " x " << bounds.Size.Y
              << " x " << bounds.Size.Z << " m\n";
  }
  const auto addGround = [&](const char* name, Vector3 at) {
    scene::Object& ground = world.Create(name);
    ground.SetPosition(at);
    ground.Add<render::ModelView>(renderer, render::ModelViewSettings{name});
  };
  addGround("SandGround", {});
  for (int x = -50; x <= 50; x += 20)
    for (int z = -130; z <= 130; z += 20) addGround("TileGround", {float(x), 0, float(z)});
  scene::Object& eye = world.Create("Camera");
  const Quaternion way = Quaternion::Euler(wishes.Pitch, wishes.Yaw, 0);
  const float distance = wishes.Distance > 0 ? wishes.Distance : all.Size.Length() * 1.15f + 0.1f;
  eye.SetPose(all.Center - way * Vector3{0, 0, distance}, way);
  eye.Add<render::CameraView>(renderer, render::CameraSettings{.FieldOfView = 50});
  renderer.DrawScene();
  return renderer.TakePicture();
}

}  // namespace

int main(int count, char** words) try {
  const Wishes wishes = Read(count, words);
  render::Window window(
      {.Width = wishes.Width, .Height = wishes.Height, .Shows = render::Showing::Offscreen});
  Clock clock;
  render::Looks looks;
  render::Renderer renderer(window, clock, looks, 4);
  if (wishes.IsAll)
    render::WritePng(wishes.Picture, DrawIcons(renderer, looks.ModelNames()));
  else if (wishes.IsIcon)
    render::WritePng(wishes.Picture, DrawIcons(renderer, wishes.Names));
  else
    render::WritePng(wishes.Picture, DrawScene(renderer, wishes));
} catch (const std::exception& error) {
  std::cerr << error.what() << "\n" << Usage;
  return 1;
}
