/*
 * Sets up small scenes, draws them and gives each request back as one image. Models, Effects and
 * Moments fill a World with sand, subjects and a camera, then call DrawScene before TakePicture;
 * Icons needs no world, as the renderer draws each icon directly. Where several pictures arise,
 * Collect joins them into a grid. Effects and Moments also advance the clock themselves, and do so
 * before each update of the world.
 */
#include "Pictures.h"

#include <algorithm>
#include <iostream>

#include "engine/animation/Animator.h"
#include "engine/animation/Motions.h"
#include "engine/base/Errors.h"
#include "engine/render/CameraView.h"
#include "engine/render/ModelView.h"
#include "engine/render/ParticleView.h"

namespace look {

using namespace engine;
using render::Image;

namespace {

// Pictures of one size, from left to right and from the top down, on canvas.
Image Collect(const std::vector<Image>& pictures, int columns) {
  // Needs at least one picture and takes the size of the first as the size of all.
  const int width = pictures.front().Width, height = pictures.front().Height;
  // Few pictures make a narrower sheet instead of empty cells: 3 pictures for 10 columns give 3
  // columns.
  columns = std::min(columns, static_cast<int>(pictures.size()));
  // Rounds up: 23 pictures in 10 columns give (23 + 9) / 10 = 3 rows.
  const int rows = (static_cast<int>(pictures.size()) + columns - 1) / columns;
  Image all{columns * width, rows * height, {}};
  for (int i = 0; i < all.Width * all.Height; ++i)
    for (const std::uint8_t part : {0xF5, 0xE8, 0xCF, 0xFF}) all.Pixels.push_back(part);
  for (std::size_t i = 0; i < pictures.size(); ++i)
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) {
        // Picture 13 in 10 columns of 160 x 160 stands in column 3 of row 1, so left is 480 and
        // top is 160.
        const int left = static_cast<int>(i) % columns * width, top = static_cast<int>(i) / columns * height;
        const std::uint8_t* from = &pictures[i].Pixels[(y * width + x) * 4];
        std::uint8_t* to = &all.Pixels[((top + y) * all.Width + left + x) * 4];
        // Blends by the alpha of the picture: a colour of 200 with alpha 128 over 245 gives (200 *
        // 128 + 245 * 127) / 255 = 222. The alpha of the canvas is not touched, so the sheet stays
        // opaque.
        for (int k = 0; k < 3; ++k) to[k] = (from[k] * from[3] + to[k] * (255 - from[3])) / 255;
      }
  return all;
}

render::ModelView& Add(scene::World& world, render::Renderer& renderer, const std::string& model, Vector3 at,
                       const std::string& material = "") {
  scene::Object& object = world.Create(model);
  object.SetPosition(at);
  return object.Add<render::ModelView>(renderer, render::ModelViewSettings{model, material});
}

void AddSand(scene::World& world, render::Renderer& renderer) {
  renderer.SetSky(renderer.Looks().GetMaterial("SandSky"));
  Add(world, renderer, "SandGround", {});
  // Six values of x and fourteen of z make 84 tiles. The steps are whole numbers, which float
  // holds exactly, so both ends are reached.
  for (float x = -50; x <= 50; x += 20)
    for (float z = -130; z <= 130; z += 20) Add(world, renderer, "TileGround", {x, 0, z});
}

void AddCamera(scene::World& world, render::Renderer& renderer, Vector3 middle, From from) {
  const Quaternion way = Quaternion::Euler(from.Pitch, from.Yaw, 0);
  scene::Object& eye = world.Create("Camera");
  // Steps back from middle against the direction of view, which keeps middle in the centre of the
  // picture for any angles.
  eye.SetPose(middle - way * Vector3{0, 0, from.Distance}, way);
  eye.Add<render::CameraView>(renderer, render::CameraSettings{.FieldOfView = 50});
}

}  // namespace

Image Models(render::Renderer& renderer, const std::vector<std::string>& names, const std::string& material,
             From from) {
  scene::World world;
  AddSand(world, renderer);
  Bounds all;
  float edge = 0;  // seen from the front, x grows to the left
  for (const std::string& name : names) {
    const render::ModelView& view = Add(world, renderer, name, {}, material);
    Bounds bounds = view.LocalBounds();
    // Puts the greatest x of the model at edge. A model 2 m wide and centred on its origin moves
    // to -1 when edge is 0 and covers -2 to 0; the next edge is then -2 - 0.3 = -2.3.
    view.Owner().SetPosition({edge - bounds.Max().X, 0, 0});
    bounds.Center += view.Owner().Position();
    // Edge is 0 until a model with some width has been placed. The first bounds are copied, so the
    // empty starting value does not count.
    if (edge == 0)
      all = bounds;
    else
      all.Encapsulate(bounds);
    edge = bounds.Min().X - bounds.Size.X * 0.15f;
    std::cout << name << ": " << view.Model().Triangles << " triangles, " << bounds.Size.X << " x "
              << bounds.Size.Y << " x " << bounds.Size.Z << " m\n";
  }
  // The diagonal of all models sets the distance, and the added 0.1 keeps the camera off very
  // small ones.
  if (from.Distance <= 0) from.Distance = all.Size.Length() * 1.15f + 0.1f;
  AddCamera(world, renderer, all.Center, from);
  renderer.DrawScene();
  return renderer.TakePicture();
}

