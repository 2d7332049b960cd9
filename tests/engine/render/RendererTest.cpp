/*
 * Draws small scenes and reads single pixels to see what the renderer made of them. The tests
 * build on Studio: they add cameras and models, call Draw and ask ColorAt for the colour at a
 * place in metres from the middle of the picture, where a metre is 10 pixels and green stands
 * where nothing was drawn. Shadows and dunes are measured with BrightnessAt, at places that the
 * camera turns into pixels. Before sheets are drawn comes DrawScene, because they lie on top of
 * the scene and may show an image that it has just filled.
 */
#include "engine/render/Renderer.h"

#include <cmath>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "engine/render/Studio.h"

namespace engine::render {
namespace {

using RendererTest = Studio;

int BrightnessAt(const Image& picture, Vector3 pixel) {
  // Screen places count up from the bottom and picture rows down from the top: with 60 rows, Y 0
  // is in row 59. The place has to lie within the picture. The sum returned runs from 0 to 765.
  const int row = picture.Height - 1 - static_cast<int>(pixel.Y);
  const std::uint8_t* rgba = &picture.Pixels[(row * picture.Width + static_cast<int>(pixel.X)) * 4];
  return rgba[0] + rgba[1] + rgba[2];
}

TEST_F(RendererTest, ShowsRightOnTheRightAndAboveOnTop) {
  AddCamera();
  AddModel("Red", {1.5f, 0, 0});
  AddModel("Blue", {0, 1.5f, 0});
  const Image picture = Draw();
  EXPECT_EQ(ColorAt(picture, 1.5f, 0), "Red");
  EXPECT_EQ(ColorAt(picture, -1.5f, 0), "Green");
  EXPECT_EQ(ColorAt(picture, 0, 1.5f), "Blue");
  EXPECT_EQ(ColorAt(picture, 0, -1.5f), "Green");
}

TEST_F(RendererTest, HidesWhatIsBehindSwitchedOffOrInTheFog) {
  AddCamera();
  AddModel("Red", {0, 0, 0});
  AddModel("Blue", {0, 0, 2});
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red");
  Things.Find("Red")->Get<ModelView>()->SetEnabled(false);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Blue");
  Things.Find("Blue")->SetActive(false);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Green");
  // The cube measures 1 metre, so this one begins at 98 - 20 = 78, where the fog hides all of it.
  // The next one begins at 105 - 90 = 15, before the fog, and must not be left out because its
  // middle is far away.
  AddModel("Red", {0, 0, 98}).Owner().SetLocalScale(Vector3::One() * 40);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Green");
  AddModel("Red", {0, 0, 105}).Owner().SetLocalScale(Vector3::One() * 180);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red") << "only its middle is in the fog";
}

TEST_F(RendererTest, ShowsDunesOnTheHorizonThatSinkAsOneClimbs) {
  CameraView& camera = AddCamera();
  const auto dune = [&](float height, float slope) {  // how much darker than the air, away from the sun
    camera.Owner().SetPose({0, height, 0}, Quaternion::Euler(0, 180, 0));
    const Image picture = Draw();
    // The plain air has a brightness of 255, so 0 means nothing but air. The point is 100 metres
    // off and 100 * slope above or below the eye.
    return 255 - BrightnessAt(picture, camera.WorldToScreen({0, height + 100 * slope, -100}));
  };
  EXPECT_GT(dune(0, 0.03f), 5);
  EXPECT_EQ(dune(0, -0.15f), 0);
  EXPECT_LE(dune(60, 0.03f), 0);
  EXPECT_GT(dune(60, -0.15f), 5);
}

TEST_F(RendererTest, MovesPartsByName) {
  AddCamera();
  ModelView& model = AddModel("Blue", {0, 0, 0});
  EXPECT_EQ(model.FindPart("Sphere"), -1);
  const int cube = model.FindPart("Cube");
  ASSERT_GE(cube, 0);
  model.MovePart(cube, {-2, 0, 0}, {}, Vector3::One());
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Green");
  EXPECT_EQ(ColorAt(Draw(), -2, 0), "Blue");
}

TEST_F(RendererTest, LendsAMaterialAndTakesItBack) {
  AddCamera();
  ModelView& model = AddModel("Red", {0, 0, 0});
  const auto before = model.GetMaterial();
  auto plain = std::make_shared<Material>();
  plain->MainTexture = Paint::Plain;
  model.SetMaterial(plain);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "White");
  // OwnMaterial gives this view a copy of its own, so the change must not reach plain, which other
  // views could share.
  model.OwnMaterial().MainTexture = before->MainTexture;
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red");
  EXPECT_EQ(plain->MainTexture, Paint::Plain);
  model.SetMaterial(plain);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "White");
  model.OwnMaterial().MainTexture = before->MainTexture;
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red");
}

