/*
 * Counts the internet connections of the whole program by putting its own connect before the
 * system's, and checks when the game may open one. A test that needs a service writes
 * services.json first and builds the Application afterwards, so that the game starts with it. The
 * tests then compare two readings of the counter, or ask a LoopbackServer on this machine what it
 * has received.
 */
#include <dlfcn.h>
#include <gmock/gmock.h>
#include <sys/socket.h>

#include <atomic>
#include <filesystem>
#include <fstream>

#include "app/composition/Application.h"
#include "engine/base/Log.h"
#include "engine/web/LoopbackServer.h"
#include "played/EmptyFolder.h"

namespace {

// Atomic, since a library may connect from a thread of its own. It is not set back between tests,
// so only the difference of two readings means anything.
std::atomic<int> connections = 0;

}  // namespace

// Every library of this program connects through here. What stays on this machine, such as a screen, is no
// connection.
extern "C" int connect(int socket, const sockaddr* address, socklen_t size) {
  // Counted before the attempt is made, so a refused connection counts as well. Loopback addresses
  // count too.
  if (address->sa_family == AF_INET || address->sa_family == AF_INET6) ++connections;
  // RTLD_NEXT finds the definition that comes after this one; a plain call by name would end up
  // here again and never return.
  static const auto real = reinterpret_cast<decltype(&connect)>(::dlsym(RTLD_NEXT, "connect"));
  return real(socket, address, size);
}

namespace app {
namespace {

using engine::web::LoopbackServer;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::StartsWith;

struct ConnectionsTest : testing::Test {
  // The folder has to exist before SetServices writes into it, because ofstream creates no folders
  // and would fail without a word.
  ConnectionsTest() {
    ::setenv("no_proxy", "*", 1);
    std::filesystem::create_directories(Options.DataDir);
  }
  ~ConnectionsTest() override { std::filesystem::remove_all(Options.DataDir); }

  void SetServices(const std::string& json) {
    std::ofstream(std::filesystem::path(Options.DataDir) / "services.json") << json;
  }
  // The temporary Application is destroyed before the second reading, so connections made while it
  // shuts down are included.
  int CountWhilePlaying() {
    const int before = connections;
    Application(Options).Run();
    return connections - before;
  }

  app::Options Options{.IsHeadless = true, .Frames = 300, .DataDir = EmptyFolder("wickerwind-connections")};
};

TEST_F(ConnectionsTest, TheGameOpensNoneByItself) {
  for (const char* scene : {"Splash", "Menu"}) {
    Options.Scene = scene;
    EXPECT_EQ(CountWhilePlaying(), 0) << scene;
  }
}

TEST_F(ConnectionsTest, NoLogIsSentWhereOthersCouldReadTheToken) {
  // Any address other than this machine's usual one will do. This one needs no name server.
  SetServices(R"({"LogCollector": {"Url": "http://127.0.0.2:1/", "Token": "secret"}})");
  // Nothing needs to listen on that port: an attempt that fails would still raise the counter, so
  // a difference of 0 means that none was made.
  const int before = connections;
  {
    Application game(Options);
    engine::LogError("The sand is gone");
  }
  EXPECT_EQ(connections - before, 0);
}

TEST_F(ConnectionsTest, TheAnalyticsServerHearsOfTheSessionOnceItIsSet) {
  LoopbackServer server([](const std::string&) { return LoopbackServer::Page("200 OK", ""); });
  SetServices(R"({"Analytics": {"ServerUrl": ")" + server.Address("/") + R"("}})");
  EXPECT_GT(CountWhilePlaying(), 0);
  // An ASSERT, because front() on an empty list is undefined.
  ASSERT_FALSE(server.Requests().empty());
  EXPECT_THAT(server.Requests().front(), StartsWith("POST /sessions/begin/-/"));
}

TEST_F(ConnectionsTest, TheLogCollectorHearsOfErrorsAndTheDiaryOnceItIsSet) {
  LoopbackServer server([](const std::string&) { return LoopbackServer::Page("200 OK", ""); });
  SetServices(R"({"LogCollector": {"Url": ")" + server.Address("/") + R"(", "Token": "secret"}})");
  std::string logged;
  // Gathers what the program writes to its own log, for the last check that the token does not
  // appear there.
  const auto listening = engine::OnLog([&](const engine::LogLine& line) { logged += line.Text; });
  {
    Application game(Options);
    engine::LogError("The sand is gone");
    engine::LogInfo("[DiaryService] A new day");
    engine::LogInfo("[Bag] An apple");
  }
  // ElementsAre wants exactly these two in this order, so it also shows that the line of the bag
  // was not sent. The server is asked after the block, when the game has ended.
  EXPECT_THAT(server.Requests(), ElementsAre(HasSubstr("The sand is gone"), HasSubstr("A new day")));
  EXPECT_THAT(server.Requests(), testing::Each(StartsWith("POST /inputs/secret/tag/http ")));
  EXPECT_THAT(logged, testing::Not(HasSubstr("secret")));
}

}  // namespace
}  // namespace app
