/*
 * Checks which language is picked from a system's name, how a change of language reaches the texts
 * of panels, and which entries the table refuses. Table builds a small data set, a
 * LocalizationService chooses and switches the language over it, and the signal bus tells others
 * of a switch. A provider reads texts in the service's language, and a setter writes them into the
 * panels until it is disposed.
 */
#include <gmock/gmock.h>

#include "engine/base/Errors.h"
#include "engine/scene/World.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::localization {
namespace {

using enum ELanguage;

// The languages are a list of their own: a test may offer German or French although the entries
// hold English and Russian texts at most, which is enough where just the choice is checked.
LocalizationData Table(std::vector<ELanguage> languages) {
  return {.Languages = std::move(languages),
          .Keys = {{"1", "Hello", {{English, "Hello"}, {Russian, "Привет"}}},
                   {"2", "OnlyEnglish", {{English, "Later"}}},
                   {"3", "Two", {{English, "{0} and {1}"}, {Russian, "{0} и {1}"}}}}};
}

struct LocalizationTest : testing::Test {
  LocalizationTest() {
    // Listeners are optional because the language is also switched while nobody listens, as after
    // the setter's Dispose.
    Signals.Declare<signals::SignalLanguageChanged>(engine::compose::Listeners::Optional);
  }
  engine::compose::SignalBus Signals;
};

TEST_F(LocalizationTest, ThePlayerReadsTheNearestLanguage) {
  const struct {
    const char* System;
    std::vector<ELanguage> Available;
    ELanguage Read;
  } cases[] = {
      {"Russian", {English, Russian}, Russian},  {"Ukrainian", {English, Russian}, Russian},
      {"Danish", {English, German}, German},     {"Danish", {English, French}, English},
      {"Hungarian", {French, English}, English}, {"Japanese", {Russian, French}, French},
  };
  for (const auto& [system, available, read] : cases) {
    const LocalizationData data = Table(available);
    EXPECT_EQ(LocalizationService(data, {}, Signals, system).CurrentLanguage(), read) << system;
  }
  // German and Dutch stand in for each other here and neither is available, so the search has to
  // end by itself; it gives English even though English isn't offered.
  const LanguageGroups circle{{{{German}, Dutch}, {{Dutch}, German}}};
  EXPECT_EQ(circle.FindSubstitution({French}, German), English);
}

TEST_F(LocalizationTest, LanguagesFollowEachOtherInACircle) {
  const LocalizationData data = Table({English, Russian, French});
  LocalizationService service(data, {}, Signals, "English");
  int changes = 0;
  const auto heard = Signals.On<signals::SignalLanguageChanged>([&](const auto&) { ++changes; });
  // From index 0 of three this wraps back to French at index 2, and the next step wraps forward to
  // English.
  service.PreviousLanguage();
  EXPECT_EQ(service.CurrentLanguage(), French);
  service.NextLanguage();
  EXPECT_EQ(service.CurrentLanguage(), English);
  EXPECT_EQ(changes, 2);
  EXPECT_THROW(service.SetLanguageByIndex(3), engine::OutOfRangeError);
}

TEST_F(LocalizationTest, PanelsFollowTheLanguage) {
  struct Panel : ILocalizable {
    engine::canvas::TextView &Fixed, &Filled;
    Panel(engine::canvas::TextView& fixed, engine::canvas::TextView& filled) : Fixed(fixed), Filled(filled) {}
    std::vector<LocalizedText> LocalizedTexts() const override {
      return {{&Fixed, "Hello"}, {&Filled, "Two", true}};
    }
  };
  engine::scene::World world;
  Panel panel(world.Create("Fixed").Add<engine::canvas::TextView>(),
              world.Create("Filled").Add<engine::canvas::TextView>());
  const LocalizationData data = Table({English, Russian});
  LocalizationService service(data, {}, Signals, "Russian");
  const LocalizationProvider provider(data, service);
  LocalizationSetter setter({&panel}, provider, Signals);
  setter.Initialize();
  EXPECT_EQ(panel.Fixed.Text(), "Привет");
  panel.Filled.SetText("as it is");
  EXPECT_EQ(panel.Filled.Text(), "as it is");
  // The pattern fills "{0} и {1}": "a" is no key and stays as it is, "Hello" is one and gets
  // translated.
  panel.Filled.SetText(LocalizationSetter::CreateLocalizationPattern({"a", "Hello"}));
  EXPECT_EQ(panel.Filled.Text(), "a и Привет");

  service.NextLanguage();
  EXPECT_EQ(panel.Fixed.Text(), "Hello");
  setter.Dispose();
  service.NextLanguage();
  EXPECT_EQ(panel.Fixed.Text(), "Hello");
}

TEST_F(LocalizationTest, WhatIsNotTranslatedIsEnglish) {
  const LocalizationData data = Table({English, Russian});
  const LocalizationService service(data, {}, Signals, "Russian");
  const LocalizationProvider provider(data, service);
  // A missing translation falls back to English, while a missing key throws; Contains asks without
  // throwing.
  EXPECT_EQ(provider.Get("OnlyEnglish"), "Later");
  EXPECT_FALSE(provider.Contains("Nothing"));
  EXPECT_THROW(provider.Get("Nothing"), engine::Error);
}

TEST_F(LocalizationTest, TheTableHoldsEachKeyOnce) {
  LocalizationData data = Table({English, Russian});
  engine::Random random;
  data.Add("New", random);
  EXPECT_EQ(data.Find("New")->Id.size(), 24u);
  EXPECT_TRUE(data.Find("New")->Exists(Russian));
  EXPECT_THROW(data.Add("New", random), engine::Error);
  // The name is new but id "1" is taken, so this is refused as well.
  EXPECT_THROW(data.Add({"1", "Another", {}}), engine::Error);
  EXPECT_EQ(data.Get("2").Name, "OnlyEnglish");
  EXPECT_THROW(data.Get("9"), engine::Error);
}

}  // namespace
}  // namespace ui::localization
