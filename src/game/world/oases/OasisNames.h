#pragma once

// The oases that the game itself has something to do with. The settings must know them.
namespace game::world {

inline constexpr char TutorialOasis[] = "OasisTutorial";
inline constexpr char FirstOasisModule[] = "Oasis_module_1";

}  // namespace game::world
