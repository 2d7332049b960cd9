#pragma once

#include <string>
#include <string_view>

namespace engine {

// Where "Settings/Game/ReceiptsBase.json" stands: in the folder "assets" next to the program, or in the
// nearest folder above that has one, as the source tree does. Throws an Error when there is none.
std::string AssetPath(std::string_view name);

// Another folder than the one that would be found; empty for that one again.
void UseAssets(std::string folder);

}  // namespace engine
