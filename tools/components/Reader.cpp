/*
 * Parses the tables into a Model by descending from table to line to clause. Types come first,
 * then the shared components, then the contexts, because each step looks up names that the earlier
 * ones have stored. The functions for a line share one Line and take tokens from it in turn, so
 * the order of their calls is the grammar. Names are checked as soon as they are read, while the
 * place is still known for the message.
 */
#include "Reader.h"

#include <algorithm>
#include <cctype>
#include <sstream>

#include "Lines.h"

namespace components {
namespace {

// "MatchSettings  const core::settings::MatchSettings*  core/settings/MatchSettings.h  forward"
void ReadType(const Line& line, Model& model) {
  // Splits the raw text at blanks, because the tokens of Line would break a C++ type apart at its
  // colons and angle brackets.
  std::istringstream text(line.Text());
  std::vector<std::string> words;
  for (std::string word; text >> word;) words.push_back(word);
  Type type;
  // words is not empty here, as ReadLines leaves out blank lines.
  if (words.back() == "forward") {
    type.IsForward = true;
    words.pop_back();
  }
  if (words.size() < 3)
    throw TableError(line.Where() + ": expected a name, a C++ type and a header, or - for a built-in type");
  if (words.back() != "-") type.Header = words.back();
  type.Cpp = words[1];
  // What stands between the name and the header is the type, so "const" and
  // "core::settings::MatchSettings*" are joined again with a blank.
  for (std::size_t i = 2; i < words.size() - 1; ++i) type.Cpp += " " + words[i];
  if (!model.Types.emplace(words[0], type).second)
    throw TableError(line.Where() + ": \"" + words[0] + "\" is there already");
}

Field ReadField(Line& line, const Model& model) {
  Field field;
  field.Name = line.Word("the name of a member");
  line.Expect(":");
  field.Type = line.Word("a type");
  // Only the "<" shows that the word before it was a holder: in "list<Uid>" the type is first read
  // as list, then replaced by Uid. Holders cannot be nested.
  if (line.Accept("<")) {
    if (field.Type != "list" && field.Type != "optional") line.Fail("list or optional before \"<\"");
    field.Many = field.Type == "list" ? Holds::List : Holds::OneOrNone;
    field.Type = line.Word("a type");
    line.Expect(">");
  }
  // Later code looks the type up with at and relies on this check.
  if (!model.Types.contains(field.Type))
    throw TableError(line.Where() + ": Types.table has no type \"" + field.Type + "\"");
  return field;
}

Event ReadEvent(Line& line) {
  Event event;
  // The order is fixed: "any removed 2" is an event for any, on removal, with priority 2. Without
  // a number the priority stays 0.
  event.IsAny = line.Accept("any");
  event.IsRemoved = line.Accept("removed");
  if (!event.IsRemoved && !line.Accept("added")) line.Fail("added or removed");
  if (line.NumberIsNext()) event.Priority = line.Number("a priority");
  return event;
}

// What stands behind the members: "event added 1, removed; index Uid; class CanBeInteracted".
void ReadClause(Line& line, Kind& kind, std::string& recordClass) {
  if (line.Accept("event")) {
    do kind.Events.push_back(ReadEvent(line));
    while (line.Accept(","));
  } else if (line.Accept("class")) {
    recordClass = line.Word("the name of the class");
  } else {
    Index index;
    index.IsPrimary = line.Accept("primary");
    if (!line.Accept("index")) line.Fail("event, index, primary index or class");
    index.Field = line.Word("a member");
    // Works because the members in braces are read before the clauses. A flag has no members and
    // therefore cannot have an index.
    if (std::ranges::find(kind.Fields, index.Field, &Field::Name) == kind.Fields.end())
      throw TableError(line.Where() + ": " + kind.Name + " has no member \"" + index.Field + "\"");
    kind.Key = index;
  }
}

std::string InNamespace(const std::string& name, const std::string& space) {
  // HealthComponent in namespace game becomes game.HealthComponent; RecordOf cuts at the last dot
  // to get the class back.
  return space == "-" ? name : space + "." + name;
}

Kind ReadKind(Line& line, const Model& model, const std::string& space) {
  Kind kind;
  // Takes the modifiers in any order and stops at the first other word, which has to be the name.
  for (bool more = true; more;) {
    if (line.Accept("unique"))
      kind.IsUnique = true;
    else if (line.Accept("flag"))
      kind.IsFlag = true;
    else if (line.Accept("struct"))
      kind.IsStruct = true;
    else
      more = false;
  }
  kind.Name = line.Word("the name of a component");
  // The writers use the name with a small first letter beside the original, so the two must
  // differ. This also catches a misspelt modifier, which would otherwise be taken for the name.
  if (!std::isupper(static_cast<unsigned char>(kind.Name[0])))
    throw TableError(line.Where() + ": expected " + kind.Name + " to begin with a capital letter");
  if (!kind.IsFlag) {
    line.Expect("{");
    // One member is read before the first comma is looked for, so empty braces are an error.
    do kind.Fields.push_back(ReadField(line, model));
    while (line.Accept(","));
    line.Expect("}");
  }
  // The default, which a class clause may replace.
  std::string recordClass = kind.Name + "Component";
  if (!line.IsAtEnd()) {
    do ReadClause(line, kind, recordClass);
    while (line.Accept(";"));
  }
  if (!line.IsAtEnd()) line.Fail("\";\" or the end of the line");
  kind.Record = InNamespace(recordClass, space);
  return kind;
}

Kind ReadNumberedKind(Line& line, const Model& model, const std::string& space) {
  const int number = line.Number("the number of a component");
  Kind kind;
  if (line.Accept("listener")) {
    kind.IsListener = true;
    kind.Name = line.Word("the name of a list of listeners");
    kind.Record = InNamespace(kind.Name + "Component", space);
  } else if (line.Accept("shared")) {
    const std::string name = line.Word("a component of Shared.table");
    const auto shared = std::ranges::find(model.Shared, name, &Kind::Name);
    // The part of Record before the last dot must equal the namespace that holds at this line, so
    // a shared component has to be listed under its own namespace.
    if (shared == model.Shared.end() || shared->Record.substr(0, shared->Record.rfind('.')) != space)
      throw TableError(line.Where() + ": Shared.table has no \"" + name + "\" in namespace " + space);
    // A copy, so that each context can give the component a number of its own.
    kind = *shared;
  } else {
    kind = ReadKind(line, model, space);
  }
  if (!line.IsAtEnd()) line.Fail("the end of the line");
  // Set after the branches, because each of them replaces or fills kind; a shared one would
  // otherwise keep the place in Shared.table.
  kind.Number = number;
  kind.Where = line.Where();
  return kind;
}

Context ReadContext(const std::filesystem::path& table, const Model& model) {
  Context context;
  // A namespace line holds for the lines after it, up to the next such line.
  std::string space = "-";
  for (Line& line : ReadLines(table)) {
    if (line.Accept("context"))
      context.Name = line.Word("the name of the context");
    else if (line.Accept("namespace"))
      space = line.Word("a namespace, or - for none");
    else
      context.Kinds.push_back(ReadNumberedKind(line, model, space));
  }
  // Game.table must say "context Game". A table without a context line fails here too, as its name
  // is still empty.
  if (context.Name != table.stem())
    throw TableError(table.filename().string() + ": expected \"context " + table.stem().string() + "\"");
  return context;
}

}  // namespace

Model ReadTables(const std::filesystem::path& folder) {
  Model model;
  for (const Line& line : ReadLines(folder / "Types.table")) ReadType(line, model);
  std::string space = "-";
  for (Line& line : ReadLines(folder / "Shared.table")) {
    if (line.Accept("namespace")) {
      space = line.Word("a namespace, or - for none");
      continue;
    }
    // The reference is good until the next emplace_back, which may move the kinds.
    Kind& kind = model.Shared.emplace_back(ReadKind(line, model, space));
    kind.IsShared = true;
    kind.Where = line.Where();
  }
  std::vector<std::filesystem::path> tables;
  for (const auto& entry : std::filesystem::directory_iterator(folder)) tables.push_back(entry.path());
  // A directory is listed in no particular order; sorting makes the order of the contexts the same
  // on each run.
  std::ranges::sort(tables);
  for (const auto& table : tables)
    if (table.extension() == ".table" && table.stem() != "Types" && table.stem() != "Shared")
      model.Contexts.push_back(ReadContext(table, model));
  return model;
}

}  // namespace components
