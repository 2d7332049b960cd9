/*
 * Reports adverts and changes of the player's balance to the client, and puts together the
 * handlers that serve it. The dispatcher is started only after the last of them has been added.
 */
#include "analytics/adapters/ZxAnalyticsInitializer.h"

#include "engine/base/Text.h"
#include "game/world/GameSignals.h"

namespace analytics::adapters {

void ZxAnalyticsAdHandler::PublishEvent(core::EAdState state, Segment segment,
                                        std::optional<double> duration) {
  // The bare key stands for a completed advert and other states are appended to it, so Open gives
  // "ad.impression.vast.open".
  std::string key = "ad.impression.vast";
  if (state != core::EAdState::Complete) key += '.' + engine::ToLower(engine::NameOf(state));
  _client.Events().RecordEventAsync(key, segment, true, 1, 0, duration);
}

void ZxAnalyticsChangeVirtualBalanceHandler::HandleSignal(const events::AnySignal& signal) {
  const auto* change = signal.As<signals::SignalChangeVirtualCurrencyBalance>();
  // The tutorial is looked at anew for each signal, so reports begin as soon as it ends. A change
  // whose source has no name is dropped.
  if (!change || _tutorial.IsTutorial || change->Source.Name.empty()) return;
  _client.Balance().RecordChangeVirtualCurrencyBalance(change->Currency, change->Delta, change->Source.Name,
                                                       change->Source.Argument);
}

void ZxAnalyticsInitializer::Initialize() {
  Add<ZxAnalyticsEventHandler>(_client, events::Services::Zx, _tutorial);
  Add<ZxAnalyticsUserPropertyUpdateHandler>(_client);
  Add<ZxAnalyticsChangeVirtualBalanceHandler>(_client, _tutorial);
  Add<ZxAnalyticsGameOverHandler>(_client);
  Add<ZxAnalyticsAdHandler>(_client);
  Add<ZxAnalyticsUpdateUsernameHandler>(_client);
  _dispatcher.Init();
}

}  // namespace analytics::adapters
