/*
 * Paints all canvases into one sheet of triangles and finds what lies under a screen position.
 * Both walk one list sorted by Order: painting goes from the lowest up, so that higher canvases
 * cover lower ones, and the search goes from the top down. The list only points at the canvases,
 * so each must be removed before it is destroyed.
 */
#include "engine/canvas/Canvases.h"

#include <algorithm>

#include "engine/canvas/RayCaster.h"

namespace engine::canvas {
namespace {

paint::Place PlaceOf(const Canvas::Shown& shown) {
  paint::Place place = shown.Place;
  // Moves the origin to the opposite edge and turns the axis round, so the graphic keeps its area:
  // at a width of 100, pixel 0 lands where 100 was.
  if (shown.Graphic->MirrorsX) {
    place.Origin = place * Vector2{shown.Width, 0};
    place.Right = place.Right * -1;
  }
  if (shown.Graphic->MirrorsY) {
    place.Origin = place * Vector2{0, shown.Height};
    place.Down = place.Down * -1;
  }
  return place;
}

}  // namespace

Canvases::Canvases(render::IImages& images, const paint::FontFiles& fonts)
    : _atlas(images), _fonts(_atlas, fonts), _boxes(_atlas), _pictures(_atlas) {}

void Canvases::SetScreenSize(int width, int height) {
  _width = std::max(1, width);
  _height = std::max(1, height);
}

void Canvases::Add(Canvas& canvas) {
  // Among equal orders the newcomer lies on top. Order is read only here, so a later change does
  // not move the canvas.
  const auto above = std::find_if(_canvases.begin(), _canvases.end(),
                                  [&](const Canvas* other) { return other->Order > canvas.Order; });
  _canvases.insert(above, &canvas);
}

void Canvases::Remove(Canvas& canvas) {
  std::erase(_canvases, &canvas);
}

const render::Sheet& Canvases::Paint() {
  _atlas.BeginFrame(_height);
  int size;
  do {  // again when the atlas has grown: places in it are told as fractions of its size
    size = _atlas.Size();
    PaintAll();
  } while (size != _atlas.Size());
  _atlas.Upload();
  return _sheet;
}

void Canvases::PaintAll() {
  // Paint may call this several times in a frame; triangles with outdated atlas places must not
  // stay.
  _sheet.Clear();
  paint::Brush brush(_atlas, _sheet);
  for (Canvas* canvas : _canvases)
    for (const Canvas::Shown& shown : canvas->Arrange()) {
      // One brush serves all graphics, so each sets everything anew, even a null window, or the
      // last one's would carry over.
      brush.SetPlace(PlaceOf(shown));
      brush.SetAlpha(shown.Alpha);
      brush.SetWindow(shown.IsWindowed ? &shown.Window : nullptr);
      shown.Graphic->Paint({brush, _fonts, _boxes, _pictures, canvas->Scale(), shown.Width, shown.Height});
    }
}

Hit Canvases::Find(Vector2 screenPosition) {
  std::vector<Hit> hits;
  // Canvases without a ray caster are passed over. With no hit, the position still comes back with
  // a null object.
  for (auto canvas = _canvases.rbegin(); canvas != _canvases.rend(); ++canvas)
    if (const auto* caster = (*canvas)->Owner().Get<RayCaster>()) caster->Cast(screenPosition, hits);
  return hits.empty() ? Hit{nullptr, screenPosition} : hits.front();
}

}  // namespace engine::canvas
