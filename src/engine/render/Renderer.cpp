/*
 * Collects what the visibles show into one scenery, draws it once for each camera with a mask, and
 * puts sheets and the finished frame on the window. All OpenGL objects live in the Canvas, which
 * exists only when the window shows something; without it the drawing calls return early, while
 * ids, cameras and the sky are still kept. Cameras draw in ascending order, either to the screen
 * or to a target made by AddTarget.
 */
#include "engine/render/Renderer.h"

#include <algorithm>
#include <map>

#include "engine/base/Errors.h"
#include "engine/render/CameraView.h"
#include "engine/render/Icon.h"
#include "engine/render/Painter.h"
#include "engine/render/SheetPainter.h"

namespace engine::render {
namespace {

// These names belong to renderers that run on the processor, where several samples a pixel cost
// too much. Asking for the name needs a current OpenGL context.
int SamplesOfThisMachine() {
  const std::string_view card = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
  for (const std::string_view none : {"llvmpipe", "softpipe", "SWR"})
    if (card.find(none) != card.npos) return 0;
  return 4;
}

// Even light, until a scene sets its sky.
std::shared_ptr<const Material> PlainSky() {
  Material material;
  material.Sky = Sky{.Top = {0.5f, 0.6f, 0.7f},
                     .Horizon = {0.8f, 0.8f, 0.8f},
                     .Clouds = {1, 1, 1, 0},
                     .Shade = {0.7f, 0.7f, 0.7f}};
  return std::make_shared<const Material>(material);
}

}  // namespace

struct Renderer::Canvas {
  Canvas(int width, int height, std::optional<int> samples)
      : Samples(samples ? *samples : SamplesOfThisMachine()), Screen(width, height, Samples) {}