TEST_F(RendererTest, FadesOneViewAndNoOther) {
  AddCamera();
  ModelView& fading = AddModel("Red", {-1, 0, 0});
  AddModel("Red", {1, 0, 0});
  ModelView& behind = AddModel("Blue", {-2, 0, 2});
  fading.OwnMaterial().Alpha = 0.25f;
  const Image picture = Draw();
  EXPECT_EQ(ColorAt(picture, -1.2f, 0), "Blue");
  EXPECT_EQ(ColorAt(picture, 1, 0), "Red");
  // Now both are see-through. If the nearer one were drawn first and kept its depth, the one
  // behind it would vanish.
  behind.OwnMaterial().Alpha = 0.9f;
  EXPECT_EQ(ColorAt(Draw(), -1.2f, 0), "Blue") << "a second glass is seen through the first";
}

TEST_F(RendererTest, DrawsARimOfTwoPixelsThatPulses) {
  AddCamera();
  ModelView& model = AddModel("Red", {0, 0, 0});
  model.SetMaterial(Files.GetMaterial("Rimmed"));
  // The front of the cube is 2.5 metres away, so it reaches 6 pixels out.
  EXPECT_EQ(ColorAt(Draw(), 0.5f, 0), "Red");
  // The rim covers the pixels from 6 to 8 beside the middle: 0.75 metres is 7.5 pixels, and 0.95
  // is already outside.
  EXPECT_EQ(ColorAt(Draw(), 0.75f, 0), "White");
  EXPECT_EQ(ColorAt(Draw(), 0.95f, 0), "Green");
  Time.Advance(0.25);
  Time.Advance(0.25);
  EXPECT_EQ(ColorAt(Draw(), 0.75f, 0), "Green");
}

TEST_F(RendererTest, ShowsALayerInAnImageOfItsOwn) {
  AddCamera({.Layers = std::vector<std::string>{"Default"}});
  const CameraView& mirror = AddCamera({.Layers = std::vector<std::string>{"Doll"},
                                        .Background = Color{0, 0, 0, 0},
                                        .ImageWidth = 30,
                                        .ImageHeight = 30});
  AddModel("Red", {0, 0, 0});
  // The doll stands before the red cube, so the main camera would show blue if it did not leave
  // out the doll's layer.
  scene::Object& doll = AddModel("Blue", {0, 0, -0.1f}).Owner();
  doll.SetLayer(1);
  EXPECT_EQ(mirror.Width(), 30);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red");

  Sheet sheet;  // the image in the upper left corner
  const float end = 30;
  // Places count from the top left but the image's second coordinate from its bottom, so the upper
  // corners get 1.
  sheet.Vertices = {{0, 0, 0, 1}, {end, 0, 1, 1}, {end, end, 1, 0}, {0, end, 0, 0}};
  sheet.Indices = {0, 1, 2, 0, 2, 3};
  sheet.Batches = {{.Image = mirror.ImageOf(), .IndexCount = 6}};
  Drawing.DrawSheet(sheet);
  const Image picture = Drawing.TakePicture();
  EXPECT_EQ(ColorAt(picture, -1.5f, 1.5f), "Blue");
  EXPECT_EQ(ColorAt(picture, -2.8f, 2.8f), "Green");  // nothing was drawn there

  doll.SetPosition({0, 9, 0});
  // DrawScene fills the image anew, so it comes before the sheet that shows it. The image has to
  // be wiped even though nothing is in view any more.
  Drawing.DrawScene();
  Drawing.DrawSheet(sheet);
  EXPECT_EQ(ColorAt(Drawing.TakePicture(), -1.5f, 1.5f), "Green") << "it has left the image";
}

