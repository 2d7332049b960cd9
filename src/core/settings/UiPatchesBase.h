#pragma once

#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

class IUiPatchesBase : public IPatcher {};

struct UiPatches {};
DESCRIBE(UiPatches)

// Panels that replace the game's own. There are none.
class UiPatchesBase : public Patchable<UiPatchesBase, IUiPatchesBase, RemoteConfigParameter::UiPatches> {
 public:
  UiPatches Data;

  void Take(const UiPatchesBase&) {}
};

}  // namespace core::settings
