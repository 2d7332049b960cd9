#pragma once

#include <string>

namespace persistence {

// Turns the entities that there are into a record, and a record into new entities.
template <class State>
class IAccess {
 public:
  virtual ~IAccess() = default;
  // Tells what could not be made and was left out, or nothing.
  virtual std::string ReadState(const State& state) = 0;
  virtual void WriteState(State& state) = 0;  // replaces what the record holds
};

}  // namespace persistence