  // Must stay declared before Screen, which is built with it: members are initialised in the order
  // of their declaration.
  int Samples;
  Painter Scene;
  SheetPainter Sheets;
  Target Screen;
  // A map leaves its entries in place as others come and go, so references to a Target stay valid
  // until its own entry is erased.
  std::map<ImageId, Target> Others;
};

Renderer::Renderer(Window& window, const Clock& clock, render::Looks& looks, std::optional<int> samples)
    : _window(window), _clock(clock), _looks(looks), _sky(PlainSky()) {
  if (window.Shows() != Showing::Nothing)
    _canvas = std::make_unique<Canvas>(window.Width(), window.Height(), samples);
}

// Defined here because the unique_ptr can destroy a Canvas only where its type is complete.
Renderer::~Renderer() = default;

// Refusing such materials keeps _sky filled at all times, so DrawScene reads it without a check.
void Renderer::SetSky(std::shared_ptr<const Material> material) {
  if (!material || !material->Sky) throw ArgumentError("This material has no sky");
  _sky = std::move(material);
}

// Inserts before the first camera of a higher order, so equals keep the order in which they were
// added: with 0 and 10 present, a 5 goes between them and another 10 goes last. The order is read
// only here, so a later change needs a new Add.
void Renderer::Add(const CameraView& camera) {
  const auto later = [&](const CameraView* other) {
    return other->Settings().Order > camera.Settings().Order;
  };
  _cameras.insert(std::find_if(_cameras.begin(), _cameras.end(), later), &camera);
}

void Renderer::Remove(const CameraView& camera) {
  std::erase(_cameras, &camera);
}

ImageId Renderer::Add(const Image& image) {
  // Ids start at 1, since 0 stands for the screen when DrawScene asks a camera for its image.
  Update(++_lastImage, image);
  return _lastImage;
}

void Renderer::Update(ImageId id, const Image& image) {
  // Four bytes a pixel, so 2 by 3 pixels need 24. The cast comes first so that the product is not
  // computed in int. The check also runs without a canvas.
  if (image.Pixels.size() != std::size_t(image.Width) * image.Height * 4)
    throw ArgumentError("The image's pixels do not fill its size");
  if (_canvas) _canvas->Sheets.Store(id, image);
}

void Renderer::UpdateRows(ImageId id, const Image& image, int begin, int end) {
  if (_canvas) _canvas->Sheets.StoreRows(id, image, begin, end);
}

void Renderer::Remove(ImageId id) {
  if (!_canvas) return;
  // The sheets let go of the image before a target they may have borrowed is destroyed.
  _canvas->Sheets.Forget(id);
  _canvas->Others.erase(id);
}

ImageId Renderer::AddTarget(int width, int height) {
  const ImageId id = ++_lastImage;
  if (_canvas) {
    const auto& [entry, isNew] = _canvas->Others.emplace(id, Target(width, height, _canvas->Samples));
    _canvas->Sheets.Borrow(id, entry->second);
  }
  return id;
}

void Renderer::DrawScene() {
  if (!_canvas) return;
  // The window may have changed its size since the last frame, and the screen target has to follow
  // it.
  if (Target& screen = _canvas->Screen; screen.Width() != Width() || screen.Height() != Height())
    screen = Target(Width(), Height(), _canvas->Samples);
  _scenery.Clear();
  for (const IVisible* visible : _visibles) visible->Show(_scenery);
  std::vector<const Target*> drawn;
  for (const CameraView* camera : _cameras) {
    if (camera->Mask() == 0) continue;
    const ImageId image = camera->ImageOf();
    // Throws when the camera's target has already been removed.
    const Target& target = image ? _canvas->Others.at(image) : _canvas->Screen;
    Eye eye = camera->Sight();
    eye.Far = std::min(eye.Far, _sky->Sky->FogCloses);  // beyond it there is only the sky
    const auto& background = camera->Settings().Background;
    // A background with alpha 0 keeps the picture beneath it only from the second camera on the
    // same target; the first would otherwise keep the last frame.
    const bool isFirst = std::find(drawn.begin(), drawn.end(), &target) == drawn.end();
    // Shadows reach a third of the sight, at most 30 metres: a far limit of 60 gives 20.
    _canvas->Scene.Draw(target,
                        {.Eye = eye,
                         .Sky = *_sky->Sky,
                         .Layers = camera->Mask(),
                         .Background = background,
                         .IsOverlay = !isFirst && background && background->A == 0,
                         .ShadowRadius = std::min(30.0f, eye.Far / 3),
                         .Press = _press,
                         .Time = _clock.RealTime()},
                        _scenery);
    drawn.push_back(&target);
  }
  // When no camera drew to the screen, it is filled so that sheets do not land on the last frame.
  if (std::find(drawn.begin(), drawn.end(), &_canvas->Screen) == drawn.end())
    _canvas->Screen.Fill(_sky->Sky->Horizon);
}

void Renderer::DrawSheet(const Sheet& sheet) {
  if (_canvas) _canvas->Sheets.Draw(_canvas->Screen, sheet);
}

void Renderer::Present() {
  if (!_canvas) return;
  _canvas->Screen.CopyToWindow();
  _window.Swap();
}

Image Renderer::DrawIcon(const Model& model, int size) {
  if (!_canvas) return {};
  constexpr int Outline = 6;
  // Static because the View holds its sky by reference. The fog begins so far away that it does
  // not touch the model.
  static const render::Sky light{.Sun = {1, 0.95f, 0.86f},
                                 .SunHeight = 40,
                                 .SunSide = 160,
                                 .Shade = {0.76f, 0.78f, 0.8f},
                                 .FogBegins = 1e6f,
                                 .FogCloses = 2e6f};
  Scenery scenery;
  scenery.Add(model, model.PartsAtRest(), {});
  const Eye eye = EyeForIcon(scenery, model.Icon, size, Outline + 1);
  // A target of its own leaves the screen's picture untouched, so icons can be drawn at any point
  // of a frame.
  const Target target(size, size, _canvas->Samples);
  _canvas->Scene.Draw(target, {.Eye = eye, .Sky = light, .Background = Color{0, 0, 0, 0}, .ShadowRadius = 0},
                      scenery);
  return WithOutline(target.Read(), _looks.Palette().Get("Night"), Outline);
}

Image Renderer::TakePicture() const {
  return _canvas ? _canvas->Screen.Read() : Image{};
}

}  // namespace engine::render
