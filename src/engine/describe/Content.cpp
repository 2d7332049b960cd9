/*
 * Loads a content file, merges it over the files it begins as, and reads the result into a record.
 * Problems with the content are added to a shared Faults, so one run can tell those of many files;
 * ThrowIfAny then turns them into one Error. The text is kept beside the parsed value, because a
 * misfit carries only its path and the line is looked up in the text when it is told.
 */
#include "engine/describe/Content.h"

#include <algorithm>
#include <fstream>
#include <sstream>

#include "engine/base/Assets.h"
#include "engine/describe/Merge.h"
#include "engine/describe/Parser.h"
#include "engine/describe/Reader.h"

namespace engine::describe {
namespace {

constexpr const char* BeginsAs = "BeginsAs";

void Tell(Faults& faults, const std::string& file, std::string_view text, std::string_view path,
          std::string_view what) {
  const int line = FindLine(text, path);
  std::string fault = file + (line ? ":" + std::to_string(line) : "") + ": ";
  if (!path.empty()) fault.append(path).append(": ");
  faults.Add(fault.append(what));
}

// Empty when it cannot be read at all.
std::optional<Value> ParseWhole(const std::string& name, const std::string& text, Faults& faults) {
  ParsedJson parsed = Parse(text, Comments::Ignored);
  // A repeated key is told but does not stop the file from being used; a parse fault does.
  for (const std::string& path : parsed.Repeated)
    Tell(faults, name, text, path, "this key stands here twice");
  if (parsed.Fault.empty()) return std::move(parsed.Root);
  faults.Add(name + ":" + std::to_string(parsed.FaultLine) + ": " + parsed.Fault);
  return {};
}

std::optional<Value> Load(const std::string& name, std::string& text, Faults& faults) {
  std::ifstream file(AssetPath(name));
  if (!file) {
    faults.Add(name + ": there is no such file");
    return {};
  }
  std::ostringstream all;
  all << file.rdbuf();
  text = std::move(all).str();
  return ParseWhole(name, text, faults);
}

// The same with what it takes over from the files that it begins as.
std::optional<Value> LoadWhole(const std::string& name, std::string& text, Faults& faults) {
  const auto refuse = [&](std::string_view what) {
    Tell(faults, name, text, BeginsAs, what);
    return std::nullopt;
  };
  std::optional<Value> whole = Load(name, text, faults);
  // The names loaded so far, to end a circle: if a begins as b and b as a, the second a is found
  // here and refused, where the loop would otherwise go on forever.
  std::vector<std::string> files = {name};
  while (whole) {
    const auto* keys = whole->As<Value::Map>();
    const Value* other = keys ? keys->Find(BeginsAs) : nullptr;
    if (!other) break;
    const auto* file = other->As<std::string>();
    if (!file) return refuse("the name of a file expected");
    if (std::ranges::count(files, *file)) return refuse("in the end this file begins as itself");
    files.push_back(*file);

    // The text of a base is kept apart, since the caller's must stay that of the first file.
    std::string below;
    std::optional<Value> base = Load(files.back(), below, faults);
    if (!base) return {};
    if (!base->As<Value::Map>()) return refuse("that file holds a list, which nothing can be added to");
    Value::Map own;
    // With the file's own BeginsAs left out, the merged map holds that key only if the base
    // brought one, which the next round then follows. The copy also has to be complete before
    // whole, which keys points into, is replaced.
    for (const auto& [key, value] : *keys)
      if (key != BeginsAs) own.Add(key, value);
    whole = Merge(std::move(*base->As<Value::Map>()), own);
  }
  return whole;
}

}  // namespace

void Faults::ThrowIfAny() const {
  if (_lines.empty()) return;
  std::string all;
  for (const std::string& line : _lines) all += (all.empty() ? "" : "\n") + line;
  throw Error(all);
}

ContentFile::ContentFile(std::string name, Faults& faults) : _name(std::move(name)), _faults(faults) {
  std::optional<Value> root = LoadWhole(_name, _text, _faults);
  // Lets the templated Read skip a file that failed to load, and return an empty record without
  // adding further faults for it.
  _isWhole = root.has_value();
  if (root) _root = std::move(*root);
}

ContentFile::ContentFile(std::string name, std::string text, Faults& faults)
    : _name(std::move(name)), _text(std::move(text)), _faults(faults) {
  std::optional<Value> root = ParseWhole(_name, _text, _faults);
  _isWhole = root.has_value();
  if (root) _root = std::move(*root);
}

void ContentFile::Read(const Type& type, void* place, const Value& part, std::string_view path) {
  Reader reader(Reader::Mood::Strict, {});
  reader.Read(type, place, part, path);
  for (const Misfit& misfit : reader.Misfits()) AddFault(misfit.Path, misfit.What);
}

void ContentFile::AddFault(std::string_view path, std::string_view what) {
  Tell(_faults, _name, _text, path, what);
}

}  // namespace engine::describe
