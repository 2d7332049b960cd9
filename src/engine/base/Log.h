#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/base/EnumNames.h"
#include "engine/base/Subscription.h"

// One log for the whole process. Lines go to the terminal at once, and to subscribers on the main thread.
namespace engine {

ENUM(LogType, Error = 0, Assert = 1, Warning = 2, Log = 3, Exception = 4)

struct LogLine {
  std::string Text;
  std::string Stack;
  LogType Type = LogType::Log;
};

void LogDetail(std::string_view text);  // only for subscribers: the terminal leaves it out
void LogInfo(std::string_view text);
void LogWarning(std::string_view text);
void LogError(std::string_view text);
void LogException(std::string_view text);

// What a subscriber logs itself does not reach it again.
Subscription OnLog(std::function<void(const LogLine&)> receive);
// Hands on what other threads have logged. The frame driver calls it once a frame.
void DeliverQueuedLogLines();

// Errors and exceptions so far: a run that must be clean compares this with 0.
int LoggedErrorCount();

}  // namespace engine
