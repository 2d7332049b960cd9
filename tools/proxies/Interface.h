#pragma once

#include <filesystem>
#include <stdexcept>
#include <string>
#include <vector>

namespace proxies {

// Its text names the file, the line, and what an interface may contain.
struct InterfaceError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

struct Parameter {
  std::string Type;
  std::string Name;
};

struct Method {
  std::string Result;
  std::string Name;
  std::vector<Parameter> Parameters;
  std::string Marks;        // as they stand in CALL_MARKS(...)
  bool IsAccessor = false;  // const and without parameters: gives a value, and changes nothing
};

struct Interface {
  std::vector<std::string> Headers;  // its own, then that of the interface that it extends
  std::string Space;                 // game::items
  std::string Name;
  std::vector<Method> Methods;  // its own, then those of the interface that it extends
};

// Reads the interface that has the header's name.
Interface ReadInterface(const std::filesystem::path& sources, const std::string& header);

}  // namespace proxies
