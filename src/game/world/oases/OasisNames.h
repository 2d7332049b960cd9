#pragma once

// Names of oases that the code refers to. The settings must have them.
namespace game::world {

inline constexpr char TutorialOasis[] = "OasisTutorial";
inline constexpr char FirstOasisModule[] = "Oasis_module_1";

}  // namespace game::world
