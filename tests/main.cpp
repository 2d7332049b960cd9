#include <gmock/gmock.h>

#include <filesystem>
#include <iostream>

// Given a folder of tests/, runs only the tests whose sources lie in it.
int main(int count, char** arguments) {
  testing::InitGoogleMock(&count, arguments);
  if (count < 2) return RUN_ALL_TESTS();

  const std::string folder = (std::filesystem::path("tests") / arguments[1]).string();
  std::string chosen;
  const testing::UnitTest& all = *testing::UnitTest::GetInstance();
  for (int s = 0; s < all.total_test_suite_count(); ++s)
    for (int t = 0; t < all.GetTestSuite(s)->total_test_count(); ++t) {
      const testing::TestInfo& test = *all.GetTestSuite(s)->GetTestInfo(t);
      if (std::filesystem::path(test.file()).parent_path().string().ends_with(folder))
        chosen += std::string(test.test_suite_name()) + "." + test.name() + ":";
    }
  if (chosen.empty()) {
    std::cerr << "There are no tests in " << folder << "\n";
    return 1;
  }
  // What a given filter leaves out ("*-HourTest.*") stays out.
  const std::string given = GTEST_FLAG_GET(filter);
  if (const std::size_t minus = given.find('-'); minus != std::string::npos) chosen += given.substr(minus);
  GTEST_FLAG_SET(filter, chosen);
  return RUN_ALL_TESTS();
}
