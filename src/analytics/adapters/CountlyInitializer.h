/*
 * Fits the shared client handlers to Countly by filling in ICountly and their log names, and adds
 * two handlers with rules of their own. Called supplies the name as the first argument of the base
 * constructor, so the constructors here leave it out. For the player's properties the number type
 * is double, so calculating operations expect a value that holds one.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ClientHandlers.h"
#include "analytics/adapters/ICountly.h"

namespace analytics::adapters {

// Hears nothing of the lessons.
class CountlyEventHandler final : public Called<"CountlyEventHandler", ClientEventHandler<ICountly>> {
 public:
  // The tutorial goes to the base and is also kept here, as SendEvent asks it again.
  CountlyEventHandler(ICountly& client, const game::TutorialState& tutorial)
      : Called(client, events::Services::Countly, tutorial), _tutorial(tutorial) {}

 protected:
  // The state is read at each sending, not once at the start, so events begin to flow as soon as
  // the lessons are over. Those skipped are not kept for later.
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override {
    if (!_tutorial.IsTutorial) Called::SendEvent(attribute, paramsBuffer);
  }

 private:
  const game::TutorialState& _tutorial;
};

// Counts the videos that were watched to their end.
class CountlyAdHandler final : public AbstractAdHandler {
 public:
  explicit CountlyAdHandler(ICountly& client) : _client(client) {}

 protected:
  void PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) override;

 private:
  ICountly& _client;
};

using CountlyUserPropertyUpdateHandler =
    Called<"CountlyUserPropertyUpdateHandler", ClientUserPropertyUpdateHandler<ICountly, double>>;
using CountlyGameOverHandler = Called<"CountlyGameOverHandler", ClientGameOverHandler<ICountly>>;
using CountlyUpdateUsernameHandler = ClientUpdateUsernameHandler<ICountly>;
// Ready for use, but the initializer below does not add them.
using CountlySaveSettingsHandler = Called<"CountlySaveSettingsHandler", ClientSaveSettingsHandler<ICountly>>;
using CountlyUiHandler = Called<"CountlyUiHandler", ClientUiHandler<ICountly>>;
using CountlyViewHandler = Called<"CountlyViewHandler", ClientViewHandler<ICountly>>;

class CountlyAnalytics final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

// The client is an interface, so it is held as a reference; the handlers then get the same object.
class CountlyInitializer final : public AnalyticInitializer<CountlyAnalytics, ICountly&> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override;
};

}  // namespace analytics::adapters
