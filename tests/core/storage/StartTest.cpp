/*
 * Follows what a start of the game leaves in the preferences: whether it was the first, when the
 * first one was, and the version. The services take the clock, the device and the store from
 * outside, so a test can move the time and start again by building another service on the same
 * store.
 */
#include "core/storage/AppVersionService.h"
#include "core/storage/FirstStartService.h"
#include "core/storage/LocalTest.h"
#include "core/storage/PersistancePlayerPrefsManager.h"

namespace core {
namespace {

using FirstStart = LocalTest;

TEST_F(FirstStart, IsStoredBeforeTheActionRuns) {
  const auto first = Date.Moment;
  int calls = 0;
  engine::files::StoredPreferences device(Folder, "preferences");
  PersistancePlayerPrefsManager prefs(device);
  EXPECT_THROW(FirstStartService(prefs, Date).SaveFirstStart([&] {
    ++calls;
    // Opened while the action still runs, this reads the file itself, so flag and moment must be
    // saved before the action can fail.
    const engine::files::StoredPreferences onDisk(Folder, "preferences");
    EXPECT_EQ(onDisk.Get<std::string>("Game.FirstStartTime"), "03/07/2026 14:05:09");
    throw engine::Error("no network");
  }),
               engine::Error);
  EXPECT_TRUE(prefs.GetValue<bool>("Game.FirstStart"));

  Date.Moment = first + engine::TimeSpan::FromDays(2);
  FirstStartService later(prefs, Date);
  // The failed action is not made up for: the start has been counted, so calls stays at 1 and the
  // flag turns false.
  later.SaveFirstStart([&] { ++calls; });
  EXPECT_EQ(calls, 1);
  EXPECT_FALSE(prefs.GetValue<bool>("Game.FirstStart"));
  EXPECT_EQ(later.GetFirstStartTimeUtc(), first);
}

TEST_F(FirstStart, IsUnknownUntilThen) {
  FirstStartService service(Prefs, Date);
  EXPECT_EQ(service.GetFirstStartTimeUtc(), std::nullopt);
  service.SaveFirstStart({});
  EXPECT_EQ(service.GetFirstStartTimeUtc(), Date.Moment);
}

TEST_F(FirstStart, CountsAnewWhenItsMomentIsDamaged) {
  // The flag alone decides that this is no first start. The unreadable moment is replaced by the
  // present one and its text kept under another key.
  Prefs.SetValue("Game.FirstStart", false);
  Prefs.SetValue("Game.FirstStartTime", std::string("yesterday"));
  FirstStartService service(Prefs, Date);
  service.SaveFirstStart([] { FAIL() << "it is not the first start"; });
  EXPECT_EQ(service.GetFirstStartTimeUtc(), Date.Moment);
  EXPECT_EQ(Prefs.GetValue<std::string>("Game.FirstStartTime.damaged"), "yesterday");
}

TEST_F(FirstStart, SurvivesStartsWithTheClockBehind) {
  struct Start {
    const char *Now, *First;
  };
  // The answer is the latest known first moment that is not after the clock. A clock before all of
  // them adds a new one, as in 2020 and 2000. On 01/03/2020 both of these qualify and 2020 wins;
  // back in 2026 the moment of 03/07 counts again.
  for (const Start& start : {Start{"03/07/2026 10:00:00", "03/07/2026 10:00:00"},
                             {"03/08/2026 10:00:00", "03/07/2026 10:00:00"},
                             {"01/01/2020 00:00:00", "01/01/2020 00:00:00"},
                             {"01/01/2000 00:00:00", "01/01/2000 00:00:00"},
                             {"01/03/2020 00:00:00", "01/01/2020 00:00:00"},
                             {"03/09/2026 10:00:00", "03/07/2026 10:00:00"}}) {
    Date.Moment = *engine::DateTime::Parse(start.Now);
    FirstStartService service(Prefs, Date);
    service.SaveFirstStart({});
    EXPECT_EQ(service.GetFirstStartTimeUtc(), engine::DateTime::Parse(start.First)) << start.Now;
  }
}

TEST_F(FirstStart, KnowsTheVersion) {
  engine::device::Facts facts;
  AppVersionService service(Prefs, facts);
  EXPECT_THROW(service.GetVersion(), engine::ArgumentError);
  facts.ProgramVersion = "1.17";
  EXPECT_EQ(service.GetVersion(), (engine::Version{1, 17, 0}));
  service.StoreVersion();
  // The text is stored as the device gives it, without the third number that parsing adds.
  EXPECT_EQ(Prefs.GetValue<std::string>("AppVersion"), "1.17");
}

}  // namespace
}  // namespace core
