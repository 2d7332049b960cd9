/*
 * Checks the device code against the real machine and an environment set for the test. With holds
 * a variable for the length of a scope, which steers the language, the search for a browser and
 * what a started program sees. The variables belong to the whole process, so these tests must not
 * run at once in several threads.
 */
#include "engine/device/Device.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <stdlib.h>

#include <chrono>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <thread>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/device/Facts.h"
#include "engine/device/TextEntry.h"

namespace engine::device {
namespace {

// Sets a variable of the environment for one test.
class With {
 public:
  // The former text is copied before setenv runs, since that call may change what getenv pointed
  // to. The name is kept as a pointer and has to outlive the object, as a literal does.
  With(const char* name, const std::string& value)
      : _name(name), _before(::getenv(name) ? ::getenv(name) : "") {
    ::setenv(name, value.c_str(), 1);
  }
  ~With() { ::setenv(_name, _before.c_str(), 1); }

 private:
  const char* _name;
  std::string _before;
};

TEST(Facts, SayWhatThisMachineIs) {
  const Facts facts = Facts::Read();
  for (const std::string& text : {facts.Name, facts.Model, facts.System, facts.Processor}) {
    EXPECT_FALSE(text.empty());
    EXPECT_THAT(text, testing::Not(testing::HasSubstr("\"")));
  }
  EXPECT_GT(facts.MemoryInMegabytes, 100);
  EXPECT_TRUE(facts.Battery == -1 || (facts.Battery >= 0 && facts.Battery <= 1)) << facts.Battery;
}

TEST(SystemLanguage, IsEnglishUnlessTheDesktopSaysOneWeKnow) {
  // The language code is compared whole: fil_PH must not pass for Finnish because it begins with
  // fi. The empty last case falls through LC_ALL and LC_MESSAGES to LANG and gives French.
  const std::pair<const char*, const char*> cases[] = {{"de_AT.UTF-8", "German"},
                                                       {"uk_UA", "Ukrainian"},
                                                       {"nn_NO.UTF-8", "Norwegian"},
                                                       {"zh_TW.UTF-8", "ChineseTraditional"},
                                                       {"zh_CN", "ChineseSimplified"},
                                                       {"fi_FI", "Finnish"},
                                                       {"fil_PH", "English"},
                                                       {"C.UTF-8", "English"},
                                                       {"eo", "English"},
                                                       {"", "French"}};
  const With language("LANG", "fr_FR.UTF-8"), messages("LC_MESSAGES", "");
  for (const auto& [locale, expected] : cases) {
    const With all("LC_ALL", locale);
    EXPECT_EQ(SystemLanguage(), expected) << locale;
  }
}

TEST(InstallationId, IsMadeOnceAndKept) {
  files::Preferences one, other;
  const std::string id = InstallationId(one);
  EXPECT_EQ(id.size(), 32u);
  EXPECT_EQ(InstallationId(one), id);
  EXPECT_NE(InstallationId(other), id);
  // A blank id counts as none, so a new one of 32 characters takes its place.
  one.Set("InstallationId", " ");
  EXPECT_EQ(InstallationId(one).size(), 32u);
}

TEST(Desktop, HandsAPageToTheBrowserAsOneWord) {
  std::string place = testing::TempDir() + "desktop-XXXXXX";
  const std::filesystem::path folder = ::mkdtemp(place.data()), browser = folder / "xdg-open",
                              seen = folder / "seen";
  // The script prints a bar after each argument, so an address split into words would show more
  // than one. It writes under another name and then moves the result, so that the loop below can't
  // read half of it.
  std::ofstream(browser) << "#!/bin/sh\nprintf '%s|' \"$@\" >" << seen << ".part && mv " << seen << ".part "
                         << seen << "\n";
  std::filesystem::permissions(browser, std::filesystem::perms::owner_all);
  {
    // The new folder comes first, so its xdg-open is the one found; the rest of the path stays
    // because the script needs mv.
    const With path("PATH", folder.string() + ":" + ::getenv("PATH"));
    Desktop().OpenPage(PageAddress("https://example.com/privacy?a=1&b=$(id);echo"));
  }
  // Waits at most 500 times 10 ms, about five seconds, for the other process.
  for (int i = 0; i < 500 && !std::filesystem::exists(seen); ++i)
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
  std::ifstream stream(seen);
  EXPECT_EQ(std::string(std::istreambuf_iterator<char>(stream), {}),
            "https://example.com/privacy?a=1&b=$(id);echo|");
  std::filesystem::remove_all(folder);
}

TEST(PageAddress, TakesOnlyEncryptedPages) {
  for (const char* address :
       {"", "http://example.com", "file:///etc/passwd", "--help", "https://example.com/a b",
        "https://example.com/\n", "https://example.com/\"", "https://exämple.com"})
    EXPECT_THROW(PageAddress{address}, ArgumentError) << address;
}

TEST(Desktop, SaysWhenThereIsNoBrowser) {
  int logged = 0;
  const auto listening = OnLog([&](const LogLine&) { ++logged; });
  const With path("PATH", "/nowhere");
  Desktop().OpenPage(PageAddress("https://example.com"));
  EXPECT_EQ(logged, 1);
}

TEST(TextEntry, HandsOverWhatThePlayerAccepts) {
  TextEntry entry;
  std::vector<std::string> names;
  entry.Type("lost");
  entry.Open("Зоя", [&](const std::string& name) {
    names.push_back(name);
    entry.Open("next", [&](const std::string& next) { names.push_back(next); });
  });
  // Зоя loses its last letter, é! is added and the ! taken off again, which leaves Зоé. A letter
  // of two bytes goes as one.
  entry.Erase();
  entry.Type("é!");
  entry.Erase();
  EXPECT_EQ(entry.Text(), "Зоé");
  entry.Accept();
  // The callback has opened the next entry by now. GiveUp closes it without calling anyone, so the
  // second Accept adds no name.
  entry.GiveUp();
  entry.Accept();
  EXPECT_THAT(names, testing::ElementsAre("Зоé"));
}

}  // namespace
}  // namespace engine::device
