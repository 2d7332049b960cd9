#pragma once

#include <exception>
#include <string>
#include <string_view>

#include "engine/base/Log.h"

namespace engine {

// Runs one callback of many. What it throws is logged, so that the callbacks after it still run.
template <class Callback>
bool RunGuarded(std::string_view what, Callback&& callback) {
  try {
    callback();
    return true;
  } catch (const std::exception& error) {
    LogException(std::string(what) + ": " + error.what());
  } catch (...) {
    LogException(std::string(what) + ": an error without a text");
  }
  return false;
}

}  // namespace engine
