/*
 * Formats log messages as text and writes them to standard output or to the engine's log. A
 * handler gets its formatter when it is made. The engine's log has three kinds of entry, so the
 * levels are folded into those, and None is dropped.
 */
#include "core/logging/Handlers.h"

#include <iostream>

#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace core::logging {

std::string DefaultFormat(const LogMessage& message) {
  const std::string moment = message.DateTime.ToText();  // "12/18/2026 14:05:00"
  // Cuts at fixed positions, so it needs two digits for month and day and four for the year: the
  // moment above gives 18.12.2026, and the five characters from 11 give 14:05.
  const std::string day = moment.substr(3, 2) + "." + moment.substr(0, 2) + "." + moment.substr(6, 4);
  return engine::Format("{0} {1}: {2} [line: {3} {4} -> {5}()]: {6}", day, moment.substr(11, 5),
                        message.Level, message.LineNumber, message.CallingClass, message.CallingMethod,
                        message.Text);
}

std::string ShortFormat(const LogMessage& message) {
  return engine::Format("{0}, [{1}]: {2}", message.Level, message.CallingClass, message.Text);
}

void ConsoleLoggerHandler::Publish(const LogMessage& message) {
  std::cout << _format(message) << std::endl;
}

void EngineConsoleHandler::Publish(const LogMessage& message) {
  switch (message.Level) {
    case Level::None:
      return;
    case Level::Info:
    case Level::Fine:
    case Level::Debug:
      return engine::LogInfo(_format(message));
    case Level::Warning:
      return engine::LogWarning(_format(message));
    case Level::Error:
    case Level::Severe:
      return engine::LogError(_format(message));
  }
  // Reached only by a number that is no named level.
  throw engine::OutOfRangeError("level");
}

}  // namespace core::logging
