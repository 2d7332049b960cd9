/*
 * Builds a Model by walking a blueprint's tree of parts. Place, colours and current piece travel
 * down in an Around that is copied for each part, so what one part sets doesn't reach its
 * siblings. A named part starts a piece of its own. Triangles are kept in the axes of their piece,
 * but bounds and heights in those of the model. The meshes are made after the whole walk, because
 * rubbing needs the full height.
 */
#include "engine/render/Model.h"

#include <algorithm>
#include <limits>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "engine/render/Affine.h"
#include "engine/render/MeshMaker.h"
#include "engine/render/Solid.h"

namespace engine::render {
namespace {

class Builder {
 public:
  Builder(std::string name, const Palette& palette,
          const std::function<const Blueprint&(const std::string&)>& findBlueprint, bool isFar)
      : _palette(palette), _findBlueprint(findBlueprint), _isFar(isFar) {
    _model.Name = std::move(name);
    AddPiece({}, {}, {});
  }

  Model Build(const Blueprint& blueprint) {
    AddAll(blueprint.Parts, {.InPiece = Affine::At(blueprint.At, {})});
    // _least starts above _most, and the first corner puts that right. Here they are still the
    // wrong way round only if there was none.
    if (_least.Y > _most.Y) throw ArgumentError("The model has no shape");
    _model.Bounds = Bounds::FromMinMax(_least, _most);
    _model.Icon = blueprint.Icon;
    for (std::size_t i = 0; i < _pieces.size(); ++i) {
      if (_pieces[i].Triangles.empty()) continue;
      MeshMaker maker;
      for (const Triangle& triangle : _pieces[i].Triangles) maker.Add(triangle);
      _model.Pieces[i].Mesh = static_cast<int>(_model.Meshes.size());
      // Each piece gets the foot and height of the whole model, so that the rubbing runs on from
      // one to the next. A height of 0 turns it off.
      _model.Meshes.push_back(std::move(maker).Finish(_least.Y, blueprint.Rubbed ? _model.Bounds.Size.Y : 0));
      _model.Meshes.back().Shadows = blueprint.Shadows;
      _model.Triangles += static_cast<int>(_model.Meshes.back().Indices.size()) / 3;
    }
    return std::move(_model);
  }

 private:
  // What a part takes over from those around it.
  struct Around {
    int Piece = 0;
    Affine InPiece;
    std::string Color;
    std::vector<std::string> Faces;
    std::string Ends;
    const std::map<std::string, std::string>* Instead = nullptr;
    const Around* Outer = nullptr;  // of the blueprint that names this one
    int Depth = 0;
  };
  struct Piece {
    Affine InModel;
    std::vector<Triangle> Triangles;
  };

  // Keeps _model.Pieces and _pieces in step, so that one index serves both. A piece is added after
  // the one that it hangs on, and so has the higher index.
  int AddPiece(Model::Piece piece, const Affine& inModel, const std::string& name) {
    for (const Model::Piece& other : _model.Pieces)
      if (other.Name == name) throw ArgumentError("There are two parts with the name \"" + name + "\"");
    piece.Name = name;
    _model.Pieces.push_back(std::move(piece));
    _pieces.push_back({inModel, {}});
    return static_cast<int>(_pieces.size()) - 1;
  }

  void AddAll(const std::vector<Part>& parts, const Around& around) {
    for (std::size_t i = 0; i < parts.size(); ++i) try {
        Add(parts[i], around);
      } catch (const ArgumentError& error) {
        // The path grows from the inside out: "Parts[2]: Count must be..." becomes
        // "Parts[0].Parts[2]: Count must be..." one level up.
        const std::string text = error.what();
        throw ArgumentError("Parts[" + std::to_string(i) + "]" + (text.starts_with("Parts[") ? "." : ": ") +
                            text);
      }
  }

