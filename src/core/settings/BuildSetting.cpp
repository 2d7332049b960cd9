/*
 * Chooses the source of the build type when the program is compiled.
 */
#include "core/settings/BuildSetting.h"

namespace core::settings {

BuildType BuildSetting::BuildType() const {
#ifdef WICKERWIND_RELEASE
  return Data.BuildType;
#else
  return BuildType::Debug;
#endif
}

}  // namespace core::settings
