/*
 * Checks whom a TriggerListener reports, and when. The fixture keeps one listening box, the
 * preview, and writes each report into Told as a name with + for coming or - for leaving. Step
 * runs the physics, then hands over the log and leaves it empty, so a test changes the world first
 * and then compares the reports of that one step.
 */
#include "engine/physics/TriggerListener.h"

#include <gmock/gmock.h>

#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

struct TriggerListenerTest : testing::Test {
  scene::World World{scene::Layers({"Default", "BuildingTrigger"})};
  physics::Physics Physics{World};
  std::vector<std::string> Told;
  TriggerListener* Preview = nullptr;

  scene::Object& Put(std::string name, Vector3 position) {
    scene::Object& object = World.Create(std::move(name));
    object.SetPosition(position);
    object.SetLayer(1);
    object.Add<BoxCollider>(Physics, BoxColliderSettings{.IsTrigger = true});
    return object;
  }
  void SetUp() override {
    const TriggerListenerSettings settings = {{"BuildingTrigger"}};
    Preview = &Put("preview", {}).Add<TriggerListener>(Physics, settings);
  }
  Subscription Listen() {
    const auto name = [](const Collider* one) { return one ? one->Owner().Name() : "destroyed"; };
    // The name function is copied into both callbacks, because they are still called after this
    // function has returned.
    return Preview->Listen([=, this](Collider* one) { Told.push_back("+" + name(one)); },
                           [=, this](Collider* one) { Told.push_back("-" + name(one)); });
  }
  std::vector<std::string> Step() {
    Physics.Step();
    return std::exchange(Told, {});
  }
};

TEST_F(TriggerListenerTest, TellsWhoComesAndGoes) {
  const Subscription listening = Listen();
  scene::Object& chest = Put("chest", {0.5f, 0, 0});
  // At a whole unit's distance the neighbour goes unreported, while the chest at half a unit is
  // inside.
  Put("neighbour", {0, 0, 1});
  Put("tree", {0, 0.5f, 0}).SetLayer(0);
  EXPECT_THAT(Step(), ElementsAre("+chest"));
  EXPECT_THAT(Step(), IsEmpty());
  Preview->Owner().SetPosition({0, 50, 0});
  EXPECT_THAT(Step(), ElementsAre("-chest"));
  // The preview has stayed at height 50, so the chest enters it again up there.
  chest.SetPosition({0, 50, 0});
  EXPECT_THAT(Step(), ElementsAre("+chest"));
}

TEST_F(TriggerListenerTest, AColliderThatVanishesInsideHasLeft) {
  const Subscription listening = Listen();
  scene::Object& chest = Put("chest", {0.5f, 0, 0});
  scene::Object& table = Put("table", {0, 0.5f, 0});
  EXPECT_THAT(Step(), testing::UnorderedElementsAre("+chest", "+table"));
  chest.SetActive(false);
  // The inactive chest can still be named, but the table is really gone after EndFrame and is
  // reported as null.
  table.Destroy();
  World.EndFrame();
  EXPECT_THAT(Step(), testing::UnorderedElementsAre("-chest", "-destroyed"));
  chest.SetActive(true);
  EXPECT_THAT(Step(), ElementsAre("+chest"));
  Preview->Owner().Get<Collider>()->SetEnabled(false);
  EXPECT_THAT(Step(), ElementsAre("-chest"));
  Preview->Owner().Get<Collider>()->SetEnabled(true);
  EXPECT_THAT(Step(), ElementsAre("+chest"));
  Preview->Owner().SetActive(false);
  EXPECT_THAT(Step(), ElementsAre("-chest"));
}

TEST_F(TriggerListenerTest, ANewListenerIsToldOfAllThatAreInside) {
  Put("chest", {0.5f, 0, 0});
  Subscription listening = Listen();
  EXPECT_THAT(Step(), ElementsAre("+chest"));
  // The chest never left, yet the new subscription hears of it; the single report shows that the
  // replaced one is silent.
  listening = Listen();
  EXPECT_THAT(Step(), ElementsAre("+chest"));
  listening.End();
  EXPECT_THAT(Step(), IsEmpty());
}

}  // namespace
}  // namespace engine::physics
