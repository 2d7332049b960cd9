#pragma once

#include <functional>
#include <map>

#include "analytics/events/AnalyticAttribute.h"
#include "engine/compose/TypeInfo.h"
#include "engine/describe/Members.h"

namespace analytics::events {

// The scenes that reports tell of.
enum class ReportedIn { Game, Menu };

struct AnnotatedField {
  AnalyticAttribute Attribute;  // without a key, the members of this record are parameters themselves
  Services For{};
  const engine::describe::Type* Is = nullptr;
  std::function<const void*(const void* record)> Find;
};

// An event is sent only while all conditions of its records hold.
struct SendEventCondition {
  Services For{};
  std::function<bool(const void* record)> Holds;
};

struct AnnotatedRecord {
  AnalyticAttribute Event;  // of a signal
  Services For{};
  std::vector<AnnotatedField> Fields;  // in the order of their declaration
  std::vector<SendEventCondition> Conditions;
};

// Says what a record of this type has to tell.
template <class R>
class Annotate {
 public:
  explicit Annotate(AnnotatedRecord& record) : _record(record) {}

  template <class T>
  Annotate& Field(T R::*member, std::string_view key, Services services = Services::All) {
    return Add(member, {.Event = key}, services);
  }
  // A record whose own members are parameters of the event.
  template <class T>
  Annotate& Fields(T R::*member, Services services = Services::All) {
    return Add(member, {}, services);
  }
  template <class T>
  Annotate& Sum(T R::*member, std::string_view key) {
    return Add(member, {.Event = key, .ParameterType = EventParameterType::Sum}, Services::All);
  }
  template <class T>
  Annotate& Duration(T R::*member, std::string_view key) {
    return Add(member, {.Event = key, .ParameterType = EventParameterType::Duration}, Services::All);
  }
  Annotate& OnlyIf(bool R::*member, Services services = Services::All) {
    _record.Conditions.push_back(
        {services, [member](const void* record) { return static_cast<const R*>(record)->*member; }});
    return *this;
  }
  // Its events are counted within a session.
  Annotate& Numbered() {
    _record.Event.UseNumberInSameSession = true;
    return *this;
  }

 private:
  template <class T>
  Annotate& Add(T R::*member, AnalyticAttribute attribute, Services services) {
    _record.Fields.push_back(
        {attribute, services, &engine::describe::TypeOf<T>,
         [member](const void* record) { return &(static_cast<const R*>(record)->*member); }});
    return *this;
  }

  AnnotatedRecord& _record;
};

// What is reported of signals, of calls and of the records that these return.
class EventTable {
 public:
  template <class S>
  Annotate<S> Signal(std::string_view event, Services services) {
    Mark<S>(ReportedIn::Game);
    AnnotatedRecord& record = _signals[&engine::compose::TypeInfoOf<S>];
    record.Event.Event = event;
    record.For = services;
    return Annotate<S>(record);
  }
  // Handlers hear of these signals, whether or not they have an event.
  template <class... S>
  void Mark(ReportedIn scene) {
    (Mark(scene, engine::compose::TypeInfoOf<S>), ...);
  }
  template <class R>
  Annotate<R> Object() {
    return Annotate<R>(_objects[&engine::describe::About<R>()]);
  }
  void Method(MethodAttribute method, Services services) { _methods[method.Event] = {method, services}; }
  // An operation whose result has all parameters.
  template <class R>
  void Returning(AnalyticAttribute event, Services services) {
    Method({event, {{}}, {}, &engine::describe::About<R>()}, services);
  }

  const std::vector<const engine::compose::TypeInfo*>& SignalsOf(ReportedIn scene) const {
    return _marks.at(scene);
  }
  // Null when the service does not want to hear of it.
  const AnnotatedRecord* FindSignal(const engine::compose::TypeInfo& signal, Services service) const;
  // The same, but throws when no service has this event: the mark of the operation and the table differ.
  const MethodAttribute* FindMethod(std::string_view event, Services service) const;
  const AnnotatedRecord& GetObject(const engine::describe::Record& object) const;

  // Throws when an event would have two parameters of one key, for any of the services.
  void Check() const;

 private:
  void Mark(ReportedIn scene, const engine::compose::TypeInfo& signal);

  std::map<ReportedIn, std::vector<const engine::compose::TypeInfo*>> _marks;
  std::map<const engine::compose::TypeInfo*, AnnotatedRecord> _signals;
  std::map<const engine::describe::Record*, AnnotatedRecord> _objects;
  std::map<std::string_view, std::pair<MethodAttribute, Services>> _methods;
};

}  // namespace analytics::events