TEST_F(RendererTest, PutsSheetsOnTopInTheirOrderAndClipsThem) {
  AddCamera();
  AddModel("Red", {0, 0, 0});
  Drawing.DrawScene();
  const auto square = [](float left, float top, float size, std::uint32_t rgba) {
    Sheet sheet;
    sheet.Vertices = {{left, top, 0, 0, rgba},
                      {left + size, top, 0, 0, rgba},
                      {left + size, top + size, 0, 0, rgba},
                      {left, top + size, 0, 0, rgba}};
    sheet.Indices = {0, 1, 2, 0, 2, 3};
    sheet.Batches = {{.IndexCount = 6}};
    return sheet;
  };
  Sheet blue = square(0, 0, 60, 0xFFFF0000);
  blue.Batches[0].Clip = {0, 0, 20, 10};  // from the top left
  Drawing.DrawSheet(blue);
  Drawing.DrawSheet(square(0, 0, 5, 0xFFFFFFFF));
  const Image picture = Drawing.TakePicture();
  EXPECT_EQ(ColorAt(picture, -2.8f, 2.8f), "White");
  // The clip is 20 by 10 pixels: -1.2 is 18 from the left and 2.2 is 8 from the top, both inside,
  // while -0.8 is at 22 and 1.8 at 12, both cut off.
  EXPECT_EQ(ColorAt(picture, -1.2f, 2.2f), "Blue");
  EXPECT_EQ(ColorAt(picture, -0.8f, 2.2f), "Green");
  EXPECT_EQ(ColorAt(picture, -1.2f, 1.8f), "Green");
  EXPECT_EQ(ColorAt(picture, 0, 0), "Red");
}

TEST_F(RendererTest, FollowsTheWindowsSize) {
  const CameraView& camera = AddCamera();
  AddModel("Red", {1.5f, 0, 0});
  Draw();
  Screen.SetSize(120, 60);
  EXPECT_EQ(camera.Width(), 120);
  const Image picture = Draw();
  ASSERT_EQ(picture.Width, 120);
  EXPECT_EQ(ColorAt(picture, 3 + 1.5f, 0), "Red");  // the middle is 3 metres further right
}

TEST_F(RendererTest, DrawsAnIconOnNothingWithAnOutline) {
  const Image icon = Drawing.DrawIcon(Files.GetModel("Red"), Size);
  const auto alphaAt = [&](int x, int y) { return icon.Pixels[(y * Size + x) * 4 + 3]; };
  EXPECT_EQ(alphaAt(Size / 2, 0), 0) << "all of it is in the picture";
  EXPECT_EQ(ColorAt(icon, 0, 0), "Red");
  // Walks along the middle row, first to where the picture becomes at least half solid and then
  // through the black. The steps between the two are the outline's width.
  int left = 0;
  while (left < Size && alphaAt(left, Size / 2) < 128) ++left;
  int inner = left;
  while (ColorAt(icon, (inner - Size / 2) / 10.0f, 0) == "Black") ++inner;
  EXPECT_NEAR(inner - left, 6, 1);
}

TEST_F(RendererTest, ShowsNoOldPictureWithoutACamera) {
  CameraView& camera = AddCamera();
  AddModel("Red", {0, 0, 0});
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Red");
  // The frame has to be wiped even when no camera draws into it, or the red cube would stay.
  camera.SetEnabled(false);
  EXPECT_EQ(ColorAt(Draw(), 0, 0), "Green");
}

