/*
 * Wraps a scenario in its set-up and its clean-up. SetUp starts to collect log lines and registers
 * the doubles; TearDown saves a picture and the log of a failed run and resets what outlives it. A
 * listener that is registered with Google Test turns each fatal failure into an exception, so that
 * it also leaves the steps that called the failing one.
 */
#include "framework/ZxIntegrationTest.h"

#include <fstream>

#include "engine/canvas/Canvases.h"
#include "engine/render/Png.h"
#include "engine/render/Renderer.h"
#include "framework/DependencyInjector.h"
#include "framework/MockServices.h"
#include "ui/hud/indicators/CoinsView.h"

namespace scenarios {
namespace {

constexpr std::size_t KeptLines = 300;

// Lets an ASSERT that fails within a step end the whole scenario. An exception has ended it already.
struct EndOfScenario : testing::EmptyTestEventListener {
  void OnTestPartResult(const testing::TestPartResult& result) override {
    // Google Test reports an escaped exception from within its handler, where
    // std::current_exception is set.
    if (result.fatally_failed() && !std::current_exception()) throw testing::AssertionException(result);
  }
};
const bool IsListening = [] {
  // Google Test owns the listener from here on and deletes it.
  testing::UnitTest::GetInstance()->listeners().Append(new EndOfScenario);
  return true;
}();

// Beside the program, without an ending.
std::filesystem::path Record() {
  const testing::TestInfo& scenario = *testing::UnitTest::GetInstance()->current_test_info();
  const auto folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "failed";
  std::filesystem::create_directories(folder);
  return folder / (std::string(scenario.test_suite_name()) + "." + scenario.name());
}

}  // namespace

void ZxIntegrationTest::SetUp() {
  // Subscribed first, so that lines logged while the doubles are registered are kept too.
  _lines = engine::OnLog([this](const engine::LogLine& line) {
    _log.push_back(line.Text);
    if (_log.size() > KeptLines) _log.pop_front();
  });
  SubstituteResources();
  UseSteadySettings();
}

void ZxIntegrationTest::TearDown() {
  // Needs the running game, so it comes before the reset.
  if (HasFailure() && Game) TakePicture();
  Game.reset();  // before the doubles that it uses
  ui::hud::CoinsView::Instant = false;
  Mock::LootSpawnService::Position = {};
  DependencyInjector::ClearCache();

  EXPECT_EQ(engine::LoggedErrorCount(), _errors) << "there are errors in the log";
  if (!HasFailure()) return;
  std::ofstream log(Record().string() + ".log");
  for (const std::string& line : _log) log << line << "\n";
  ADD_FAILURE() << "The last frame and the end of the log are in " << Record().string() << ".png and .log";
}

void ZxIntegrationTest::TakePicture() {
  auto& renderer = Game->Project().Get<engine::render::Renderer>();
  // Scenarios run without drawing their frames, so the last one is drawn now.
  renderer.DrawScene();
  renderer.DrawSheet(Game->Project().Get<engine::canvas::Canvases>().Paint());
  engine::render::WritePng(Record().string() + ".png", renderer.TakePicture());
}

}  // namespace scenarios
