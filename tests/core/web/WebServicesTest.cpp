/*
 * Checks the search for the player's country and the file that names the web services. A fake web
 * records each address and gives back a prepared reply, and polling the main thread delivers it.
 * The location is remembered in the preferences with its time, so later calls can do without the
 * web. Failures are logged and give empty values instead of exceptions.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "core/web/GeoLocationService.h"
#include "core/web/ServicesFile.h"
#include "engine/files/FilesTest.h"
#include "engine/web/QuietWeb.h"

namespace core::web {
namespace {

using engine::TimeSpan;

// The fixture is the clock as well, so a test moves the time by setting Moment.
struct WebServices : engine::files::FilesTest, IDateTimeService {
  engine::DateTime UtcNow() const override { return Moment; }
  engine::LocalTime Now() const override { return {Moment, {}}; }

  // The country that the service finds out; nothing when it does not answer.
  std::string Locate() {
    // Requester and service are new in each call, so what is remembered between calls can only
    // come from Prefs.
    WebRequester<LocationVo> requester(Web);
    GeoLocationService service(Prefs, requester, *this, "https://geo.test", 24);
    std::string country;
    service.RetrieveLocation([&](const LocationVo& location) { country = location.CountryCode; });
    // The answer waits for the main thread. If none comes, country stays empty.
    Main.Poll();
    return country;
  }

  engine::DateTime Moment = *engine::DateTime::Parse("03/07/2026 14:05:09");
  core::InMemoryPlayerPrefsManager Prefs;
  engine::threads::MainThread Main;
  engine::web::Answer Reply{
      200, "", R"({"geoplugin_countryCode":"PT","geoplugin_inEU":1,"geoplugin_latitude":"38.7","more":[]})"};
  std::vector<std::string> Asked;
  // Reply is read when the request is made, so a test can change it between two calls.
  engine::web::QuietWeb Web{Main, [this](const engine::web::Request& request) {
                              Asked.push_back(request.Address);
                              return Reply;
                            }};
};

TEST_F(WebServices, RememberTheLocationForADay) {
  EXPECT_EQ(Locate(), "PT");
  EXPECT_THAT(Asked, testing::ElementsAre("https://geo.test/json.gp"));
  // The stored text ends with the moment of the answer in Unix seconds: 1772892309 is 03/07/2026
  // 14:05:09.
  EXPECT_THAT(
      Prefs.GetValue<std::string>("GeoLoc"),
      testing::AllOf(testing::HasSubstr(R"("geoplugin_inEU":1)"), testing::EndsWith(R"("ts":1772892309})")));

  Reply.Body = R"({"geoplugin_countryCode":"ES"})";
  // The limit of 24 hours is inclusive: after exactly one day the stored PT still counts, and one
  // second later the web is asked again.
  Moment = Moment + TimeSpan::FromDays(1);
  EXPECT_EQ(Locate(), "PT");
  Moment = Moment + TimeSpan::FromSeconds(1);
  EXPECT_EQ(Locate(), "ES");
  // A stored text that breaks off counts as none, which makes the third request.
  Prefs.SetValue("GeoLoc", "{\"ts\":");
  EXPECT_EQ(Locate(), "ES");
  EXPECT_EQ(Asked.size(), 3u);
}

TEST_F(WebServices, AreSilentWhenTheLocationCannotBeHad) {
  // The replies fail at different steps: the status, the empty body and the parsing. The 503 has a
  // readable body, so the status must be looked at first.
  for (const engine::web::Answer& reply :
       {engine::web::Answer{503, "Service unavailable", "{}"}, {200, "", ""}, {200, "", "<html>"}}) {
    Reply = reply;
    EXPECT_EQ(Locate(), "");
  }
  EXPECT_THAT(Logged,
              testing::ElementsAre("[GeoLocationService] Retrieve location: Service unavailable",
                                   "[GeoLocationService] Retrieve location: the answer is empty",
                                   "[GeoLocationService] Retrieve location: The answer makes no sense"));
  EXPECT_FALSE(Prefs.HasKey("GeoLoc"));
}

TEST_F(WebServices, DropTheAnswerOfARequesterThatHasGone) {
  int answers = 0;
  const auto count = [&](const WebResponse<std::string>& response) {
    ++answers;
    EXPECT_EQ(response.ResponseCode, 200);
    EXPECT_EQ(response.Value, Reply.Body);
  };
  WebRequester<LocationVo> patient(Web);
  patient.GetText("https://page.test", count);
  // This requester is a temporary and ends with the statement, before Poll delivers. Only the
  // answer for the patient one is counted.
  WebRequester<LocationVo>(Web).GetText("https://page.test", count);
  Main.Poll();
  EXPECT_EQ(answers, 1);
}

TEST_F(WebServices, AreNamedInAFileOfThePlayer) {
  EXPECT_EQ(ServicesFile(Folder).Get<GeoLocationHost>("GeoLocation").Host, "");
  // ConnectionCheck holds a text where an object belongs. That spoils only its own entry;
  // GeoLocation stays readable.
  Put("services.json", R"({"GeoLocation":{"Host":"https://geo.test"},"ConnectionCheck":"secret"})");
  const ServicesFile services(Folder);
  EXPECT_EQ(services.Get<GeoLocationHost>("GeoLocation").Host, "https://geo.test");
  EXPECT_EQ(services.Get<ConnectionPage>("ConnectionCheck").Page, "");
  Put("services.json", "{\"Key\": secret");
  EXPECT_EQ(ServicesFile(Folder).Get<GeoLocationHost>("GeoLocation").Host, "");
  EXPECT_EQ(Content("services.json"), "{\"Key\": secret");
  EXPECT_THAT(Logged, testing::SizeIs(2));
  // Both faulty files contain this word, so a message that quotes their content would be noticed.
  EXPECT_THAT(Logged, testing::Each(testing::Not(testing::HasSubstr("secret"))));
}

}  // namespace
}  // namespace core::web
