/*
 * Plays through the offer of a video from an advert network, from the question of consent to the
 * extra bag slot. A local server answers the program's web requests, and a recording SDK takes the
 * network's place: the test loads videos into it, waits for the program to ask for one, and raises
 * the events a real network would send. Real time has to pass for the web answers, so waiting
 * mixes sleep with game steps.
 */
#include <gmock/gmock.h>

#include <fstream>

#include "analytics/yodo1/Yodo1Initializer.h"
#include "core/web/GeoLocationService.h"
#include "ecs/model/game/Coins.h"
#include "engine/device/AdvertSdk.h"
#include "engine/device/Device.h"
#include "engine/web/LoopbackServer.h"
#include "played/PlayedWindows.h"
#include "ui/ads/LoadAdView.h"
#include "ui/containers/InventoryView.h"
#include "ui/framework/IWindowsController.h"

namespace app {
namespace {

using engine::device::AdEvent;
using engine::device::AdvertKind;
using engine::web::LoopbackServer;

// A player in the European Union, with an advert network in the place of the short breaks. The test plays the
// network.
struct AdvertNetworkTest : PlayedWindows {
  // The variable keeps requests to the local server away from any proxy, so it is set before the
  // program starts.
  AdvertNetworkTest() {
    ::setenv("no_proxy", "*", 1);
    // The stream is a temporary that closes at the end of this statement, so the file is complete
    // when Start comes.
    std::ofstream(Folder + "/services.json")
        << R"({"Adverts": {"Network": "Yodo1"}, "Yodo1": {"PrivacyPage": "https://network.test/privacy"},)"
        << R"("GeoLocation": {"Host": ")" << Server.Address("") << R"("},)"
        << R"("ConnectionCheck": {"Page": ")" << Server.Address("/") << R"("}})";
    Start(true);
    // Fetched after Start, as the services come from the running program. The cast throws if
    // another SDK was bound.
    Sdk = &dynamic_cast<engine::device::RecordingAdvertSdk&>(Get<engine::device::IAdvertSdk>());
    WaitFor([&] { return Get<analytics::yodo1::Yodo1Initializer>().SdkInitialized(); });
    WaitFor([&] { return Get<core::IPlayerPrefsManager>().HasKey("GeoLoc"); });
  }

  void WaitFor(const std::function<bool()>& isSo) {
    // Up to 500 rounds of 10 ms, so at least five seconds before it gives up. The sleep leaves
    // time to the server, and the step lets the game take up the answer.
    for (int i = 0; i < 500 && !isSo(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(10));
      Wait(engine::Clock::FixedStep);
    }
    // A failed ASSERT leaves just this function; the calling test goes on.
    ASSERT_TRUE(isSo());
  }
  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  int Slots() { return Get<ui::containers::InventoryView>().GetInventorySlots(); }
  // Asks for another slot of the bag.
  void Watch() {
    const auto& bag = Get<ui::containers::InventoryView>();
    // The cell after the last slot is the one that offers more: with 10 slots it is item 10,
    // counted from 0.
    if (Window() == "Equipment") Click(bag.GetItems()[bag.GetInventorySlots()]->Owner());
    Click("[VideoAdOrCoinsView] Button - ShowAd");
  }
  void Raise(AdEvent event) {
    Sdk->Raise(AdvertKind::Video, event);
    Wait(0.1f);
  }

  // A member, so it already listens when the constructor writes its address into services.json.
  // Requests without "json.gp" get an empty page, which is enough for the connection check.
  LoopbackServer Server{[](const std::string& request) {
    return LoopbackServer::Page("200 OK",
                                request.find("json.gp") == request.npos ? "" : R"({"geoplugin_inEU": 1})");
  }};
  engine::device::RecordingAdvertSdk* Sdk = nullptr;
};

TEST_F(AdvertNetworkTest, ShowsVideosOnceThePlayerHasAgreed) {
  Player().ReplaceCoins(0);
  Tap(Key::Tab);
  const int slots = Slots();
  // The video is ready beforehand, so what holds it back below is the missing consent.
  Sdk->Load(AdvertKind::Video);

  Watch();
  EXPECT_EQ(Window(), "ConsentWindow");
  Click("[ConsentDialog] Button - OpenPrivacy");
  EXPECT_THAT(dynamic_cast<engine::device::QuietDevice&>(Get<engine::device::IDevice>()).Pages,
              testing::ElementsAre("https://network.test/privacy"));
  // Leaving the question is no answer: the next try asks again.
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "Equipment");

  Watch();
  Click("[ConsentDialog] Button - Accept");
  EXPECT_EQ(Window(), "LoadAd");
  // The game's own short break stays hidden, because the network's video takes its place.
  EXPECT_FALSE(Get<ui::ads::LoadAdView>().Break->IsActive());
  WaitFor([&] { return Sdk->Calls.back() == "ShowVideo"; });
  Raise(AdEvent::AdEventShowSuccess);
  EXPECT_NE(Window(), "LoadAd");
  Raise(AdEvent::AdEventFinish);
  Raise(AdEvent::AdEventClose);
  // The slot is given after the video was both finished and closed.
  EXPECT_EQ(Slots(), slots + 1);

  // A click counts as well. The next video was loaded without a question from the player.
  Sdk->Load(AdvertKind::Video);
  Watch();
  EXPECT_EQ(Window(), "LoadAd");
  WaitFor([&] { return Sdk->Calls.back() == "ShowVideo"; });
  // There is no finish event this time; the click earns the slot in its place.
  for (const AdEvent event : {AdEvent::AdEventShowSuccess, AdEvent::AdEventClick, AdEvent::AdEventClose})
    Raise(event);
  EXPECT_EQ(Slots(), slots + 2);
  EXPECT_EQ(Window(), "Equipment");
}

}  // namespace
}  // namespace app
