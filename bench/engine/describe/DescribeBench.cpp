/*
 * Times the three steps between JSON text and a described record: parsing text to a Value, turning
 * a Value into a Receipt, and writing a Receipt back as text. All start from the same short text,
 * which holds an enum, a list of parts and an optional number.
 */
#include <benchmark/benchmark.h>

#include "engine/describe/Json.h"

namespace engine::describe {
namespace {

ENUM(Thing, None, Axe = 7)

struct Part {
  Thing Of{};
  int Amount = 0;
};
DESCRIBE(Part, Of, Amount)

struct Receipt {
  Thing Result{};
  float Seconds = 0;
  std::vector<Part> Parts;
  std::optional<int> Coins;
  std::string Name;
  bool Hidden = false;
};
DESCRIBE(Receipt, Result, Seconds, Parts, Coins, Name, Hidden)

constexpr std::string_view Text =
    R"({"Result":7,"Seconds":2.5,"Parts":[{"Of":7,"Amount":3}],"Coins":null,"Name":"Axe","Hidden":false})";

// A record of eight values.
void ReadRecord(benchmark::State& state) {
  // Parsed once outside the loop, so that only the conversion to a record counts.
  const Value json = ParseJson(Text);
  for (auto _ : state) benchmark::DoNotOptimize(FromValue<Receipt>(json));
}
BENCHMARK(ReadRecord);

void ParseText(benchmark::State& state) {
  for (auto _ : state) benchmark::DoNotOptimize(ParseJson(Text));
}
BENCHMARK(ParseText);

void WriteRecord(benchmark::State& state) {
  const auto receipt = FromJson<Receipt>(Text);
  for (auto _ : state) benchmark::DoNotOptimize(ToJson(receipt));
}
BENCHMARK(WriteRecord);

}  // namespace
}  // namespace engine::describe
