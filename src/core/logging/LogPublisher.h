#pragma once

#include <map>
#include <memory>
#include <string_view>
#include <vector>

#include "core/logging/Handlers.h"
#include "engine/compose/TypeInfo.h"

namespace core::logging {

// "core::Foo" is called Foo here.
std::string ShortName(std::string_view name);

template <class T>
std::string NameOfClass() {
  return ShortName(engine::compose::TypeInfoOf<T>.Name);
}

// Hands messages to the handlers, in the order in which those came. Once a class has been added, only
// messages of added classes pass, and errors.
class LogPublisher {
 public:
  bool AllowedAll = true;
  bool AllowedColor = false;  // messages get the colour of their class

  template <class T>
  void AddClass(std::string color) {
    AddClass(NameOfClass<T>(), std::move(color));
  }
  void AddClass(const std::string& name, std::string color);  // the first colour of a class stays
  template <class T>
  bool RemoveClass() {
    return _allowedClasses.erase(NameOfClass<T>()) > 0;
  }

  LogPublisher& AddHandler(std::shared_ptr<ILoggerHandler> handler);
  bool RemoveHandler(const ILoggerHandler& handler);

  void Publish(LogMessage message, bool forced);

 private:
  std::map<std::string, std::string> _allowedClasses;
  std::vector<std::shared_ptr<ILoggerHandler>> _loggerHandlers;
};

}  // namespace core::logging
