#pragma once

#include "Interface.h"

namespace proxies {

struct ProxyFiles {
  std::string Name;  // CraftServiceProxy
  std::string Header;
  std::string Source;
};

// Includes: headers that say how arguments and results are shown, where their own headers don't.
ProxyFiles WriteProxy(const Interface& service, const std::vector<std::string>& includes);

}  // namespace proxies
