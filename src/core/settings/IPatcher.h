#pragma once

namespace core::settings {

// A patch is a database of the same class as the one that it changes.
struct IPatch {
  virtual ~IPatch() = default;
};

struct IPatcher {
  virtual ~IPatcher() = default;
  virtual void ApplyPatch(const IPatch&) {}  // throws an ArgumentError for a patch of another class
};

}  // namespace core::settings
