/*
 * Reads a C++ header that declares a pure virtual interface, and turns it into a plain description
 * of its methods. It works with regular expressions and counted brackets rather than a real
 * parser, so it takes a narrow form and refuses other declarations with an InterfaceError. Reader
 * keeps the text with its comments blanked, and passes offsets into it around, from which Fail
 * works out the line. An extended interface is read in the same way through ReadInterface, and its
 * methods follow the interface's own.
 */
#include "Interface.h"

#include <algorithm>
#include <fstream>
#include <iterator>
#include <regex>
#include <utility>

namespace proxies {
namespace {

std::string ReadFile(const std::filesystem::path& path) {
  std::ifstream file(path);
  if (!file) throw InterfaceError(path.string() + ": cannot be read");
  return {std::istreambuf_iterator(file), {}};
}

// Comments become blanks, so that all lines keep their numbers.
std::string WithoutComments(std::string text) {
  for (std::size_t at = text.find("//"); at != text.npos; at = text.find("//", at))
    for (; at < text.size() && text[at] != '\n'; ++at) text[at] = ' ';
  return text;
}

// Turns each run of blanks and line breaks into one blank, so that a declaration spread over
// several lines fits the patterns for one line. Text of blanks alone becomes empty.
std::string Trim(const std::string& text) {
  static const std::regex blanks(R"(\s+)");
  std::string line = std::regex_replace(text, blanks, " ");
  line.erase(0, line.find_first_not_of(' '));
  line.erase(line.find_last_not_of(' ') + 1);
  return line;
}

// At the commas that stand in no brackets.
std::vector<std::string> Split(const std::string& list) {
  std::vector<std::string> parts;
  int depth = 0;
  for (const char c : list) {
    // Angle brackets count too: "std::map<int, int> a, int b" has two parts, not three. The second
    // keeps its leading blank, which the caller trims.
    if (std::string_view("<({").find(c) != std::string_view::npos) ++depth;
    if (std::string_view(">)}").find(c) != std::string_view::npos) --depth;
    // Done only once there is a character, so an empty list gives no parts instead of one empty
    // part.
    if (parts.empty()) parts.emplace_back();
    if (c == ',' && depth == 0)
      parts.emplace_back();
    else
      parts.back() += c;
  }
  return parts;
}

// The place after the bracket that closes the one at `open`.
std::size_t EndOf(const std::string& text, std::size_t open) {
  // Round and curly brackets share one depth. For "(a{b})" and an open of 0 the depth goes 1, 2,
  // 1, 0, and the result is 6. Without a closing bracket it is the text's size.
  int depth = 0;
  for (std::size_t at = open; at < text.size(); ++at) {
    if (text[at] == '(' || text[at] == '{') ++depth;
    if ((text[at] == ')' || text[at] == '}') && --depth == 0) return at + 1;
  }
  return text.size();
}

class Reader {
 public:
  Reader(const std::filesystem::path& sources, const std::string& header)
      : _sources(sources), _header(header), _text(WithoutComments(ReadFile(sources / header))) {}

  Interface Read() {
    Interface found{.Headers = {_header}, .Name = std::filesystem::path(_header).stem()};
    std::smatch match;
    // The class must be named like the file. The second group is the base's name and stays empty
    // when nothing is extended.
    if (!std::regex_search(_text, match,
                           std::regex("class " + found.Name + R"(\s*(:\s*public\s+(\w+)\s*)?\{)")))
      Fail(0, "expected class " + found.Name + ", which extends at most one other interface");
    const std::string base = match[2];
    // The match ends with the class's opening bracket: found at 10 with a length of 10, it has the
    // bracket at 19.
    const std::size_t open = match.position() + match.length() - 1;
    found.Space = FindSpace(open);
    ReadMethods(open + 1, EndOf(_text, open) - 1, found);
    if (!base.empty()) {
      const Interface extended = ReadInterface(_sources, FindHeader(base));
      // Methods from further up arrive here as well, since the extended interface has already
      // gathered them. A clash is reported at this class's line, as offsets into the other header
      // mean nothing in this text.
      for (const Method& method : extended.Methods) Add(method, found, match.position());
      std::ranges::copy(extended.Headers, std::back_inserter(found.Headers));
    }
    return found;
  }

