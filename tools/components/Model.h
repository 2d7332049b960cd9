#pragma once

#include <map>
#include <optional>
#include <stdexcept>
#include <string>
#include <vector>

// The component tables, as records.
namespace components {

// Shows where a table is wrong: "Game.table:52: ...".
struct TableError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

struct Type {
  std::string Cpp;
  std::string Header;      // empty for a built-in one
  bool IsForward = false;  // declared only: the component points to it
};

enum class Holds { One, OneOrNone, List };

struct Field {
  std::string Name;
  std::string Type;  // a name of Types.table
  Holds Many = Holds::One;
};

struct Event {
  bool IsAny = false;
  bool IsRemoved = false;
  int Priority = 0;
};

struct Index {
  std::string Field;
  bool IsPrimary = false;
};

struct Kind {
  std::string Where;  // file and line
  int Number = -1;
  std::string Name;
  std::string Record;  // the class with its namespace, as messages show it
  bool IsFlag = false;
  bool IsUnique = false;
  bool IsStruct = false;    // handed out as a copy
  bool IsShared = false;    // described in Shared.table, for several contexts
  bool IsListener = false;  // holds those who listen to an event
  std::vector<Field> Fields;
  std::vector<Event> Events;
  std::optional<Index> Key;
};

struct Context {
  std::string Name;
  std::vector<Kind> Kinds;
};

struct Model {
  std::map<std::string, Type> Types;
  std::vector<Kind> Shared;
  std::vector<Context> Contexts;
};

}  // namespace components