  void Add(const Part& part, const Around& around) {
    const Copies one, &copies = part.Copies ? *part.Copies : one;
    if (copies.Count < 1 || copies.Count > 1000) throw ArgumentError("Count must be from 1 to 1000");
    const Affine step = Affine::At(copies.Step, Quaternion::Euler(copies.Turn), copies.Scale);
    Affine place = Place(part);
    for (int i = 0; i < copies.Count; ++i) {
      Around inside = around;
      // The scattering is drawn anew for each copy and is not kept in place, so it doesn't add up.
      inside.InPiece =
          around.InPiece * (copies.Scatter == Vector2{} ? place : Scattered(copies.Scatter) * place);
      // Multiplied from the right, so the copy turns about its own upright axis and stays where it
      // is.
      if (copies.Askew != 0)
        inside.InPiece = inside.InPiece * Turned(_random.Range(-copies.Askew, copies.Askew));
      Paint(inside, part);
      if (!copies.Colors.empty()) inside.Color = copies.Colors[i % copies.Colors.size()];
      // This comes before the shapes and inner parts are added, so that they land in the new
      // piece. Three copies of "Leg" become "Leg 1" to "Leg 3", because AddPiece refuses a name
      // that is taken.
      if (!part.Name.empty())
        Detach(inside, copies.Count == 1 ? part.Name : part.Name + " " + std::to_string(i + 1));
      AddShape(part, inside);
      AddAll(part.Parts, inside);
      if (!part.Model.empty()) AddOther(part, inside);
      // Multiplied from the left, so the step is taken in the axes around the part: four copies
      // that step by 90 degrees about y form a ring round the origin of those axes, not round the
      // part.
      place = step * place;
    }
  }

  // A new Color clears the Faces and Ends that came from outside, which would still win over it in
  // ColorOf. The part's own are set after that.
  static void Paint(Around& around, const Part& part) {
    if (!part.Color.empty()) {
      around.Color = part.Color;
      around.Faces.clear();
      around.Ends.clear();
    }
    if (!part.Faces.empty()) around.Faces = part.Faces;
    if (!part.Ends.empty()) around.Ends = part.Ends;
  }

  static Affine Place(const Part& part) {
    Quaternion rotation = Quaternion::Euler(part.Turn);
    // Turn is applied first, then the tilt that brings the upright axis onto the line from At to
    // To.
    if (part.To) rotation = Quaternion::FromTo(Vector3::Up(), *part.To - part.At) * rotation;
    return Affine::At(part.At, rotation, part.Scale);
  }
  static Affine Turned(float degrees) { return Affine::At({}, Quaternion::Euler(0, degrees, 0)); }
  Affine Scattered(Vector2 between) {
    const Quaternion way = Quaternion::Euler(0, _random.Range(0.0f, 360.0f), 0);
    const Vector3 at = way * Vector3{0, 0, _random.Range(between.X, between.Y)};
    return Affine::At(at, Quaternion::Euler(0, _random.Range(0.0f, 360.0f), 0));
  }

  // Makes a piece that can be moved by itself. It takes over place and turn, and its shapes the stretching.
  void Detach(Around& around, const std::string& name) {
    const Affine& all = around.InPiece;
    const Quaternion rotation = Quaternion::LookRotation(all.Z, all.Y);
    const Affine inModel = _pieces[around.Piece].InModel * Affine::At(all.Origin, rotation);
    const int piece = AddPiece({{}, around.Piece, all.Origin, rotation, -1}, inModel, name);
    const Quaternion back = rotation.Inverse();
    // Takes the piece's rotation out again, so that it isn't applied twice: of a quarter turn and
    // a scale of 2, only the scale is left. The origin is zero because the piece now stands there.
    around.InPiece = {back * all.X, back * all.Y, back * all.Z, {}};
    around.Piece = piece;
  }

  void AddOther(const Part& part, const Around& around) {
    // Depth starts at 0, so nine levels of models pass and the tenth throws, which ends the
    // recursion of a circle.
    if (around.Depth > 8) throw ArgumentError("The models use each other in a circle");
    Around inside = around;
    inside.Instead = &part.Instead;
    inside.Outer = &around;
    ++inside.Depth;
    try {
      AddAll(_findBlueprint(part.Model).Parts, inside);
    } catch (const ArgumentError& error) {
      throw ArgumentError("in " + part.Model + ": " + error.what());
    }
  }

