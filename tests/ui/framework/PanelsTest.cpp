/*
 * Tests how panels are made from assets, bound to their controllers and filled with copies of
 * templates. BindUiView and ApplyUiPatch only register a panel; it is created, hidden, when its
 * controller is first asked for. UiPanels can also create one directly, and it supplies the copies
 * for the row collection and the pool. The last tests cover the geometry of the canvas and its
 * camera, and the mirroring of pictures.
 */
#include "engine/base/Assets.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/TextView.h"
#include "engine/render/CameraView.h"
#include "ui/UiFixture.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/framework/IUiCameraHolder.h"
#include "ui/framework/TemplatePool.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiPatch.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/framework/UiView.h"

namespace ui {
namespace {

struct NoteView : UiView {
  Link<engine::canvas::TextView> Text;
};
DESCRIBE_FIELDS(NoteView, Text)

struct DiaryView : UiView {
  // The row collection needs UiPanels to make its copies, so the view takes it in its constructor
  // and passes it on.
  explicit DiaryView(UiPanels& panels) : Notes(panels) {}
  Link<engine::canvas::TextView> Title;
  UiTemplateCollection<NoteView> Notes;
  int EnabledCount = 0;
  void OnEnabled() override { ++EnabledCount; }
};
DESCRIBE_FIELDS(DiaryView, Title, Notes)

struct DiaryController : UiController<DiaryView> {
  using UiController::UiController;
  DiaryView& Its() { return View; }
};

struct BareView : UiView {};
DESCRIBE_FIELDS(BareView)

struct UiPanelsTest : UiFixture {
  // Panels are read from the assets folder, so it is set before a test runs and put back in the
  // destructor for the tests that follow.
  UiPanelsTest() { engine::UseAssets("tests/ui/framework/assets"); }
  ~UiPanelsTest() override { engine::UseAssets(""); }
};

TEST_F(UiPanelsTest, APanelIsMadeHiddenWhenItsControllerIsFirstNeeded) {
  BindUiView<DiaryController, DiaryView>(Scene, Canvas);
  Scene.Start();
  EXPECT_TRUE(Canvas.Children().empty());

  auto& controller = Scene.Get<DiaryController>();
  DiaryView& view = controller.Its();
  EXPECT_EQ(&view, &Scene.Get<DiaryView>());
  EXPECT_EQ(view.Owner().Parent(), &Canvas);
  EXPECT_FALSE(view.IsShow());
  // The panel was made inactive from the start. Had it been shown and hidden afterwards, OnEnabled
  // would have counted once.
  EXPECT_EQ(view.EnabledCount, 0);
  EXPECT_EQ(view.Title->Text(), "DIARY");
}

TEST_F(UiPanelsTest, APatchBindsThePanelOfItsKey) {
  UiPatch<std::string> patch;
  int bindings = 0;
  // Both entries bind the same controller and view types and differ in the asset. The optional
  // function adds further bindings and runs just for the entry that is applied, so bindings ends
  // at 1.
  patch.Add<DiaryController, DiaryView>("first", "DiaryView")
      .Add<DiaryController, DiaryView>("second", "OtherDiaryView",
                                       [&](engine::compose::Container&) { ++bindings; });
  // The extra parentheses keep the comma between the template arguments from splitting the macro's
  // argument. A key that is taken and a key that is unknown raise different exceptions.
  EXPECT_THROW((patch.Add<DiaryController, DiaryView>("first", "DiaryView")), engine::ArgumentError);
  EXPECT_THROW(ApplyUiPatch(Scene, "third", patch, Canvas), std::out_of_range);
  ApplyUiPatch(Scene, "second", patch, Canvas);
  Scene.Start();
  DiaryView& view = Scene.Get<DiaryController>().Its();
  EXPECT_EQ(view.Title->Text(), "OTHER");
  EXPECT_FALSE(view.IsShow());
  EXPECT_EQ(bindings, 1);
}

TEST_F(UiPanelsTest, ObjectsOfAPanelAreFoundByNameAlsoWhenTheyAreHidden) {
  UiView& view = Scene.Get<UiPanels>().Create<DiaryView>(Canvas);
  EXPECT_EQ(view.GetCustomObjectByName("Heading"), view.Owner().Find("Heading"));
  EXPECT_EQ(view.GetCustomObjectByName("DiaryView"), &view.Owner());
  // Names are compared with their case, and a miss gives null instead of an exception.
  EXPECT_FALSE(view.GetCustomObjectByName("heading"));
}

TEST_F(UiPanelsTest, RowsComeAndGo) {
  auto& view = Scene.Get<UiPanels>().Create<DiaryView>(Canvas);
  for (const char* text : {"One", "Two", "Three"}) view.Notes.Create().Text->SetText(text);
  const engine::scene::Object& rows = *view.Owner().Find("Rows");
  ASSERT_EQ(view.Notes.Count(), 3);
  EXPECT_EQ(rows.Children().size(), 3u);
  EXPECT_TRUE(view.Notes.GetItems()[1]->IsShow());
  // Removing the middle row closes the gap, so "Three" moves from index 2 to index 1, and its
  // object leaves the scene too.
  view.Notes.RemoveItem(*view.Notes.GetItems()[1]);
  ASSERT_EQ(view.Notes.Count(), 2);
  EXPECT_EQ(view.Notes.GetItems()[1]->Text->Text(), "Three");
  EXPECT_EQ(rows.Children().size(), 2u);
  view.Notes.Clear();
  EXPECT_EQ(view.Notes.Count(), 0);
  EXPECT_TRUE(rows.Children().empty());
}

TEST_F(UiPanelsTest, APanelWithoutItsViewIsRefused) {
  try {
    Scene.Get<UiPanels>().Create<BareView>(Canvas);
    ADD_FAILURE();
  } catch (const engine::Error& error) {
    EXPECT_STREQ(error.what(), "Panels/BareView.json: the outermost element lacks the script BareView");
  }
  // A refused panel must not leave its half-made objects on the canvas.
  EXPECT_TRUE(Canvas.Children().empty());
}

TEST_F(UiPanelsTest, APoolUsesItsCopiesAgain) {
  TemplatePool<NoteView> pool(Scene.Get<UiPanels>(), Canvas, 3);
  std::vector<NoteView*> taken;
  for (int i = 0; i < 3; ++i) {
    taken.push_back(&pool.GetFirstAvailable());
    EXPECT_FALSE(taken.back()->IsShow());
    // The copies in stock are handed out hidden, and the taker shows them.
    taken.back()->Show();
  }
  // All three copies are in use, so the pool makes a fourth. Unlike those from the stock it is
  // shown already.
  NoteView& fourth = pool.GetFirstAvailable();
  EXPECT_TRUE(fourth.IsShow());
  EXPECT_EQ(Canvas.Children().size(), 4u);

  NoteView& strange = Scene.Get<UiPanels>().Create<NoteView>(Canvas);
  strange.Show();
  // This view was not made by the pool, so Release leaves it as it is, still shown.
  pool.Release(strange);
  EXPECT_TRUE(strange.IsShow());
  pool.Release(*taken[1]);
  EXPECT_THAT(pool.GetActiveTemplates(), testing::ElementsAre(taken[0], taken[2], &fourth));
  // A released copy is used again before a new one is made, and the order of the others is kept.
  EXPECT_EQ(&pool.GetFirstAvailable(), taken[1]);

  fourth.Owner().SetLocalScale({2, 2, 2});
  pool.SetAllToScaleOne();
  EXPECT_EQ(fourth.Owner().LocalScale(), engine::Vector3::One());
  pool.ReleaseAll();
  EXPECT_TRUE(pool.GetActiveTemplates().empty());
}

TEST_F(UiPanelsTest, TheCanvasKnowsWhereThingsOfTheScreenLie) {
  Canvases.SetScreenSize(1280, 540);  // wide, and half as high
  Frame();
  auto& canvas = Scene.Get<ICanvasHolder>();
  // The height of 540 is stretched to 1080, a factor of 2, so the width of 1280 becomes 2560. The
  // origin lies in the middle, which puts the lower left corner at (-1280, -540).
  EXPECT_EQ(canvas.GetRect(), (engine::Rect{-1280, -540, 2560, 1080}));
  // Half the width and the full height: 640 * 2 - 1280 is 0 and 540 * 2 - 540 is 540. The depth of
  // 5 is dropped.
  EXPECT_EQ(canvas.GetPositionFromScreenPosition({640, 540, 5}), (engine::Vector3{0, 540, 0}));

  // The camera sees the canvas as the player does.
  Canvases.SetScreenSize(1920, 1080);
  const auto* camera = Scene.Get<IUiCameraHolder>().GetCamera();
  ASSERT_TRUE(camera);
  EXPECT_EQ(&camera->Owner().Root(), &Canvas);
  // The lower right corner of the screen. At this size a pixel is one canvas unit, so it lies at
  // half the width and minus half the height.
  const engine::Vector3 point = camera->ScreenToWorld({1920, 0, 10});
  EXPECT_NEAR(point.X, 960, 0.01);
  EXPECT_NEAR(point.Y, -540, 0.01);
}

TEST_F(UiPanelsTest, AnImageCanBeMirroredWithoutTheTextOnIt) {
  Scene.Get<engine::scene::Templates>().CreateFrom("Panels", "MirroredView", &Canvas);
  Frame();
  const auto& corners = Canvases.Paint().Vertices;  // four of each picture, the top left one first
  std::vector<bool> isMirrored;
  // The second corner of a picture normally lies to the right of the first, so a first X larger
  // than the second means that the picture is drawn mirrored.
  for (std::size_t i = 0; i < corners.size(); i += 4) isMirrored.push_back(corners[i].X > corners[i + 1].X);
  EXPECT_THAT(isMirrored, testing::ElementsAre(true, false, false, false, false)) << "the sign, and N E X T";
}

}  // namespace
}  // namespace ui
