/*
 * Writes the headers of single components: the record with its fields, the listener interfaces of
 * its events and the entity operations that need the complete record. WriteRecord makes the common
 * header of a shared kind, and WriteKind makes the one in a context's folder, which includes the
 * common header if the kind is shared. Both gather their text first and wrap it with InSpace,
 * which leaves out a namespace without content.
 */
#include "Cpp.h"
#include "Events.h"
#include "Writers.h"

namespace components {
namespace {

// Of fills the braces by position, so the arguments must keep the order of the fields.
constexpr std::string_view record = R"(
struct @Record@ {
@Fields@
  static @Record@ Of(@Parameters@) { return {@Arguments@}; }
};
)";

// A shared kind has one record and operations of the same names in each context.
constexpr std::string_view sharedKind = R"(
// The entities that can have this component.
template <class E>
concept I@Kind@Entity = requires(E& entity) { entity.@has@@Kind@(); };
)";

// The parameters must match the call that the teller pattern in WriteEvents.cpp makes.
constexpr std::string_view listener = R"(
class I@Event@Listener : public engine::entities::Listener {
 public:
  virtual void @On@(@Context@Entity& entity@Parameters@) = 0;
};
)";

// The definition comes from the direct pattern in WriteEvents.cpp; if the signatures differed, the
// mistake would show up only in linking.
constexpr std::string_view tellerDeclaration = R"(
// Calls the listeners of the entity at once, with any value. The component does not change.
void Tell@Event@(@Context@Entity& entity@Parameters@);
)";

// It is inline because several sources may include the header in which it stands.
constexpr std::string_view copyingGetter = R"(
inline const @Record@ @Context@Entity::@kind@() const { return Read<@Record@>(Number::@Kind@); }
)";

// Int fields Current and Max give the parameters "int newCurrent, int newMax", the same names
// moved as arguments, and two members that start from {}.
std::string DeclareRecord(const Kind& kind, const Model& model) {
  if (kind.IsFlag) return "";
  std::string fields, parameters, arguments;
  for (const Field& field : kind.Fields) {
    // Taken before fields grows below, so the first field gets no comma.
    const std::string separator = fields.empty() ? "" : ", ";
    const std::string type = TypeOf(field, model);
    parameters += separator + type + " new" + field.Name;
    arguments += separator + "std::move(new" + field.Name + ")";
    fields += "  " + type + " " + field.Name + "{};\n";
  }
  return Fill(
      record,
      {{"Record", RecordOf(kind)}, {"Fields", fields}, {"Parameters", parameters}, {"Arguments", arguments}});
}

std::string InSpace(const std::string& space, const std::string& text) {
  return text.empty() ? "" : "\nnamespace " + space + " {\n" + text + "\n}  // namespace " + space + "\n";
}

}  // namespace

void WriteRecord(const Kind& kind, const Model& model, Output& output) {
  Includes includes;
  // Of calls std::move once for each field, so a record without fields does not need this header.
  if (!kind.Fields.empty()) includes.Add("<utility>");
  includes.AddTypesOf(kind.Fields, model);
  // The prefix must follow the patterns in WriteEntity.cpp, where a flag is asked by isKind and a
  // value by hasKind.
  const std::string concepts = Fill(sharedKind, {{"Kind", kind.Name}, {"has", kind.IsFlag ? "is" : "has"}});
  output.Write("common/" + kind.Name + ".h", "#pragma once\n" + includes.Text() +
                                                 InSpace("ecs::common", DeclareRecord(kind, model)) +
                                                 InSpace("ecs", concepts));
}

void WriteKind(const Context& context, const Kind& kind, const Model& model, Output& output) {
  const std::string space = SpaceOf(context);
  std::string listeners, operations;
  for (const NamedEvent& event : EventsOf(context)) {
    // Compares addresses, so the caller must pass the very object that EventsOf points to; an
    // equal copy would match no event.
    if (event.Of != &kind) continue;
    const std::string parameters = event.How.IsRemoved ? "" : ListenerParameters(kind, model);
    for (auto [pattern, text] : {std::pair(listener, &listeners), std::pair(tellerDeclaration, &operations)})
      *text += Fill(pattern, {{"Event", event.Name},
                              {"On", event.Operation},
                              {"Context", context.Name},
                              {"space", space},
                              {"Parameters", parameters}});
  }
  if (kind.IsStruct && !kind.IsFlag)
    operations += Fill(copyingGetter, {{"Record", RecordOf(context, kind)},
                                       {"Context", context.Name},
                                       {"kind", FirstLower(kind.Name)},
                                       {"Kind", kind.Name}});

  Includes includes;
  includes.Add("ecs/model/" + context.Name + "Entity.h");
  if (!listeners.empty()) includes.Add("engine/entities/Listener.h");
  // The common header brings the field types along.
  if (kind.IsShared)
    includes.Add("ecs/model/common/" + kind.Name + ".h");
  else
    includes.AddTypesOf(kind.Fields, model);
  const std::string record = kind.IsShared ? "" : DeclareRecord(kind, model);
  // The record goes before the operations, since copyingGetter returns it by value and needs it
  // complete.
  output.Write(space + "/" + kind.Name + ".h", "#pragma once\n" + includes.Text() +
                                                   InSpace("ecs::" + space, record + listeners) +
                                                   InSpace("ecs", operations));
}

}  // namespace components
