#pragma once

#include "core/proxies/MethodMessage.h"

namespace core::proxies {

class INotifier {
 public:
  virtual ~INotifier() = default;
  virtual void Before(const MethodMessage& methodMessage) = 0;
  virtual void After(const ReturnMessage& returnMessage) = 0;  // not for a call that threw
};

}  // namespace core::proxies
