#include "engine/describe/Content.h"

#include <fstream>
#include <sstream>

#include "engine/base/Assets.h"
#include "engine/describe/Parser.h"
#include "engine/describe/Reader.h"

namespace engine::describe {

void Faults::ThrowIfAny() const {
  if (_lines.empty()) return;
  std::string all;
  for (const std::string& line : _lines) all += (all.empty() ? "" : "\n") + line;
  throw Error(all);
}

ContentFile::ContentFile(std::string name, Faults& faults) : _name(std::move(name)), _faults(faults) {
  std::ifstream file(AssetPath(_name));
  if (!file) {
    _faults.Add(_name + ": there is no such file");
    return;
  }
  std::ostringstream text;
  text << file.rdbuf();
  _text = std::move(text).str();

  ParsedJson parsed = Parse(_text, Comments::Ignored);
  _isWhole = parsed.Fault.empty();
  _root = std::move(parsed.Root);
  if (!_isWhole) _faults.Add(_name + ":" + std::to_string(parsed.FaultLine) + ": " + parsed.Fault);
  for (const std::string& path : parsed.Repeated) AddFault(path, "this key stands here twice");
}

void ContentFile::Read(const Type& type, void* place, const Value& part, std::string_view path) {
  Reader reader(Reader::Mood::Strict, {});
  reader.Read(type, place, part, path);
  for (const Misfit& misfit : reader.Misfits()) AddFault(misfit.Path, misfit.What);
}

void ContentFile::AddFault(std::string_view path, std::string_view what) {
  const int line = FindLine(_text, path);
  std::string fault = _name + (line ? ":" + std::to_string(line) : "") + ": ";
  if (!path.empty()) fault.append(path).append(": ");
  _faults.Add(fault.append(what));
}

}  // namespace engine::describe
