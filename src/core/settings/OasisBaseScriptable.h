#pragma once

#include "core/settings/IOasisBase.h"
#include "core/settings/Patch.h"
#include "engine/describe/Content.h"

namespace core::settings {

struct OasisSettings {
  OasisVo TutorialOasis;
  std::vector<OasisVo> Oasises;
  std::vector<std::string> OasisSpawnQueue;
};

// The file says what lies in an oasis and then where, since that is how one lays it out.
class OasisBaseScriptable
    : public Patchable<OasisBaseScriptable, IOasisBase, RemoteConfigParameter::Oasises> {
 public:
  OasisSettings Data;

  void Read(engine::describe::ContentFile& file);
  const std::vector<std::string>& OasisSpawnQueue() const override { return Data.OasisSpawnQueue; }
  const OasisVo& GetOasisByName(const std::string& name) const override;
  const OasisVo* GetTutorialOasis() const override {
    return Data.TutorialOasis.Name.empty() ? nullptr : &Data.TutorialOasis;
  }
  const std::vector<OasisVo>& GetOases() const override { return Data.Oasises; }
  void Take(const OasisBaseScriptable& patch) {
    ApplyPatchToList(Data.Oasises, patch.Data.Oasises, &OasisVo::Name);
  }
};

}  // namespace core::settings
