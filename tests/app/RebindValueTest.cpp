/*
 * Checks that a value rebound in a scene container comes from the scene's own factory, or from the
 * parent container when the factory gives null. The usual lamp has 40 watts and the factory's 100.
 */
#include "app/RebindValue.h"

#include <gtest/gtest.h>

#include "core/services/IFactory.h"

namespace app {
namespace {

struct ILamp {
  virtual ~ILamp() = default;
  virtual int Watts() const = 0;
};
struct Lamp : ILamp {
  explicit Lamp(int watts) : Power(watts) {}
  int Watts() const override { return Power; }
  int Power;
};
struct LampFactory : core::IFactory<ILamp, int> {
  std::unique_ptr<ILamp> Create(int watts) override { return std::make_unique<Lamp>(watts); }
};

TEST(RebindValue, TakesTheFactorysValueOrTheUsualOne) {
  Lamp usual(40);
  int asked = 0;
  for (const bool hasOwn : {true, false}) {
    engine::compose::Container project("project"), scene("scene", &project);
    project.Instance<ILamp>(usual);
    core::BindFactoryInterface<LampFactory, ILamp, int>(project);
    RebindValue<ILamp>(scene, [&](engine::compose::Container& services) -> std::unique_ptr<ILamp> {
      ++asked;
      return hasOwn ? services.Get<core::IFactory<ILamp, int>>().Create(100) : nullptr;
    });
    // The count runs on over both turns: before the first Get it is 0 in the first turn and 1 in
    // the second.
    EXPECT_EQ(asked, hasOwn ? 0 : 1) << "only when it is needed";
    EXPECT_EQ(scene.Get<ILamp>().Watts(), hasOwn ? 100 : 40);
    // Repeated calls give one object and do not ask again, hence the total of 2.
    EXPECT_EQ(&scene.Get<ILamp>(), &scene.Get<ILamp>());
    EXPECT_EQ(project.Get<ILamp>().Watts(), 40);
  }
  EXPECT_EQ(asked, 2);
}

}  // namespace
}  // namespace app
