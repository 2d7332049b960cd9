/*
 * Common ground of the initializers for the analytics services: it keeps the dispatcher, the
 * client and what handlers may need besides. A derived class calls Add for each handler in its
 * Initialize and then starts the dispatcher.
 */
#pragma once

#include "analytics/events/AbstractAnalytic.h"
#include "core/services/IOpenWindows.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Scheduler.h"
#include "game/TutorialState.h"

namespace analytics::adapters {

// Gives a service's dispatcher its handlers, and starts it. "Client" is what the constructor asks for.
template <class Dispatcher, class Client>
class AnalyticInitializer : public engine::compose::IInitializable {
 public:
  AnalyticInitializer(Dispatcher& dispatcher, Client client, const core::IOpenWindows& windowController,
                      engine::streams::Scheduler& scheduler, const game::TutorialState& tutorial)
      : _dispatcher(dispatcher),
        _client(client),
        _windowController(windowController),
        _scheduler(scheduler),
        _tutorial(tutorial) {}

 protected:
  // The caller names the handler's type; the arguments go on to its constructor as they are, and
  // the dispatcher takes over the finished handler.
  template <class Handler, class... Arguments>
  void Add(Arguments&&... arguments) {
    _dispatcher.AddHandler(std::make_unique<Handler>(std::forward<Arguments>(arguments)...));
  }

  Dispatcher& _dispatcher;
  // A plain reference if Client is a reference type, otherwise a wrapper held by value.
  Client _client;
  const core::IOpenWindows& _windowController;
  engine::streams::Scheduler& _scheduler;
  const game::TutorialState& _tutorial;
};

}  // namespace analytics::adapters
