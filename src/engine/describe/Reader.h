#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/describe/Json.h"

// Fills records from values, for the sources of this folder.
namespace engine::describe {

struct Misfit {
  std::string Path;  // "Receipts[3].Amount"
  std::string What;  // "a whole number expected, found \"three\""
};

class Reader {
 public:
  enum class Mood {
    Strict,    // our own content: every key is known, and none is missing
    Tolerant,  // written by another version of the game, or by a server
  };

  Reader(Mood mood, const Form& form) : _strict(mood == Mood::Strict), _form(form) {}

  // Goes on after a misfit, so that one run finds all. A record may have no place: its members are then read
  // only to find the misfits.
  void Read(const Type& type, void* place, const Value& json, std::string_view path = {});
  const std::vector<Misfit>& Misfits() const { return _misfits; }

 private:
  // The way to a value. It becomes a text only when there is something to say about it.
  struct Step {
    const Step* Above = nullptr;
    std::string_view Key;
    std::size_t Index = 0;
    std::string Path() const;
  };

  // All are false when nothing was read.
  bool ReadValue(const Type& type, void* place, const Value& json, const Step& at);

  bool ReadOptional(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadList(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadKeyedList(const Type& type, void* place, const Value::Map& json, const Step& at);
  void ReadKeyedRecord(const Record& about, void* record, const std::string& key, const Value& json,
                       const Step& at);
  bool ReadMap(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadRecord(const Record& about, void* record, const Value& json, const Step& at);
  // Known: how many of the first members were read already.
  std::size_t ReadMembers(const Record& about, void* record, const Value::Map& json, const Step& at,
                          std::size_t known = 0);
  void RefuseUnknownKeys(const Record& about, const Value::Map& json, const Step& at, std::size_t known = 0);

  bool ReadNumber(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadEnum(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadIdentifier(void* place, const Value& json, const Step& at);
  bool ReadKey(const Type& type, void* place, const std::string& key, const Step& at);
  bool ReadCoded(const Type& type, void* place, const Value& json, const Step& at);
  bool ReadVector(const Record& about, void* place, const Value& json, const Step& at);
  bool ReadJoined(const Record& about, void* place, const Value& json, const Step& at);

  bool Refuse(const Step& at, std::string_view expected, const Value& found);
  // For what a later version may know. Content must not hold it; elsewhere it is logged and left out.
  bool Doubt(const Step& at, const std::string& what);

  bool _strict;
  Form _form;
  std::vector<Misfit> _misfits;
};

}  // namespace engine::describe
