/*
 * Answers which event a signal, a call or a returned record makes for a service, and checks that
 * no event repeats a key. Signals and records are found by the address of their description,
 * methods by the name of their event. Check gathers keys the way the handlers later gather
 * parameters, so a clash shows when the table is checked and not when an event is sent.
 */
#include "analytics/events/EventTable.h"

#include <algorithm>
#include <set>

#include "engine/base/Errors.h"

namespace analytics::events {
namespace {

// The keys that an event has for one service.
class Keys {
 public:
  Keys(const EventTable& table, std::string_view event, Services service)
      : _table(table), _event(event), _service(service) {
    // Handlers add this key themselves, so a field of the same name would clash with it.
    Add("tutorial");
  }

  void Add(std::string_view key) {
    if (!_known.insert(key).second)
      throw engine::Error("The event " + std::string(_event) + " has the key " + std::string(key) + " twice");
  }
  void Add(const AnnotatedRecord& record) {
    for (const AnnotatedField& field : record.Fields) {
      if (!Has(field.For, _service)) continue;
      // The nested record's keys go into the same set, since its members end up in the same event.
      if (field.Attribute.Event.empty())
        Add(_table.GetObject(field.Is->Fields()));
      else
        Add(field.Attribute.Event);
    }
  }

 private:
  const EventTable& _table;
  const std::string_view _event;
  const Services _service;
  std::set<std::string_view> _known;
};

}  // namespace

// Once, or its events would be sent twice.
void EventTable::Mark(ReportedIn scene, const engine::compose::TypeInfo& signal) {
  // Creates the scene's list on first use. SignalsOf throws for a scene that was never marked.
  auto& marked = _marks[scene];
  if (std::ranges::find(marked, &signal) == marked.end()) marked.push_back(&signal);
}

const AnnotatedRecord* EventTable::FindSignal(const engine::compose::TypeInfo& signal,
                                              Services service) const {
  const auto found = _signals.find(&signal);
  // Null is an ordinary answer: a signal can be marked for a scene without having an event.
  return found != _signals.end() && Has(found->second.For, service) ? &found->second : nullptr;
}

const MethodAttribute* EventTable::FindMethod(std::string_view event, Services service) const {
  const auto found = _methods.find(event);
  if (found == _methods.end())
    throw engine::ArgumentError("Nothing says how to report the event " + std::string(event));
  return Has(found->second.second, service) ? &found->second.first : nullptr;
}

const AnnotatedRecord& EventTable::GetObject(const engine::describe::Record& object) const {
  const auto found = _objects.find(&object);
  if (found == _objects.end())
    throw engine::ArgumentError("Nothing says how to report a " + std::string(object.Name));
  return found->second;
}

void EventTable::Check() const {
  // Takes one service at a time, bits 1 to 32, and stops at 64, which All (63) lacks. Two fields
  // may therefore share a key as long as no service gets both.
  for (unsigned bit = 1; Has(Services::All, Services(bit)); bit <<= 1) {
    const Services service{bit};
    for (const auto& [signal, record] : _signals)
      if (Has(record.For, service)) Keys(*this, record.Event.Event, service).Add(record);
    for (const auto& [event, entry] : _methods) {
      const auto& [method, services] = entry;
      if (!Has(services, service)) continue;
      Keys keys(*this, event, service);
      for (std::string_view key : method.Params.value_or(std::vector<std::string_view>()))
        if (!key.empty()) keys.Add(key);
      if (!method.ReturnValueParameter.empty()) keys.Add(method.ReturnValueParameter);
      // Throws as well when nothing describes the returned record.
      if (method.ReturnValueParameterAsClass) keys.Add(GetObject(*method.ReturnValueParameterAsClass));
    }
  }
}

}  // namespace analytics::events
