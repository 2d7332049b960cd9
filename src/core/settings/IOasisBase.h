#pragma once

#include <string>

#include "core/settings/IPatcher.h"
#include "ecs/model/SpawnPointVo.h"

namespace core::settings {

struct OasisVo {
  std::string Name;  // also that of its template
  std::string Description;
  std::vector<ecs::SpawnPointVo> SpawnPoints;
  float NoiseCoeff = 0;  // what it makes of each noise
};

class IOasisBase : public IPatcher {
 public:
  virtual const std::vector<std::string>& OasisSpawnQueue() const = 0;  // in the order in which they appear
  virtual const OasisVo& GetOasisByName(const std::string& name) const = 0;  // throws when there is none
  virtual const OasisVo* GetTutorialOasis() const = 0;                       // may be null
  virtual const std::vector<OasisVo>& GetOases() const = 0;                  // without that of the tutorial
};

}  // namespace core::settings
