#pragma once

#include <functional>

#include "core/logging/LogMessage.h"

namespace core::logging {

using Formatter = std::function<std::string(const LogMessage& message)>;

// 18.12.2026 14:05: Warning [line: 12 Foo -> Reload()]: the text
std::string DefaultFormat(const LogMessage& message);
// Warning, [Foo]: the text
std::string ShortFormat(const LogMessage& message);

// Where messages go.
class ILoggerHandler {
 public:
  virtual ~ILoggerHandler() = default;
  virtual void Publish(const LogMessage& message) = 0;
};

// The terminal.
class ConsoleLoggerHandler final : public ILoggerHandler {
 public:
  explicit ConsoleLoggerHandler(Formatter format = DefaultFormat) : _format(std::move(format)) {}
  void Publish(const LogMessage& message) override;

 private:
  const Formatter _format;
};

// The log of the whole program, with its own idea of what is an error.
class EngineConsoleHandler final : public ILoggerHandler {
 public:
  explicit EngineConsoleHandler(Formatter format = DefaultFormat) : _format(std::move(format)) {}
  void Publish(const LogMessage& message) override;

 private:
  const Formatter _format;
};

}  // namespace core::logging