  void AddShape(const Part& part, const Around& around) {
    Piece& piece = _pieces[around.Piece];
    // A part whose sides have different colours keeps all of them even far away.
    const int sides = _isFar && around.Faces.empty() ? std::max(3, part.Sides / 2) : part.Sides;
    for (const Face& face : MakeSolid(part, sides, _random)) {
      Triangle triangle;
      const Color color = ColorOf(face, part, around);
      triangle.Rgb[0] = static_cast<std::uint8_t>(RoundToInt(color.R * 255));
      triangle.Rgb[1] = static_cast<std::uint8_t>(RoundToInt(color.G * 255));
      triangle.Rgb[2] = static_cast<std::uint8_t>(RoundToInt(color.B * 255));
      triangle.Glow = static_cast<std::uint8_t>(RoundToInt(Clamp01(part.Glow) * 255));
      // Cuts the face into a fan round its first corner: four corners give 0, 1, 2 and 0, 2, 3.
      for (std::size_t i = 2; i < face.Corners.size(); ++i) {
        const std::size_t corners[] = {0, i - 1, i};
        for (int k = 0; k < 3; ++k) {
          // Mirroring reverses the winding, so the corners are stored backwards to stay clockwise
          // from outside.
          const int to = around.InPiece.IsMirrored() ? 2 - k : k;
          triangle.Corners[to] = around.InPiece * face.Corners[corners[k]];
          const Vector3 inModel = piece.InModel * triangle.Corners[to];
          triangle.Heights[to] = inModel.Y;
          _least = {std::min(_least.X, inModel.X), std::min(_least.Y, inModel.Y),
                    std::min(_least.Z, inModel.Z)};
          _most = {std::max(_most.X, inModel.X), std::max(_most.Y, inModel.Y), std::max(_most.Z, inModel.Z)};
        }
        piece.Triangles.push_back(triangle);
      }
    }
  }

  // The later choice wins: the part's colour, then Faces, then Ends, then the colour of a cut.
  // Faces repeat, so two names alternate round four sides.
  Color ColorOf(const Face& face, const Part& part, const Around& around) const {
    std::string name = around.Color;
    if (face.Side >= 0 && !around.Faces.empty()) name = around.Faces[face.Side % around.Faces.size()];
    if (face.Side == Face::End && !around.Ends.empty()) name = around.Ends;
    if (face.Side <= Face::FirstCut)
      if (const Cut& cut = part.Cuts[Face::FirstCut - face.Side]; !cut.Color.empty()) name = cut.Color;
    // Goes from the innermost model outwards, and each step sees the name that the last one gave:
    // if the inner Instead turns Red into Blue and the outer one Blue into Green, the face is
    // Green.
    for (const Around* at = &around; at; at = at->Outer)
      if (at->Instead)
        if (const auto other = at->Instead->find(name); other != at->Instead->end()) name = other->second;
    if (name.empty()) throw ArgumentError("The part has no Color");
    return _palette.Get(name);
  }

  const Palette& _palette;
  const std::function<const Blueprint&(const std::string&)>& _findBlueprint;
  const bool _isFar;
  Random _random;  // seeded alike, so that a model always comes out the same
  Model _model;
  std::vector<Piece> _pieces;
  Vector3 _least = Vector3::One() * std::numeric_limits<float>::max();
  Vector3 _most = Vector3::One() * std::numeric_limits<float>::lowest();
};

}  // namespace

std::vector<Affine> Model::PartsAtRest() const {
  std::vector<Affine> parts;
  for (const Piece& piece : Pieces) parts.push_back(Affine::At(piece.Position, piece.Rotation));
  return parts;
}

Model BuildModel(std::string name, const Blueprint& blueprint, const Palette& palette,
                 const std::function<const Blueprint&(const std::string&)>& findBlueprint) {
  // Each build needs a new Builder: Build moves the model out, and _random has to start afresh.
  Model model = Builder(name, palette, findBlueprint, false).Build(blueprint);
  model.FarMeshes = Builder(name, palette, findBlueprint, true).Build(blueprint).Meshes;
  if (!blueprint.Shadow.empty())
    model.Shadow = Builder(name, palette, findBlueprint, true)
                       .Build({.At = blueprint.At, .Parts = blueprint.Shadow})
                       .Meshes;
  return model;
}

}  // namespace engine::render
