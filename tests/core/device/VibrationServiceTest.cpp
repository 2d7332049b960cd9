/*
 * Shows that switching vibration off is kept in the shared preferences, so a service built later
 * over the same store leaves the device still.
 */
#include "core/device/VibrationService.h"

#include <gtest/gtest.h>

#include "core/storage/InMemoryPlayerPrefsManager.h"

namespace core::device {
namespace {

TEST(VibrationServiceTest, StaysSwitchedOffAtTheNextStart) {
  core::InMemoryPlayerPrefsManager prefs;
  engine::device::QuietDevice device;
  VibrationService(prefs, device).Vibrate();
  VibrationService(prefs, device).SetEnabled(false);
  VibrationService(prefs, device).Vibrate();
  EXPECT_EQ(device.Vibrations, 1);
}

}  // namespace
}  // namespace core::device
