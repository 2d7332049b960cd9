#pragma once

#include <stdexcept>
#include <string>

// The texts of errors are fixed: callers and tests compare them letter by letter.
namespace engine {

struct Error : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// The caller handed over something that can never work.
struct ArgumentError : Error {
  using Error::Error;
};

struct OutOfRangeError : ArgumentError {
  explicit OutOfRangeError(const std::string& argument)
      : ArgumentError("Specified argument was out of the range of valid values.\nParameter name: " +
                      argument),
        Argument(argument) {}
  std::string Argument;
};

}  // namespace engine
