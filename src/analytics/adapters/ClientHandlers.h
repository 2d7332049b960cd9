/*
 * Templates of handlers that turn signals, results of marked methods, and game events into calls
 * on a client with Events, UserDetails and Views. The client is a template parameter, so any type
 * with the operations that a handler uses will do, without a common base. Events carry a segment,
 * a count and optional numbers, while lasting facts about the player go into UserDetails. The
 * handlers keep a reference to the client and a view of their name, so both must outlive them.
 */
#pragma once

#include "analytics/adapters/ReportingHandlers.h"
#include "analytics/adapters/UserProperties.h"
#include "analytics/client/ZxEventModel.h"
#include "core/proxies/MarksOfCalls.h"
#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

// For services that also count events, and remember what they know of the player: the game's own client and
// Countly. Their clients have the same operations.
namespace analytics::adapters {

// Collects the two numbers that the client takes beside the segment. Both stay empty unless an
// attribute is marked for them.
struct SumAndDuration : events::IParameters {
  std::optional<double> Sum, Duration;

  // The parameter type chooses the field, and other types are ignored. If two attributes are
  // marked as Sum, the later one wins; a value that is no number leaves the field empty.
  void Fill(const events::AnalyticAttribute& attribute, const engine::describe::Value& value) override {
    if (attribute.ParameterType == events::EventParameterType::Sum) Sum = value.Number();
    if (attribute.ParameterType == events::EventParameterType::Duration) Duration = value.Number();
  }
};

// Records an event with its segment, and with a sum and a duration if its attributes gave them.
template <class Client>
class ClientEventHandler : public events::AEventHandler {
 public:
  ClientEventHandler(std::string_view name, Client& client, events::Services service,
                     const game::TutorialState& tutorial)
      : AEventHandler(service, tutorial), _name(name), _client(client) {}

 protected:
  // The assignment wipes the numbers of the previous event and yields the member itself, so that
  // what Fill writes there is what SendEvent reads. Without it, an event without a sum would
  // repeat the last one's.
  events::IParameters& CreateEmptyParams() override { return _additionalParameters = {}; }
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override {
    engine::LogDetail(engine::Format("[{0}] Send event: {1}, segments: \n{2}", _name, attribute.Event,
                                     client::ToText(paramsBuffer)));
    // The count is 1, as each call stands for a single event.
    _client.Events().RecordEventAsync(attribute.Event, paramsBuffer, attribute.UseNumberInSameSession, 1,
                                      _additionalParameters.Sum, _additionalParameters.Duration);
  }

 private:
  const std::string_view _name;
  Client& _client;
  SumAndDuration _additionalParameters;
};

// Looks for Push with a list of texts and takes it as the sign for PushUnique and Pull too, so a
// client that has the first must have all three.
template <class UserDetails>
concept HasLists = requires(UserDetails& user) {
  user.Push("", std::vector<std::string>());
};
// None when the value is no list.
inline std::vector<std::string> TextsOf(const engine::describe::Value& value) {
  std::vector<std::string> texts;
  if (const auto* list = value.As<engine::describe::Value::List>())
    for (const engine::describe::Value& each : *list) texts.push_back(each.ToText());
  return texts;
}

// What an operation does with the client's record of the player. "Number" is the kind of number that it
// takes; a client without lists ignores what is for those.
template <class Number, class UserDetails>
void Apply(UserDetails& user, UserCustomPropertyOperationType operationType, std::string_view key,
           const engine::describe::Value& value) {
  using enum UserCustomPropertyOperationType;
  // Called just by the operations that calculate, so Set and SetOnce take values of other kinds as
  // well. When the value holds no Number, it throws before the record is touched.
  const auto number = [&] {
    if (const auto* known = value.As<Number>()) return *known;
    throw engine::ArgumentError(engine::Format("{0} cannot take this value for {1}", operationType, key));
  };
  switch (operationType) {
    case Set:
      return user.Set(key, value.ToText());
    case SetOnce:
      return user.SetOnce(key, value.ToText());
    case Increment:
      return user.Increment(key);
    case IncrementBy:
      return user.IncrementBy(key, number());
    case Multiply:
      return user.Multiply(key, number());
    case Max:
      return user.Max(key, number());
    case Min:
      return user.Min(key, number());
    case Push:
      // As this is a template, the call is not even compiled for a client without lists; the
      // operation then ends without an error. The same goes for the two below.
      if constexpr (HasLists<UserDetails>) user.Push(key, TextsOf(value));
      return;
    case PushUnique:
      if constexpr (HasLists<UserDetails>) user.PushUnique(key, TextsOf(value));
      return;
    case Pull:
      if constexpr (HasLists<UserDetails>) user.Pull(key, TextsOf(value));
      return;
  }
  // Each case above returns, so this is reached only by a value outside the listed operations,
  // such as a number cast to the enum.
  throw engine::OutOfRangeError("operationType");
}

// The properties change at once, and leave with the client's next save.
template <class Client, class Number>
class ClientUserPropertyUpdateHandler : public events::IAnalyticHandler {
 public:
  ClientUserPropertyUpdateHandler(std::string_view name, Client& client,
                                  const UserCustomPropertyUpdaters& updaters = {})
      : _name(name), _client(client), _updaters(updaters) {}

