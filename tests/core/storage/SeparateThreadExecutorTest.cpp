/*
 * Runs work on a background thread and brings its outcome back to the main thread. Execute takes
 * the work, a callback for its result and, if wanted, one for its failure. The callbacks wait
 * until the test calls Finish.
 */
#include "core/storage/SeparateThreadExecutor.h"

#include <gtest/gtest.h>

#include <stdexcept>
#include <string>
#include <thread>

namespace core {
namespace {

struct SlowWork : testing::Test {
  engine::threads::Background Background;
  void Finish() { ASSERT_TRUE(Background.Finish(20)); }
};

TEST_F(SlowWork, HandsItsResultToTheMainThread) {
  DefaultSeparateThreadExecutor<std::string> texts(Background);
  ISeparateThreadExecutor<std::string>& executor = texts;
  const auto main = std::this_thread::get_id();
  std::string result;
  executor.Execute(
      [&] {
        EXPECT_NE(std::this_thread::get_id(), main);
        return std::string("saved");
      },
      [&](std::string text) {
        EXPECT_EQ(std::this_thread::get_id(), main);
        result = text;
      });
  // Even if the work is already done, its result is not handed over before Finish runs on this
  // thread.
  EXPECT_EQ(result, "");
  Finish();
  EXPECT_EQ(result, "saved");
}

TEST_F(SlowWork, TellsItsOwnerWhenItFails) {
  DefaultSeparateThreadExecutor<> plain(Background);
  ISeparateThreadExecutor<>& executor = plain;
  std::string error;
  // The exception crosses the threads as an exception_ptr, so it has to be thrown again here to
  // read its text.
  executor.Execute([] { throw std::runtime_error("the disk is full"); },
                   [] { FAIL() << "there is no result"; },
                   [&](std::exception_ptr thrown) {
                     try {
                       std::rethrow_exception(thrown);
                     } catch (const std::exception& caught) {
                       error = caught.what();
                     }
                   });
  Finish();
  EXPECT_EQ(error, "the disk is full");
}

}  // namespace
}  // namespace core