 private:
  [[noreturn]] void Fail(std::size_t at, const std::string& what) const {
    const auto line = 1 + std::count(_text.begin(), _text.begin() + static_cast<std::ptrdiff_t>(at), '\n');
    throw InterfaceError(_header + ":" + std::to_string(line) + ": " + what);
  }

  // The last opening before the class wins, so nested namespaces must be written as one, like
  // game::items.
  std::string FindSpace(std::size_t before) const {
    static const std::regex opening(R"(namespace ([\w:]+) \{)");
    std::string space;
    for (std::sregex_iterator at(_text.begin(), _text.begin() + static_cast<std::ptrdiff_t>(before), opening),
         end;
         at != end; ++at)
      space = (*at)[1];  // forward declarations stand in others, further up
    return space;
  }

  // The include's path is returned as written. It must contain a folder and count from the folder
  // of sources, where ReadInterface looks for it.
  std::string FindHeader(const std::string& name) const {
    std::smatch match;
    if (!std::regex_search(_text, match, std::regex("#include \"([^\"]*/" + name + "\\.h)\"")))
      Fail(0, "expected a header " + name + ".h");
    return match[1];
  }

  void ReadMethods(std::size_t begin, std::size_t end, Interface& found) const {
    std::string marks;
    while (true) {
      // The minimum turns "nothing found" into the end, and also brings back a begin that was set
      // one past it below.
      begin = std::min(end, _text.find_first_not_of(" \n", begin));
      if (begin == end) return;
      if (_text.compare(begin, 7, "public:") == 0) {
        begin += 7;
      } else if (_text.compare(begin, 11, "CALL_MARKS(") == 0) {
        const std::size_t close = EndOf(_text, begin + 10);
        // "CALL_MARKS(" has 11 characters, and close lies one past the closing bracket. For
        // "CALL_MARKS(A)" at 0, close is 13, and one character is cut out from 11.
        marks = Trim(_text.substr(begin + 11, close - begin - 12));
        begin = close;
      } else {
        const std::size_t semicolon = std::min(end, _text.find(';', begin));
        const std::string line = Trim(_text.substr(begin, semicolon - begin));
        if (!line.starts_with("virtual ~")) {
          Method method = ReadMethod(begin, line);
          // Marks hold for the next method only; the exchange empties them for the one after.
          method.Marks = std::exchange(marks, {});
          Add(std::move(method), found, begin);
        }
        begin = semicolon + 1;
      }
    }
  }

  void Add(Method method, Interface& found, std::size_t at) const {
    if (std::ranges::count(found.Methods, method.Name, &Method::Name))
      Fail(at, "there are two methods " + method.Name + ", whose calls listeners could not tell apart");
    found.Methods.push_back(std::move(method));
  }

  Method ReadMethod(std::size_t at, const std::string& line) const {
    // The result has to end in a blank, &, * or >, which is what separates it from the name:
    // "virtual const Item& Get(int id) = 0" splits into "const Item&" and "Get".
    static const std::regex pattern(R"(virtual (.*[ &*>])(\w+)\((.*)\)( const)? = 0)");
    std::smatch match;
    if (!std::regex_match(line, match, pattern))
      Fail(at,
           "a proxy can only pass on \"virtual Result Name(Type name, ...) = 0;\", found \"" + line + "\"");
    Method method{.Result = Trim(match[1]), .Name = match[2], .IsAccessor = match[4].matched};
    for (const std::string& part : Split(match[3])) {
      // No = may occur, so "int count = 1" is refused.
      static const std::regex named(R"(([^=]*[ &*>])(\w+))");
      std::smatch parameter;
      if (!std::regex_match(part, parameter, named))
        Fail(at, method.Name + ": each parameter needs a name and no default, found \"" + part + "\"");
      method.Parameters.push_back({Trim(parameter[1]), parameter[2]});
    }
    if (method.IsAccessor && !method.Parameters.empty())
      Fail(at, method.Name +
                   ": only a method without parameters may be const. It counts as a value, not as a call");
    return method;
  }

  // Both are references, so the caller's path and header must outlive the Reader. ReadInterface
  // uses it within a single statement.
  const std::filesystem::path& _sources;
  const std::string& _header;
  const std::string _text;
};

}  // namespace

Interface ReadInterface(const std::filesystem::path& sources, const std::string& header) {
  return Reader(sources, header).Read();
}

}  // namespace proxies