  // One signal may change several properties, one after another. An empty name throws and ends the
  // loop, but the properties before it have already changed.
  void HandleSignal(const events::AnySignal& signal) override {
    for (const UserCustomProperty& property : _updaters.Of(signal.Type)) {
      if (property.UserProperty.empty()) throw engine::ArgumentError("UserProperty cannot be null or empty");
      Apply<Number>(_client.UserDetails(), property.OperationType, property.UserProperty,
                    property.Value(signal.Record));
    }
  }
  // Runs after a watched method has returned. If the method carries the mark, its return value is
  // stored as text under the mark's key, replacing what was there; unmarked methods are passed
  // over.
  void HandleSignalProxyAfter(const core::proxies::ReturnMessage& methodMessage) override {
    const auto* mark = methodMessage.MethodInfo.FindMark(core::proxies::marks::SetUserProperty);
    if (!mark) return;
    // A marked method has to return something, as there would be nothing to store. The error names
    // the method to make the wrong mark easy to find.
    if (methodMessage.ReturnValue.IsAbsent())
      throw engine::ArgumentError(
          engine::Format("[{0}] Method return value should not be Null, methodMessage: {1}", _name,
                         methodMessage.MethodInfo.Name));
    Apply<Number>(_client.UserDetails(), UserCustomPropertyOperationType::Set, mark->Key,
                  methodMessage.ReturnValue);
  }

 private:
  const std::string_view _name;
  Client& _client;
  // A copy, not a reference: the constructor's default argument is a temporary, which would be
  // gone by the time a signal arrives.
  const UserCustomPropertyUpdaters _updaters;
};

// Records the end of a game and adds its rewards to the player's running totals.
template <class Client>
class ClientGameOverHandler : public AbstractGameOverHandler {
 public:
  ClientGameOverHandler(std::string_view name, Client& client) : _name(name), _client(client) {}

 protected:
  void PublishEvent(const core::profile::GameOverData& data) override {
    const Segment segment = CreateSegment(data);
    engine::LogDetail(engine::Format("[{0}] {1}", _name, client::ToText(segment)));
    // The duration has its own argument here and is not part of the segment; the sum is 0.
    _client.Events().RecordEventAsync("game_ended", segment, true, 1, 0, data.Duration);
    // Rewards of zero or less leave the totals alone: 50 coins and no experience make one
    // increment, of "Coins".
    if (data.RewardCoins > 0) _client.UserDetails().IncrementBy("Coins", data.RewardCoins);
    if (data.RewardXp > 0) _client.UserDetails().IncrementBy("Experience", data.RewardXp);
    // Comes last, when the event and both totals have been handed to the client.
    _client.ReportAll();
  }

