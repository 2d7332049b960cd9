/*
 * Runs the curl client against a real server on this machine and checks what a caller sees of
 * statuses, redirects, time limits, cancelling and closing. The server picks its answer by path,
 * and the tests read back what reached it through Requests. Ask returns its answer directly, while
 * an answer to Send is expected on the main thread, so those tests poll until it is there. The
 * last tests do without the server and cover the scripted web, the escaping of path segments and
 * the addresses that others can read.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <chrono>
#include <optional>

#include "engine/base/Log.h"
#include "engine/web/ConnectionChecker.h"
#include "engine/web/CurlWeb.h"
#include "engine/web/LoopbackServer.h"
#include "engine/web/QuietWeb.h"

namespace engine::web {
namespace {

using testing::HasSubstr;
using testing::Not;
using testing::StartsWith;
using Seconds = std::chrono::duration<double>;

// Answers by path, as a real server would.
std::string Answering(const std::string& request) {
  const auto page = LoopbackServer::Page;
  // In "GET /hello HTTP/1.1" the first space is at 3 and " HTTP" at 10, so 6 characters are taken
  // from 4 on.
  const std::string path =
      request.substr(request.find(' ') + 1, request.find(" HTTP") - request.find(' ') - 1);
  if (path == "/hello") return page("200 OK", "Good morning, Зоя", "");
  if (path == "/moved") return page("302 Found", "elsewhere", "Location: /hello\r\n");
  // Leads back to itself, so the client has to give up by its own count.
  if (path == "/round") return page("302 Found", "", "Location: /round\r\n");
  if (path == "/file") return page("302 Found", "", "Location: file:///etc/hostname\r\n");
  // Nine mebibytes, which must stay above what the client accepts, because the table below expects
  // no answer here.
  if (path == "/huge") return page("200 OK", std::string(9 << 20, 'x'), "");
  if (path == "/broken") return page("500 Internal Server Error", "details", "");
  if (path == "/empty") return page("204 No Content", "", "");
  if (path == "/silent") return "";
  return page("404 Not Found", "no such page", "");
}

struct WebTest : testing::Test {
  // Keeps curl from sending loopback requests to a proxy that the environment may name.
  WebTest() { ::setenv("no_proxy", "*", 1); }

  // What arrives on the main thread, or nothing within the time.
  std::optional<Answer> Receive(Request request, double seconds = 10) {
    std::optional<Answer> received;
    Web.Send(std::move(request), [&](const Answer& answer) {
      EXPECT_EQ(std::this_thread::get_id(), Here);
      received = answer;
    });
    const auto end = std::chrono::steady_clock::now() + Seconds(seconds);
    // The callback runs inside Poll on this same thread, so received needs no lock.
    while (!received && std::chrono::steady_clock::now() < end) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      Main.Poll();
    }
    return received;
  }

  const std::thread::id Here = std::this_thread::get_id();
  // Members go in reverse order: the client ends first, while the main thread's queue and the
  // server that it uses still exist.
  LoopbackServer Server{Answering};
  threads::MainThread Main;
  CurlWeb Web{Main};
};

TEST_F(WebTest, TellsSuccessErrorStatusAndNoAnswerApart) {
  // Status 0 with an empty body means that no usable answer came: endless redirects, a redirect to
  // a file, too large a body, a closed port or an address that is not for the web.
  const struct {
    std::string Address;
    long Status;
    bool Success;
    std::string Body;
  } cases[] = {
      {Server.Address("/hello"), 200, true, "Good morning, Зоя"},
      {Server.Address("/moved"), 200, true, "Good morning, Зоя"},
      {Server.Address("/empty"), 204, true, ""},
      {Server.Address("/broken"), 500, false, "details"},
      {Server.Address("/nowhere"), 404, false, "no such page"},
      {Server.Address("/round"), 0, false, ""},
      {Server.Address("/file"), 0, false, ""},
      {Server.Address("/huge"), 0, false, ""},
      {"http://127.0.0.1:1/", 0, false, ""},
      {"file:///etc/hostname", 0, false, ""},
      {"no address", 0, false, ""},
  };
  for (const auto& expected : cases) {
    const Request request{.Address = expected.Address};
    // Both ways of asking must agree. The -1 matches no expected status, so an answer that fails
    // to arrive is not mistaken for a network error with status 0.
    for (const Answer& answer : {Web.Ask(request), Receive(request).value_or(Answer{-1})}) {
      EXPECT_EQ(answer.Status, expected.Status) << expected.Address;
      EXPECT_EQ(answer.IsSuccess(), expected.Success) << expected.Address;
      EXPECT_EQ(answer.Body, expected.Body) << expected.Address;
    }
  }
}

TEST_F(WebTest, SendsBodiesWithTheirTypeAndLengthInBytes) {
  // The three Cyrillic letters take two bytes each, so these 14 characters make 17 bytes, and a
  // length counted in characters would show.
  const std::string body = "{\"name\":\"Зоя\"}";
  for (const Method method : {Method::POST, Method::PUT}) {
    Web.Ask({Server.Address("/hello"), method, body, "application/json"});
    // Ask returns after the server has replied, and the server records before it replies, so the
    // last request is this one.
    const std::string sent = Server.Requests().back();
    EXPECT_THAT(sent, StartsWith(std::string(NameOf(method)) + " /hello HTTP/1.1\r\n"));
    EXPECT_THAT(sent, HasSubstr("\r\nContent-Type: application/json\r\n"));
    EXPECT_THAT(sent, HasSubstr("\r\nContent-Length: " + std::to_string(body.size()) + "\r\n"));
    EXPECT_THAT(sent, testing::EndsWith("\r\n\r\n" + body));
    // This server sends no interim answer, so a client that announced its body with Expect would
    // hold it back for a while.
    EXPECT_THAT(sent, Not(HasSubstr("Expect:")));
  }
}

TEST_F(WebTest, AMovedAddressGetsTheWholeRequestAgain) {
  for (const Method method : {Method::POST, Method::PUT}) {
    // The server gets two requests here, /moved and then /hello. The second must still have the
    // method and the body.
    Web.Ask({Server.Address("/moved"), method, "report", "application/json"});
    const std::string sent = Server.Requests().back();
    EXPECT_THAT(sent, StartsWith(std::string(NameOf(method)) + " /hello "));
    EXPECT_THAT(sent, testing::EndsWith("\r\n\r\nreport"));
  }
}

TEST_F(WebTest, AFormIsNotPostedToWhereItsAnswerLies) {
  // With PostsAgain off, the redirect is followed by a plain GET, and the form's content stays
  // with the first address.
  const Answer answer = Web.Ask(
      {.Address = Server.Address("/moved"), .Method = Method::POST, .Body = "sesame", .PostsAgain = false});
  EXPECT_EQ(answer.Body, "Good morning, Зоя");
  EXPECT_THAT(Server.Requests().back(), AllOf(StartsWith("GET /hello "), Not(HasSubstr("sesame"))));
}

TEST_F(WebTest, EndsASilentRequestAtItsTimeLimit) {
  const auto start = std::chrono::steady_clock::now();
  // Receive itself would wait 10 seconds and then return nothing, so an answer in under 5 can only
  // come from the request's own limit.
  const auto answer = Receive({.Address = Server.Address("/silent"), .TimeLimit = 0.1f});
  ASSERT_TRUE(answer);
  EXPECT_TRUE(answer->IsNetworkError());
  EXPECT_LT(Seconds(std::chrono::steady_clock::now() - start).count(), 5);
}

TEST_F(WebTest, CancelsARequestWithoutAnAnswer) {
  std::stop_source stop;
  Request silent{.Address = Server.Address("/silent"), .Stop = stop.get_token()};
  // Waits until the server has the request, so that the stop meets one under way and not one that
  // has yet to begin.
  std::thread canceller([&] {
    while (Server.Requests().empty()) std::this_thread::yield();
    stop.request_stop();
  });
  EXPECT_TRUE(Web.Ask(silent).IsNetworkError());  // a cancelled request gets an answer too
  canceller.join();
  // A token that is already stopped means that Send's callback is not called at all, so the full
  // 0.1 seconds pass here.
  EXPECT_FALSE(Receive({.Address = Server.Address("/hello"), .Stop = stop.get_token()}, 0.1));
}

TEST_F(WebTest, ClosesWithoutWaitingForSilentServers) {
  const auto start = std::chrono::steady_clock::now();
  {
    // This client ends with the block while its requests are still open. The server can take in
    // several of them because it puts silent callers aside and accepts the next.
    CurlWeb web(Main);
    for (int i = 0; i < 10; ++i)
      web.Send({.Address = Server.Address("/silent")}, [](const Answer&) { ADD_FAILURE(); });
    while (Server.Requests().empty()) std::this_thread::yield();
  }
  EXPECT_LT(Seconds(std::chrono::steady_clock::now() - start).count(), 5);
  // An answer that was queued before the client closed would reach its callback here and fail the
  // test.
  Main.Poll();
}

TEST_F(WebTest, LogsNothingThatCouldHoldASecret) {
  std::vector<std::string> logged;
  const auto listening = OnLog([&](const LogLine& line) { logged.push_back(line.Text); });
  // One secret is in the query of a request that gets an error status, the other in the path of
  // one that finds no server.
  Receive({.Address = Server.Address("/broken?token=secret")});
  Receive({.Address = "http://127.0.0.1:1/secret"});
  // Without this, an empty list could just mean that the lines were still waiting.
  DeliverQueuedLogLines();
  EXPECT_THAT(logged, testing::IsEmpty());
}

TEST_F(WebTest, TheConnectionIsThereOnlyWhenThePageItselfAnswers) {
  // An ordinary request would follow /moved to a 200 and count /empty as a success; the checker
  // must accept neither.
  for (const auto& [path, expected] :
       {std::pair{"/hello", true}, {"/moved", false}, {"/empty", false}, {"/broken", false}}) {
    std::optional<bool> connected;
    // The checker is a temporary and gone after this statement, so a check that is answered later,
    // in Poll, has to work without it.
    ConnectionChecker(Web, Server.Address(path)).Check([&] { connected = true; }, [&] { connected = false; });
    while (!connected) Main.Poll();
    EXPECT_EQ(connected, expected) << path;
  }
}

TEST(QuietWeb, AnswersWhatATestSaysAndElseHasNoNetwork) {
  threads::MainThread main;
  std::vector<Answer> answers;
  const auto keep = [&](const Answer& answer) { answers.push_back(answer); };
  // Without a script the answer is a network error. Both share one main thread, which must hold
  // the answers back until Poll and give them in the order of sending.
  QuietWeb out(main), scripted(main, [](const Request&request) { return Answer{200, "", request.Body}; });
  out.Send({}, keep);
  scripted.Send({.Body = "echo"}, keep);
  EXPECT_TRUE(answers.empty());
  main.Poll();
  ASSERT_EQ(answers.size(), 2u);
  EXPECT_TRUE(answers[0].IsNetworkError());
  EXPECT_EQ(answers[1].Body, "echo");
}

TEST(EscapeSegment, LeavesNothingThatWouldChangeThePath) {
  EXPECT_EQ(EscapeSegment("a-b_c.d~9"), "a-b_c.d~9");
  // Dots may stay since the slash is escaped and they no longer form a step upwards. The é is two
  // bytes in UTF-8 and becomes two escapes.
  EXPECT_EQ(EscapeSegment("../x?y=1&z#é"), "..%2Fx%3Fy%3D1%26z%23%C3%A9");
  EXPECT_EQ(EscapeSegment(""), "");
}

TEST(OthersCanRead, UnlessItGoesOverHttpsOrStaysWithinThisMachine) {
  for (const char* address :
       {"https://logs.test/", "HTTPS://logs.test", "http://127.0.0.1:80/", "http://localhost/"})
    EXPECT_FALSE(OthersCanRead(address)) << address;
  // What stands before an @ is a user name, so the second address leads to logs.test. Without a
  // known scheme, even a loopback address counts as readable.
  for (const char* address : {"http://logs.test/", "http://127.0.0.1@logs.test/",
                              "http://localhost.logs.test/", "logs.test", "ftp://127.0.0.1/", ""})
    EXPECT_TRUE(OthersCanRead(address)) << address;
}

}  // namespace
}  // namespace engine::web
