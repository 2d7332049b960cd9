/*
 * Builds a Value tree from the events of the nlohmann::json parser. Parse and FindLine both run a
 * Builder: the library calls it for values, keys and brackets, Put and Open place what arrives
 * through Add, and _open holds the containers still being filled. A callback that returns false
 * stops the run. Cursor feeds in the characters and shares its position with the Builder, which
 * works out line numbers from it.
 */
#include "engine/describe/Parser.h"

#include <algorithm>
#include <iterator>
#include <nlohmann/json.hpp>

namespace engine::describe {
namespace {

// Iterates over the text and remembers how far the library has read.
class Cursor {
 public:
  using iterator_category = std::input_iterator_tag;
  using value_type = char;
  using difference_type = std::ptrdiff_t;
  using pointer = const char*;
  using reference = const char&;

  // The library takes iterators by value, so the copies report to one shared pointer.
  Cursor(const char* at, const char*& reached) : _at(at), _reached(&reached) {}
  reference operator*() const { return *_at; }
  Cursor& operator++() {
    *_reached = ++_at;
    return *this;
  }
  Cursor operator++(int) {
    const Cursor before = *this;
    ++*this;
    return before;
  }
  bool operator==(const Cursor& other) const { return _at == other._at; }
  bool operator!=(const Cursor& other) const { return _at != other._at; }

 private:
  const char* _at;
  const char** _reached;
};

// Takes what the library finds and builds values of it.
class Builder {
 public:
  Builder(std::string_view text, std::string_view wantedPath = {}) : _text(text), _wantedPath(wantedPath) {}

  ParsedJson Run(Comments comments) {
    const char* end = _text.data() + _text.size();
    // The true before the comment flag makes anything left over after the document an error. The
    // returned flag can be dropped, since failures are recorded in _parsed.
    nlohmann::json::sax_parse(Cursor(_text.data(), _reached), Cursor(end, _reached), this,
                              nlohmann::json::input_format_t::json, true, comments == Comments::Ignored);
    return std::move(_parsed);
  }
  int WantedLine() const { return _wantedLine; }

  // Called by the library.
  bool null() { return Put({}); }
  bool boolean(bool flag) { return Put(flag); }
  bool number_integer(std::int64_t number) { return Put(number); }
  bool number_unsigned(std::uint64_t number) {
    // 9223372036854775807 still stays whole; 9223372036854775808 becomes a double, and larger
    // numbers may lose digits.
    const bool fits = number <= static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max());
    return Put(fits ? Value(static_cast<std::int64_t>(number)) : Value(static_cast<double>(number)));
  }
  bool number_float(double number, const std::string&) { return Put(number); }
  bool string(std::string& text) { return Put(std::move(text)); }
  bool binary(std::vector<std::uint8_t>&) { return false; }
  bool start_object(std::size_t) { return Open(Value::Map()); }
  bool start_array(std::size_t) { return Open(Value::List()); }
  bool end_object() { return Close(); }
  bool end_array() { return Close(); }
  bool key(std::string& name) {
    _open.back().Key = std::move(name);
    return true;
  }
  bool parse_error(std::size_t, const std::string&, const nlohmann::json::exception& error) {
    // "[json.exception.parse_error.101] parse error at line 3, column 7: syntax error while parsing ..."
    const std::string_view what = error.what();
    // The message above is cut to "syntax error while parsing ...", as Fail records the line
    // separately.
    const auto start = what.find(": ");
    return Fail(std::string(what.substr(start == what.npos ? 0 : start + 2)));
  }

 private:
  struct Container {
    // Points into the parent container. It stays valid because the parent gets no further value
    // until this one is closed.
    Value* Holder;
    std::string Key;  // of the value that comes next
  };
  // Content is never nested deeper. Reading deeper documents could exhaust the stack.
  static constexpr std::size_t Deepest = 100;

  bool Put(Value value) {
    Add(std::move(value));
    return true;
  }
  bool Open(Value container) {
    if (_open.size() == Deepest) return Fail("the document is nested too deeply");
    _open.push_back({&Add(std::move(container)), {}});
    return true;
  }
  bool Close() {
    _open.pop_back();
    return true;
  }

  Value& Add(Value value) {
    // Must come before the value is placed, since Path takes the size of the innermost list as the
    // index of the coming value. The first match is kept, even when the key is repeated later.
    if (!_wantedPath.empty() && !_wantedLine && Path() == _wantedPath) _wantedLine = Line();
    if (_open.empty()) return _parsed.Root = std::move(value);
    if (auto* list = _open.back().Holder->As<Value::List>()) return list->emplace_back(std::move(value));
    auto& map = *_open.back().Holder->As<Value::Map>();
    if (Value* earlier = map.Find(_open.back().Key)) {
      _parsed.Repeated.push_back(Path());
      return *earlier = std::move(value);
    }
    return map.Add(_open.back().Key, std::move(value));
  }

  std::string Path() const {
    std::string path;
    for (const Container& container : _open) {
      if (const auto* list = container.Holder->As<Value::List>()) {
        // An outer list already contains the container being filled, while the innermost one does
        // not contain the coming value yet. With the fourth entry of Receipts open, its size is 4
        // and gives [3].
        const bool isInnermost = &container == &_open.back();
        path += "[" + std::to_string(isInnermost ? list->size() : list->size() - 1) + "]";
      } else {
        path += (path.empty() ? "" : ".") + container.Key;
      }
    }
    return path;
  }

  int Line() const {
    // After a number the library has read one character too many.
    const char* reached = std::max(_text.data(), _reached - 1);
    return 1 + static_cast<int>(std::count(_text.data(), reached, '\n'));
  }

  bool Fail(std::string why) {
    _parsed.Fault = std::move(why);
    _parsed.FaultLine = Line();
    return false;
  }

  std::string_view _text;
  std::string_view _wantedPath;
  int _wantedLine = 0;
  const char* _reached = _text.data();
  std::vector<Container> _open;
  ParsedJson _parsed;
};

}  // namespace

ParsedJson Parse(std::string_view text, Comments comments) {
  return Builder(text).Run(comments);
}

int FindLine(std::string_view text, std::string_view path) {
  // To the Builder an empty path means that nothing is wanted, so the whole document is answered
  // here.
  if (path.empty()) return 1;
  Builder builder(text, path);
  builder.Run(Comments::Ignored);
  return builder.WantedLine();
}

}  // namespace engine::describe
