#pragma once

#include <functional>

namespace analytics::yodo1 {

// Whether the player has agreed to adverts that are chosen by his data, where the law wants him asked.
class IConsentDialog {
 public:
  virtual ~IConsentDialog() = default;
  virtual void Configure() = 0;  // tells the network what he has agreed to before
  virtual bool IsRequired() const = 0;
  virtual void RequestAllow(std::function<void()> success, std::function<void()> refuse) = 0;
};

}  // namespace analytics::yodo1
