#pragma once

#include <atomic>
#include <functional>
#include <set>
#include <stop_token>

#include "analytics/logs/ILoggly.h"
#include "analytics/logs/LogModel.h"
#include "engine/files/Preferences.h"
#include "engine/threads/ThreadPool.h"
#include "engine/web/Web.h"

namespace analytics::logs {

// "LogCollector" in services.json. Nothing is sent unless both are there. The token becomes a part of the
// address, so that must begin with https.
struct LogglyAddress {
  std::string Url;    // "https://logs.example.org/"
  std::string Token;  // of the collector's customer
};
MARKS(LogglyAddress, {.MayMiss = true})
DESCRIBE(LogglyAddress, Url, Token)

// One for the whole process. The log never waits for the network: each message is sent once, from another
// thread, and lost when that fails.
class Loggly final : public ILoggly {
 public:
  Loggly(engine::web::IWeb& web, const engine::device::Facts& facts, engine::files::Preferences& preferences,
         const LogglyAddress& address);
  // Gives the last messages a moment.
  ~Loggly() override;

  using ILoggly::AddAllowedType;
  ILoggly& AddAllowedType(std::string_view name) override;
  ILoggly& AddNamespace(std::string_view name, const std::vector<std::string_view>& classes) override;

 private:
  bool IsAllowed(const engine::LogLine& line) const;
  void Hear(const engine::LogLine& line);
  void Send(const LogModel& message);

  engine::web::IWeb& _web;
  const std::string _url;
  const LogModel _details;
  std::set<std::string, std::less<>> _allowedTypes;

  std::atomic<int> _waiting = 0;
  std::stop_source _closing;
  engine::threads::ThreadPool _pool{1};  // the last member, since its thread uses the others
  engine::Subscription _log;
};

}  // namespace analytics::logs
