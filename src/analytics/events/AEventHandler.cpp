/*
 * Builds one event from a signal or a finished call and gives it to SendEvent. The table tells
 * what this service wants to know; the parameters come from the fields of the signal's record, or
 * from the arguments and the result of the call. Both paths start from emptied additional
 * parameters and share GetParameters, which walks nested records and can still call the event off.
 */
#include "analytics/events/AEventHandler.h"

#include "core/proxies/MarksOfCalls.h"
#include "engine/base/Errors.h"

namespace analytics::events {

using engine::describe::Value;

namespace {

constexpr const char* IsTutorial = "tutorial";

// Services know enumerations by their names.
Value Named(Value value) {
  return value.As<engine::describe::EnumValue>() ? Value(value.ToText()) : value;
}

}  // namespace

void AEventHandler::HandleSignal(const AnySignal& signal) {
  const AnnotatedRecord* about = _events.FindSignal(signal.Type, _service);
  if (!about) return;
  ParamsBuffer paramsBuffer;
  // A false answer may leave the buffer half filled, so it is dropped together with the event.
  if (!GetParameters(*about, signal.Record, CreateEmptyParams(), paramsBuffer)) return;
  paramsBuffer.Add(IsTutorial, _tutorial.IsTutorial);
  SendEvent(about->Event, paramsBuffer);
}

void AEventHandler::HandleSignalProxyAfter(const core::proxies::ReturnMessage& methodMessage) {
  const auto* mark = methodMessage.MethodInfo.FindMark(core::proxies::marks::ReportEvent);
  const MethodAttribute* method = mark ? _events.FindMethod(mark->Key, _service) : nullptr;
  if (!method) return;
  IParameters& additional = CreateEmptyParams();
  ParamsBuffer paramsBuffer;
  if (method->Params) {
    // More arguments than keys are fine: with one key and three arguments, the last two are
    // ignored.
    if (methodMessage.Args.size() < method->Params->size())
      throw engine::ArgumentError("params count should be less or equal then ArgCount");
    for (std::size_t i = 0; i < method->Params->size(); ++i) {
      const std::string_view key = (*method->Params)[i];
      if (key.empty() || methodMessage.Args[i].IsAbsent()) continue;
      const Value value = Named(methodMessage.Args[i]);
      additional.Fill(*method, value);
      paramsBuffer.Add(std::string(key), value);
    }
    const Value& result = methodMessage.ReturnValue;
    if (!method->ReturnValueParameter.empty()) {
      // An absent argument costs only its own parameter, but an absent result cancels the event.
      if (result.IsAbsent()) return;
      paramsBuffer.Add(std::string(method->ReturnValueParameter), result);
    }
    if (method->ReturnValueParameterAsClass) {
      const auto* object = result.As<engine::describe::RecordView>();
      if (!object ||
          !GetParameters(_events.GetObject(*object->About), object->Data, additional, paramsBuffer))
        return;
    }
    // Inside the block, so a method without a key list does not send even this flag.
    paramsBuffer.Add(IsTutorial, _tutorial.IsTutorial);
  }
  SendEvent(*method, paramsBuffer);
}

// False when the event is not to be sent.
bool AEventHandler::GetParameters(const AnnotatedRecord& about, const void* record, IParameters& additional,
                                  ParamsBuffer& paramsBuffer) const {
  // A condition for other services does not count here. One that fails in a nested record cancels
  // the whole event, not just that record's parameters.
  for (const SendEventCondition& condition : about.Conditions)
    if (Has(condition.For, _service) && !condition.Holds(record)) return false;
  for (const AnnotatedField& field : about.Fields) {
    if (!Has(field.For, _service)) continue;
    const Value value = Named(engine::describe::ToValue(*field.Is, field.Find(record)));
    if (value.IsAbsent()) continue;
    if (field.Attribute.Event.empty()) {
      // A field without a key has to hold a record that the table describes; its members join the
      // same buffer.
      const auto* object = value.As<engine::describe::RecordView>();
      if (!GetParameters(_events.GetObject(*object->About), object->Data, additional, paramsBuffer))
        return false;
      continue;
    }
    additional.Fill(field.Attribute, value);
    paramsBuffer.Add(std::string(field.Attribute.Event), value);
  }
  return true;
}

}  // namespace analytics::events
