#pragma once

namespace core {

// A record that is kept among the settings. A new game removes it.
class IPersistenceService {
 public:
  virtual ~IPersistenceService() = default;
  virtual void RemoveStored() = 0;
};

}  // namespace core
