#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/describe/Value.h"

// Reading what designers write: strictly, and with everything that is wrong told at once.
namespace engine::describe {

// "Settings/Game/ReceiptsBase.json:12: Receipts[3].Amount: a whole number expected, found \"three\""
class Faults {
 public:
  void Add(std::string line) { _lines.push_back(std::move(line)); }
  const std::vector<std::string>& Lines() const { return _lines; }
  bool IsEmpty() const { return _lines.empty(); }
  void ThrowIfAny() const;  // an Error with all lines

 private:
  std::vector<std::string> _lines;
};

// One file below assets/. Comments are allowed, as is a name in place of an enumeration's number. A key that
// the record does not know is a fault, and so is a missing one, unless its member is optional or marked with
// MayMiss.
//
// A list of records may be written as an object. The keys are then the first members of the records, and the
// values all others, or the second alone where nothing else must be said:
//   {"Plank": 3, "Coal": {"Count": 1, "Chance": 20}}
//
// A file may begin as another one, and say only what differs:
//   {"BeginsAs": "Settings/Game/ObjectsSettingBase.json", "ObjectSettings": {"Pickaxe": {"Durability": 1}}}
class ContentFile {
 public:
  // A missing or broken file is a fault, and reads as empty.
  ContentFile(std::string name, Faults& faults);
  // The same for a text that comes from elsewhere. It cannot begin as a file.
  ContentFile(std::string name, std::string text, Faults& faults);

  template <class T>
  T Read() {
    T whole{};
    if (_isWhole) Read(TypeOf<T>, &whole, _root, "");
    return whole;
  }
  // A part that was kept as a Value until it was known what it is. The path says where it stands in the file.
  // Without a place, a record is only checked.
  void Read(const Type& type, void* place, const Value& part, std::string_view path);

  // For what only the owner can check, such as a name that leads nowhere.
  void AddFault(std::string_view path, std::string_view what);

  // Another file, which this one names. Its faults are told along with these.
  ContentFile Open(std::string name) const { return {std::move(name), _faults}; }

 private:
  std::string _name;
  std::string _text;
  Value _root;
  bool _isWhole = false;
  Faults& _faults;
};

template <class T>
T ReadContent(std::string name, Faults& faults) {
  return ContentFile(std::move(name), faults).Read<T>();
}
// The same for a single file: throws an Error with all its faults.
template <class T>
T ReadContent(std::string name) {
  Faults faults;
  T content = ReadContent<T>(std::move(name), faults);
  faults.ThrowIfAny();
  return content;
}

}  // namespace engine::describe
