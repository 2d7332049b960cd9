/*
 * Checks where asset paths lead, by default and after another folder is chosen.
 */
#include "engine/base/Assets.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace engine {
namespace {

TEST(Assets, AreFoundInTheSourceTree) {
  EXPECT_TRUE(std::filesystem::exists(AssetPath("Palette.json")));
}

TEST(Assets, ComeFromAnotherFolderOnRequest) {
  UseAssets("elsewhere");
  EXPECT_EQ(AssetPath("Sound/Ui/Click.wav"), "elsewhere/Sound/Ui/Click.wav");
  // Undoes the choice, which later tests in the same process would inherit.
  UseAssets("");
  EXPECT_NE(AssetPath(""), "elsewhere/");
}

}  // namespace
}  // namespace engine
