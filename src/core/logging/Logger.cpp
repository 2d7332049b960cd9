/*
 * Builds log messages out of a level, a text and the place of the call, and sends them to the
 * publisher. The other overloads end in the private Log, which checks the switches and calls the
 * modules before and after publishing. Class and method names are cut from the function name that
 * the compiler supplies.
 */
#include "core/logging/Logger.h"

#include "engine/base/Format.h"

namespace core::logging {
namespace {

// Of "void core::Foo::Reload(int)" this is "core::Foo::Reload".
std::string_view FullNameOf(const std::source_location& from) {
  std::string_view name = from.function_name();
  auto end = name.find('(');
  // Here the first parenthesis belongs to the namespace, so the next one is sought. "void
  // (anonymous namespace)::Foo::Run()" ends up as "namespace)::Foo::Run", from which ShortName
  // still gets Foo and Run.
  if (name.substr(end).starts_with("(anonymous")) end = name.find('(', end + 1);  // as clang++ writes it
  name = name.substr(0, end);
  // Without a space, as in a constructor's name, rfind gives npos, and adding 1 wraps to 0, which
  // keeps the whole name.
  return name.substr(name.rfind(' ') + 1);
}

std::string_view ScopeOf(std::string_view name) {
  const auto colons = name.rfind("::");
  return colons == name.npos ? std::string_view() : name.substr(0, colons);
}

}  // namespace

void Logger::Log(Level level, const std::string& message, bool forcePublish, From from) {
  Log(level, message, ShortName(ScopeOf(FullNameOf(from))), from, forcePublish);
}

void Logger::Log(const std::exception& error, From from) {
  Log(Level::Error, error.what(), false, from);
  // Modules hear of the exception even while IsOn is false, since only the message goes through
  // that check.
  for (const auto& [name, module] : _modules) module->ExceptionLog(error);
}

// Errors do not know the calls that led to them, so the place that tells of this one stands for them.
std::string Logger::Describe(const std::exception& error, const From& from) {
  return engine::Format("Log exception -> Message: {0}\nStackTrace: {1}:{2}", error.what(), from.file_name(),
                        from.line());
}

void Logger::DefaultInitialization() {
  Publisher.AddHandler(std::make_shared<ConsoleLoggerHandler>());
  Log(Level::Info, "Default initialization");
}

void Logger::Log(Level level, const std::string& message, const std::string& callingClass, const From& from,
                 bool forcePublish) {
  // Stands before BeforeLog, so modules are not told of a message dropped here. One that the
  // publisher filters out still reaches both of their calls.
  if (!IsOn || (level == Level::Debug && !IsDebugOn)) return;
  for (const auto& [name, module] : _modules) module->BeforeLog();
  const LogMessage full{
      _dateTime.Now().Shown,        level, message, callingClass, ShortName(FullNameOf(from)),
      static_cast<int>(from.line())};
  Publisher.Publish(full, forcePublish || level == Level::Error);
  for (const auto& [name, module] : _modules) module->AfterLog(full);
}

void Logger::Install(std::shared_ptr<LoggerModule> module) {
  // The module must not be null, and it is initialized before it replaces one of the same name.
  module->Initialize();
  const std::string name = module->Name();
  _modules.insert_or_assign(name, std::move(module));
}

}  // namespace core::logging
