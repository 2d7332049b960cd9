/*
 * Joins the shared handlers to the game's own client. Most of them are templates made for
 * IZxAnalytics and, where they log, given a name through Called; two are written out because they
 * use calls or conditions of their own. The initializer at the end creates the handlers with the
 * client it was given and starts the dispatcher.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ClientHandlers.h"
#include "analytics/client/IZxAnalytics.h"

// Tells the game's own analytics client.
namespace analytics::adapters {

using client::IZxAnalytics;

class ZxAnalyticsAdHandler final : public AbstractAdHandler {
 public:
  explicit ZxAnalyticsAdHandler(IZxAnalytics& client) : _client(client) {}

 protected:
  // Receives what the base class has gathered from the signal, and chooses the key by the state.
  void PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) override;

 private:
  // Not owned: the client must outlive the handler.
  IZxAnalytics& _client;
};

// Where the player's coins come from and go to, once the lessons are over.
class ZxAnalyticsChangeVirtualBalanceHandler final : public events::IAnalyticHandler {
 public:
  ZxAnalyticsChangeVirtualBalanceHandler(IZxAnalytics& client, const game::TutorialState& tutorial)
      : _client(client), _tutorial(tutorial) {}
  void HandleSignal(const events::AnySignal& signal) override;

 private:
  IZxAnalytics& _client;
  // A reference and not a copied flag, so that HandleSignal sees the tutorial end while the
  // handler lives.
  const game::TutorialState& _tutorial;
};

using ZxAnalyticsEventHandler = Called<"ZxAnalyticsEventHandler", ClientEventHandler<IZxAnalytics>>;
using ZxAnalyticsUserPropertyUpdateHandler =
    Called<"ZxAnalyticsUserPropertyUpdateHandler",
           ClientUserPropertyUpdateHandler<IZxAnalytics, std::int64_t>>;
using ZxAnalyticsGameOverHandler = Called<"ZxAnalyticsGameOverHandler", ClientGameOverHandler<IZxAnalytics>>;
using ZxAnalyticsUpdateUsernameHandler = ClientUpdateUsernameHandler<IZxAnalytics>;
// Ready for use, but the initializer below does not add them.
using ZxAnalyticsSaveSettingsHandler =
    Called<"ZxAnalyticsSaveSettingsHandler", ClientSaveSettingsHandler<IZxAnalytics>>;
using ZxAnalyticsUiHandler = Called<"ZxAnalyticsUiHandler", ClientUiHandler<IZxAnalytics>>;
using ZxAnalyticsViewHandler = Called<"ZxAnalyticsViewHandler", ClientViewHandler<IZxAnalytics>>;

// Adds no behaviour to AbstractAnalytic, only a type of its own that the initializer can name.
class ZxAnalyticsDispatcher final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

class ZxAnalyticsInitializer final : public AnalyticInitializer<ZxAnalyticsDispatcher, IZxAnalytics&> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override;
};

}  // namespace analytics::adapters