TEST_F(RendererTest, RefusesASkyWithoutASky) {
  EXPECT_THROW(Drawing.SetSky(Files.GetMaterial("Rimmed")), ArgumentError);
}

TEST_F(RendererTest, ThrowsShadowsToTheSamePlaceWhereverItLooksFrom) {
  CameraView& camera = AddCamera();
  AddModel("Ground", {});
  AddModel("Red", {0, 2, 0});
  // The light falls at 25 degrees, so from a height of 2 the shadow's middle lands 2 / tan(25
  // degrees) = 4.29 away along -z.
  const Vector3 shadow{0, 0, -2 / std::tan(25 / DegreesInRadian)};
  const Vector3 eyes[] = {{0, 2, -3}, {3, 1.5f, 0}, {-2, 4, 2}, {0, 5, 0.1f}, {5, 4, -4}, {-4, 6, 3}};
  for (const Vector3 eye : eyes) {
    camera.Owner().SetPose(shadow + eye, Quaternion::LookRotation(-eye));
    const Image picture = Draw();
    const int dark = BrightnessAt(picture, camera.WorldToScreen(shadow));
    // The shadow reaches 0.5 to each side and 0.5 + 0.5 / tan(25 degrees) = 1.57 along z, so these
    // spots lie in the light.
    for (const Vector3 aside : {Vector3{1.4f, 0, 0}, {-1.4f, 0, 0}, {0, 0, -2.4f}})
      EXPECT_GT(BrightnessAt(picture, camera.WorldToScreen(shadow + aside)), dark + 150)
          << eye.X << " " << aside.X;
  }
}

TEST_F(RendererTest, ThrowsShadowsOnTheSandBelowAFlight) {
  CameraView& camera = AddCamera();
  AddModel("Ground", {});
  AddModel("Red", {}).Owner().SetLocalScale(Vector3::One() * 8);
  // The cube reaches 4 up and 4 back, so its shadow ends at -4 - 4 / tan(25 degrees) = -12.6: -7
  // is within it and -18 is past it.
  const Vector3 shadow{0, 0, -7}, beyond{0, 0, -18};
  for (int turn = 0; turn < 360; turn += 45) {
    const Vector3 eye = Quaternion::Euler(0, static_cast<float>(turn), 0) * Vector3{0, 16, -36};
    camera.Owner().SetPose(shadow + eye, Quaternion::LookRotation(-eye));
    const Image picture = Draw();
    EXPECT_GT(BrightnessAt(picture, camera.WorldToScreen(beyond)),
              BrightnessAt(picture, camera.WorldToScreen(shadow)) + 150)
        << turn;
  }
}

TEST_F(RendererTest, ThrowsTheShadowThatAModelHasInPlaceOfItsOwn) {
  CameraView& camera = AddCamera();
  AddModel("Ground", {});
  AddModel("Speck", {0, 2, 0});
  const Vector3 shadow{0.35f, 0, -2 / std::tan(25 / DegreesInRadian)}, eye{3, 1.5f, 0};
  camera.Owner().SetPose(shadow + eye, Quaternion::LookRotation(-eye));
  const Image picture = Draw();
  EXPECT_GT(BrightnessAt(picture, camera.WorldToScreen(shadow + Vector3{0, 0, -2.4f})),
            BrightnessAt(picture, camera.WorldToScreen(shadow)) + 150);
}

TEST_F(RendererTest, DarkensWhatStandsOnTheGroundButNotBeforeAPlainBackground) {
  AddModel("Wall", {0, 0, 0});
  const auto darkening = [this](std::optional<Color> background) {
    const CameraView& camera = AddCamera({.Background = background});
    const Image picture = Draw();
    // Above 0 when the wall is darker near the ground than at a height of 1.5.
    return BrightnessAt(picture, camera.WorldToScreen({0, 1.5f, 0})) -
           BrightnessAt(picture, camera.WorldToScreen({0, 0.1f, 0}));
  };
  EXPECT_GT(darkening({}), 40);
  EXPECT_EQ(darkening(Color{0, 0, 0}), 0);
}

