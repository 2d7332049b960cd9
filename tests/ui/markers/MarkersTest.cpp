/*
 * Places things in the world around a player at the origin and checks where their markers stand on
 * the screen, how visible they are and what they show. The fixture joins entity contexts, marker
 * systems, a camera and the marker and quest views in one container. A test adds an entity with
 * Thing, marks it with Mark, then moves the thing or turns the camera and calls Frame, which runs
 * the systems and the screen. Many expected places follow from the camera's view angle, and sweeps
 * over positions and angles check that markers neither overlap nor leap.
 */
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/action/LookTo.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/match/Settings.h"
#include "ecs/runtime/EcsInstaller.h"
#include "engine/base/Maths.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/panels/Theme.h"
#include "game/world/player/PlayerCameraHolder.h"
#include "ui/AddSystems.h"
#include "ui/UiFixture.h"
#include "ui/markers/MarkerService.h"
#include "ui/markers/MarkerViewController.h"
#include "ui/quests/QuestView.h"

namespace ui::markers {
namespace {

using ecs::EMarkerType;
using ecs::MarkerInfo;
using engine::Vector2;
using engine::Vector3;

// The player stands at the origin and looks along z, with nothing on his screen but markers.
struct MarkersTest : UiFixture {
  MarkersTest() {
    engine::scene::Object& eyes = World.Create("Eyes");
    Eyes.SetCamera(&eyes.Add<engine::render::CameraView>(Renderer, engine::render::CameraSettings{}));
    Scene.Instance<game::world::IPlayerCameraHolder>(Eyes);
    Scene.Instance(Uids);
    core::settings::SteadySettings().BindTo(Scene);
    for (const char* name : {"Apple", "Plank", "Beetle"})
      Theme.Sprites().AddSymbol(name, {.Fill = "O 50 50 40"});
    BindUiView<MarkerViewController, MarkerView>(Scene, Canvas)
        .As<MarkerViewController, ui::markers::IMarkerViewController>();
    BindUiView<quests::QuestView>(Scene, Canvas).As<quests::QuestView>();
    Scene.Single<ui::markers::MarkerService>().As<ui::markers::IMarkerService>();
    ui::markers::AddMarkerSystems(_systems);
    ecs::InstallEcs(Scene, Contexts, _systems, "Ecs");
    Scene.Start();
    Mission().Show();
    Scene.Get<MarkerView>().Show();
    ecs::GameEntity& player = Game.CreateEntity();
    player.isPlayer(true);
    player.AddPosition(Vector3{});
  }
  // Scene belongs to the base fixture and would outlive the contexts, the camera holder and the
  // catalog declared here, so it is ended while they still exist.
  ~MarkersTest() override {
    World.CloseAllScenes();
    Scene.End();
  }

  // Hides the base fixture's Frame for the tests here: tick, late tick and then the base's frame,
  // so that one call carries a moved entity through to its marker on the screen.
  void Frame() {
    Scene.Get<engine::compose::ITickable>().Tick();
    Scene.Get<engine::compose::ILateTickable>().LateTick();
    UiFixture::Frame();
  }
  ecs::GameEntity& Thing(Vector3 at) {
    ecs::GameEntity& thing = Game.CreateEntity();
    thing.AddUid(Uids.Next());
    thing.AddPosition(at);
    return thing;
  }
  // Two frames pass before the marker is looked at, as also in the tests that remove or restore
  // marks.
  ecs::GameEntity& Mark(ecs::GameEntity& thing, MarkerInfo info) {
    thing.AddMarked(info);
    Frame();
    Frame();
    return thing;
  }
  void ReadQuest() {
    // Three lines, so that the quest takes up some room. The last frame lets the markers answer to
    // the text once it has faded in.
    Mission().FadeIn("Read the note.\nIt lies between the crates,\nnot far from the only palm at the pond.");
    Run(0.4f);
    Frame();
  }
  template <class TView>
  static int Seen(const UiTemplateCollection<TView>& markers) {
    // Views that have lost their thing stay in the collection, so its size doesn't tell what is
    // seen; alpha does.
    return static_cast<int>(std::ranges::count_if(
        markers.GetItems(), [](const TView* view) { return view->CanvasGroup->Alpha > 0; }));
  }

