#pragma once

namespace core::settings {

class IDebugSettingsBase {
 public:
  virtual ~IDebugSettingsBase() = default;
  virtual bool EnableTutorial() const = 0;  // developers may skip it
};

}  // namespace core::settings
