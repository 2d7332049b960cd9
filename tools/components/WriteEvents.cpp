/*
 * Generates the header and source of a context's event systems, together with the listener
 * operations of its entity class. For each event, WriteEvents fills four patterns, namely a
 * teller, a row of the events table, a direct teller and the entity operations, and appends each
 * to a text of its own. These texts then enter eventsSource in the order that the generated C++
 * needs. At run time a row takes the changed entity, reads its values if there are any, and passes
 * them to the teller, which calls each listener.
 */
#include "Cpp.h"
#include "Events.h"
#include "Writers.h"

namespace components {
namespace {

// The span looks at a constant table in the generated source, so it stays valid for the whole run.
constexpr std::string_view eventsHeader = R"(#pragma once

#include "engine/entities/EventSystem.h"

namespace ecs {

class @Context@Context;

// Calls the listeners of @Context@ entities after a change.
class @Context@EventSystems : public engine::entities::EventSystems {
 public:
  explicit @Context@EventSystems(@Context@Context& context);
  static std::span<const engine::entities::Event> Events();  // in the order in which they are told
};

}  // namespace ecs
)";

// Tellers stand before the table because the lambdas in its rows call them. Both lie in the
// unnamed namespace, while the direct tellers and operations come after it, in ecs itself, where
// other sources can link to them.
constexpr std::string_view eventsSource = R"(#include "ecs/model/@Context@EventSystems.h"
@Includes@
namespace ecs {
namespace {

using engine::entities::Audience;
using engine::entities::Entity;
using engine::entities::Listener;
using Number = @Context@ComponentsLookup;
@Tellers@
constexpr engine::entities::Event events[] = {
@Events@};

}  // namespace

@Context@EventSystems::@Context@EventSystems(@Context@Context& context)
    : EventSystems("@Context@EventSystems", context, events) {}

std::span<const engine::entities::Event> @Context@EventSystems::Events() { return events; }
@Direct@@Operations@
}  // namespace ecs
)";

// The cast is not checked at run time, so the list under an event's listener number must hold
// nothing but objects of that event's interface.
constexpr std::string_view teller = R"(
void Tell@Event@(const Audience& audience, @Context@Entity& entity@Parameters@) {
  audience.Each([&](Listener& listener) { static_cast<@space@::I@Event@Listener&>(listener).@On@(entity@Arguments@); });
}
)";

// Overloads the teller without an audience and builds the one that belongs to this entity. The
// values come from the caller, not from the component, so there is no test for the component.
// WriteKind declares it through tellerDeclaration, and both signatures must agree.
constexpr std::string_view direct = R"(
void Tell@Event@(@Context@Entity& entity@Parameters@) {
  Tell@Event@(Audience(entity, Number::@Event@Listener), entity@Arguments@);
}
)";

// They stand here, not in the entity's header, which nearly all sources read.
constexpr std::string_view operations = R"(
bool @Context@Entity::has@Event@Listener() const { return Has(Number::@Event@Listener); }
const engine::entities::ListenerListComponent& @Context@Entity::@event@Listener() const {
  return ReadList(Number::@Event@Listener);
}
void @Context@Entity::Add@Event@Listener(ListenerList newValue) {
  AddList(Number::@Event@Listener, std::move(newValue));
}
void @Context@Entity::Replace@Event@Listener(ListenerList newValue) {
  ReplaceList(Number::@Event@Listener, std::move(newValue));
}
void @Context@Entity::Remove@Event@Listener() { Remove(Number::@Event@Listener); }
void @Context@Entity::Add@Event@Listener(@space@::I@Event@Listener& value) {
  AddListener(Number::@Event@Listener, value);
}
void @Context@Entity::Remove@Event@Listener(@space@::I@Event@Listener& value, bool removeComponentWhenEmpty) {
  RemoveListener(Number::@Event@Listener, &value, removeComponentWhenEmpty);
}
engine::Subscription @Context@Entity::Subscribe@Event@Listener(@space@::I@Event@Listener& value) {
  return SubscribeListener(Number::@Event@Listener, value);
}
)";

// An earlier listener may have removed the component.
constexpr std::string_view valueRow =
    R"(    {"@Event@", Number::@Kind@, Number::@Event@Listener, @IsAny@, @IsRemoved@,
     [](const Audience& audience, Entity& changed) {
       auto& entity = static_cast<@Context@Entity&>(changed);
       if (entity.has@Kind@()) Tell@Event@(audience, entity@Values@);
     }},
)";
// Serves flags and removals, which pass no values. It does not ask whether the component is there:
// after a removal it is gone, and such a test would silence the event.
constexpr std::string_view plainRow =
    R"(    {"@Event@", Number::@Kind@, Number::@Event@Listener, @IsAny@, @IsRemoved@,
     [](const Audience& audience, Entity& changed) { Tell@Event@(audience, static_cast<@Context@Entity&>(changed)); }},
)";

}  // namespace

void WriteEvents(const Context& context, const Model& model, Output& output) {
  const std::vector<NamedEvent> events = EventsOf(context);
  // The generated events array takes its size from its rows, and C++ allows no array without
  // elements.
  if (events.empty()) return;
  Includes includes;
  includes.Add("ecs/model/" + context.Name + "Context.h");
  std::string tellers, rows, directs, operationTexts;
  for (const NamedEvent& event : events) {
    const Kind& kind = *event.Of;
    // After a removal there are no values left to pass, and a flag has none at all.
    const bool hasValue = !kind.IsFlag && !event.How.IsRemoved;
    std::string values;
    // Each part starts with a comma because it follows the entity argument: fields Current and Max
    // of Health give ", entity.health().Current, entity.health().Max". The text is built for
    // removals too, but plainRow has no place for it.
    for (const Field& field : kind.Fields) values += ", entity." + FirstLower(kind.Name) + "()." + field.Name;
    includes.Add("ecs/model/" + SpaceOf(context) + "/" + kind.Name + ".h");
    // Pairs each pattern with the text it extends, so that one table of names serves all four. The
    // rows keep the order of EventsOf, which is thereby the order in which events are told.
    for (auto [pattern, text] :
         {std::pair(teller, &tellers), std::pair(hasValue ? valueRow : plainRow, &rows),
          std::pair(direct, &directs), std::pair(operations, &operationTexts)})
      *text += Fill(pattern, {{"Event", event.Name},
                              {"event", FirstLower(event.Name)},
                              {"On", event.Operation},
                              {"Context", context.Name},
                              {"space", SpaceOf(context)},
                              {"Kind", kind.Name},
                              {"Parameters", hasValue ? ListenerParameters(kind, model) : ""},
                              {"Arguments", hasValue ? ListenerArguments(kind) : ""},
                              {"Values", values},
                              {"IsAny", event.How.IsAny ? "true" : "false"},
                              {"IsRemoved", event.How.IsRemoved ? "true" : "false"}});
  }
  output.Write(context.Name + "EventSystems.h", Fill(eventsHeader, {{"Context", context.Name}}));
  output.Write(context.Name + "EventSystems.cpp", Fill(eventsSource, {{"Context", context.Name},
                                                                      {"Includes", includes.Text()},
                                                                      {"Tellers", tellers},
                                                                      {"Events", rows},
                                                                      {"Direct", directs},
                                                                      {"Operations", operationTexts}}));
}

}  // namespace components