Image Icons(render::Renderer& renderer, const std::vector<std::string>& names) {
  constexpr int Size = 160, Columns = 10;
  std::vector<Image> icons;
  for (const std::string& name : names) {
    icons.push_back(renderer.DrawIcon(renderer.Looks().GetModel(name), Size));
    // The size is read after the push, so the tenth name ends its line just as the tenth icon ends
    // its row.
    std::cout << name << (icons.size() % Columns ? ", " : "\n");
  }
  std::cout << std::endl;
  return Collect(icons, Columns);
}

Image Effects(render::Renderer& renderer, Clock& clock, const std::vector<std::string>& names) {
  std::vector<Image> moments;
  for (const std::string& name : names) {
    // A new world for each effect keeps the earlier ones out of its pictures.
    scene::World world;
    AddSand(world, renderer);
    scene::Object& object = world.Create(name);
    object.SetPose({0, 0.8f, 0}, Quaternion::Euler(-20, 120, 0));
    object.Add<render::ParticleView>(renderer, clock, render::ParticleViewSettings{name, true});
    AddCamera(world, renderer, {0.4f, 0.8f, -0.2f}, {.Yaw = 205, .Pitch = 12, .Distance = 2});
    for (int frame = 1; frame <= 26; ++frame) {
      clock.Advance(Clock::FixedStep);
      world.Update();
      // Lets frames 1, 6, 11, 16, 21 and 26 through. These six pictures fill one row of the sheet,
      // so the 6 given to Collect must change along with them.
      if (frame % 5 != 1) continue;
      renderer.DrawScene();
      moments.push_back(renderer.TakePicture());
    }
    std::cout << name << "\n";
  }
  return Collect(moments, 6);
}

Image Moments(render::Renderer& renderer, Clock& clock, const std::string& motionAndState,
              const std::string& name, From from) {
  constexpr int Count = 12;
  const std::size_t slash = motionAndState.find('/');
  const std::string stateName = slash == std::string::npos ? "" : motionAndState.substr(slash + 1);
  animation::Motions motions;
  // Without a slash, substr takes the whole text as the name of the motion, and its first state is
  // used.
  const animation::Motion& motion = motions.Get(motionAndState.substr(0, slash));
  const animation::State* state =
      slash == std::string::npos ? &motion.States.begin()->second : motion.States.Find(stateName);
  if (!state) throw Error("The motion has no state " + stateName);

  scene::World world;
  AddSand(world, renderer);
  scene::Object& whole = world.Create("Thing");
  scene::Object* carrier = &whole;
  const render::Model& model = renderer.Looks().GetModel(name);
  // Looks for a part that no piece of the model is named after. The first one becomes a child
  // object that carries the model, so its movement carries the whole model along; later ones are
  // passed over because carrier has changed. If each part is a piece, whole carries the model
  // itself.
  for (const auto& [part, movement] : state->Parts)
    if (carrier == &whole &&
        std::ranges::none_of(model.Pieces, [&](const auto& piece) { return piece.Name == part; }))
      carrier = &world.Create(part, &whole);
  carrier->Add<render::ModelView>(renderer, render::ModelViewSettings{name});
  if (from.Distance <= 0) from.Distance = model.Bounds.Size.Length() * 1.3f;
  AddCamera(world, renderer, model.Bounds.Center, from);

  auto& animator = whole.Add<animation::Animator>(clock, motion);
  const auto id = [](const std::string& parameter) { return animation::Animator::Id(parameter); };
  // Sets the parameters that the state names, so that the animator has its conditions for entering
  // it; an empty name means there is nothing to set.
  if (!state->SpeedBy.empty()) animator.SetNumber(id(state->SpeedBy), 1);
  if (!state->While.empty()) animator.SetFlag(id(state->While), true);
  if (!state->When.empty()) animator.SetTrigger(id(state->When));
  std::vector<Image> moments;
  // Twelve moments have eleven steps between them: a length of 2.2 gives steps of 0.2 at speed 1
  // and 0.1 at speed 2.
  const float step = state->Length / state->Speed / (Count - 1);
  for (int i = 0; i < Count; ++i) {
    // The world is updated before the first picture too, so the clock moves just a little there
    // and the picture still shows the beginning.
    clock.Advance(i == 0 ? 0.001 : step);
    world.Update();
    renderer.DrawScene();
    moments.push_back(renderer.TakePicture());
  }
  return Collect(moments, 4);
}

}  // namespace look
