/*
 * Builds models from small blueprints and measures the triangles that come out. Build gives
 * BuildModel a palette of two colours and a way to look up other blueprints; IsClosed, VolumeOf
 * and the bounds then judge the result without knowing how it was made. The GameModels tests
 * instead load each model that Looks can name and check the direction that a face carries and the
 * size of simpler shadows.
 */
#include "engine/render/Model.h"

#include <gtest/gtest.h>

#include <cmath>
#include <map>

#include "engine/base/Errors.h"
#include "engine/render/Looks.h"
#include "engine/render/Solid.h"

namespace engine::render {
namespace {

const Palette Colors({{"Wood", {0.6f, 0.4f, 0.2f}}, {"Iron", {0.4f, 0.4f, 0.5f}}});

// The map is passed by value and lives until BuildModel has returned, which the references handed
// out by the lookup need. An unknown name makes at() throw std::out_of_range, not ArgumentError.
Model Build(std::vector<Part> parts, std::map<std::string, Blueprint> others = {}) {
  return BuildModel("Thing", {.Parts = std::move(parts)}, Colors,
                    [&](const std::string& name) -> const Blueprint& { return others.at(name); });
}

Part Colored(Part part) {
  part.Color = "Wood";
  return part;
}

// Counts, for each edge between two places, how often it is walked one way and the other. The skin of a body
// without holes, whose faces all look outwards, comes out even.
bool IsClosed(const Model& model) {
  std::map<std::array<int, 6>, int> edges;
  // Faces with their own colour or direction have their own vertices at a shared place, so places
  // are compared instead of indices, rounded to 1/2000 to absorb float error.
  const auto round = [](float value) { return static_cast<int>(std::lround(value * 2000)); };
  for (const Mesh& mesh : model.Meshes)
    for (std::size_t i = 0; i < mesh.Indices.size(); i += 3)
      for (int k = 0; k < 3; ++k) {
        const Vector3 a = mesh.Vertices[mesh.Indices[i + k]].Position;
        const Vector3 b = mesh.Vertices[mesh.Indices[i + (k + 1) % 3]].Position;
        const std::array<int, 3> from{round(a.X), round(a.Y), round(a.Z)},
            to{round(b.X), round(b.Y), round(b.Z)};
        if (from == to) continue;
        // Both ways are filed under the same key, the smaller end first: a face walking from A to
        // B adds 1 and its neighbour walking from B to A takes 1 away. A missing face leaves 1 or
        // -1, and one turned inside out leaves 2 or -2.
        const bool turned = to < from;
        const auto& [first, second] = turned ? std::pair(to, from) : std::pair(from, to);
        edges[{first[0], first[1], first[2], second[0], second[1], second[2]}] += turned ? -1 : 1;
      }
  for (const auto& [edge, balance] : edges)
    if (balance != 0) return false;
  return true;
}

// Positive when the faces look outwards.
float VolumeOf(const Model& model) {
  float volume = 0;
  for (const Mesh& mesh : model.Meshes)
    for (std::size_t i = 0; i < mesh.Indices.size(); i += 3) {
      const auto at = [&](int k) { return mesh.Vertices[mesh.Indices[i + k]].Position; };
      // Each triangle makes a tetrahedron with the origin, signed by the side it shows. What lies
      // outside the body cancels out, so the body may stand anywhere as long as its skin is
      // closed.
      volume += Dot(at(0), Cross(at(1), at(2))) / 6;
    }
  return volume;
}

TEST(Shapes, AreWholeStandOnTheirPlaceAndHaveTheirSize) {
  struct Case {
    const char* What;
    Part Of;
    Vector3 Size;
    float Volume;
  };
  // Round bodies are as large as their polygon, not a circle: 32 sides of radius 1 have the area
  // 16 * sin(11.25 degrees) = 3.12, so the cylinder of height 2 has 6.24. The ring is square in
  // section: (2.25 * 2.25 - 1.75 * 1.75) * 3.12 * 0.5 = 3.12. With 4 sides the area is 2 * r * r,
  // so the lathe has (2 + 8 + 4) / 3 = 4.67 below and 8 / 3 = 2.67 above, 7.33 in all.
  const Case cases[] = {
      {"box", {.Shape = Shape::Box, .Size = {1, 2, 3}}, {1, 2, 3}, 6},
      {"plate", {.Shape = Shape::Plate, .Size = {1, 2}}, {1, 0.04f, 2}, 0.08f},
      {"cylinder", {.Shape = Shape::Cyl, .Size = {1, 2}, .Sides = 32}, {2, 2, 2}, 6.24f},
      {"cone", {.Shape = Shape::Cone, .Size = {1, 3}, .Sides = 32}, {2, 3, 2}, 3.12f},
      {"tube", {.Shape = Shape::Tube, .Size = {0.5f, 4}, .Sides = 32}, {1, 1, 4}, 3.12f},
      {"ring", {.Shape = Shape::Ring, .Size = {2, 0.5f}, .Sides = 32}, {4.5f, 0.5f, 4.5f}, 3.12f},
      {"lathe",
       {.Shape = Shape::Lathe, .Profile = {{1, 0}, {2, 1}, {0, 2}}, .Sides = 4},
       {2.83f, 2, 2.83f},
       7.33f},
      {"wedge", {.Shape = Shape::Box, .Size = {1, 1, 1}, .Taper = {1, 0}}, {1, 1, 1}, 0.5f},
      {"half a box",
       {.Shape = Shape::Box, .Size = {1, 1, 1}, .Cuts = {{.Side = {0, -1, 0}}}},
       {1, 0.5f, 1},
       0.5f},
      {"corner cut", {.Shape = Shape::Box, .Size = {1, 1, 1}, .Cuts = {{{1, 1, 1}, 0.5f}}}, {1, 1, 1}, 0.5f},
      {"pressed", {.Shape = Shape::Box, .Size = {1, 1, 1}, .Scale = {1, 0.5f, 1}}, {1, 0.5f, 1}, 0.5f},
  };
  for (const Case& test : cases) {
    SCOPED_TRACE(test.What);
    const Model model = Build({Colored(test.Of)});
    EXPECT_TRUE(IsClosed(model));
    EXPECT_NEAR(VolumeOf(model), test.Volume, test.Volume * 0.01f);
    EXPECT_NEAR(model.Bounds.Min().Y, 0, 0.0001f);
    EXPECT_NEAR(Distance(model.Bounds.Size, test.Size), 0, 0.05f);
  }
}

TEST(Shapes, BallsAreALittleOffAndBentOnesStayWhole) {
  const Model ball = Build({Colored({.Shape = Shape::Ball, .Size = {1}})});
  EXPECT_TRUE(IsClosed(ball));
  EXPECT_EQ(ball.Triangles, 20);
  EXPECT_NEAR(ball.Bounds.Min().Y, 0, 0.1f);
  for (const Vertex& vertex : ball.Meshes[0].Vertices) {
    // The lowest corners of a ball of 20 triangles are not straight below its middle, so the
    // middle is 0.85 up and not 1. Each corner may be up to 7 percent nearer or further.
    const float radius = Distance(vertex.Position, {0, 0.85f, 0});
    EXPECT_GE(radius, 0.93f);
    EXPECT_LE(radius, 1.07f);
  }
  // A quarter turn to the right ends beside the foot, as high as the bend's radius.
  const Model horn = Build({Colored({.Shape = Shape::Cone, .Size = {0.2f, 3.1416f}, .Bend = {90, 90}})});
  EXPECT_GT(VolumeOf(horn), 0);
  // Bent over a quarter turn, a length of 3.1416 has the radius 3.1416 / 1.5708 = 2.
  EXPECT_NEAR(horn.Bounds.Max().X, 2, 0.01f);
  EXPECT_NEAR(horn.Bounds.Max().Y, 2, 0.15f);
}

TEST(Shapes, HaveFewerSidesFromAfarInTheSamePlaces) {
  const Model model = Build({Colored({.Shape = Shape::Ball,
                                      .Size = {1},
                                      .Copies = Copies{.Count = 5, .Scatter = {5, 50}, .Askew = 20}}),
                             Colored({.Shape = Shape::Box, .Size = {1, 1, 1}})});
  const Mesh &near = model.Meshes[0], &far = model.FarMeshes[0];
  // Five balls of 20 triangles and a box of 12 make 112, with three indices each. From afar a ball
  // has 8.
  EXPECT_EQ(near.Indices.size(), (5 * 20 + 12) * 3u);
  EXPECT_EQ(far.Indices.size(), (5 * 8 + 12) * 3u);
  // The scattering has to come out alike in both meshes, or the copies would jump when one takes
  // the place of the other.
  EXPECT_LT(Distance(near.Center, far.Center), 0.3f);
  EXPECT_NEAR(near.Radius, far.Radius, 0.3f);
}

TEST(Parts, ReachFromPlaceToPlaceAndTurnWithTheirGroup) {
  const Model rope =
      Build({{.At = {0, 1, 0},
              .Turn = {0, 90, 0},
              .Color = "Wood",
              .Parts = {{.Shape = Shape::Cyl, .Size = {0.01f}, .At = {0, 0, 1}, .To = Vector3{0, 2, 4}}}}});
  // The group's turn takes +z to +x: the start {0, 0, 1} becomes {1, 0, 0} and the end {0, 2, 4}
  // becomes {4, 2, 0}. Both are then raised by 1.
  EXPECT_NEAR(Distance(rope.Bounds.Min(), {1, 1, 0}), 0, 0.03f);
  EXPECT_NEAR(Distance(rope.Bounds.Max(), {4, 3, 0}), 0, 0.03f);
}

TEST(Parts, CopiesFollowEachOtherAndMayBeMirrored) {
  const Part box = Colored({.Shape = Shape::Box, .Size = {1, 1, 1}});
  Part row = box;
  row.Copies = Copies{.Count = 4, .Step = {2, 0, 0}};
  EXPECT_NEAR(Build({row}).Bounds.Max().X, 6.5f, 0.001f);

  Part pair = box;
  pair.At = {2, 0, 0};
  pair.Copies = Copies{.Count = 2, .Scale = {-1, 1, 1}};
  const Model mirrored = Build({pair});
  EXPECT_NEAR(mirrored.Bounds.Min().X, -2.5f, 0.001f);
  // Mirroring turns triangles inside out. Unless the copy's corners are put in the other order,
  // its volume counts as -1 and the sum is 0.
  EXPECT_NEAR(VolumeOf(mirrored), 2, 0.001f);
}

TEST(Parts, WithANameKeepTheirPlaceAndMoveTheirChildren) {
  const Part box = Colored({.Shape = Shape::Box, .Size = {1, 1, 1}, .At = {0, 1, 0}});
  const Model model = Build({{.Name = "Arm",
                              .At = {1, 2, 3},
                              .Scale = {-2, 2, 2},
                              .Parts = {{.Name = "Hand", .At = {1, 0, 0}, .Parts = {box}}}}});
  ASSERT_EQ(model.Pieces.size(), 3u);
  EXPECT_EQ(model.Pieces[1].Name, "Arm");
  EXPECT_EQ(model.Pieces[2].Above, 1);
  EXPECT_NEAR(Distance(model.Pieces[1].Position, {1, 2, 3}), 0, 0.001f);
  // The stretching is in the shape, and the mirroring too: a part's pose is only place and turn.
  EXPECT_NEAR(model.Pieces[2].Position.Length(), 2, 0.001f);
  EXPECT_NEAR(VolumeOf(model), 8, 0.01f);
  // The box's middle is at {1, 1.5, 0} within the arm. Times {-2, 2, 2} that is {-2, 3, 0}, and
  // with the arm's own place {-1, 5, 3}.
  EXPECT_NEAR(Distance(model.Bounds.Center, {-1, 5, 3}), 0, 0.001f);
}

TEST(Models, UseOtherOnesInOtherColors) {
  const std::map<std::string, Blueprint> others = {
      {"Bar", {.Parts = {Colored({.Shape = Shape::Box, .Size = {1, 1, 1}})}}},
      {"Loop", {.Parts = {{.Model = "Loop"}}}},
  };
  const Model model = Build({{.Model = "Bar", .Instead = {{"Wood", "Iron"}}}}, others);
  const Mesh& mesh = model.Meshes[0];
  // Each face takes its colour from its last corner, so only every third index counts. Iron's blue
  // of 0.5 is 128 as a byte, while Wood's 0.2 would be 51.
  for (std::size_t i = 2; i < mesh.Indices.size(); i += 3)
    EXPECT_EQ(mesh.Vertices[mesh.Indices[i]].Rgb[2], 128);
  EXPECT_THROW(Build({{.Model = "Loop"}}, others), ArgumentError);
}

TEST(Models, TellWhichPartIsWrong) {
  const Part good = Colored({.Shape = Shape::Box, .Size = {1, 1, 1}});
  const std::pair<Part, std::string> cases[] = {
      {Colored({.Shape = Shape::Box, .Size = {1, 1}}), "Box needs a Size of 3 numbers above 0"},
      {Colored({.Shape = Shape::Cyl, .Size = {1, -1}}), "Cyl needs a Size of 2 numbers above 0"},
      {{.Shape = Shape::Ball, .Size = {1}}, "The part has no Color"},
      {{.Shape = Shape::Ball, .Size = {1}, .Color = "Pink"}, "The palette has no colour \"Pink\""},
      {Colored({.Shape = Shape::Cyl, .Size = {1, 1}, .Sides = 2}), "Sides must be from 3 to 64"},
      {Colored({.Shape = Shape::Ball, .Size = {1}, .To = Vector3{0, 1, 0}}), "To is for Box, Cyl and Cone"},
  };
  for (const auto& [bad, fault] : cases) try {
      // The bad part is the third within the second, and the path in the message counts from 0.
      Build({good, {.Parts = {good, good, bad}}});
      ADD_FAILURE() << fault;
    } catch (const ArgumentError& error) {
      EXPECT_EQ(error.what(), "Parts[1].Parts[2]: " + fault);
    }
}

TEST(Models, SameBlueprintSameShape) {
  const std::vector<Part> parts = {Colored(
      {.Shape = Shape::Ball, .Size = {1}, .Copies = Copies{.Count = 5, .Scatter = {2, 9}, .Askew = 20}})};
  const Model first = Build(parts), second = Build(parts);
  ASSERT_EQ(first.Meshes[0].Vertices.size(), second.Meshes[0].Vertices.size());
  for (std::size_t i = 0; i < first.Meshes[0].Vertices.size(); ++i)
    EXPECT_EQ(first.Meshes[0].Vertices[i].Position, second.Meshes[0].Vertices[i].Position);
}

// What is flat must look flat: the corner that OpenGL asks for the colour and direction of a face, its last
// one, has to carry those of this very face.
TEST(GameModels, EachFaceHasItsOwnDirection) {
  Looks looks;
  for (const std::string& name : looks.ModelNames()) {
    SCOPED_TRACE(name);
    const Model& model = looks.GetModel(name);
    ASSERT_EQ(model.Meshes.size(), model.FarMeshes.size());
    std::vector<Mesh> meshes = model.Meshes;
    meshes.insert(meshes.end(), model.FarMeshes.begin(), model.FarMeshes.end());
    std::size_t vertices = 0, indices = 0;
    for (const Mesh& mesh : meshes) {
      vertices += mesh.Vertices.size();
      indices += mesh.Indices.size();
      for (std::size_t i = 0; i < mesh.Indices.size(); i += 3) {
        const auto& vertex = [&](int k) -> const Vertex& { return mesh.Vertices[mesh.Indices[i + k]]; };
        const Vector3 normal =
            Cross(vertex(1).Position - vertex(0).Position, vertex(2).Position - vertex(0).Position)
                .Normalized();
        const std::int8_t* carried = vertex(2).Normal;
        // The direction is stored in signed bytes, with 127 for 1. The limit of 0.99 allows about
        // 8 degrees for the rounding.
        ASSERT_GT(Dot(normal, Vector3{carried[0] / 127.0f, carried[1] / 127.0f, carried[2] / 127.0f}), 0.99f);
      }
    }
    EXPECT_LT(vertices, indices * 2 / 3) << "most faces share a corner with another one";
  }
}

TEST(GameModels, SimplerShadowsAreAsLargeAsTheThing) {
  Looks looks;
  int simpler = 0;
  for (const std::string& name : looks.ModelNames())
    for (const Model& model = looks.GetModel(name); const Mesh& shadow : model.Shadow) {
      SCOPED_TRACE(name);
      const Mesh& shape = model.Meshes.at(0);
      EXPECT_LT(Distance(shadow.Center, shape.Center), 0.05f);
      EXPECT_NEAR(shadow.Radius, shape.Radius, 0.05f);
      EXPECT_LT(shadow.Indices.size(), shape.Indices.size());
      ++simpler;
    }
  // Without a single simpler shadow the loops above would check nothing and still pass.
  EXPECT_GT(simpler, 0);
}

}  // namespace
}  // namespace engine::render
