#pragma once

#include <string_view>
#include <vector>

#include "engine/canvas/Control.h"

namespace core::audio {

// A view with controls that are heard when they are clicked.
class IZxUiSoundPlayable {
 public:
  struct UiSound {
    const engine::canvas::Control* Control = nullptr;
    std::string_view Clip;
  };

  virtual ~IZxUiSoundPlayable() = default;
  virtual std::string_view TypeName() const = 0;
  virtual std::vector<UiSound> UiSounds() const = 0;
};

}  // namespace core::audio
