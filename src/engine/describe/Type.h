#pragma once

#include <cstddef>
#include <string>
#include <string_view>

#include "engine/base/EnumNames.h"

// What readers and writers know of a member at run time: constant tables that the compiler fills from the
// declarations in Describe.h. One switch over Kind then serves every record.
namespace engine::describe {

enum class Kind : unsigned char {
  Flag,
  Int,
  Long,
  Float,
  Double,
  Text,
  Enum,
  Identifier,  // a record of one int: the number of an entity
  Vector,      // a record of a few numbers that are one value
  Cell,        // the same for a place on a grid; saved games treat it differently
  Coded,       // a value that prints and parses itself: a colour, a moment
  List,
  Optional,  // also a record behind a pointer
  Map,
  Record,
  Any,     // a Value
  Hidden,  // interfaces, callbacks, plain pointers: no file or log can show them
};

struct Record;

struct Type {
  Kind Is = Kind::Hidden;
  const Type* Item = nullptr;            // List, Optional, Map (its values)
  const Type* Key = nullptr;             // Map
  const Record& (*Fields)() = nullptr;   // Record, Vector, Cell, Identifier
  const EnumInfo& (*Names)() = nullptr;  // Enum
  void* (*New)() = nullptr;              // null where a value needs arguments
  void (*Delete)(void* value) = nullptr;

  // List, Optional (0 or 1 items), Map.
  std::size_t (*Count)(const void* value) = nullptr;
  void* (*At)(void* value, std::size_t index) = nullptr;
  const void* (*KeyAt)(const void* map, std::size_t index) = nullptr;
  void (*Resize)(void* value, std::size_t count) = nullptr;  // a map can only be emptied
  void* (*Insert)(void* map, const void* key) = nullptr;     // null when the key is there already

  // Coded.
  std::string_view Example;
  std::string (*Print)(const void* value) = nullptr;
  bool (*Parse)(void* value, std::string_view text) = nullptr;
};

struct Member {
  std::string_view Name;
  std::size_t Offset = 0;
  const Type* Is = nullptr;
};

// What sets a member apart from its fellows, in files or for one service. See MARKS in Describe.h.
struct Mark {
  std::string_view Of;    // the member; empty for the whole record
  std::string_view For;   // the service that the mark is for; empty for files
  std::string_view Key;   // the member's name there, where that differs
  int Number = 0;         // what the service wants to know besides
  bool ByName = false;    // an enumeration written by name, not by number
  bool ReadOnly = false;  // written, but ignored when reading
  bool Hidden = false;    // neither written nor read
  bool MayMiss = false;   // content may leave it out; of the whole record: all its members
};

struct Record {
  std::string_view Name;
  const Member* Begin = nullptr;
  const Member* End = nullptr;
  const Mark* Marks = nullptr;
  std::size_t MarkCount = 0;
  // The record that this one adds to, and where that stands within it.
  const Record& (*Base)() = nullptr;
  void* (*ToBase)(void* record) = nullptr;

  constexpr const Member* begin() const { return Begin; }
  constexpr const Member* end() const { return End; }
};

}  // namespace engine::describe
