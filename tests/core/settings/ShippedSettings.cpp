/*
 * Reads the databases at the first call and returns the same object afterwards. A fault throws
 * instead, and the next call then reads anew.
 */
#include "core/settings/ShippedSettings.h"

namespace core::settings {

Databases& ShippedSettings() {
  static const std::unique_ptr<Databases> settings = [] {
    auto read = std::make_unique<Databases>();
    engine::describe::Faults faults;
    read->Read(faults);
    faults.ThrowIfAny();
    return read;
  }();
  return *settings;
}

}  // namespace core::settings
