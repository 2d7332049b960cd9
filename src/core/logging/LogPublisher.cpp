/*
 * Filters log messages by their class and passes the rest to the handlers. The filter is off until
 * AddClass lists a first class and clears AllowedAll; from then on a message needs a listed class
 * or the forced flag.
 */
#include "core/logging/LogPublisher.h"

namespace core::logging {

std::string ShortName(std::string_view name) {
  const auto colon = name.rfind(':');
  return std::string(colon == name.npos ? name : name.substr(colon + 1));
}

void LogPublisher::AddClass(const std::string& name, std::string color) {
  // Adding a known class again changes nothing: emplace keeps the old colour, and AllowedAll is
  // left alone.
  if (_allowedClasses.emplace(name, std::move(color)).second) AllowedAll = false;
}

LogPublisher& LogPublisher::AddHandler(std::shared_ptr<ILoggerHandler> handler) {
  if (handler) _loggerHandlers.push_back(std::move(handler));
  return *this;
}

bool LogPublisher::RemoveHandler(const ILoggerHandler& handler) {
  return std::erase_if(_loggerHandlers, [&](const auto& one) { return one.get() == &handler; }) > 0;
}

void LogPublisher::Publish(LogMessage message, bool forced) {
  const auto allowed = _allowedClasses.find(message.CallingClass);
  const bool isListed = allowed != _allowedClasses.end();
  if (!forced && !AllowedAll && !isListed) return;
  // Colours the publisher's own copy, so the caller's message stays as it was.
  if (AllowedColor && isListed) message.Color = allowed->second;
  for (const auto& handler : _loggerHandlers) handler->Publish(message);
}

}  // namespace core::logging
