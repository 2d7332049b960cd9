#pragma once

#include <exception>
#include <source_location>
#include <utility>

#include "core/logging/LogPublisher.h"
#include "core/services/IDateTimeService.h"

namespace core::logging {

// Is called before and after each message.
class LoggerModule {
 public:
  virtual ~LoggerModule() = default;
  virtual std::string Name() const = 0;
  virtual void BeforeLog() {}
  virtual void AfterLog(const LogMessage&) {}
  virtual void ExceptionLog(const std::exception&) {}
  virtual void Initialize() {}
};

// A log that adds the calling class and method to each message, and can be limited to some classes.
//
//   _logger.Log(Level::Warning, "The list is empty");
class Logger {
 public:
  using From = std::source_location;

  explicit Logger(const IDateTimeService& dateTime) : _dateTime(dateTime) {}

  bool IsOn = true;
  bool IsDebugOn = true;
  Level DefaultLevel = Level::Debug;
  LogPublisher Publisher;

  void Log(const std::string& message = "There is no message", bool forcePublish = false,
           From from = From::current()) {
    Log(DefaultLevel, message, forcePublish, from);
  }
  void Log(Level level, const std::string& message, bool forcePublish = false, From from = From::current());
  // Logs in the name of another class.
  template <class T>
  void Log(Level level, const std::string& message, bool forcePublish = false, From from = From::current()) {
    Log(level, message, NameOfClass<T>(), from, forcePublish);
  }
  void Log(const std::exception& error, From from = From::current());
  template <class T>
  void Log(const std::exception& error, From from = From::current()) {
    Log(Level::Error, Describe(error, from), NameOfClass<T>(), from, false);
  }

  // In the place of a module of the same name.
  void Install(std::shared_ptr<LoggerModule> module);
  void Uninstall(const std::string& name) { _modules.erase(name); }

  // Writes to the terminal from now on.
  void DefaultInitialization();

  static std::string Describe(const std::exception& error, const From& from);

 private:
  void Log(Level level, const std::string& message, const std::string& callingClass, const From& from,
           bool forcePublish);

  const IDateTimeService& _dateTime;
  std::map<std::string, std::shared_ptr<LoggerModule>> _modules;
};

// For what only a developer wants to know: all its messages are of the level Debug.
//
//   DebugLogger(_logger).Log("The list is empty");
class DebugLogger {
 public:
  using From = Logger::From;

  explicit DebugLogger(Logger& logger) : _logger(logger) {}

  void Log(const std::string& message = "There is no message", From from = From::current()) {
    _logger.Log(Level::Debug, message, false, from);
  }
  void Log(const std::exception& error, From from = From::current()) { Log(std::string(error.what()), from); }
  // In the name of another class.
  template <class T>
  void Log(const std::string& message, From from = From::current()) {
    _logger.Log<T>(Level::Debug, message, false, from);
  }
  template <class T>
  void Log(const std::exception& error, From from = From::current()) {
    Log<T>(Logger::Describe(error, from), from);
  }

 private:
  Logger& _logger;
};

// Sends a logger's messages to the log of the program, however often it is asked to.
class LoggerConfigurator {
 public:
  explicit LoggerConfigurator(Logger& logger) : _logger(logger) {}
  void ConfigureLogger() {
    if (!std::exchange(_configured, true))
      _logger.Publisher.AddHandler(std::make_shared<EngineConsoleHandler>());
  }
  // Only these classes speak from now on, and errors.
  void LoadClasses(const std::vector<std::string>& classNames) {
    for (const std::string& name : classNames)
      if (!name.empty()) _logger.Publisher.AddClass(ShortName(name), "");
  }

 private:
  Logger& _logger;
  bool _configured = false;
};

}  // namespace core::logging
