/*
 * Sends each line to the terminal and then to the subscribed receivers. Write does the first part
 * on the calling thread; on the main thread it goes straight on to Deliver, while other threads
 * leave the line in a locked queue until DeliverQueuedLogLines runs. Receivers may therefore see
 * lines in another order than the terminal. The list of receivers has no lock, so subscribing and
 * delivering belong to the main thread.
 */
#include "engine/base/Log.h"

#include <spdlog/sinks/stdout_color_sinks.h>
#include <spdlog/spdlog.h>

#include <algorithm>
#include <atomic>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

#include "engine/base/TerminalLog.h"

namespace engine {
namespace {

struct Receiver : Subscribed {
  explicit Receiver(std::function<void(const LogLine&)> receive) : Receive(std::move(receive)) {}
  std::function<void(const LogLine&)> Receive;
  // Set while Receive runs; a line logged from inside it skips this receiver but reaches the
  // others.
  bool Busy = false;
};

struct Hub {
  std::shared_ptr<spdlog::logger> Terminal = [] {
    auto logger = spdlog::stderr_color_mt("wickerwind");
    logger->set_pattern("%H:%M:%S.%e %^%l%$ %v");
    return logger;
  }();
  // Whichever thread calls TheHub first counts as the main one, so that call must not come from a
  // worker.
  const std::thread::id MainThread = std::this_thread::get_id();
  std::vector<std::shared_ptr<Receiver>> Receivers;
  std::mutex QueueLock;
  std::vector<LogLine> Queue;
  std::atomic<int> Errors = 0;
};

// Made by the first line of the main thread, and never destroyed: the last lines come from destructors.
Hub& TheHub() {
  static Hub& hub = *new Hub;
  return hub;
}

void Deliver(const LogLine& line) {
  auto& receivers = TheHub().Receivers;
  // Receivers that are no longer Live are dropped here, at the next line, but not while their own
  // call is still running.
  std::erase_if(receivers, [](const auto& receiver) { return !receiver->Live && !receiver->Busy; });
  const auto now = receivers;  // a receiver may subscribe others
  for (const auto& receiver : now) {
    if (!receiver->Live || receiver->Busy) continue;
    struct Guard {
      // A reference, so that the destructor clears the receiver's flag even when Receive throws.
      bool& Busy;
      ~Guard() { Busy = false; }
    } guard{receiver->Busy = true};
    try {
      receiver->Receive(line);
    } catch (const std::exception& error) {
      // Told to the terminal only: the other receivers may fail in the same way.
      TheHub().Terminal->error("A receiver of the log failed: {}", error.what());
    }
  }
}

void Write(LogType type, spdlog::level::level_enum level, std::string_view text) {
  Hub& hub = TheHub();
  hub.Terminal->log(level, "{}", text);
  if (type == LogType::Error || type == LogType::Exception) ++hub.Errors;
  LogLine line{std::string(text), {}, type};
  if (std::this_thread::get_id() == hub.MainThread) return Deliver(line);
  const std::lock_guard lock(hub.QueueLock);
  hub.Queue.push_back(std::move(line));
}

}  // namespace

void LogDetail(std::string_view text) {
  Write(LogType::Log, spdlog::level::debug, text);
}
void LogInfo(std::string_view text) {
  Write(LogType::Log, spdlog::level::info, text);
}
void LogWarning(std::string_view text) {
  Write(LogType::Warning, spdlog::level::warn, text);
}
void LogError(std::string_view text) {
  Write(LogType::Error, spdlog::level::err, text);
}
void LogException(std::string_view text) {
  Write(LogType::Exception, spdlog::level::critical, text);
}

Subscription OnLog(std::function<void(const LogLine&)> receive) {
  auto receiver = std::make_shared<Receiver>(std::move(receive));
  TheHub().Receivers.push_back(receiver);
  return Subscription(receiver);
}

void DeliverQueuedLogLines() {
  std::vector<LogLine> lines;
  {
    const std::lock_guard lock(TheHub().QueueLock);
    // Swapped out under the lock and delivered after it, so other threads can go on logging while
    // receivers run. What they add meanwhile waits for the next call.
    lines.swap(TheHub().Queue);
  }
  for (const LogLine& line : lines) Deliver(line);
}

void KeepInfoOffTheTerminal() {
  // Receivers still get every line, since Write delivers whatever the terminal's level is.
  TheHub().Terminal->set_level(spdlog::level::warn);
}

int LoggedErrorCount() {
  return TheHub().Errors;
}

}  // namespace engine