 private:
  const std::string_view _name;
  Client& _client;
};

// Records a changed setting as an event, without touching what is known of the player.
template <class Client>
class ClientSaveSettingsHandler : public AbstractSaveSettingsHandler {
 public:
  ClientSaveSettingsHandler(std::string_view name, Client& client) : _name(name), _client(client) {}

 protected:
  void PublishEvent(std::string_view parameter, float value) override {
    engine::LogDetail(engine::Format("[{0}] Settings, parameter: {1}, value: {2}", _name, parameter, value));
    // The closing empty value means that there is no duration, unlike a duration of 0.
    _client.Events().RecordEventAsync("settings", Segment{{"parameter", parameter}, {"value", value}}, false,
                                      1, 0, {});
  }

 private:
  const std::string_view _name;
  Client& _client;
};

template <class Client>
class ClientUpdateUsernameHandler : public AbstractUpdateUsernameHandler {
 public:
  explicit ClientUpdateUsernameHandler(Client& client) : _client(client) {}

 protected:
  // The name must be set before the save, or the save would leave without it. The event tells just
  // that there was a change; the name itself goes into the player's record.
  void PublishChangeUsername(std::string_view newUsername) override {
    _client.UserDetails().Set("Username", std::string(newUsername));
    _client.UserDetails().SaveAsync();
    _client.Events().RecordEventAsync("change_username", false);
  }

 private:
  Client& _client;
};

// Records buttons and toggles under one event name, "ui", told apart by the "type" in the segment.
template <class Client>
class ClientUiHandler : public events::AbstractUiEventHandler {
 public:
  ClientUiHandler(std::string_view name, Client& client, const core::IOpenWindows& windowController,
                  engine::streams::Scheduler& scheduler)
      : AbstractUiEventHandler(windowController, scheduler), _name(name), _client(client) {}

 protected:
  void SendButtonClickEvent(std::string_view key, bool applyPreviousWindowsNames) override {
    engine::LogDetail(engine::Format("[{0}] Send ui button event: {1}", _name, key));
    Send({{"key", key}, {"type", "button"}}, applyPreviousWindowsNames);
  }
  // Differs from a button by "value", the state of the toggle: a switch turned on gives type
  // "toggle", value true.
  void SendChangeToggleEvent(std::string_view key, bool isOn, bool applyPreviousWindowsNames) override {
    engine::LogDetail(engine::Format("[{0}] Send ui toggle event: {1}", _name, key));
    Send({{"key", key}, {"type", "toggle"}, {"value", isOn}}, applyPreviousWindowsNames);
  }

 private:
  // Takes the segment by value, since it may add the names of the windows before sending. They are
  // looked up only if asked for.
  void Send(Segment segment, bool applyPreviousWindowsNames) {
    if (applyPreviousWindowsNames) segment.Add("windows", GetWindowNamesInQueue());
    _client.Events().RecordEventAsync("ui", segment, false, 1, 0, {});
  }

  const std::string_view _name;
  Client& _client;
};

// Turns the opening and closing of windows into views, using the window's name for both so that
// the two can be matched. Other signals are ignored.
template <class Client>
class ClientViewHandler : public events::IAnalyticHandler {
 public:
  ClientViewHandler(std::string_view name, Client& client) : _name(name), _client(client) {}

  void HandleSignal(const events::AnySignal& signal) override {
    if (const auto* opened = signal.As<signals::SignalWindowOpened>()) {
      engine::LogDetail(engine::Format("[{0}] Active window {1}", _name, opened->Name));
      _client.Views().RecordOpenViewAsync(opened->Name, false);
    }
    if (const auto* closed = signal.As<signals::SignalCloseWindow>()) {
      engine::LogDetail(engine::Format("[{0}] Close window {1}", _name, closed->Name));
      _client.Views().RecordCloseViewAsync(closed->Name, false);
    }
  }

 private:
  const std::string_view _name;
  Client& _client;
};

}  // namespace analytics::adapters
