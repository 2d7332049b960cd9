/*
 * Keeps the names of the two previews and the building rules of each construction, which are
 * looked up by object type.
 */
#pragma once

#include <vector>

#include "core/settings/FindFirst.h"
#include "core/settings/IConstructionsBase.h"

namespace core::settings {

struct ConstructionsSettings {
  std::string PreviewSuccess;
  std::string PreviewFail;
  std::vector<ConstructionSettingVo> Constructions;
};
DESCRIBE(ConstructionsSettings, PreviewSuccess, PreviewFail, Constructions)

class ConstructionsBase : public IConstructionsBase {
 public:
  ConstructionsSettings Data;

  const std::string& PreviewSuccess() const override { return Data.PreviewSuccess; }
  const std::string& PreviewFail() const override { return Data.PreviewFail; }
  const ConstructionSettingVo& Get(ecs::ObjectType type) const override {
    // A type without a record is an error here, so ask only for constructions. With two records
    // for one type, the first counts.
    return GetFirst(Data.Constructions, &ConstructionSettingVo::Type, type,
                    "[Constructions] No setting for construction: {0}");
  }
};

}  // namespace core::settings