TEST_F(RendererTest, SmoothsSlantedEdgesWithoutSamples) {
  AddCamera();
  AddModel("Red", {}).Owner().SetRotation(Quaternion::Euler(0, 0, 20));
  const Image picture = Draw();
  // A pixel with much of both red and green is neither cube nor background but an edge blended
  // from the two.
  int mixed = 0;
  for (std::size_t i = 0; i < picture.Pixels.size(); i += 4)
    mixed += picture.Pixels[i] > 50 && picture.Pixels[i + 1] > 50;
  EXPECT_GT(mixed, 20);
}

TEST_F(RendererTest, EdgesOnNothingAreNoDarkerThanTheThing) {
  AddCamera({.Background = Color{0, 0, 0, 0}});
  AddModel("Wall", {}).Owner().SetRotation(Quaternion::Euler(0, 0, 20));
  const Image picture = Draw();
  const std::uint8_t* middle = &picture.Pixels[(Size / 2 * Size + Size / 2) * 4];
  int edges = 0;
  for (std::size_t i = 0; i < picture.Pixels.size(); i += 4)
    if (const int alpha = picture.Pixels[i + 3]; alpha > 50 && alpha < 200) {
      ++edges;
      // The colour of a half covered pixel has to be the wall's own, with alpha alone saying how
      // much is covered. Mixed with the clear black behind it, it would be darker.
      EXPECT_NEAR(picture.Pixels[i], middle[0], 10);
    }
  EXPECT_GT(edges, 20);
}

struct Scene : Studio {
  explicit Scene(bool isSmall) : Studio({"", Size, Size, Showing::Offscreen, isSmall}) {
    AddCamera();
    AddModel("Red", {1, 0, 0}).SetMaterial(Files.GetMaterial("Rimmed"));
    AddModel("Blue", {-1, 0, 1}).OwnMaterial().Alpha = 0.5f;
  }
  // Scene is made as a plain object and not run by gtest, but the fixture's pure virtual body must
  // be there for that.
  void TestBody() override {}
};

TEST(Pictures, AgreeInEachRunAndInBothDialectsOfOpenGl) {
  // Each Scene is gone before the next one is made, since a temporary ends with its own
  // initialiser.
  const Image picture = Scene(false).Draw(), again = Scene(false).Draw(), small = Scene(true).Draw();
  EXPECT_EQ(picture.Pixels, again.Pixels);
  ASSERT_EQ(picture.Pixels.size(), small.Pixels.size());
  int different = 0;
  // Every channel counts by itself. The dialects may differ by 2 steps of 255, and by more in
  // fewer than 10 values.
  for (std::size_t i = 0; i < picture.Pixels.size(); ++i)
    different += std::abs(picture.Pixels[i] - small.Pixels[i]) > 2;
  EXPECT_LT(different, 10);
}

struct QuietTest : Studio {
  QuietTest() : Studio({"", Size, Size, Showing::Nothing}) {}
};

TEST_F(QuietTest, AnswersWithoutDrawing) {
  const CameraView& camera = AddCamera();
  const ModelView& model = AddModel("Red", {0, 0, 0});
  EXPECT_EQ(model.LocalBounds().Size, Vector3::One());
  // Questions about places need no drawing: at the cube's distance, 3 metres to the right is the
  // right edge of the view.
  EXPECT_NEAR(camera.WorldToScreen({3, 0, 0}).X, Size, 0.01f);
  Drawing.DrawScene();
  Drawing.DrawSheet({});
  Drawing.Present();
  EXPECT_TRUE(Drawing.TakePicture().Pixels.empty());
  EXPECT_TRUE(Drawing.DrawIcon(model.Model(), 32).Pixels.empty());
  EXPECT_NE(Drawing.Add(Image{1, 1, {0, 0, 0, 0}}), 0);
  EXPECT_EQ(Screen.Handle(), nullptr);
}

}  // namespace
}  // namespace engine::render
