#pragma once

#include "content/Content.h"
#include "core/settings/IOasisBase.h"

// What several rules want to know about oases.
namespace content {

// From the landed balloon the player stands outside of an oasis, and from the cruising one as well.
inline constexpr float SmallestOasisRadius = 20.6f;
inline constexpr float LargestOasisRadius = 24.4f;

// By name, that of the tutorial included; null when there is none.
const core::settings::OasisVo* FindOasis(const Content& all, const std::string& name);
bool IsInQueue(const Content& all, const std::string& name);
bool IsModule(const Content& all, const core::settings::OasisVo& oasis);

}  // namespace content
