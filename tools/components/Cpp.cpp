/*
 * Turns the records of the tables into pieces of C++ text: names, types, parameter lists and the
 * head of a file. Includes collects headers and declarations in sets, so duplicates vanish and the
 * order of the calls does not show in the text. The same tables thus give the same head, which
 * lets Output leave an unchanged file alone.
 */
#include "Cpp.h"

#include <cctype>

#include "Output.h"

namespace components {
namespace {

// "std::shared_ptr<engine::behaviour::Tree>" only needs to know that there is a class Tree.
std::string Declare(const std::string& type) {
  // Begins after the last < or blank and ends before > or *, so "const
  // core::settings::MatchSettings*" gives core::settings::MatchSettings. The class must be in a
  // namespace, since the name is split at its last double colon.
  const std::size_t begin = type.find_last_of("< ") + 1;  // 0 when there is neither
  std::string name = type.substr(begin, type.find_first_of(">*", begin) - begin);
  if (name.starts_with("::")) name.erase(0, 2);
  const std::size_t colons = name.rfind("::");
  return Fill("namespace @Space@ {\nclass @Name@;\n}\n",
              {{"Space", name.substr(0, colons)}, {"Name", name.substr(colons + 2)}});
}

}  // namespace

std::string FirstLower(std::string name) {
  // The cast comes first because tolower is undefined for negative values, which a char may have.
  name[0] = static_cast<char>(std::tolower(static_cast<unsigned char>(name[0])));
  return name;
}

std::string SpaceOf(const Context& context) {
  return FirstLower(context.Name);
}

std::string RecordOf(const Kind& kind) {
  // Without a dot rfind gives npos, and npos + 1 is 0, so the whole name stays.
  return kind.Record.substr(kind.Record.rfind('.') + 1);
}

std::string RecordOf(const Context& context, const Kind& kind) {
  return (kind.IsShared ? "common" : SpaceOf(context)) + "::" + RecordOf(kind);
}

std::string TypeOf(const Field& field, const Model& model) {
  // at throws for an unknown type, but ReadField has refused those already.
  const std::string& one = model.Types.at(field.Type).Cpp;
  switch (field.Many) {
    case Holds::List:
      return "std::vector<" + one + ">";
    case Holds::OneOrNone:
      return "std::optional<" + one + ">";
    case Holds::One:
      break;
  }
  return one;
}

std::string ListenerParameters(const Kind& kind, const Model& model) {
  std::string text;
  // Each field brings its own comma, so a flag, which has no fields, adds nothing at all.
  for (const Field& field : kind.Fields) text += ", " + TypeOf(field, model) + " " + FirstLower(field.Name);
  return text;
}

std::string ListenerArguments(const Kind& kind) {
  std::string text;
  for (const Field& field : kind.Fields) text += ", " + FirstLower(field.Name);
  return text;
}

void Includes::Add(const std::string& header) {
  if (header.starts_with("<"))
    _library.insert(header);
  else
    _own.insert("\"" + header + "\"");
}

void Includes::AddTypesOf(const std::vector<Field>& fields, const Model& model) {
  for (const Field& field : fields) {
    const Type& type = model.Types.at(field.Type);
    if (field.Many == Holds::List) Add("<vector>");
    if (field.Many == Holds::OneOrNone) Add("<optional>");
    // Needed for a forward type too: Declare covers the class inside the smart pointer, not the
    // pointer itself.
    if (type.Cpp.find("_ptr<") != type.Cpp.npos) Add("<memory>");
    if (type.IsForward)
      _declarations.insert(Declare(type.Cpp));
    else if (!type.Header.empty())
      Add(type.Header);
  }
}

std::string Includes::Text() const {
  std::string text;
  for (const auto* headers : {&_library, &_own}) {
    if (!headers->empty()) text += "\n";
    for (const std::string& header : *headers) text += "#include " + header + "\n";
  }
  for (const std::string& declaration : _declarations) text += "\n" + declaration;
  return text;
}

}  // namespace components