  ecs::Contexts Contexts;
  ecs::GameContext& Game = Contexts.game();
  ecs::UidGenerator Uids;
  game::world::PlayerCameraHolder Eyes;

  const MarkerView& View() { return Scene.Get<MarkerView>(); }
  quests::QuestView& Mission() { return Scene.Get<quests::QuestView>(); }

 private:
  ecs::SystemCatalog _systems;
};

TEST_F(MarkersTest, StandOverWhatIsInViewAndAtTheEdgeForTheRest) {
  constexpr float Right = 960 - 64, Top = 540 - 64;  // as far out as a whole marker can be
  struct Case {
    const char* What;
    Vector3 At;
    Vector2 Marker;
    float Pointer;  // degrees from straight down, counter-clockwise
  };
  ecs::GameEntity& thing = Thing({0, 0, 10});
  Mark(thing, {.Type = EMarkerType::Exclamation});
  const auto& marker = *View().ExclamationMarkerCollection.GetItems().at(0);
  // Half the screen's height over the tangent of half the view angle: 540 / tan(32.5°) is about
  // 848. A thing 2 m to the right at 10 m thus appears 0.2 × 848 = 170 to the right, with its
  // marker 85 above it.
  const float unit = 540 / std::tan(65 / 2.0f / engine::DegreesInRadian);  // of the screen, one metre ahead
  for (const Case& at : {Case{"ahead", {0, 0, 10}, {0, 85}, 0},
                         {"a little to the right", {2, 0, 10}, {0.2f * unit, 85}, 0},
                         {"in view, behind the buttons", {8, -1, 10}, {0.8f * unit, 85 - 0.1f * unit}, 0},
                         {"far to the left, over the button there", {-15, 0, 10}, {-Right, 60}, -94},
                         {"behind to the right", {2, 0, -0.5f}, {Right, 44}, 93},
                         {"behind to the left", {-2, 0, -0.5f}, {-Right, 60}, -94},
                         {"behind", {0.1f, -1.6f, -10}, {69, -Top}, 8},
                         {"behind, with the buttons in the way", {1, -1.6f, -10}, {584, 44}, 94},
                         {"above", {0, 8, 10}, {0, Top}, 180}}) {
    thing.ReplacePosition(at.At);
    Frame();
    EXPECT_NEAR(marker.Owner().Position().X, at.Marker.X, 1) << at.What;
    EXPECT_NEAR(marker.Owner().Position().Y, at.Marker.Y, 1) << at.What;
    Frame();
    // Turns the pointer's rest direction, straight down, by its rotation; for "above", with 180
    // degrees, the result is (0, 1), straight up.
    const Vector3 pointer = marker.Pointer->LocalRotation() * Vector3{0, -1, 0};
    const float turn = at.Pointer / engine::DegreesInRadian;
    EXPECT_NEAR(pointer.X, std::sin(turn), 0.05f) << at.What;
    EXPECT_NEAR(pointer.Y, -std::cos(turn), 0.05f) << at.What;
  }
}

TEST_F(MarkersTest, LetThePlayerSeeWhatHeAimsAt) {
  ReadQuest();
  ecs::GameEntity& thing = Mark(Thing({0, 0, 2}), {.Type = EMarkerType::Exclamation});
  const auto& group = *View().ExclamationMarkerCollection.GetItems().at(0)->CanvasGroup;
  Frame();
  EXPECT_EQ(group.Alpha, 1);
  // At 2 m, 0.2 m is 0.1 × 848 = 85 on the screen, just the height at which the marker floats over
  // its thing.
  thing.ReplacePosition(Vector3{0, -0.2f, 2});  // which brings the marker down to the crosshair
  Frame();
  EXPECT_NEAR(group.Alpha, 0.35f, 0.01f) << "he sees both";
  thing.ReplacePosition(Vector3{1, 0, 2});
  Frame();
  EXPECT_EQ(group.Alpha, 1);
}

TEST_F(MarkersTest, TwoKindsBehindATextOrBesideItAreBothSeen) {
  Mission().FadeIn("Read the note");
  Run(0.4f);
  ecs::GameEntity* things[] = {&Mark(Thing({0, 0, 2}), {.Type = EMarkerType::Exclamation}),
                               &Mark(Thing({0, 0, 2}), {.Type = EMarkerType::Distance}),
                               &Mark(Thing({0, 0, 2}), {.Type = EMarkerType::Circle})};
  const engine::scene::Object* signs[] = {&View().ExclamationMarkerCollection.GetItems().at(0)->Owner(),
                                          &View().DistanceMarkerCollection.GetItems().at(0)->Owner(),
                                          &View().CircleMarkerCollection.GetItems().at(0)->Owner()};
  for (float x = 0; x < 1.5f; x += 0.1f) {
    // At 2 m these offsets come to about 21 to 43 on the screen, less than the 76 at which two
    // markers of radius 38 just touch, so the markers have to be pushed apart.
    things[0]->ReplacePosition(Vector3{x, 1.2f, 2});
    things[1]->ReplacePosition(Vector3{x + 0.02f, 1.1f, 2});
    things[2]->ReplacePosition(Vector3{x, 1.15f, 2});
    Frame();
    EXPECT_GE(Distance(signs[0]->Position(), signs[1]->Position()), 76) << x;
    EXPECT_GE(Distance(signs[1]->Position(), signs[2]->Position()), 76) << x;
    EXPECT_GE(Distance(signs[2]->Position(), signs[0]->Position()), 76) << x;
  }
}

TEST_F(MarkersTest, TwoKindsBesideThePlayerAreBothSeenAndDoNotTremble) {
  Mark(Thing({20, -1.6f, 1}), {.Type = EMarkerType::Exclamation});
  Mark(Thing({20, -1.6f, -1}), {.Type = EMarkerType::Distance});
  const engine::scene::Object* signs[] = {&View().ExclamationMarkerCollection.GetItems().at(0)->Owner(),
                                          &View().DistanceMarkerCollection.GetItems().at(0)->Owner()};
  for (const float turn : {0, 180}) {
    std::optional<Vector3> last;
    // Half a degree a step: a marker that swapped sides with the other between two steps would
    // move farther than the 30 allowed. On the first step last is empty and the distance is 0.
    for (float down = -30; down <= 50; down += 0.5f) {
      Eyes.GetCamera()->Owner().SetRotation(engine::Quaternion::Euler(down, turn, 0));
      Frame();
      const Vector3 at = signs[1]->Position();
      ASSERT_GE(Distance(signs[0]->Position(), at), 76) << turn << ", " << down;
      ASSERT_LT(Distance(last.value_or(at), at), 30) << turn << ", " << down;
      last = at;
    }
  }
}

TEST_F(MarkersTest, TwoKindsBehindThePlayerAreBothSeen) {
  Mark(Thing({0, -1.6f, -10}), {.Type = EMarkerType::Exclamation});
  Mark(Thing({0.1f, -1.6f, -10}), {.Type = EMarkerType::Distance});
  EXPECT_GE(Distance(View().ExclamationMarkerCollection.GetItems().at(0)->Owner().Position(),
                     View().DistanceMarkerCollection.GetItems().at(0)->Owner().Position()),
            76);
}

TEST_F(MarkersTest, StandBelowWhatThePlayerIsToDoWhereverHeLooks) {
  constexpr float Radius = 38;
  ecs::GameEntity& thing = Mark(Thing({0, 0.67f, 2}), {.Type = EMarkerType::Exclamation});
  const auto& marker = *View().ExclamationMarkerCollection.GetItems().at(0);
  const float alone = marker.Owner().Position().Y;
  ReadQuest();
  const engine::scene::Object& text = *Mission().Root;
  EXPECT_LT(marker.Owner().Position().Y, alone) << "it gives way";
  for (const Vector2 screen : {Vector2{1280, 720}, Vector2{1680, 720}, Vector2{960, 720}}) {
    Canvases.SetScreenSize(static_cast<int>(screen.X), static_cast<int>(screen.Y));
    Frame();
    // The canvas area follows the screen's proportions, so the upper bound is read again for each
    // of the three sizes.
    const float top = Canvas.Get<engine::canvas::Rectangle>()->Area().Top();
    for (float x = -0.8f; x <= 0.8f; x += 0.05f)
      for (float y = 0.2f; y < 1; y += 0.05f) {
        thing.ReplacePosition(Vector3{x, y, 2});
        Frame();
        const Vector3 at = marker.Owner().Position();
        const engine::Rect area = text.Get<engine::canvas::Rectangle>()->Area();
        const bool isBeside = std::abs(at.X - text.Position().X) > area.Width / 2 + Radius;
        // The area is relative to the text's own position, so its lower edge is Position().Y +
        // area.Y; the whole marker, radius included, has to lie under it.
        const bool isBelow = at.Y + Radius < text.Position().Y + area.Y;
        ASSERT_TRUE((isBeside || isBelow) && at.Y + Radius < top) << screen.X << ": " << x << ", " << y;
        // Below the text a marker must be fully visible; beside it, it may be faint, as it is over
        // a button.
        ASSERT_TRUE(isBeside || marker.CanvasGroup->Alpha == 1) << screen.X << ": " << x << ", " << y;
      }
  }
}

TEST_F(MarkersTest, DoNotLeapWhileHeTurnsPastWhatHeReads) {
  constexpr float Lift = 85;  // over a thing in view; it is gone as soon as the thing is at the edge
  ReadQuest();
  ecs::GameEntity& thing = Mark(Thing({0, 0, 10}), {.Type = EMarkerType::Exclamation});
  const engine::scene::Object& marker = View().ExclamationMarkerCollection.GetItems().at(0)->Owner();
  engine::scene::Object& eyes = Eyes.GetCamera()->Owner();
  for (const float distance : {3, 60})
    for (float down = -40; down <= 60; down += 10) {
      thing.ReplacePosition(Vector3{0, -1.6f, distance});
      // Begun anew for each sweep, so that the jump back from 100 to -100 degrees isn't measured
      // as a leap.
      std::optional<Vector3> last;
      for (float turn = -100; turn <= 100; turn += 0.25f) {
        eyes.SetRotation(engine::Quaternion::Euler(down, turn, 0));
        Frame();
        // Near the middle a quarter of a degree moves a thing by about 848 × 0.0044 = 3.7. The
        // limit of 90 has room for losing the lift of 85 in one step, and for little more.
        ASSERT_LT(Distance(marker.Position(), last.value_or(marker.Position())), Lift + 5)
            << distance << " m away, " << down << " degrees down, turned by " << turn;
        last = marker.Position();
      }
    }
}

TEST_F(MarkersTest, LeaveTheButtonsToThePlayer) {
  ReadQuest();
  ecs::GameEntity& thing = Mark(Thing({0, 0, 10}), {.Type = EMarkerType::Exclamation});
  const auto& group = *View().ExclamationMarkerCollection.GetItems().at(0)->CanvasGroup;
  EXPECT_TRUE(group.BlocksTouches);
  thing.ReplacePosition(Vector3{8, -3, 10});  // in view, behind the bag's button
  Frame();
  // Half visible and not blocking touches, the marker leaves a press here to the button.
  EXPECT_NEAR(group.Alpha, 0.5f, 0.01f);
  EXPECT_FALSE(group.BlocksTouches);
  for (const Vector3 behind : {Vector3{-10.4f, 3.2f, 10}, {-7, 5.5f, 10}, {9, 5.5f, 10}}) {
    thing.ReplacePosition(behind);  // in view, behind the signs of his hunger, health and money
    Frame();
    EXPECT_EQ(group.Alpha, 1) << behind.X << ": it stands below them";
  }
}

TEST_F(MarkersTest, TwoExclamationsAtOnePlaceAreReadAsOne) {
  Mark(Thing({0, 0, 10}), {.Type = EMarkerType::Exclamation});
  // 0.5 m at 10 m is 42 on the screen, too near for two markers, so both take one place. 1 m makes
  // 85, and they part.
  ecs::GameEntity& other = Mark(Thing({0.5f, 0, 10}), {.Type = EMarkerType::Exclamation});
  const auto& signs = View().ExclamationMarkerCollection.GetItems();
  EXPECT_EQ(signs.at(0)->Owner().Position(), signs.at(1)->Owner().Position());
  other.ReplacePosition(Vector3{1, 0, 10});
  Frame();
  EXPECT_GT(Distance(signs.at(0)->Owner().Position(), signs.at(1)->Owner().Position()), 80);
}

TEST_F(MarkersTest, OfDistancesThatOverlapTheShortestIsRead) {
  // With x = away / 100 the three lie on one line of sight, 0.01 × 848 = 8.5 right of the middle.
  // They are marked in the order 30, 10, 20, so the nearest is item 1.
  for (const float away : {30, 10, 20}) Mark(Thing({away / 100, 0, away}), {.Type = EMarkerType::Distance});
  const auto& signs = View().DistanceMarkerCollection.GetItems();
  for (const auto* sign : signs) EXPECT_EQ(sign->Owner().Position(), signs.at(0)->Owner().Position());
  const engine::scene::Object& nearest = signs.at(1)->Owner();
  EXPECT_EQ(nearest.Parent()->Children().back(), &nearest) << "it lies on top";
}

TEST_F(MarkersTest, TwoDistancesBesideAnotherKindAreReadAsOne) {
  Mark(Thing({20, 3, 1}), {.Type = EMarkerType::Exclamation});
  // One lies under the exclamation and one over it; when they give way to it, they must not end up
  // on opposite sides.
  for (const float height : {2.7f, 3.3f}) Mark(Thing({20, height, 1}), {.Type = EMarkerType::Distance});
  const auto& signs = View().DistanceMarkerCollection.GetItems();
  EXPECT_EQ(signs.at(0)->Owner().Position(), signs.at(1)->Owner().Position());
}

TEST_F(MarkersTest, TellHowFarItIs) {
  ecs::GameEntity& thing = Mark(Thing({0, 0, 12.4f}), {.Type = EMarkerType::Distance});
  Frame();
  const auto& text = *View().DistanceMarkerCollection.GetItems().at(0)->DistanceText;
  EXPECT_EQ(text.Text(), "12 m");
  // √(30² + 40²) = 50, so the distance is measured straight to the thing, not just along the view,
  // which would give 40.
  thing.ReplacePosition(Vector3{30, 0, 40});
  Frame();
  Frame();
  EXPECT_EQ(text.Text(), "50 m");
}

// He dies when he walks so far. From the balloon he may land beside it.
TEST_F(MarkersTest, LeadNobodyFartherThanHeMayWalk) {
  const core::settings::MapVo map{.SafeAreaRadius = 70};
  core::settings::MatchSettings settings{.MapSettings = &map};
  Contexts.match().ReplaceSettings(&settings);
  // 60 is inside the radius of 70 and 80 is outside it, so one of the two is seen until the player
  // flies.
  Mark(Thing({0, 0, 60}), {.Type = EMarkerType::Distance});
  Mark(Thing({0, 0, -80}), {.Type = EMarkerType::Distance});
  EXPECT_EQ(Seen(View().DistanceMarkerCollection), 1);
  Contexts.match().isPlayerFly(true);
  Frame();
  Frame();
  EXPECT_EQ(Seen(View().DistanceMarkerCollection), 2);
}

TEST_F(MarkersTest, ShowTheIconOfTheirThingUnlessTheyHaveTheirOwn) {
  ecs::GameEntity& beetle = Thing({0, 0, 5});
  beetle.AddEnemyType(ecs::EEnemyType::Beetle);
  // The beetle has an object type too, but its enemy type decides the icon.
  beetle.AddObjectType(ecs::ObjectType::Apple);
  ecs::GameEntity& plank = Thing({1, 0, 5});
  plank.AddObjectType(ecs::ObjectType::Plank);
  // An empty info leaves the icon to the thing and, as the collection read below shows, makes a
  // circle marker.
  Mark(beetle, {});
  Mark(plank, {});
  Mark(Thing({2, 0, 5}), {.ObjectType = ecs::ObjectType::Apple});
  Mark(Thing({3, 0, 5}), {.Sprite = Theme.Sprites().Find("Hand")});
  Mark(Thing({4, 0, 5}), {});
  std::string shown;
  for (const auto* marker : View().CircleMarkerCollection.GetItems())
    shown += (marker->ItemImage->Sprite ? marker->ItemImage->Sprite->Name() : "-") + " ";
  EXPECT_EQ(shown, "Beetle Plank Apple Hand - ");
}

TEST_F(MarkersTest, GoWithTheirThings) {
  const auto& markers = View().DistanceMarkerCollection;
  const MarkerInfo info{.Type = EMarkerType::Distance};
  ecs::GameEntity& unmarked = Mark(Thing({0, 0, 5}), info);
  ecs::GameEntity& dead = Mark(Thing({1, 0, 5}), info);
  ecs::GameEntity& destroyed = Mark(Thing({2, 0, 5}), info);
  ecs::GameEntity& nowhere = Mark(Thing({3, 0, 5}), info);
  EXPECT_EQ(Seen(markers), 4);
  unmarked.RemoveMarked();
  dead.isDead(true);
  destroyed.isDestroyed(true);
  nowhere.RemovePosition();
  Frame();
  Frame();
  EXPECT_EQ(Seen(markers), 0);
  // The thing that lost its position keeps its marker, unseen, and so can come back with the
  // position; the other three markers are gone.
  EXPECT_EQ(Contexts.marker().Count(), 1);
  nowhere.AddPosition(Vector3{0, 0, 5});
  Frame();
  Frame();
  EXPECT_EQ(Seen(markers), 1);

  // A thing has one marker, however often it is marked, and what is free is used again.
  unmarked.AddMarked(info);
  Frame();
  unmarked.ReplaceMarked(info);
  Frame();
  Frame();
  // nowhere and unmarked are seen, while the collection still holds four views: a free one was
  // taken instead of making a fifth.
  EXPECT_EQ(Seen(markers), 2);
  EXPECT_EQ(markers.Count(), 4);
}

TEST_F(MarkersTest, APressTurnsThePlayer) {
  const ecs::GameEntity& thing = Mark(Thing({0, 0, 5}), {.Type = EMarkerType::Exclamation});
  // Down and up at (0, 85), where the marker of a thing straight ahead floats, make one press.
  Touch(engine::input::PointerStep::Down, {0, 85});
  Touch(engine::input::PointerStep::Up, {0, 85});
  Frame();
  Frame();
  ASSERT_TRUE(Contexts.action().hasLookTo());
  EXPECT_EQ(Contexts.action().lookTo().TargetUid, thing.uid().Value);
  Contexts.action().RemoveLookTo();
  // The look is taken away by hand, and a further frame must not bring it back: one press counts
  // once.
  Frame();
  EXPECT_FALSE(Contexts.action().hasLookTo());
}

TEST_F(MarkersTest, ThereAreThreeKinds) {
  // With three kinds counted from 0, 3 is the first value outside; it has to throw instead of
  // falling back to some marker.
  EXPECT_THROW(Scene.Get<MarkerViewController>().CreateMarker({.Type = EMarkerType{3}}),
               engine::OutOfRangeError);
}

}  // namespace
}  // namespace ui::markers
