#pragma once

#include <exception>
#include <string>
#include <string_view>

#include "engine/base/Log.h"

namespace engine {

// Runs one callback of many. What it throws is logged, and whoever comes after it still runs.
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
