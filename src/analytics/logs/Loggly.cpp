/*
 * Passes log lines on to the collector. A line reaches Hear through the subscription to the log;
 * IsAllowed chooses, With joins it to the machine's details, and the pool's one thread posts it in
 * Send. The count _waiting links both sides: Hear raises it, and the pool lowers it after each
 * attempt.
 */
#include "analytics/logs/Loggly.h"

#include "engine/describe/Json.h"

namespace analytics::logs {
namespace {

// The message that is being sent counts too, as _waiting falls only after Send.
constexpr int MostWaiting = 200;        // messages, while the collector is slow
constexpr float TimeLimit = 10;         // seconds for one of them
constexpr double LastMessagesTime = 1;  // seconds that the end of the game may take

std::string AddressOf(const LogglyAddress& to) {
  return to.Url + (to.Url.ends_with('/') ? "" : "/") + "inputs/" + engine::web::EscapeSegment(to.Token) +
         "/tag/http";
}

// Of "[DiaryService] UnlockRecord" this is "DiaryService".
std::string_view ClassOf(std::string_view message) {
  // The first bracket of each kind counts: in the example open is 0 and close is 13, so 12
  // characters from index 1 are taken.
  const auto open = message.find('['), close = message.find(']');
  if (open == message.npos || close == message.npos || close < open) return {};
  return message.substr(open + 1, close - open - 1);
}

}  // namespace

// The subscription comes last, so that Hear finds the other members ready.
Loggly::Loggly(engine::web::IWeb& web, const engine::device::Facts& facts,
               engine::files::Preferences& preferences, const LogglyAddress& address)
    : _web(web),
      _url(AddressOf(address)),
      _details(LogModel::DetailModel(facts, engine::device::InstallationId(preferences))),
      _log(engine::OnLog([this](const engine::LogLine& line) { Hear(line); })) {}

// First no new lines come in, then the waiting ones get their moment, and last the stop token asks
// a request that still runs to end.
Loggly::~Loggly() {
  _log.End();
  _pool.Finish(LastMessagesTime);
  _closing.request_stop();
}

ILoggly& Loggly::AddAllowedType(std::string_view name) {
  _allowedTypes.emplace(name);
  return *this;
}

// For the name "a::b", the class "a::b::C" allows "C", while "a::b::c::D" is passed over, as its
// part before the last colons is "a::b::c".
ILoggly& Loggly::AddNamespace(std::string_view name, const std::vector<std::string_view>& classes) {
  for (const std::string_view each : classes)
    if (const auto colons = each.rfind("::"); colons != each.npos && each.substr(0, colons) == name)
      AddAllowedType(each.substr(colons + 2));
  return *this;
}

bool Loggly::IsAllowed(const engine::LogLine& line) const {
  switch (line.Type) {
    case engine::LogType::Log:
      return _allowedTypes.contains(ClassOf(line.Text));
    case engine::LogType::Assert:
    case engine::LogType::Warning:
      return false;
    case engine::LogType::Error:
    case engine::LogType::Exception:
      return true;
  }
  return false;
}

void Loggly::Hear(const engine::LogLine& line) {
  if (!IsAllowed(line) || _waiting >= MostWaiting) return;
  ++_waiting;
  // The task owns its copy of the message, so it doesn't need the line after Hear returns.
  _pool.Run([this, message = _details.With(line)] {
    Send(message);
    --_waiting;
  });
}

void Loggly::Send(const LogModel& message) try {
  _web.Ask({.Address = _url,
            .Method = engine::web::Method::POST,
            .Body = engine::describe::ToJson(message),
            .ContentType = "application/x-www-form-urlencoded",
            .TimeLimit = TimeLimit,
            .FollowRedirects = false,
            .Stop = _closing.get_token()});
} catch (const std::exception&) {
  // The log would bring this error back here.
}

}  // namespace analytics::logs
